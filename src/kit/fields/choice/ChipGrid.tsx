import { StyleSheet, View } from 'react-native';
import { Chip } from './Chip';
import type { Choice } from './choice';

interface ChipGridProps extends Choice {
  label?: string;
  columns: number;
  /** The width that the chips of a row share, and the width of the gaps between them. */
  width: number;
  gaps?: number;
  isFilled?: boolean;
  hasIcons?: boolean;
}

/** Options as rounded buttons, from right to left and from top to bottom. */
export function ChipGrid({
  options,
  chosen,
  isMultiple,
  press,
  label,
  columns,
  width,
  gaps = 20,
  isFilled,
  hasIcons,
}: ChipGridProps) {
  const gap = columns > 1 ? Math.floor(gaps / (columns - 1)) : 0;
  return (
    <View
      role={isMultiple ? 'group' : 'radiogroup'}
      aria-label={label}
      style={[styles.grid, { columnGap: gap, width: width + gaps }]}
    >
      {options.map((option) => (
        <Chip
          key={option.id}
          label={option.label}
          isChosen={chosen.includes(option.id)}
          isMultiple={isMultiple}
          isFilled={isFilled}
          hasIcon={hasIcons}
          width={width / columns}
          onPress={() => press(option.id)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row-reverse', flexWrap: 'wrap', alignSelf: 'center', rowGap: 10 },
});
