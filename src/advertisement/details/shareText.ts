/*
 * Builds the message for sharing a home as a list of optional lines. Ids and the type's title are
 * looked up in the catalogues, and a failed lookup just costs its line.
 */
import { onWebSite, SHARE_TITLE } from '../../core/share';
import { AdvertisementTypeList } from '../../reference/estates/advertisementTypes';
import { EstateTypeCatalogue } from '../../reference/estates/estateTypes';
import { RegionCatalogue } from '../../reference/places/regions';
import { priceSeparator } from '../../rules/prices';
import type { Advertisement } from '../types';
import { pricePerMetre } from './prices';
import { termsOf } from './terms';

const isThere = (text: string | null | undefined): text is string => !!text;

function priceLines(home: Advertisement): string[] {
  // A total price wins over the fees. A total of 1000 for an area of 300 adds 4 per metre, since
  // `pricePerMetre` rounds up.
  const terms = termsOf(home);
  if (terms?.total_price) {
    const perMetre = pricePerMetre(home);
    return [`${priceSeparator(terms.total_price, false)} تومان${perMetre ? ` (متری ${perMetre} تومان)` : ''}`];
  }
  // A fee of 0 is still written; only null or undefined drops the line.
  const fee = (label: string, toman: number | null | undefined) =>
    toman == null ? null : `${label}: ${priceSeparator(toman, false)}`;
  return [fee('رهن', terms?.mortgage_fee), fee('اجاره', terms?.rent_fee)].filter(isThere);
}

/** A home in a few lines of plain text. What it does not tell is left out. */
export function shareText(home: Advertisement): string {
  const { area, estate_type, region } = home.estate;
  const parent = RegionCatalogue.find(({ id }) => id === region?.parent_id);
  // The empty string joins after the filter, which would remove it, and so leaves a blank line
  // before the link.
  return [
    SHARE_TITLE,
    AdvertisementTypeList.find(({ title }) => title === home.advertisement_type.title)?.dictionary.fa,
    EstateTypeCatalogue.find(({ id }) => id === estate_type?.id)?.dictionary.fa,
    area == null ? null : `${priceSeparator(area, false)} متر`,
    [parent?.name, region?.name].filter(isThere).join('، '),
    ...priceLines(home),
    `کد آگهی: ${home.id}`,
  ]
    .filter(isThere)
    .concat('', onWebSite(`/fa/listing/${home.id}`))
    .join('\n');
}
