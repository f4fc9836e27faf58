/*
 * Lays out the key figures of a home side by side, each an icon above its text. Which figures
 * there are, and how large each icon is, comes from keyFigures. The icon name is also the React
 * key, so no two figures may share an icon.
 */
import { StyleSheet, View } from 'react-native';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextMediumComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { keyFigures } from '../../details/keyFigures';
import type { SectionProps } from './sections';

/** Bedrooms, area, floor and age at one look. */
export const PropertyItemsComponent = ({ advertisement }: SectionProps) => (
  <View style={styles.row}>
    {keyFigures(advertisement).map(({ icon, size, text }) => (
      <View key={icon} style={styles.figure}>
        <IconComponent name={icon} size={size} color={colors.dark} style={styles.icon} />
        <PersianTextMediumComponent style={styles.text}>{text}</PersianTextMediumComponent>
      </View>
    ))}
  </View>
);

/**
 * Equal flex gives the figures the same width, whatever their number.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', marginHorizontal: 15, paddingVertical: 12 },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  icon: { height: 30, lineHeight: 30 },
  text: { fontSize: 13, color: '#2E3440' },
});
