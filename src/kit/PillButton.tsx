/*
 * Draws a text label inside a white pill with a border, built on the kit's Touchable. One optional
 * `color` tints border and label together.
 */
import { StyleSheet } from 'react-native';
import { colors } from './colors';
import { Touchable } from './Touchable';
import { PersianTextRegularComponent } from './texts';

interface PillButtonProps {
  label: string;
  width: number;
  /**
   * Without it the border is light grey and the label dark, so the two fall back to different
   * colors.
   */
  color?: string;
  onPress?: () => void;
}

/** An outlined button with round ends: a choice in a dialog, or a way onwards. */
export function PillButton({ label, width, color, onPress }: PillButtonProps) {
  return (
    <Touchable style={[styles.pill, { width, borderColor: color ?? colors.lightGray }]} onPress={onPress}>
      <PersianTextRegularComponent style={[styles.label, { color: color ?? colors.dark }]}>
        {label}
      </PersianTextRegularComponent>
    </Touchable>
  );
}

/**
 * The radius is half the height (22 of 44), which makes the ends half circles. Change both
 * together.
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
  label: { fontSize: 13 },
});
