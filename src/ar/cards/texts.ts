/*
 * Turns the fields of a home or an agency into the short Persian texts that a card shows or a
 * screen reader says. The functions keep no state, and a fact that is absent gives an empty text
 * or null instead of an error.
 */
import type { AdvertisementItem } from '../../advertisement/types';
import type { AgencyItem } from '../../agency/types';
import { EstateTypeCatalogue } from '../../reference/estates/estateTypes';
import { readFromObjectDictionary } from '../../rules/dictionary';
import { abbreviate } from '../../rules/prices';

export const estateTypeText = ({ estate }: AdvertisementItem) =>
  readFromObjectDictionary(estate.estate_type?.title, EstateTypeCatalogue);

export function priceText({ advertisement_type, sale, presale, rent }: AdvertisementItem): string {
  const amounts = { sale: sale?.total_price, presale: presale?.total_price, rent: rent?.mortgage_fee };
  // A type without an entry here, such as `construction_contribution`, reads as undefined in spite
  // of the cast.
  const amount = amounts[advertisement_type.title as keyof typeof amounts];
  // Compares with null because a deposit of 0 is a real amount and must read '0'.
  return amount == null ? '' : String(abbreviate(amount, 1));
}

export const distanceText = (distance: number) => `فاصله از شما: ${Math.round(distance)} متر `;

/** The area and the bedrooms; nothing when the home tells neither. */
export function factTexts({ estate: { area, residential } }: AdvertisementItem) {
  const bedrooms = residential?.number_of_bedrooms;
  // Unlike in a price, 0 counts as not told here.
  if (!area && !bedrooms) return null;
  return { area: area ? `${Math.floor(area)} متر ` : '', bedrooms: bedrooms ? `${bedrooms}خوابه` : '' };
}

/** What a screen reader says for the picture of a card. */
export function cardLabel(item: AdvertisementItem | AgencyItem, distance: number) {
  // Only homes have an `estate`, and an empty price is filtered out below so that no stray comma
  // is left.
  const names = 'estate' in item ? [estateTypeText(item), priceText(item).trim()] : [item.name];
  return [...names, distanceText(distance).trim()].filter(Boolean).join('، ');
}
