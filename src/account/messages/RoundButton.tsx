/*
 * Draws a circular, outlined icon button; leaving out the press handler both disables and dims it.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { IconComponent, type IconName } from '../../kit/pictures/icons';

interface RoundButtonProps {
  /**
   * Names the button for screen readers, since it shows only an icon.
   */
  label: string;
  icon: IconName;
  color: string;
  /** Without it the button is off. */
  onPress?: () => void;
}

export function RoundButton({ label, icon, color, onPress }: RoundButtonProps) {
  return (
    <Touchable
      aria-label={label}
      disabled={!onPress}
      style={[styles.button, { borderColor: color }, !onPress && styles.off]}
      onPress={onPress}
    >
      <IconComponent name={icon} size={15} color={color} />
    </Touchable>
  );
}

/**
 * The radius is half the side, 40 / 2 = 20, which makes the circle.
 */
const styles = StyleSheet.create({
  button: { width: 40, height: 40, borderWidth: 1, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.4 },
});
