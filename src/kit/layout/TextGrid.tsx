import { StyleSheet, View } from 'react-native';
import { IconComponent } from '../pictures/icons';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';

/** Stresses the text after the colon, since that is what people look for. */
function LabelledText({ text, lines }: { text: string; lines?: number }) {
  const end = text.indexOf(':') + 1;
  return (
    <PersianTextRegularComponent numberOfLines={lines} style={styles.text}>
      {text.slice(0, end)}
      <PersianTextMediumComponent style={styles.value}>{text.slice(end)}</PersianTextMediumComponent>
    </PersianTextRegularComponent>
  );
}

interface TextGridProps {
  texts: string[];
  columns?: 1 | 2;
  hasBullets?: boolean;
  /** The most lines that a text may take. */
  lines?: number;
}

/** Short texts side by side, from the right. The texts of an incomplete last row share its whole width. */
export function TextGrid({ texts, columns = 2, hasBullets, lines }: TextGridProps) {
  const { width } = useScreen();
  return (
    <View style={styles.grid}>
      {texts.map((text, place) => (
        <View key={place} style={[styles.cell, { width: (width - 75) / columns }]}>
          {hasBullets && <IconComponent name="oval" size={6} color={colors.blue} style={styles.bullet} />}
          <LabelledText text={text} lines={lines} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row-reverse', flexWrap: 'wrap' },
  cell: { flexGrow: 1, flexDirection: 'row-reverse', alignItems: 'flex-start', paddingVertical: 4, paddingLeft: 8 },
  bullet: { marginLeft: 8, lineHeight: 22 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 22, textAlign: 'right', color: colors.dark },
  value: { color: '#2E3440' },
});
