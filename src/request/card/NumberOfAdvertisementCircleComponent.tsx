/*
 * Draws a ring with the total in it and, when there are new matches, a small disc with their
 * number on its edge. A screen reader gets both numbers as one label.
 */
import { StyleSheet, View } from 'react-native';
import { PersianTextBoldComponent, PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { ACCENT } from './looks';

interface CircleProps {
  number_of_matched: number;
  /**
   * Zero hides the disc, but the label still reads it out.
   */
  number_of_new_matched: number;
}

/** How many homes were found, and how many of them are new. */
export const NumberOfAdvertisementCircleComponent = ({ number_of_matched, number_of_new_matched }: CircleProps) => (
  <View role="img" aria-label={`${number_of_matched} آگهی، ${number_of_new_matched} آگهی جدید`} style={styles.ring}>
    <PersianTextBoldComponent style={styles.count}>{number_of_matched}</PersianTextBoldComponent>
    {number_of_new_matched > 0 && (
      <View style={styles.disc}>
        <PersianTextMediumComponent style={styles.newCount}>{number_of_new_matched}</PersianTextMediumComponent>
      </View>
    )}
  </View>
);

/**
 * Without "as const" the values would widen to string and no longer fit the style types.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * Radii of half the size make circles: 33 of 66, 11 of 22. The disc has only a minimum width, so a
 * long number stretches it.
 */
const styles = StyleSheet.create({
  ring: { ...centred, width: 66, height: 66, borderRadius: 33, borderWidth: 2, borderColor: colors.white },
  count: { fontSize: 22, color: colors.white },
  disc: {
    ...centred,
    position: 'absolute',
    top: -4,
    left: 44,
    minWidth: 22,
    height: 22,
    paddingHorizontal: 4,
    borderRadius: 11,
    backgroundColor: colors.white,
  },
  newCount: { fontSize: 11, color: ACCENT },
});
