import { StyleSheet, View } from 'react-native';
import { colors } from '../colors';
import { Text } from '../Text';
import { PersianTextMediumComponent } from '../texts';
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
  const star = isRequired && <PersianTextMediumComponent style={styles.star}>{' * '}</PersianTextMediumComponent>;
  return (
    <View style={styles.row}>
      {look === 'older' ? (
        <PersianTextMediumComponent style={[styles.title, styles.older, titleStyle]}>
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
        (look === 'older' ? (
          <ToggleSwitchComponent isActive={isSwitchOn} switchText={switchLabel} onChange={onSwitch} />
        ) : (
          <Switch isActive={isSwitchOn} title={switchLabel} onChange={onSwitch} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', justifyContent: 'space-between', alignItems: 'center', minHeight: 30, gap: 10 },
  title: { flexShrink: 1, margin: 0 },
  older: { fontSize: 12, color: colors.dark, textAlign: 'right' },
  star: { fontSize: 12, color: colors.red },
});
