/*
 * Produces the list of labelled details on a home's page from a table of labels and small reader
 * functions. detailLines bundles the home, its estate and its terms once, then lets each reader
 * pick what it needs and either write a value or return null. The table's order is the page's
 * order, so a new detail is one more row in the right place. The helpers decide what counts as a
 * value: `given` keeps 0, `some` drops it, and `yes` writes only flags that are true.
 */
import { InterfaceDictionary as labels } from '../../reference/dictionary';
import { DocumentTypeCatalogue } from '../../reference/estates/documentTypes';
import { petsDataType } from '../../reference/estates/pets';
import { toJalali } from '../../rules/dates';
import { readFromObjectDictionary, translate } from '../../rules/dictionary';
import { abbreviateNumber, priceSeparator } from '../../rules/prices';
import type { Advertisement } from '../types';
import { type Terms, termsOf } from './terms';

/**
 * Null is the one value that drops a line. Undefined is not allowed, so an optional field has to
 * pass through a helper or end in a fallback to null.
 */
type Value = string | number | null;
/**
 * The server's null and an absent field are handled alike by the helpers that take this.
 */
type Maybe<T> = T | null | undefined;

/**
 * What a reader may draw on. The estate is repeated here only for shorter access; it is the home's
 * own.
 */
interface Facts {
  home: Advertisement;
  estate: Advertisement['estate'];
  terms: Terms;
}

/** A value that is given, 0 included. */
const given = <T>(value: Maybe<T>, write: (value: T) => Value = (plain) => plain as Value): Value =>
  value == null ? null : write(value);
/** A count, of which 0 is not worth a line. */
const some = (count: Maybe<number>): Value => count || null;
/**
 * False, null and undefined all give no line, so the page never states that something is lacking.
 */
const yes = (flag: Maybe<boolean>, word = 'بله'): Value => (flag ? word : null);
/**
 * Adds thousands separators, so 1250 becomes 1,250.
 */
const metres = (value: number) => priceSeparator(value, false);

/** All other details of a home, in this order. One without a value has no line. The spaces are part of the texts. */
const lines: [label: string, read: (facts: Facts) => Value][] = [
  [labels.is_furnished.fa, ({ terms }) => yes(terms.is_furnished, ' بله')],
  [labels.is_rebuilt.fa, ({ estate }) => yes(estate.is_rebuilt)],
  [labels.evacuation_date.fa, ({ home }) => toJalali(home.evacuation_date) || null],
  [labels.number_of_floors.fa, ({ estate }) => some(estate.residential?.number_of_floors)],
  [
    labels.property_type.fa,
    ({ estate }) => given(estate.residential?.property_type, (type) => translate(type, labels)),
  ],
  [labels.loan_amount.fa, ({ terms }) => given(terms.loan_amount, (sum) => `${abbreviateNumber(sum, 1)} تومان`)],
  [labels.has_loan.fa, ({ terms }) => yes(terms.has_loan, 'دارد')],
  [
    labels.document_type.fa,
    ({ estate }) =>
      estate.document_type?.title ? readFromObjectDictionary(estate.document_type.title, DocumentTypeCatalogue) : null,
  ],
  [
    'نوع ملکیت',
    ({ estate: { commercial } }) =>
      [
        commercial?.is_goodwill ? `${labels.is_goodwill.fa} ` : '',
        commercial?.is_ownership ? `${labels.is_ownership.fa} ` : '',
      ].join('') || null,
  ],
  [labels.number_of_units_per_floor.fa, ({ estate }) => some(estate.residential?.number_of_units_per_floor)],
  [
    labels.land_ownership_area.fa,
    ({ estate }) => given(estate.land_ownership_area, (area) => `${area} \u200cمتر مربع\u200c `),
  ],
  [labels.width.fa, ({ estate }) => given(estate.width, (width) => `${Math.round(width)} متر `)],
  [labels.is_swappable.fa, ({ terms }) => yes(terms.is_swappable)],
  [
    labels.allowed_pets.fa,
    ({ home }) =>
      home.allowed_pets?.map(({ title }) => readFromObjectDictionary(title, petsDataType)).join(', ') || null,
  ],
  [labels.number_of_owners.fa, ({ estate }) => given(estate.number_of_owners)],
  [labels.land_area.fa, ({ estate }) => given(estate.land_area, (area) => `${metres(area)} متر مربع `)],
  [labels.street_width.fa, ({ estate }) => given(estate.street_width, (width) => `${metres(width)} متر `)],
  [labels.height.fa, ({ estate }) => given(estate.height, (height) => `${metres(height)} متر `)],
  [labels.is_convertible_to_rent.fa, ({ terms }) => yes(terms.is_convertible_to_rent)],
  [labels.is_convertible_to_mortgage.fa, ({ terms }) => yes(terms.is_convertible_to_mortgage)],
  [labels.number_of_ceiling_areas.fa, ({ estate }) => given(estate.factory?.number_of_ceiling_areas)],
  [labels.charge.fa, ({ terms }) => given(terms.charge, (sum) => `${abbreviateNumber(sum, 1)}تومان `)],
  [labels.has_garden_building.fa, ({ estate }) => yes(estate.garden?.has_garden_building, 'دارد')],
  [labels.progress_percentage.fa, ({ terms }) => given(terms.progress_percentage, (percent) => `${percent}%`)],
  [labels.number_of_beds.fa, ({ estate }) => given(estate.residential?.number_of_beds)],
  [labels.has_factory_building.fa, ({ estate }) => yes(estate.factory?.has_factory_building, 'دارد')],
  [labels.max_number_of_residents.fa, ({ terms }) => given(terms.max_number_of_residents, (most) => `${most} نفر `)],
  [labels.ownership_percentage.fa, ({ terms }) => given(terms.ownership_percentage)],
  [labels.delivery_date.fa, ({ terms }) => toJalali(terms.delivery_date, 'yyyy/MM/dd') || null],
];

export function detailLines(home: Advertisement): string[] {
  // A home without terms gets an empty object, so readers can ask for a term without a check; they
  // find undefined and their rows fall away.
  const facts: Facts = { home, estate: home.estate, terms: termsOf(home) ?? {} };
  // Going through the table with flatMap lets a row add one line or none.
  return lines.flatMap(([label, read]) => {
    const value = read(facts);
    // The test is for null and not for falsy, which lets a count of 0 through as "label: 0". An
    // empty string would also get through and leave a bare label, which is why the readers that
    // join texts or format dates turn it into null themselves.
    return value === null ? [] : `${label}: ${value}`;
  });
}
