import { StyleSheet, View } from 'react-native';
import { IconComponent, type IconName } from '../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';

interface FiguresProps {
  /** From the right, each text under its icon. */
  figures: [icon: IconName, text: string][];
  color: string;
  fontSize?: number;
  /** 0: as many as a text needs. */
  lines?: number;
}

export const Figures = ({ figures, color, fontSize = 11, lines = 1 }: FiguresProps) => (
  <View style={styles.row}>
    {figures.map(([icon, text]) => (
      <View key={icon} style={styles.figure}>
        <IconComponent name={icon} size={20} color={color} />
        <PersianTextRegularComponent numberOfLines={lines || undefined} style={[styles.text, { color, fontSize }]}>
          {text}
        </PersianTextRegularComponent>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row-reverse' },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
  text: { maxWidth: '100%', lineHeight: 20, textAlign: 'center' },
});
