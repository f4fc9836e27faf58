import { AppState } from 'react-native';

/** Calls the handler whenever the app leaves the front: the last moment at which it surely runs. */
export function onBackground(handler: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') handler();
  });
  return () => subscription.remove();
}

/** Calls the handler whenever the app is in front again, as when the user comes back from a page in the browser. */
export function onForeground(handler: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') handler();
  });
  return () => subscription.remove();
}
