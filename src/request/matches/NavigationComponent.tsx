/*
 * Lays out three parts in a row: a back button, a heading of one line and a slot for the caller's
 * child. The button goes back through the store's navigation action, and the light status bar is
 * set only while the screen is on top.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { StatusBarLook } from '../../platform/shell/statusBar';

/** A white title over a coloured cover, with the way back at the left and its child at the right. */
export function NavigationComponent({ title, children }: { title: string; children?: ReactNode }) {
  const dispatch = useAppDispatch();
  // A screen can stay mounted beneath another one, and its light status bar must not hold for the
  // screen that covers it.
  const isOnTop = useIsOnTop();
  return (
    <View style={styles.bar}>
      {isOnTop && <StatusBarLook content="light" />}
      <Touchable aria-label="بازگشت" style={styles.side} onPress={() => dispatch(createNavigationGoBack())}>
        <IconComponent name="arrow-left" size={18} color={colors.white} />
      </Touchable>
      <PersianTextMediumComponent role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </PersianTextMediumComponent>
      <View style={styles.side}>{children}</View>
    </View>
  );
}

/**
 * Both sides have the same least width, and the right one is rendered even without a child, so the
 * title stays in the middle of the bar. A child wider than 50 would push it to the left.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  side: { minWidth: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 14, textAlign: 'center', color: colors.white },
});
