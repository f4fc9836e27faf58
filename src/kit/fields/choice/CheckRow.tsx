/*
 * Draws a label beside a tick box, the whole row being one checkbox to press. It keeps no state:
 * the tick follows isChecked, so the parent has to pass a new value after a press.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../buttons/Touchable';
import { IconComponent } from '../../pictures/icons';
import { PersianTextRegularComponent } from '../../text/PersianText';
import { colors } from '../../theme/colors';

interface CheckRowProps {
  label: string;
  isChecked: boolean;
  /** The box is square instead of round. */
  isSquare?: boolean;
  /**
   * Carries no value; the parent works out the next state from the isChecked it passed.
   */
  onPress: () => void;
}

/**
 * A minimum and not a fixed height: a label that wraps over enough lines makes its row taller.
 */
export const CHECK_ROW_HEIGHT = 44;

/** A sentence with a box to tick. */
export const CheckRow = ({ label, isChecked, isSquare, onPress }: CheckRowProps) => (
  <Touchable role="checkbox" aria-checked={isChecked} aria-label={label} onPress={onPress} style={styles.row}>
    <View style={[styles.box, isSquare && styles.square, isChecked && styles.filled]}>
      {isChecked && <IconComponent name="tick" size={12} color={colors.white} />}
    </View>
    <PersianTextRegularComponent style={styles.label}>{label}</PersianTextRegularComponent>
  </Touchable>
);

/**
 * In the style array square comes after box, so it replaces the size of 20 and the radius of 10
 * that make a circle. The filled style sets colours only and fits both shapes.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: CHECK_ROW_HEIGHT,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 30,
  },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.gray,
    borderRadius: 10,
  },
  square: { width: 18, height: 18, borderRadius: 3 },
  filled: { borderColor: colors.blue, backgroundColor: colors.blue },
  label: { flexShrink: 1, fontSize: 12, writingDirection: 'rtl', color: colors.dark },
});
