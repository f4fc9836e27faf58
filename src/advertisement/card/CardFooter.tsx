import { StyleSheet, View } from 'react-native';
import { colors } from '../../kit/colors';
import { Text } from '../../kit/Text';
import type { AdvertisementItem } from '../types';
import type { CardLook } from './looks';
import { factsOf, priceOf } from './texts';

/** Longer prices, such as a deposit with a rent, are written smaller. */
const ROOM = 34;

/** What a home costs, and under it its facts and its age. */
export function CardFooter({ home, look }: { home: AdvertisementItem; look: CardLook }) {
  const facts = factsOf(home, look);
  const price = priceOf(home, look);
  return (
    <View style={styles.footer}>
      <View style={[styles.ribbon, { backgroundColor: look.ribbon(home.advertisement_type.title) }]} />
      <Text.Normal
        fontWeight="bold"
        numberOfLines={1}
        textAlign="right"
        style={[styles.price, price.length > ROOM && styles.long]}
      >
        {price}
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
    height: 50,
    paddingRight: 12,
    paddingLeft: 15,
    justifyContent: 'center',
    borderBottomLeftRadius: 3,
    borderBottomRightRadius: 3,
    backgroundColor: colors.white,
  },
  ribbon: { position: 'absolute', right: 0, bottom: 25, width: 2, height: 20 },
  // The heart lies over the left end of this line.
  price: { margin: 0, marginLeft: 42, lineHeight: 22, color: '#2E3440' },
  long: { fontSize: 12 },
  summary: { flexDirection: 'row-reverse', justifyContent: 'space-between', gap: 10 },
  facts: { margin: 0, lineHeight: 20, flexShrink: 1 },
});
