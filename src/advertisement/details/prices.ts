import { priceSeparator } from '../../rules/prices';
import type { AdvertisementItem } from '../types';
import { termsOf } from './terms';

export const AGREED_PRICE = 'قیمت توافقی (موقتا به دستور دادستانی کشور)';

const grouped = (toman: number) => priceSeparator(toman, false);

/** The price of the home: null if its type has none, and `AGREED_PRICE` if the owner has not given one. */
export function priceText(home: AdvertisementItem): string | null {
  const terms = termsOf(home);
  switch (home.advertisement_type.title) {
    case 'sale':
    case 'presale':
      return terms?.total_price == null ? AGREED_PRICE : `${grouped(terms.total_price)} تومان `;
    case 'rent': {
      if (!terms) return null;
      const { mortgage_fee, rent_fee } = terms;
      const parts = [
        mortgage_fee == null ? null : `رهن: ${grouped(mortgage_fee)} تومان `,
        rent_fee == null ? null : ` اجاره: ${grouped(rent_fee)} تومان `,
      ];
      return parts.filter((part) => part !== null).join(' ') || AGREED_PRICE;
    }
    default:
      return null;
  }
}

/** The price of a square metre, rounded up. Only homes with a total price have one. */
export function pricePerMetre(home: AdvertisementItem): string | null {
  const total = termsOf(home)?.total_price;
  const { area } = home.estate;
  return total == null || !area ? null : grouped(Math.ceil(total / area));
}
