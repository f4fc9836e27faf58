/*
 * Draws a white pill with a border around a label, built on Touchable. The caller sets its width
 * and may set its color and font size.
 */
import { StyleSheet } from 'react-native';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { Touchable } from './Touchable';

interface PillButtonProps {
  label: string;
  width: number;
  color?: string;
  fontSize?: number;
  onPress?: () => void;
}

/** An outlined button with round ends, for a choice in a dialog or for the next step. */
export function PillButton({ label, width, color, fontSize = 13, onPress }: PillButtonProps) {
  // A given `color` goes to both border and label. Without one, the border is light grey and the
  // label dark.
  return (
    <Touchable style={[styles.pill, { width, borderColor: color ?? colors.lightGray }]} onPress={onPress}>
      <PersianTextRegularComponent style={{ color: color ?? colors.dark, fontSize }}>
        {label}
      </PersianTextRegularComponent>
    </Touchable>
  );
}

/**
 * The radius of 22 is half the height of 44, so a new height needs a new radius to keep the ends
 * round.
 */
const styles = StyleSheet.create({
  pill: {
    height: 44,
    borderWidth: 1,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
