/*
 * Gives the showcase sections a common layout. A section wraps a component in `Sample`, and can
 * put `Trials` with some `Try` buttons among the children. None of them keeps state: what a button
 * changes and which values are shown is up to the section that renders them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { PersianTextMediumComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

/** A component of the kit, with its name above it. */
export function Sample({ name, isRow = false, children }: { name: string; isRow?: boolean; children: ReactNode }) {
  // Without `isRow` the inner style is `false`, which React Native skips, so the children are
  // stacked over the full width without side margins.
  return (
    <View style={styles.sample}>
      <PersianTextMediumComponent style={styles.name}>{name}</PersianTextMediumComponent>
      <View style={isRow && styles.row}>{children}</View>
    </View>
  );
}

/** The row under a component, with buttons to try it and the values that it has reported. */
export const Trials = ({ children }: { children: ReactNode }) => <View style={styles.trials}>{children}</View>;

export const Try = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Button.BadgeButton text={name} color={colors.blue} style={styles.button} onPress={onPress} />
);

const styles = StyleSheet.create({
  trials: { padding: 10, flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'center', gap: 8 },
  button: { borderWidth: 1, borderColor: colors.blue },
  sample: { paddingVertical: 14, borderBottomWidth: 1, borderBottomColor: colors.lightGray },
  name: { marginHorizontal: 20, marginBottom: 8, fontSize: 11, textAlign: 'left', color: colors.gray },
  row: {
    marginHorizontal: 20,
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
  },
});
