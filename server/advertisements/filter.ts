/*
 * Searches the live advertisements and puts rows in order. The filter is turned into a list of
 * yes-or-no functions, and an advertisement is found when all of them hold; a filter that was not
 * given adds none. Three tables keyed by filter name say what to look at for ranges, for lists of
 * choices and for plain wishes, and the remaining filters are handled one by one. Sorting is a
 * separate step on whatever rows it receives.
 */
import type { FilterRecord } from '../../src/explore/types';
import { PropertyCatalogue } from '../../src/reference/estates/properties';
import type { Num } from '../../src/reference/values';
import { isWithin, readArea } from '../input/shapes';
import { type Body, flag, number, numbers, record, text, texts } from '../input/values';
import { namedOrder, type SortKey, sorted, tierWeight } from '../lists/sorting';
import { holdsWords, plain } from '../persian';
import { findRegion } from '../places/regions';
import type { State, StoredAdvertisement } from '../state';
import { publicAddress } from './publicPlace';
import { type Offer, terms } from './terms';
import { hasAnyOf, withAlternatives } from './wantedFeatures';

type Condition = (advertisement: StoredAdvertisement) => boolean;
type Key = keyof FilterRecord;

/** One condition for each of the filters that ask for a number between two others, both included. */
const measures: Partial<Record<Key, (advertisement: StoredAdvertisement) => Num | undefined>> = {
  area: ({ estate }) => estate.area,
  land_area: ({ estate }) => estate.land_area,
  building_age: ({ estate }) => estate.building_age,
  total_price: ({ sale, presale }) => (sale ?? presale)?.total_price,
  // Without rent terms the result is null and fails every range, while a rent whose fee is not
  // given counts as 0.
  rent_fee: ({ rent }) => rent && (rent.rent_fee ?? 0),
  mortgage_fee: ({ rent }) => rent && (rent.mortgage_fee ?? 0),
};

const choices: Partial<Record<Key, (advertisement: StoredAdvertisement) => (Num | undefined)[]>> = {
  region_ids: ({ estate }) => regionChain(estate.region?.id ?? null),
  advertisement_type_ids: (advertisement) => [advertisement.advertisement_type.id],
  estate_type_ids: ({ estate }) => [estate.estate_type.id],
  application_ids: ({ estate }) => estate.applications.map((application) => application.id),
  set_beds: ({ estate }) => [estate.residential?.number_of_beds],
  set_bedrooms: ({ estate }) => {
    const bedrooms = estate.residential?.number_of_bedrooms;
    return [typeof bedrooms === 'number' ? Math.min(bedrooms, 5) : null]; // 5 stands for five or more
  },
};

/** Only true narrows: false and null are no condition. */
const wishes: Partial<Record<Key, Offer>> = {
  ...terms,
  has_picture: ({ estate }) => estate.files.length > 0,
  is_special: (advertisement) => advertisement.is_special,
  is_empty: (advertisement) => advertisement.is_empty,
};

/**
 * Lists a region and those above it, so a search for a large region finds homes in the smaller
 * ones inside. If 30 lies in 20 and 20 in 10, the chain is 30, 20, 10. An id that is not found
 * still counts but ends the chain.
 */
function regionChain(id: Num): number[] {
  const region = id === null ? undefined : findRegion(id);
  return id === null ? [] : [id, ...regionChain(region?.parent_id ?? null)];
}

/**
 * The names go through plain, like the rest of the search text, so both are written in the same
 * form.
 */
const labels = new Map(PropertyCatalogue.map(({ title, dictionary }) => [title, plain(dictionary.fa)]));

/** What a person would type: the number, the words of the text and the place, and the features by name. */
function searchText(advertisement: StoredAdvertisement) {
  const { id, description, estate } = advertisement;
  // join writes null as nothing, so a missing description or region does not put the word null
  // into the text. The address comes from publicAddress, so keywords are matched against that form
  // of it.
  const written = plain([id, description, publicAddress(advertisement), estate.region?.name].join(' '));
  return `${written} ${estate.properties.map(({ title }) => labels.get(title)).join(' ')}`;
}

function conditions(state: State, filter: Body): Condition[] {
  const found: Condition[] = withAlternatives(texts(filter.properties)).map(hasAnyOf);

  for (const [key, measure] of Object.entries(measures)) {
    const range = record(filter[key]);
    // Either bound may be missing, and 0 is a real bound because only null is skipped. With a min
    // of 50 and no max, an area of 50 passes and 49 does not; an unknown value fails.
    const [min, max] = [number(range.min), number(range.max)];
    if (min === null && max === null) continue;
    found.push((advertisement) => {
      const value = measure(advertisement) ?? null;
      return value !== null && (min === null || value >= min) && (max === null || value <= max);
    });
  }
  for (const [key, choice] of Object.entries(choices)) {
    const wanted = numbers(filter[key]);
    // One match is enough within a filter, while different filters must all hold. An empty list is
    // no condition.
    if (wanted.length > 0) found.push((advertisement) => choice(advertisement).some((id) => wanted.includes(id!)));
  }
  for (const [key, wish] of Object.entries(wishes)) {
    if (flag(filter[key])) found.push((advertisement) => wish(advertisement) === true);
  }

  const [byOwner, byAgent] = [flag(filter.is_created_by_owner), flag(filter.is_created_by_agent)];
  // Asking for both kinds, or for neither, narrows nothing. With just one of them, the owner must
  // be an agent or must not be one. The set of agents is built once for the search, not for each
  // advertisement.
  if (Boolean(byOwner) !== Boolean(byAgent)) {
    const agents = new Set([...state.agents.values()].map((agent) => agent.account_id));
    found.push((advertisement) => agents.has(advertisement.owner_id) === Boolean(byAgent));
  }
  const published = record(filter.published_at);
  const [from, to] = [text(published.from), text(published.to)];
  // The bounds are compared as text with published_at, both included, and an advertisement without
  // that date fails.
  if (from) found.push(({ published_at }) => published_at !== null && published_at >= from);
  if (to) found.push(({ published_at }) => published_at !== null && published_at <= to);

  const area = readArea(filter.shape);
  // Uses the public location, not the estate's own, so the result of an area search depends on the
  // published place alone.
  if (area) found.push((advertisement) => isWithin(advertisement.public_location, area));

  // the slowest to tell, so it stands last
  const keywords = text(filter.keywords);
  if (keywords) found.push((advertisement) => holdsWords(searchText(advertisement), keywords));
  return found;
}

export function findAdvertisements(state: State, filter: Body): StoredAdvertisement[] {
  const wanted = conditions(state, filter);
  // every stops at the first condition that fails, so the order in which they were added decides
  // how much work is done.
  return [...state.advertisements.values()].filter(
    (advertisement) => advertisement.status === 'LIVE' && wanted.every((holds) => holds(advertisement)),
  );
}

/** A deposit of a hundred earns a rent of three a month, so rents compare as deposits. */
function price({ sale, presale, rent }: StoredAdvertisement) {
  if (!rent) return (sale ?? presale)?.total_price ?? null;
  // With neither amount known the price is null, so the rent is not taken for one that costs 0.
  if (rent.mortgage_fee === null && rent.rent_fee === null) return null;
  // A deposit of 300 with a rent of 9 compares as 300 + 9 * 100 / 3 = 600.
  return (rent.mortgage_fee ?? 0) + ((rent.rent_fee ?? 0) * 100) / 3;
}

const lastMove = ({ laddered_at, published_at }: StoredAdvertisement) => laddered_at ?? published_at;

const orders: Record<string, SortKey<StoredAdvertisement>[]> = {
  our_suggestion: [({ package_title }) => tierWeight(package_title), lastMove],
  price: [price],
  published_at: [({ published_at }) => published_at],
  priority_weight: [({ visited_count }) => visited_count],
};

export function sortAdvertisements(rows: StoredAdvertisement[], order: string | null, direction: string | null) {
  // Any direction but asc, null included, means descending.
  return sorted(rows, namedOrder(orders, order, orders.our_suggestion), direction === 'asc' ? 'asc' : 'desc');
}

/** The order of an owner's and an agent's own list: what was just published stands on top. */
export const newestFirst = (a: StoredAdvertisement, b: StoredAdvertisement) =>
  b.created_at.localeCompare(a.created_at) || b.id - a.id;
