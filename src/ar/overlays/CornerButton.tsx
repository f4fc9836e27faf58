/*
 * Draws a round button in a top corner of the view. The icon's name decides its label and its
 * side, and the generation on show decides its size.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { IconComponent } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { useGeneration } from '../generation';

/**
 * The keys serve three times: as icon names, as the values of the `icon` prop and as keys of
 * `iconSizes`. A new button needs an entry in each.
 */
const buttons = {
  cancel: { label: 'بستن', place: { right: 15 } },
  filter: { label: 'فیلتر', place: { left: 15 } },
};

/** One of the two white icons in the top corners, on a shade that keeps it readable against the sky. */
export function CornerButton({ icon, onPress }: { icon: keyof typeof buttons; onPress: () => void }) {
  const { iconSizes } = useGeneration();
  const { label, place } = buttons[icon];
  return (
    <Touchable aria-label={label} style={[styles.button, place]} onPress={onPress}>
      <View style={styles.shade}>
        <IconComponent name={icon} size={iconSizes[icon]} color={colors.white} />
      </View>
    </Touchable>
  );
}

/**
 * The touch area of 50 reaches 5 points beyond the visible circle of 40 on each side.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: 8, width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  shade: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.transparentGray,
  },
});
