/*
 * Draws one region as a checkbox row: a pin, the name and a round mark that holds a tick when
 * selected. It keeps no state. A press only calls onPress, and the row looks different once its
 * parent renders it with another isSelected.
 */
import { StyleSheet, View } from 'react-native';
import type { Region } from '../../reference/places/region';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../pictures/icons';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';

interface RegionListRowProps {
  /**
   * Without a parent_name the name stands alone, so there are no empty brackets.
   */
  region: Pick<Region, 'name' | 'parent_name'>;
  isSelected: boolean;
  onPress: () => void;
}

export function RegionListRowComponent({ region: { name, parent_name }, isSelected, onPress }: RegionListRowProps) {
  return (
    <Touchable role="checkbox" aria-checked={isSelected} onPress={onPress} style={styles.row}>
      <Icon.Large name="location-pin" color={isSelected ? colors.blue : colors.gray} />
      <Text.Normal numberOfLines={1} textAlign="right" style={styles.name}>
        {parent_name ? `${name} (${parent_name}) ` : name}
      </Text.Normal>
      <View style={[styles.mark, isSelected && styles.marked]}>
        {isSelected && <Icon.Default name="tick" size={12} color={colors.white} />}
      </View>
    </Touchable>
  );
}

/**
 * `marked` changes only colours. The mark has its border and size in both states, so the name
 * beside it doesn't shift on a press.
 */
const styles = StyleSheet.create({
  row: {
    height: 52,
    marginHorizontal: 20,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 6,
    borderBottomWidth: 1,
    borderBottomColor: '#EEF1F6',
  },
  name: { flex: 1 },
  mark: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1,
    borderColor: colors.gray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  marked: { borderColor: colors.blue, backgroundColor: colors.blue },
});
