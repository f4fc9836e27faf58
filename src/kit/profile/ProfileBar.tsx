/*
 * Lays out icon buttons over a header: one in the right corner, the share button and any others at
 * the left. The corner button dispatches a step back unless the caller passes another one. All of
 * them go through renderButton, which gives them the same touch area and the optional dot. The row
 * has an absolute position just below the safe area's top inset, so it takes no room and the
 * content under it has to leave some.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../buttons/Touchable';
import { IconComponent, type IconName } from '../pictures/icons';
import { colors } from '../theme/colors';

interface BarButton {
  /**
   * Also the React key in renderButton, so no two buttons in `more` may have the same icon.
   */
  icon: IconName;
  /**
   * The button shows no text, so this is what a screen reader has to go by.
   */
  label: string;
  /** A dot shows that there is something new. */
  hasDot?: boolean;
  onPress: () => void;
}

interface ProfileBarProps {
  onShare: () => void;
  /** Buttons beside the one that shares. */
  more?: BarButton[];
  /** A button at the right, instead of the cross. */
  corner?: BarButton;
}

const renderButton = ({ icon, label, hasDot, onPress }: BarButton) => (
  <Touchable key={icon} aria-label={label} style={styles.button} onPress={onPress}>
    <IconComponent name={icon} size={18} color={colors.white} />
    {hasDot && <View style={styles.dot} />}
  </Touchable>
);

/** Floats over the top of a profile's header. */
export function ProfileBar({ onShare, more = [], corner }: ProfileBarProps) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { top }]}>
      {renderButton(corner ?? { icon: 'cancel', label: 'بستن', onPress: () => dispatch(createNavigationGoBack()) })}
      <View style={styles.left}>
        {renderButton({ icon: 'share', label: 'اشتراک گذاری', onPress: onShare })}
        {more.map(renderButton)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', right: 4, left: 4, flexDirection: 'row-reverse', justifyContent: 'space-between' },
  left: { flexDirection: 'row' },
  button: { width: 44, height: 45, alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'absolute', top: 11, right: 9, width: 8, height: 8, borderRadius: 4, backgroundColor: colors.red },
});
