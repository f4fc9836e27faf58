import type { Bool } from '../../src/reference/values';
import type { StoredAdvertisement } from '../state';

export type Offer = (advertisement: StoredAdvertisement) => Bool | undefined;

/** The terms that both a search and a buyer's request can require, by their field there. */
export const terms = {
  is_convertible_to_mortgage: ({ rent }) => rent?.is_convertible_to_mortgage,
  is_convertible_to_rent: ({ rent }) => rent?.is_convertible_to_rent,
  is_swappable: ({ sale, presale }) => (sale ?? presale)?.is_swappable,
  is_furnished: ({ sale, presale, rent }) => (sale ?? presale ?? rent)?.is_furnished,
  has_loan: ({ sale, presale }) => (sale ?? presale)?.has_loan,
} satisfies Record<string, Offer>;
