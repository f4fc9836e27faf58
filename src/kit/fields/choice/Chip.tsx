/*
 * Draws one option as a rounded button that looks and reads as chosen or not. It holds no state:
 * the grid tells it whether it is chosen, and a press only calls back.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../buttons/Touchable';
import { IconComponent } from '../../pictures/icons';
import { PersianTextRegularComponent } from '../../text/PersianText';
import { colors } from '../../theme/colors';

interface ChipProps {
  label: string;
  isChosen: boolean;
  /** Several chips can be chosen at once. */
  isMultiple: boolean;
  /**
   * Matters only while the chip is chosen; otherwise the chip stays white.
   */
  isFilled?: boolean;
  /** A tick or a plus sign before the label. */
  hasIcon?: boolean;
  /**
   * ChipGrid passes an equal share of the row, for instance 300 / 2 = 150. A longer label is cut
   * with an ellipsis on its single line.
   */
  width: number;
  onPress: () => void;
}

export function Chip({ label, isChosen, isMultiple, isFilled = false, hasIcon, width, onPress }: ChipProps) {
  // Shared by the icon and the label. A chosen chip has blue text on white, or white text on blue
  // when filled, so this choice must agree with the filled style below.
  const color = !isChosen ? colors.dark : isFilled ? colors.white : colors.blue;
  return (
    <Touchable
      role={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      aria-label={label}
      activeOpacity={1}
      onPress={onPress}
      style={[styles.chip, { width }, isChosen && styles.chosen, isChosen && isFilled && styles.filled]}
    >
      {hasIcon && <IconComponent name={isChosen ? 'tick' : 'plus'} size={12} color={color} />}
      <PersianTextRegularComponent numberOfLines={1} ellipsizeMode="tail" style={[styles.label, { color }]}>
        {label}
      </PersianTextRegularComponent>
    </Touchable>
  );
}

/**
 * A filled chip gets both chosen and filled: the first colours the border, the second the
 * background. The radius is half the height, which makes the ends round.
 */
const styles = StyleSheet.create({
  chip: {
    height: 44,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.blue },
  filled: { backgroundColor: colors.blue },
  label: { flexShrink: 1, fontSize: 12, textAlign: 'center' },
});
