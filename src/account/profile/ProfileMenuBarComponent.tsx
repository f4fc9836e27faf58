/*
 * Floats a menu button over the page without taking part in its layout. The bar spans the full
 * width, but box-none lets touches beside the button reach the page beneath.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { IconComponent } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { UserOptionsDictionary } from '../options/dictionary';

/** Lies over the top of the profile tab, and opens the options menu. */
export function ProfileMenuBarComponent({ iconColor = colors.dark }: { iconColor?: string }) {
  const dispatch = useAppDispatch();
  // Moves the bar below the status bar or notch, as it is positioned from the top edge of its
  // parent.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { top }]}>
      <Touchable
        aria-label={UserOptionsDictionary.options}
        hitSlop={8}
        style={styles.button}
        onPress={() => dispatch(createNavigate('UserOptions'))}
      >
        <IconComponent name="menu" size={21} color={iconColor} />
      </Touchable>
    </View>
  );
}

/**
 * The zIndex keeps the bar above siblings rendered after it, such as the scroll view of the user's
 * page.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 47,
    zIndex: 1,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  button: { paddingHorizontal: 15, height: 47, justifyContent: 'center' },
});
