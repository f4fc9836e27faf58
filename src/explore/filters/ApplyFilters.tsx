/*
 * Draws the wide button that applies the filters; what applying means is left to the caller's
 * `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { strings } from '../../reference/exploreTexts';

export function ApplyFilters({ onPress }: { onPress: () => void }) {
  return (
    <Button.StoreAndContinue onPress={onPress} style={styles.bar}>
      <Text.Normal color={colors.white}>{strings.apply_filters}</Text.Normal>
    </Button.StoreAndContinue>
  );
}

/**
 * The lower corners are square, so the button can sit flush with an edge below.
 */
const styles = StyleSheet.create({ bar: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 } });
