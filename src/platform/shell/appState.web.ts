export function onBackground(handler: () => void): () => void {
  const onChange = () => {
    if (document.visibilityState === 'hidden') handler();
  };
  document.addEventListener('visibilitychange', onChange);
  window.addEventListener('pagehide', handler);
  return () => {
    document.removeEventListener('visibilitychange', onChange);
    window.removeEventListener('pagehide', handler);
  };
}
