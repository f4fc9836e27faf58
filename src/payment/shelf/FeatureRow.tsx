/*
 * Draws one line of a package's feature list: a tick or a cross, then the text, optionally led by
 * a blue phrase. The label on the icon says in words what the picture shows, for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { IconComponent, type IconProps } from '../../kit/pictures/icons';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { tones } from '../look';

/**
 * The cross is drawn smaller than the tick, 12 against 16.
 */
const getFeatureIcon = (isIncluded: boolean): IconProps =>
  isIncluded ? { name: 'tick', color: colors.blue, size: 16 } : { name: 'cancel', color: tones.failed, size: 12 };

/** Something that a package includes, or lacks. */
export function FeatureRow({ isIncluded, text, lead }: { isIncluded: boolean; text: string; lead?: string }) {
  return (
    <View style={styles.row}>
      <View role="img" aria-label={isIncluded ? 'دارد' : 'ندارد'} style={styles.icon}>
        <IconComponent {...getFeatureIcon(isIncluded)} />
      </View>
      <Text.Small textAlign="right" style={styles.text}>
        {!!lead && (
          <Text.Small color={colors.blue} textAlign="right" style={styles.lead}>
            {lead}
          </Text.Small>
        )}
        {text}
      </Text.Small>
    </View>
  );
}

/**
 * The icon column is as wide as the tick, so the smaller cross is centred in it and the texts of
 * all rows start at the same place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center' },
  icon: { width: 16, alignItems: 'center' },
  text: { flex: 1, marginRight: 10 },
  lead: { margin: 0 },
});
