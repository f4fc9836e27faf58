/*
 * Draws a row of rounded labels that wraps onto further lines, each with an optional picture
 * before its text. Keys are positions, so the same text may occur twice.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';

interface TagsProps {
  tags: { text: string; picture?: ImageSourcePropType }[];
  isCentred?: boolean;
}

/** Labels with a rounded background, in rows that begin at the right. */
export const Tags = ({ tags, isCentred }: TagsProps) => (
  <View style={[styles.tags, isCentred && styles.centred]}>
    {tags.map(({ text, picture }, place) => (
      <View key={place} style={styles.tag}>
        {picture ? <Image source={picture} style={styles.picture} /> : null}
        <PersianTextRegularComponent style={styles.text}>{text}</PersianTextRegularComponent>
      </View>
    ))}
  </View>
);

/**
 * The radius of 16 is half the height of 32, which makes the ends round. The negative margin moves
 * a picture into the padding, 14 − 7 = 7 from the right edge, close to the 6 left above and below
 * it.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: 8 },
  centred: { justifyContent: 'center' },
  tag: {
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 8,
    backgroundColor: '#F2F5FB',
  },
  picture: { width: 20, height: 20, marginRight: -7 },
  text: { fontSize: 12, color: colors.dark },
});
