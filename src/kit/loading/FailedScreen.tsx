/*
 * Fills the screen with an error notice whose retry button runs `onRetry`. A loader takes the
 * notice's place while that call is pending, and the notice returns if this component is still
 * shown afterwards.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { somethingFailed } from '../../core/store/message';
import { Touchable } from '../buttons/Touchable';
import { ListLoader, ListNotice } from '../lists/ListNotice';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';

interface FailedScreenProps {
  /** A loader is shown until the promise that it returns has settled. */
  onRetry: () => unknown;
  /**
   * Without it there is no button to go back.
   */
  onClose?: () => void;
}

/** Shown instead of a screen that couldn't be loaded or rendered. */
export function FailedScreen({ onRetry, onClose }: FailedScreenProps) {
  const [isRetrying, setIsRetrying] = useState(false);
  const retry = async () => {
    // Takes the notice away, and its button with it, so a second retry can't be started meanwhile.
    setIsRetrying(true);
    // `await` also accepts a plain value, so `onRetry` needn't return a promise.
    await onRetry();
    setIsRetrying(false);
  };
  return (
    <View style={styles.screen}>
      {isRetrying ? <ListLoader /> : <ListNotice text={somethingFailed} onRetry={retry} />}
      {onClose && (
        <Touchable onPress={onClose} style={styles.close}>
          <Text.Normal>بازگشت</Text.Normal>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  close: { minWidth: 120, height: 44, alignItems: 'center', justifyContent: 'center' },
});
