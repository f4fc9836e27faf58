import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/text/SizedText';
import type { DateTime } from '../../reference/values';
import { toJalali } from '../../rules/dates';

/** The left end of a history's card: a text in the colour of its status, above the day. */
export function DatedValue({ text, color, date }: { text: string; color?: string; date: DateTime | null }) {
  return (
    <View style={styles.column}>
      <Text.Small color={color} style={styles.value}>
        {text}
      </Text.Small>
      <Text.Small style={styles.date}>{toJalali(date)}</Text.Small>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start' },
  value: { fontSize: 13 },
  date: { fontSize: 11 },
});
