/*
 * Lays two buttons side by side in one rounded bar with a thin line between them. `ButtonPair`
 * hands each half's props on to `PairButton`, and the reversed row puts the first child on the
 * right.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { shadow } from '../../kit/theme/shadow';

/**
 * Only the text is required: the colour falls back to dark, and without a picture the text stands
 * alone.
 */
interface Half {
  text: string;
  color?: string;
  picture?: ImageSourcePropType;
  onPress?: () => void;
}

/** One bar with two things to do. */
export const ButtonPair = ({ right, left }: Record<'right' | 'left', Half>) => (
  <View style={styles.bar}>
    <PairButton {...right} />
    <View style={styles.line} />
    <PairButton {...left} />
  </View>
);

/**
 * Defined after its user, which works because the name is looked up on rendering, once the module
 * has run.
 */
const PairButton = ({ text, color = colors.dark, picture, onPress }: Half) => (
  <Touchable style={styles.half} onPress={onPress}>
    <PersianTextMediumComponent style={[styles.text, { color }]}>{text}</PersianTextMediumComponent>
    {picture && <Image source={picture} style={styles.picture} />}
  </Touchable>
);

/**
 * Both halves share what the line leaves: a bar 361 wide gives 180 each.
 */
const styles = StyleSheet.create({
  bar: {
    height: 46,
    marginHorizontal: 15,
    marginBottom: 10,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    borderRadius: 23,
    backgroundColor: colors.white,
    ...shadow('0 1px 6px #2e344014'),
  },
  half: { flex: 1, height: 46, flexDirection: 'row-reverse', gap: 6, alignItems: 'center', justifyContent: 'center' },
  line: { width: 1, height: 22, backgroundColor: colors.lightGray },
  text: { fontSize: 13 },
  picture: { width: 18, height: 18, resizeMode: 'contain' },
});
