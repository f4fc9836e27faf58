/*
 * Draws a purple pill with a place name, and gives screen readers a label that also says what a
 * press is for.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { Icon } from '../../kit/pictures/icons';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { strings } from '../../reference/exploreTexts';

/** Says in which neighbourhood the middle of the map lies, and opens the search for another place. */
export function RegionButtonComponent({ name, onPress }: { name?: string; onPress: () => void }) {
  // The label joins the prompt and the name. If the name is missing, or is the prompt itself, the
  // prompt is read once, not twice.
  return (
    <Touchable
      aria-label={name && name !== strings.chooseRegion ? `${strings.chooseRegion}، ${name}` : strings.chooseRegion}
      hitSlop={8}
      onPress={onPress}
      style={styles.pill}
    >
      <Icon.Normal name="arrow-down" color={colors.white} />
      <Text.Small fontWeight="bold" numberOfLines={1} color={colors.white} style={styles.name}>
        {name}
      </Text.Small>
    </Touchable>
  );
}

/**
 * The pill stops growing at 150; the name then shrinks and is cut to one line beside the arrow.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 28,
    maxWidth: 150,
    borderRadius: 14,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.purple,
  },
  name: { flexShrink: 1 },
});
