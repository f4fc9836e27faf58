import { BackHandler } from 'react-native';

/** Returns whether it dealt with the press. */
export type BackHandlerFunction = () => boolean;

/**
 * Hears the phone's back button. The handler registered last is asked first; a press that nobody deals with
 * leaves the app. Returns the way to stop hearing it.
 */
export function onBackButton(handler: BackHandlerFunction): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
