/*
 * Draws the options as equal tabs and marks those whose id is among the chosen ones. It keeps no
 * state: a press goes to the handler of the choice, and the next render shows the result. Single
 * and multiple choice differ here only in the roles given to assistive technology.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../buttons/Touchable';
import { PersianTextRegularComponent } from '../../text/PersianText';
import { colors } from '../../theme/colors';
import type { Choice } from './choice';

/** All options as tabs in one bar, the first at the right. */
export function SegmentBar({ options, chosen, isMultiple, press, label }: Choice & { label?: string }) {
  return (
    <View role={isMultiple ? 'group' : 'radiogroup'} aria-label={label} style={styles.bar}>
      {options.map((option, position) => {
        // The comparison is strict: the id 1 isn't matched by '1', and a null or unknown id marks
        // no tab.
        const isChosen = chosen.includes(option.id);
        return (
          <Touchable
            key={option.id}
            role={isMultiple ? 'checkbox' : 'radio'}
            aria-checked={isChosen}
            activeOpacity={1}
            onPress={() => press(option.id)}
            style={[styles.tab, position > 0 && styles.divided, isChosen && styles.chosen]}
          >
            <PersianTextRegularComponent numberOfLines={2} style={[styles.label, isChosen && styles.chosenLabel]}>
              {option.label}
            </PersianTextRegularComponent>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The bar clips its content, or the blue of a chosen first or last tab would stick out of the
 * round ends. Tabs run from the right, so a right border on each tab after the first falls between
 * it and its predecessor: 3 tabs get 2 lines.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row-reverse',
    height: 44,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 22,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2 },
  divided: { borderRightWidth: 1, borderRightColor: colors.lightGray },
  chosen: { backgroundColor: colors.blue },
  label: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: colors.dark },
  chosenLabel: { color: colors.white },
});
