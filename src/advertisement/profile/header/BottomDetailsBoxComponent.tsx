import { StyleSheet, View } from 'react-native';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { wholeAmounts } from '../../../kit/text/wholeAmounts';
import { colors } from '../../../kit/theme/colors';
import { daysLeft } from '../../details/daysLeft';
import { AGREED_PRICE, pricePerMetre, priceText } from '../../details/prices';
import type { HeaderProps } from './AdvertisementHeader';

/**
 * The price with a wide gap between a deposit and a rent, where it may break. The owner's page has no room for the gap:
 * on narrow phones it would push the days left to a second line.
 */
const spaced = (price: string) => price.split(/ {2,}/).map(wholeAmounts).join('   ');

/** What the home costs; for its owner, also how long it is still shown. */
export function BottomDetailsBoxComponent({ advertisement: home, isOwner }: HeaderProps) {
  const price = priceText(home);
  const perMetre = pricePerMetre(home);
  const arrange = isOwner ? wholeAmounts : spaced;
  const Price = isOwner ? PersianTextRegularComponent : PersianTextMediumComponent;
  const days = isOwner ? daysLeft(home) : null;
  return (
    <View style={styles.row}>
      {price === AGREED_PRICE
        ? !isOwner && <PersianTextRegularComponent style={styles.small}>{price}</PersianTextRegularComponent>
        : price && <Price style={[styles.price, isOwner && styles.small]}>{arrange(price)}</Price>}
      {perMetre !== null && (
        <PersianTextRegularComponent style={styles.small}>{`(متری ${perMetre} تومان)`}</PersianTextRegularComponent>
      )}
      {days !== null && (
        <PersianTextRegularComponent style={styles.days}>{`${days} روز تا انقضا`}</PersianTextRegularComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  price: { flexShrink: 1, fontSize: 13, lineHeight: 26, textAlign: 'right', color: '#2E3440' },
  small: { fontSize: 12, lineHeight: 26, color: colors.dark },
  days: { marginRight: 'auto', fontSize: 11, lineHeight: 26, color: colors.dark },
});
