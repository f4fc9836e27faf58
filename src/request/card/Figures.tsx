/*
 * Draws a row of equally wide columns, each with an icon above its text, all in one colour that
 * the caller picks to suit the ground.
 */
import { StyleSheet, View } from 'react-native';
import { IconComponent, type IconName } from '../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';

interface FiguresProps {
  /** From the right, each text under its icon, in as many lines as it needs. */
  figures: [icon: IconName, text: string][];
  color: string;
  fontSize?: number;
}

/**
 * The icon name serves as the React key, so the same icon must not occur twice in one row.
 */
export const Figures = ({ figures, color, fontSize = 11 }: FiguresProps) => (
  <View style={styles.row}>
    {figures.map(([icon, text]) => (
      <View key={icon} style={styles.figure}>
        <IconComponent name={icon} size={20} color={color} />
        <PersianTextRegularComponent style={[styles.text, { color, fontSize }]}>{text}</PersianTextRegularComponent>
      </View>
    ))}
  </View>
);

/**
 * flex: 1 gives the columns equal widths whatever the length of their texts.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row-reverse' },
  figure: { flex: 1, paddingHorizontal: 3, alignItems: 'center', gap: 2 },
  text: { lineHeight: 20, textAlign: 'center' },
});
