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

/** A tab tells of its visibility, a window beside another only of its focus; most returns tell of both. */
export function onForeground(handler: () => void): () => void {
  let isAway = !document.hasFocus();
  const leave = () => {
    isAway = true;
  };
  const comeBack = () => {
    if (!isAway) return;
    isAway = false;
    handler();
  };
  const onChange = () => (document.visibilityState === 'hidden' ? leave() : comeBack());
  document.addEventListener('visibilitychange', onChange);
  window.addEventListener('blur', leave);
  window.addEventListener('focus', comeBack);
  return () => {
    document.removeEventListener('visibilitychange', onChange);
    window.removeEventListener('blur', leave);
    window.removeEventListener('focus', comeBack);
  };
}
