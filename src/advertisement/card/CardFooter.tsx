import { StyleSheet, View } from 'react-native';
import { textScale } from '../../kit/text/fontScale';
import { Text } from '../../kit/text/SizedText';
import { wholeAmounts } from '../../kit/text/wholeAmounts';
import { colors } from '../../kit/theme/colors';
import type { AdvertisementItem } from '../types';
import type { CardLook } from './looks';
import { factsOf, priceOf } from './texts';

const SIDES = { paddingRight: 12, paddingLeft: 15 };
/** The room for the heart, which lies over the left end of the price's line. */
const HEART = 42;
/** The average width of a character in a price with wide digits, as a share of the font size. */
const LETTER = 0.44;

/** A long price, with deposit and rent, gets a smaller font. Where the phone enlarges texts, it gets a second line. */
const priceSize = (price: string, cardWidth: number) => {
  const room = cardWidth - SIDES.paddingRight - SIDES.paddingLeft - HEART;
  const scale = textScale();
  const lines = scale > 1 ? 2 : 1;
  return Math.min(14, (room * lines) / (price.length * LETTER * scale));
};

/** What a home costs, and under it its facts and its age. */
export function CardFooter({ home, look, width }: { home: AdvertisementItem; look: CardLook; width: number }) {
  const facts = factsOf(home, look);
  const price = priceOf(home, look);
  return (
    <View style={styles.footer}>
      <View style={[styles.ribbon, { backgroundColor: look.ribbon(home.advertisement_type.title) }]} />
      <Text.Normal fontWeight="bold" textAlign="right" style={[styles.price, { fontSize: priceSize(price, width) }]}>
        {wholeAmounts(price)}
      </Text.Normal>
      {!!facts && (
        <View style={styles.summary}>
          <Text.Small numberOfLines={1} textAlign="right" style={styles.facts}>
            {facts}
          </Text.Small>
          <Text.Small style={styles.facts}>{look.age(home)}</Text.Small>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    minHeight: 50,
    paddingVertical: 4,
    ...SIDES,
    justifyContent: 'center',
    borderBottomLeftRadius: 3,
    borderBottomRightRadius: 3,
    backgroundColor: colors.white,
  },
  ribbon: { position: 'absolute', top: 5, right: 0, width: 2, height: 20 },
  price: { margin: 0, marginLeft: HEART, lineHeight: 22, color: '#2E3440' },
  summary: { flexDirection: 'row-reverse', justifyContent: 'space-between', gap: 10 },
  facts: { margin: 0, lineHeight: 20, flexShrink: 1 },
});
