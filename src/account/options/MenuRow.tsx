/*
 * Draws one menu line, with a label and an optional control, as a button or as a plain view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../kit/colors';
import { Touchable } from '../../kit/Touchable';
import { PersianTextRegularComponent } from '../../kit/texts';

interface MenuRowProps {
  label: string;
  /**
   * Names a style below, so a further colour needs a style with the same name.
   */
  color?: 'green' | 'red';
  /** Without it the row itself is no button; its control is. */
  onPress?: () => void;
  /** The control at the left end. */
  children?: ReactNode;
}

export function MenuRow({ label, color, onPress, children }: MenuRowProps) {
  // Shared by both forms, so a row looks alike whether or not it can be pressed.
  const content = (
    <>
      <PersianTextRegularComponent numberOfLines={1} style={[styles.label, color && styles[color]]}>
        {label}
      </PersianTextRegularComponent>
      {children}
    </>
  );
  // A plain view leaves the press to the control, instead of putting one button inside another.
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable style={styles.row} onPress={onPress}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 52,
    paddingHorizontal: 20,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    borderTopWidth: 1,
    borderTopColor: '#EEF1F6',
  },
  label: { flexShrink: 1, fontSize: 14, color: colors.dark },
  green: { color: colors.green },
  red: { color: '#EE4957' },
});
