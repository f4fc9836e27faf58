/*
 * Draws a pressable card with a title and a description at the right and the count in a coloured
 * disc at the left. One colour ties the parts together, and a small dot on the disc tells of new
 * homes. The card decides nothing itself: texts, count and the action on a press come from its
 * parent.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { shadow } from '../../kit/theme/shadow';
import { ACCENT } from '../card/looks';

interface CardProps {
  title: string;
  description: string;
  /**
   * Colours the right border, the title and the disc behind the white count, so it must be dark
   * enough for white text.
   */
  color: string;
  count: number;
  /**
   * Must be a real boolean: false renders nothing, whereas a count of 0 would be rendered as a
   * bare text inside a view, which fails on native platforms.
   */
  has_new_count: boolean;
  onPress: () => void;
}

/** One match type, and how many homes are of it. */
export const CardComponent = ({ title, description, color, count, has_new_count, onPress }: CardProps) => (
  <Touchable style={[styles.card, { borderRightColor: color }]} onPress={onPress}>
    <View style={styles.texts}>
      <PersianTextMediumComponent numberOfLines={1} style={[styles.title, { color }]}>
        {title}
      </PersianTextMediumComponent>
      <PersianTextRegularComponent numberOfLines={1} style={styles.description}>
        {description}
      </PersianTextRegularComponent>
    </View>
    <View style={[styles.disc, { backgroundColor: color }]}>
      <PersianTextMediumComponent style={styles.count}>{count}</PersianTextMediumComponent>
      {has_new_count && <View role="img" aria-label="آگهی تازه دارد" style={styles.dot} />}
    </View>
  </Touchable>
);

/**
 * `texts` takes the free width, so long texts are cut to one line before they reach the disc. A
 * radius of 18 is more than half of 35, which makes the disc a full circle. The dot sits 2 beyond
 * the disc's corner, and its white border of 2 leaves 8 of its 12 for the colour.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    marginBottom: 10,
    padding: 12,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 6,
    borderRadius: 6,
    borderRightWidth: 4,
    backgroundColor: colors.white,
    ...shadow('0 1px 5px #2e344026'),
  },
  texts: { flex: 1 },
  title: { fontSize: 13, lineHeight: 24, textAlign: 'right' },
  description: { fontSize: 11, lineHeight: 20, textAlign: 'right', color: colors.dark },
  disc: { width: 35, height: 35, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 13, color: colors.white },
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: ACCENT,
  },
});
