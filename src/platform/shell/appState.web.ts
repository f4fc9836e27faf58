/**
 * Tells handlers when the page is left and when the user returns, using visibility, focus and
 * `pagehide` events. Closing a visible page may fire two of the events behind `onBackground`, so
 * its handler must bear being called twice.
 */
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

/** Switching tabs changes the visibility, switching windows only the focus. If both change, the handler runs once. */
export function onForeground(handler: () => void): () => void {
  // A page that opens without focus counts as away, so its first focus calls the handler.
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
