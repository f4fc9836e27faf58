import { AppState } from 'react-native';

/** Calls the handler whenever the app goes to the background. After that, the system may end it at any time. */
export function onBackground(handler: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') handler();
  });
  return () => subscription.remove();
}

/** Calls the handler whenever the app is in the foreground again, for example after a page in the browser. */
export function onForeground(handler: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') handler();
  });
  return () => subscription.remove();
}
