/*
 * Shows a pill with two halves, one for each mode, that work as a radio group. A press dispatches
 * the mode, and the chosen half gets its look from the mode in the store, so there is no local
 * state to keep in step.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { createChangeModeAction } from '../actions';
import { useAr } from '../generation';
import { useFilteredAdvertisementPoints } from '../surroundings';

/** Switches between the homes and the agencies, and counts both. */
export function TopButtonsComponent() {
  const dispatch = useAppDispatch();
  const current = useAr((ar) => ar.status.mode);
  // The homes are counted through the filter's hook, so this number can be smaller than that of
  // the homes found.
  const homes = useFilteredAdvertisementPoints().length;
  // No filter applies here: all agencies found are counted, even those without a place on the map.
  const agencies = useAr((ar) => ar.agencies.data.length);
  // `as const` keeps the modes as literal types, as opposed to plain strings.
  const halves = [
    { mode: 'advertisements', label: `آگهی (${homes})` },
    { mode: 'agencies', label: `مشاور (${agencies})` },
  ] as const;
  return (
    <View role="radiogroup" style={styles.pill}>
      {halves.map(({ mode, label }) => (
        <Touchable
          key={mode}
          role="radio"
          aria-checked={mode === current}
          style={[styles.half, mode === current && styles.chosen]}
          onPress={() => dispatch(createChangeModeAction(mode))}
        >
          <Text.Small color={mode === current ? colors.black : colors.white}>{label}</Text.Small>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The reversed row puts the first half, the homes, on the right. The hidden overflow rounds off
 * the white ground of the chosen half at the ends of the pill.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    flexDirection: 'row-reverse',
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 21,
    overflow: 'hidden',
    backgroundColor: colors.transparentGray,
  },
  half: { minWidth: 88, height: 40, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: colors.white },
});
