import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../colors';
import { PersianTextMediumComponent } from '../texts';

/** A part of the kit under its name. */
export function Sample({ name, isRow = false, children }: { name: string; isRow?: boolean; children: ReactNode }) {
  return (
    <View style={styles.sample}>
      <PersianTextMediumComponent style={styles.name}>{name}</PersianTextMediumComponent>
      <View style={isRow && styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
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
