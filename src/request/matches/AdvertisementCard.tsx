/*
 * Renders one matched home as a pressable card: the picture on top, then its kind, its price and
 * three figures. The title of the advertisement type picks the badge and colours, while `pricesOf`
 * and `figuresOf` turn the home's numbers into texts. The component is memoised, so a new render
 * of the deck doesn't render the card again as long as it passes the same item object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { advertisementShowRequest } from '../../advertisement/requests';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { wholeAmounts } from '../../kit/text/wholeAmounts';
import { colors } from '../../kit/theme/colors';
import { CardFrame } from '../card/CardFrame';
import { Figures } from '../card/Figures';
import { KindRow } from '../card/KindRow';
import { blue, purple, type TypeLook } from '../card/looks';
import { applicationNames, estateTypeNames } from '../card/texts';
import type { MatchedAdvertisement } from '../types';
import { figuresOf, pricesOf } from './homeTexts';
import { TopCardComponent } from './TopCardComponent';

/**
 * `Partial` makes a lookup possibly undefined, so the compiler insists on a fallback for titles
 * that aren't listed.
 */
const looks: Partial<Record<string, TypeLook>> = {
  sale: { badge: 'فروش', ...purple },
  presale: { badge: 'پیش فروش', ...purple },
  rent: { badge: 'اجاره', ...blue },
};
/**
 * Used for every title that `looks` doesn't have. The gradient names the same colour twice, which
 * gives an even surface.
 */
const contribution: TypeLook = { badge: 'مشارکت در ساخت', color: colors.red, gradient: ['#52596A', '#52596A'] };

/** A home that fits a request, with the way to its page. */
export const AdvertisementCard = memo(({ item }: { item: MatchedAdvertisement }) => {
  const dispatch = useAppDispatch();
  // The flags in `pivot` are compared with 1, so a 0, a null or an absent flag all count as not
  // viewed and show their dot.
  const { estate, pivot } = item;
  const { badge, color, gradient } = looks[item.advertisement_type.title] ?? contribution;
  // For a rent, `price` holds both fees and `perMetre` is empty, so the second text below stays
  // blank.
  const { price, perMetre } = pricesOf(item);
  return (
    <Touchable activeOpacity={0.95} style={styles.card} onPress={() => dispatch(advertisementShowRequest(item.id))}>
      <CardFrame gradient={gradient} top={<TopCardComponent home={item} />}>
        <KindRow
          badge={badge}
          color={color}
          kinds={`${estateTypeNames([estate.estate_type])} | ${applicationNames(estate.applications)}`}
          dots={[pivot.is_card_viewed !== 1 && 'تازه', pivot.is_profile_viewed !== 1 && 'باز نشده']}
        />
        <View style={styles.prices}>
          <PersianTextMediumComponent style={styles.price}>{wholeAmounts(price)}</PersianTextMediumComponent>
          <PersianTextRegularComponent style={styles.perMetre}>{perMetre}</PersianTextRegularComponent>
        </View>
        <Figures figures={figuresOf(estate)} color={colors.dark} />
      </CardFrame>
    </Touchable>
  );
});

/**
 * The reversed row starts at the right, as Persian is read. Wrapping lets the price per metre move
 * to a second line when the total is long.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  prices: { flexDirection: 'row-reverse', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  price: { flexShrink: 1, fontSize: 12, lineHeight: 22, textAlign: 'right', color: '#2E3440' },
  perMetre: { fontSize: 11, color: colors.dark },
});
