/*
 * Draws an icon and a text in one colour as a button at the right of the bar; the caller decides
 * whether filters are set and what a press does.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { Icon } from '../../kit/pictures/icons';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';

interface FiltersButtonProps {
  text: string;
  hasFilters: boolean;
  onPress: () => void;
}

/** Opens the filters page. It is blue while the search has conditions. */
export function FiltersButtonComponent({ text, hasFilters, onPress }: FiltersButtonProps) {
  const color = hasFilters ? colors.blue : colors.dark;
  return (
    <Touchable hitSlop={10} onPress={onPress} style={styles.button}>
      <Icon.ExtraLarge name="filter" color={color} />
      <Text.Small fontWeight="bold" color={color}>
        {text}
      </Text.Small>
    </Touchable>
  );
}

/**
 * `row-reverse` puts the icon, though first in the code, to the right of the text.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', right: 15, height: 48, flexDirection: 'row-reverse', alignItems: 'center' },
});
