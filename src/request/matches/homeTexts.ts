/*
 * Turns the numbers of a home into the texts on its card. Absent values are caught here, as an
 * empty price or a dash, before anything is formatted.
 */
import type { AdvertisementItem, EstateItem } from '../../advertisement/types';
import type { IconName } from '../../kit/pictures/icons';
import type { Num } from '../../reference/values';
import { priceSeparator } from '../../rules/prices';

const toman = (amount: Num | undefined, label = '') =>
  amount == null ? '' : `${label}${priceSeparator(amount, false)} تومان `;

/** A price that the home doesn't have is an empty text. */
export function pricesOf({ advertisement_type: { title }, sale, presale, rent, estate }: AdvertisementItem) {
  if (title === 'rent') {
    // Empty fees are dropped before joining, so a rent with one fee shows no stray separator.
    const fees = [toman(rent?.mortgage_fee, 'رهن: '), toman(rent?.rent_fee, ' اجاره: ')];
    return { price: fees.filter(Boolean).join(' '), perMetre: '' };
  }
  // An area of 0 or none gives no price per metre, which avoids a division by zero. The quotient
  // is rounded up: 1,000,000,000 for 75 metres gives 13,333,334.
  const total = { sale, presale }[title]?.total_price;
  const perMetre =
    total != null && estate.area ? `(متری ${priceSeparator(Math.ceil(total / estate.area), false)} تومان)` : '';
  return { price: toman(total), perMetre };
}

const figure = (value: Num | undefined, unit: string) => (value == null ? '-' : `${value}${unit}`);

/**
 * An age of 0 has its own word for a new building, while an unknown age is a dash.
 */
export const figuresOf = ({ residential, area, building_age }: EstateItem): [IconName, string][] => [
  ['bed', figure(residential?.number_of_bedrooms, ' خوابه ')],
  ['square-feet', figure(area, ' متر ')],
  ['calendar', building_age === 0 ? 'نوساز' : figure(building_age, ' ساله ')],
];
