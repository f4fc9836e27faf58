/*
 * Writes the title, price, facts and badge of a home card as plain strings. Values that are
 * missing become null on the way and are filtered out before joining, so no stray separators
 * appear. Wording that differs between cards comes from the CardLook; the rest comes from the
 * shared strings.
 */
import { format } from '../../core/format';
import { strings } from '../../reference/exploreTexts';
import { separator } from '../../rules/prices';
import { isFurnished } from '../status';
import type { AdvertisementItem } from '../types';
import type { CardLook } from './looks';

/** Null for an empty record, which the server may send for a home without these terms. */
const present = <Terms extends object>(terms: Terms | null | undefined) =>
  terms && Object.keys(terms).length > 0 ? terms : null;

/**
 * Null or undefined gives null, but 0 is an amount and is written out.
 */
const amount = (text: string, value: number | null | undefined) =>
  value == null ? null : format(text, separator(value, false));
/**
 * A type guard, so that filtering with it yields strings the compiler accepts.
 */
const isThere = (text: string | null): text is string => text !== null;

/** "فروش آپارتمان ، ونک" */
export function titleOf({ advertisement_type, estate }: AdvertisementItem, { typeName }: CardLook): string {
  // Trimming removes the space that is left when either name is empty.
  const kind = `${typeName(advertisement_type.title)} ${strings._estateTypes[estate.estate_type.title] ?? ''}`.trim();
  return estate.region?.name ? `${kind} ، ${estate.region.name}` : kind;
}

/**
 * The first terms that are present decide, in the order rent, sale, presale. The advertisement's
 * type plays no part.
 */
export function priceOf({ rent, sale, presale }: AdvertisementItem, { price }: CardLook): string {
  const rentTerms = present(rent);
  if (rentTerms) {
    const fees = [amount(price.deposit, rentTerms.mortgage_fee), amount(price.rent, rentTerms.rent_fee)];
    // With neither fee known the join gives an empty string, hence `||` rather than `??`.
    return fees.filter(isThere).join(price.between) || price.unknown;
  }
  const terms = present(sale) ?? present(presale);
  return terms ? (amount(price.total, terms.total_price) ?? price.unknown) : strings.construction_contribution;
}

/** Bedrooms, area and age, as far as they are known. */
export function factsOf({ estate }: AdvertisementItem, { area }: CardLook): string {
  // An estate without a residential part counts as having 0 bedrooms, which is left out below.
  const bedrooms = estate.residential?.number_of_bedrooms ?? 0;
  const facts = [
    bedrooms > 0 ? `${bedrooms}${strings.has_bedrooms}` : null,
    estate.area == null ? null : format(area, separator(Math.floor(estate.area), false)),
    estate.building_age == null
      ? null
      : estate.building_age === 0
        ? strings.new_built
        : `${estate.building_age}${strings.has_age}`,
  ];
  return facts.filter(isThere).join(' | ');
}

/** What the picture's badge says. */
export const tagsOf = (home: AdvertisementItem): string =>
  [isFurnished(home) && strings.is_furnished, home.estate.building_age === 0 && strings.new_built]
    .filter(Boolean)
    .join('|');
