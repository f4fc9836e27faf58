import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../core/navigation/actions';
import { useAppDispatch } from '../core/store/store';
import { TitleBarComponent } from '../kit/layout/TitleBarComponent';
import { colors } from '../kit/theme/colors';
import { KeyboardRoom } from '../platform/shell/keyboard';
import { StatusBarLook } from '../platform/shell/statusBar';

interface PaymentScreenProps {
  title: string;
  /** A later step of a flow has a back arrow; its first screen has a cross. */
  isStep?: boolean;
  ground?: string;
  children: ReactNode;
}

/** The frame of every payment screen: a title bar, and a body that ends above the keyboard. */
export function PaymentScreen({ title, isStep, ground = colors.white, children }: PaymentScreenProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardRoom style={styles.screen}>
      <StatusBarLook content="dark" color={colors.white} />
      <TitleBarComponent
        titleText={title}
        iconName={isStep ? 'arrow-left' : 'cancel'}
        iconPlace={isStep ? 'left' : 'right'}
        onIconClicked={() => dispatch(createNavigationGoBack())}
      />
      <View style={[styles.body, { backgroundColor: ground, paddingBottom: bottom }]}>{children}</View>
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  body: { flex: 1, justifyContent: 'center' },
});
