import { BackHandler } from 'react-native';

/** Returns whether it has handled the press. */
export type BackHandlerFunction = () => boolean;

/**
 * Adds a handler for the phone's back button. The handler that was added last is called first. If none handles the
 * press, the app is left. Returns a function that removes the handler.
 */
export function onBackButton(handler: BackHandlerFunction): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
