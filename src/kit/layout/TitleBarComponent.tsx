/*
 * Draws a centred title with one icon button at the right or left edge. The bar doesn't navigate
 * by itself: a press only calls `onIconClicked`, so the page has to pass a handler.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '../buttons/Touchable';
import { IconComponent, type IconName } from '../pictures/icons';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

export interface TitleBarProps {
  titleText?: string;
  iconName?: IconName;
  iconPlace?: 'right' | 'left';
  onIconClicked?: () => void;
}

/** The top bar of a page, by default with a back arrow. It begins below the status bar. */
export function TitleBarComponent({
  titleText = '',
  iconName = 'arrow-right',
  iconPlace = 'right',
  onIconClicked,
}: TitleBarProps) {
  // As a margin, the inset moves the bar down without adding to its height: with an inset of 47, a
  // bar of 45 ends at 92.
  const { top } = useSafeAreaInsets();
  // Icons other than "cancel" are announced as going back, so one with another meaning needs its
  // own case here.
  const iconLabel = iconName === 'cancel' ? 'بستن' : 'بازگشت';
  return (
    <View style={[styles.bar, { marginTop: top }]}>
      <PersianTextRegularComponent role="heading" style={styles.title}>
        {titleText}
      </PersianTextRegularComponent>
      <Touchable aria-label={iconLabel} hitSlop={14} style={[styles.icon, { [iconPlace]: 15 }]} onPress={onIconClicked}>
        <IconComponent name={iconName} size={17} color={colors.dark} />
      </Touchable>
    </View>
  );
}

/**
 * The icon is out of the layout flow, so the bar's side padding is what keeps a long title off it.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 45,
    paddingHorizontal: 42,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  title: { textAlign: 'center', fontSize: 14, color: colors.dark },
  icon: { position: 'absolute' },
});
