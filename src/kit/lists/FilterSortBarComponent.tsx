/*
 * Draws a pill with one or two buttons: one that opens the filter, present only if `openFilter` is
 * given, and one for sorting. It keeps no state; `hasFilter` merely switches the filter button to
 * white text on blue, and presses go straight to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import { shadow } from '../theme/shadow';

interface FilterSortBarProps {
  /** The list is filtered. */
  hasFilter?: boolean;
  /** Without it the bar only sorts. */
  openFilter?: () => void;
  /**
   * Belongs to the sort button alone.
   */
  onPress: () => void;
}

/** Floats over the foot of a list. */
export const FilterSortBarComponent = ({ hasFilter, openFilter, onPress }: FilterSortBarProps) => (
  <View style={[styles.bar, { width: openFilter ? 200 : 190 }]}>
    {openFilter && (
      <Touchable onPress={openFilter} style={[styles.button, styles.filter, hasFilter && styles.filled]}>
        <Text.Small color={hasFilter ? colors.white : colors.dark}>فیلترها</Text.Small>
      </Touchable>
    )}
    <Touchable onPress={onPress} style={styles.button}>
      <Text.Small>مرتب سازی</Text.Small>
    </Touchable>
  </View>
);

/**
 * The radius is half the height, which makes the ends round. `overflow` cuts the blue of a filled
 * filter button to that curve. The buttons share the width equally, 100 each when there are two.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    height: 44,
    flexDirection: 'row',
    borderRadius: 22,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...shadow(`0 2px 6px ${colors.dark}59`),
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  filter: { borderRightWidth: 1, borderRightColor: colors.lightGray },
  filled: { backgroundColor: colors.blue },
});
