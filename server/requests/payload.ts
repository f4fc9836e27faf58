/*
 * Turns a loosely typed body into the fields to overwrite on a stored request. Tables of field
 * names drive the loops, so a plain new field of a known sort needs just its name in the right
 * table. Bad input throws before anything is returned, which lets callers merge the result as a
 * whole.
 */
import type { Wishes } from '../../src/request/types';
import { categories } from '../advertisements/wantedFeatures';
import { invalid } from '../http';
import { readArea } from '../input/shapes';
import { type Body, flag, list, number, numbers, record, text } from '../input/values';
import { applicationsOf, documentTypesOf, estateTypesOf, petsOf } from '../kinds';
import { findRegion } from '../places/regions';
import type { StoredRequest } from '../state';

const mostRegions = 5;
const ranges = ['area', 'building_age', 'price', 'mortgage_fee', 'rent_fee'] as const;
const amounts = [
  ...ranges.flatMap((range) => [`${range}_min`, `${range}_max`] as const),
  ...(['number_of_units_per_floor', 'number_of_residents'] as const),
];
const flags = [
  ...(['is_furnished', 'is_swappable', 'has_loan', 'is_goodwill', 'is_ownership'] as const),
  ...(['is_convertible_to_mortgage', 'is_convertible_to_rent'] as const),
];
const sets = ['number_of_bedrooms_set', 'number_of_beds_set', 'floor_number_set', 'property_type_set'] as const;
const kinds = [
  ['estate_type_ids', 'estate_types', estateTypesOf],
  ['application_ids', 'applications', applicationsOf],
  ['document_type_ids', 'document_types', documentTypesOf],
  ['allowed_pet_ids', 'allowed_pets', petsOf],
] as const;

/**
 * Every amount and flag starts as null, built from the same tables that readRequest loops over.
 * Object.fromEntries loses the key names, hence the cast.
 */
export const noWishes: Wishes = {
  ...(Object.fromEntries([...amounts, ...flags].map((key) => [key, null])) as unknown as Wishes),
  description: null,
  drawn_polygon: null,
  is_visible_to_agents: true,
};

/** What a body changes in a request; keys that were not sent leave their fields alone. */
export function readRequest(values: Body, before: Wishes = noWishes): Partial<StoredRequest> {
  const changed: Partial<StoredRequest> = {};
  for (const key of amounts) if (values[key] !== undefined) changed[key] = number(values[key]);
  // Ranges are checked on the merged values: sending only price_min 900 fails when the stored
  // price_max is 500. A null bound counts as open, 0 below and infinity above.
  const after = { ...before, ...changed };
  for (const range of ranges) {
    if ((after[`${range}_min`] ?? 0) > (after[`${range}_max`] ?? Number.POSITIVE_INFINITY))
      throw invalid({ [`${range}_min`]: 'حداقل نمی تواند از حداکثر بیشتر باشد.' });
  }
  for (const key of flags) if (values[key] !== undefined) changed[key] = flag(values[key]);
  // An empty list joins to '', which is stored as null.
  for (const key of sets) if (values[key] !== undefined) changed[key] = list(values[key]).join(',') || null;
  for (const [key, field, choose] of kinds)
    if (values[key] !== undefined) changed[field] = choose(numbers(values[key]));
  if (values.description !== undefined) changed.description = text(values.description);
  if (values.is_visible_to_agents !== undefined)
    changed.is_visible_to_agents = flag(values.is_visible_to_agents) ?? true;
  if (values.properties !== undefined) {
    // Only the keys count here, not their values. Unknown titles are dropped silently, which also
    // makes the lookup below certain to succeed.
    changed.properties = Object.keys(record(values.properties))
      .filter((title) => categories.has(title))
      .map((title) => ({ title, category: categories.get(title)! }));
  }
  // Sending either key rewrites both fields. A drawn area wins and empties the regions, so the
  // limit of five applies just without one; it counts the regions left after unknown ids are
  // dropped.
  if (values.region_ids !== undefined || values.drawn_polygon !== undefined) {
    const area = readArea(values.drawn_polygon);
    const regions = numbers(values.region_ids)
      .map(findRegion)
      .filter((region) => region !== undefined);
    if (!area && regions.length === 0) throw invalid({ region_ids: 'لطفا محدوده مورد نظر خود را انتخاب کنید.' });
    if (!area && regions.length > mostRegions)
      throw invalid({ region_ids: `حداکثر ${mostRegions} محله را می توانید انتخاب کنید.` });
    changed.drawn_polygon = area && { type: 'polygon', coordinates: [area] };
    changed.regions = area ? [] : regions;
  }
  return changed;
}
