import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { BottomActionButtonComponent, type BottomActionButtonProps } from '../buttons/BottomActionButtonComponent';
import { FullScreenLoaderComponent } from '../loading/Indicator';
import { colors } from '../theme/colors';

interface StepScreenProps {
  /** A `StepBar`, or a feature's own component that contains one. */
  bar: ReactNode;
  /** The button across the foot, which stays above the keyboard. */
  button?: BottomActionButtonProps;
  /** Covers the step with a loader. */
  isBusy?: boolean;
  children: ReactNode;
}

/** One step of a wizard: its bar, its content, and the button that leads on. */
export function StepScreen({ bar, button, isBusy = false, children }: StepScreenProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardRoom style={styles.screen}>
      {bar}
      <View style={styles.content}>{children}</View>
      {button && <BottomActionButtonComponent {...button} />}
      <View style={{ height: bottom }} />
      <FullScreenLoaderComponent isVisible={isBusy} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
});
