/*
 * Offers the services of the catalogue as chips that act as a radio group. The chosen id comes
 * from the parent, and a tap reports the id of its chip. A tap on the chosen chip reports the same
 * id again, so a choice can be changed but not undone.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import type { Num } from '../../../reference/values';
import { ProvidedServiceCatalogue } from '../tables';

/** What the agent has done for the author: one of the services. */
export const StepTwoComponent = ({ serviceId, onSelect }: { serviceId: Num; onSelect: (id: number) => void }) => (
  <View role="radiogroup" style={styles.chips}>
    {ProvidedServiceCatalogue.map(({ id, dictionary }) => (
      <Touchable
        key={id}
        role="radio"
        aria-checked={id === serviceId}
        style={[styles.chip, id === serviceId && styles.chosen]}
        onPress={() => onSelect(id)}
      >
        <PersianTextRegularComponent style={[styles.label, id === serviceId && styles.chosenLabel]}>
          {dictionary.fa}
        </PersianTextRegularComponent>
      </Touchable>
    ))}
  </View>
);

/**
 * The radius is half the height, 21 of 42, which gives the chips round ends. Chips that do not fit
 * in a row wrap to the next.
 */
const styles = StyleSheet.create({
  chips: { margin: 12, flexDirection: 'row-reverse', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  chip: { height: 42, paddingHorizontal: 18, borderRadius: 21, justifyContent: 'center', backgroundColor: '#F2F5FB' },
  chosen: { backgroundColor: colors.blue },
  label: { fontSize: 12, color: colors.dark },
  chosenLabel: { color: colors.white },
});
