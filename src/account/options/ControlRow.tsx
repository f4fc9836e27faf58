import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';

/** A line of the menu with a control at its left end. The line itself is not a button. */
export function ControlRow({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text.Normal style={styles.label}>{label}</Text.Normal>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    paddingVertical: 4,
    paddingHorizontal: 20,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderTopColor: colors.lightGray,
  },
  label: { flexShrink: 1, textAlign: 'right' },
});
