/*
 * Lays out a field's title, its red star and its switch. `look` picks both the text component and
 * the switch, and the two switches differ in whether a user's choice survives a new render of the
 * parent with the same flag. The row keeps no state: `isSwitchOn` goes down and `onSwitch` reports
 * back.
 */
import { StyleSheet, View } from 'react-native';
import { PersianTextMediumComponent } from '../text/PersianText';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import type { Frame } from './frame';
import { Switch } from './Switch';
import { ToggleSwitchComponent } from './ToggleSwitchComponent';

/** The row above a control: its title at the right, its switch at the left. */
export function FieldTitle({
  look,
  title = '',
  titleStyle,
  isRequired,
  hasSwitch,
  switchLabel,
  isSwitchOn,
  onSwitch,
}: Frame) {
  // Nested in the title's text, so that it follows the last word even when the title wraps.
  const star = isRequired && <PersianTextMediumComponent style={styles.star}>{' * '}</PersianTextMediumComponent>;
  return (
    <View style={styles.row}>
      {look === 'stack' ? (
        <PersianTextMediumComponent style={[styles.title, styles.stack, titleStyle]}>
          {title}
          {star}
        </PersianTextMediumComponent>
      ) : (
        <Text.Small fontWeight="bold" textAlign="right" style={[styles.title, titleStyle]}>
          {title}
          {star}
        </Text.Small>
      )}
      {hasSwitch &&
        (look === 'stack' ? (
          <ToggleSwitchComponent isActive={isSwitchOn} switchText={switchLabel} onChange={onSwitch} />
        ) : (
          <Switch isActive={isSwitchOn} title={switchLabel} onChange={onSwitch} />
        ))}
    </View>
  );
}

/**
 * `flexShrink` makes a long title wrap instead of pushing the switch out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', justifyContent: 'space-between', alignItems: 'center', minHeight: 30, gap: 10 },
  title: { flexShrink: 1, margin: 0 },
  stack: { fontSize: 12, color: colors.dark, textAlign: 'right' },
  star: { fontSize: 12, color: colors.red },
});
