import { propertiesCategories } from '../../src/reference/estates/properties';
import type { Region } from '../../src/reference/places/region';
import type { Num } from '../../src/reference/values';
import type { MatchType } from '../../src/request/types';
import { type Offer, terms } from '../advertisements/terms';
import { categories, hasAnyOf, withAlternatives } from '../advertisements/wantedFeatures';
import { isWithin, readArea } from '../input/shapes';
import { distance, regionsTouching } from '../places/regions';
import type { Match, State, StoredAdvertisement, StoredRequest } from '../state';

const advertisementTypes = { PURCHASE: 'sale', RENT: 'rent', PREPURCHASE: 'presale' };

/** Estate types that will do for one another. */
const similarTypes = [
  [1, 5, 11, 15],
  [2, 3, 7],
  [6, 7, 8],
  [4, 16],
  [10, 13, 14],
];
const nearby = 3000; // metres
const mostOfOneType = 60;

const isBetween = (value: Num | undefined, min: Num, max: Num, stretch = 1) =>
  (min === null && max === null) ||
  (typeof value === 'number' && (min === null || value >= min) && (max === null || value <= max * stretch));

function isAffordable(request: StoredRequest, { sale, presale, rent }: StoredAdvertisement, stretch = 1) {
  const { price_min, price_max, mortgage_fee_min, mortgage_fee_max, rent_fee_min, rent_fee_max } = request;
  if (!rent) return isBetween((sale ?? presale)?.total_price, price_min, price_max, stretch);
  return (
    isBetween(rent.mortgage_fee ?? 0, mortgage_fee_min, mortgage_fee_max, stretch) &&
    isBetween(rent.rent_fee ?? 0, rent_fee_min, rent_fee_max, stretch)
  );
}

const isOneOf = (set: string | null, value: string | number | null | undefined) =>
  !set || set.split(',').includes(String(value));

/** The first choice of a row also covers all smaller values, and the last one all larger ones. */
const within = (value: Num | undefined, min: number, max: number) =>
  typeof value === 'number' ? Math.max(min, Math.min(value, max)) : null;

/** Shops have no rooms, and villas no floor. Wishes about these don't exclude them. */
function hasRooms(request: StoredRequest, { estate: { residential: rooms } }: StoredAdvertisement) {
  if (!rooms) return true;
  const units = request.number_of_units_per_floor;
  const floor = within(rooms.floor_number, -1, 5);
  const beds = within(rooms.number_of_beds, 1, 6);
  return (
    isOneOf(request.number_of_bedrooms_set, within(rooms.number_of_bedrooms, 0, 5)) &&
    isOneOf(request.property_type_set, rooms.property_type) &&
    (floor === null || isOneOf(request.floor_number_set, floor)) &&
    (beds === null || isOneOf(request.number_of_beds_set, beds)) &&
    (units === null || units === within(rooms.number_of_units_per_floor, 1, 3))
  );
}

/** A rented dwelling allows only the pets that it lists. Other homes allow all, unless they list some. */
function takesPets(request: StoredRequest, { estate, rent, allowed_pets }: StoredAdvertisement) {
  const hasRule = allowed_pets.length > 0 || (!!rent && !!estate.residential);
  return !hasRule || request.allowed_pets.every((pet) => allowed_pets.some(({ id }) => id === pet.id));
}

function hasDetails(request: StoredRequest, { estate }: StoredAdvertisement) {
  const { document_types } = request;
  return (
    isBetween(estate.area, request.area_min, request.area_max) &&
    (estate.building_age === null ||
      isBetween(estate.building_age, request.building_age_min, request.building_age_max)) &&
    (request.applications.length === 0 ||
      estate.applications.some(({ id }) => request.applications.some((wanted) => wanted.id === id))) &&
    (document_types.length === 0 || document_types.some(({ id }) => id === estate.document_type?.id))
  );
}

/** The terms that a request can require, by its field. */
const requirable = {
  ...terms,
  is_goodwill: ({ estate }) => estate.commercial?.is_goodwill,
  is_ownership: ({ estate }) => estate.commercial?.is_ownership,
} satisfies Partial<Record<keyof StoredRequest, Offer>>;

/** Whether a home has all terms that the buyer requires. A box that is not ticked requires nothing. */
const hasTerms = (request: StoredRequest, advertisement: StoredAdvertisement) =>
  Object.entries(requirable).every(([key, offer]) => !request[key as keyof typeof requirable] || offer(advertisement));

/** The regions that a request names, or those that its drawn area touches. */
export function wantedRegions({ drawn_polygon, regions }: StoredRequest): Region[] {
  const area = readArea(drawn_polygon);
  return area ? regionsTouching(area) : regions;
}

const cityOf = ({ id, type, parent_id }: Region) => (type === 'REGION' ? parent_id : id);

/** Returns a function that tells how far a home is from the wanted place: null if it is in another city. */
function distanceFrom(request: StoredRequest) {
  const area = readArea(request.drawn_polygon);
  const regions = wantedRegions(request);
  const centres = area ?? regions.map(({ center_point }) => center_point.coordinates);
  const cities = regions.map(cityOf);
  return ({ public_location: place, estate: { region } }: StoredAdvertisement) => {
    const isThere = area
      ? isWithin(place, area)
      : regions.some(({ id }) => [region?.id, region?.parent_id].includes(id));
    if (isThere) return 'there';
    if (place && centres.some((centre) => distance(place, centre) < nearby)) return 'nearby';
    return region && cities.includes(cityOf(region)) ? 'in the city' : null;
  };
}

/** Returns a function that finds the best match type for a home: null if it doesn't match the request. */
function matcher(request: StoredRequest): (advertisement: StoredAdvertisement) => MatchType | null {
  const howFar = distanceFrom(request);
  const typeIds = request.estate_types.map(({ id }) => id);
  const features = withAlternatives(request.properties.map(({ title }) => title));

  return (advertisement) => {
    const { estate, status, advertisement_type } = advertisement;
    if (status !== 'LIVE' || advertisement_type.title !== advertisementTypes[request.type]) return null;
    const isWantedType = typeIds.length === 0 || typeIds.includes(estate.estate_type.id);
    const isSimilarType = similarTypes.some(
      (family) => family.includes(estate.estate_type.id) && family.some((id) => typeIds.includes(id)),
    );
    if (!isWantedType && !isSimilarType) return null;
    if (![hasDetails, hasRooms, hasTerms, takesPets].every((fits) => fits(request, advertisement))) return null;

    const place = howFar(advertisement);
    const affordable = isAffordable(request, advertisement);
    const missing = features.filter((titles) => !hasAnyOf(titles)(advertisement));
    const missesOnlyLuxury = missing
      .flat()
      .every((title) => categories.get(title) === propertiesCategories.CATEGORY_LUXURY_TYPE);

    if (place === 'there' && affordable && !isWantedType) return missesOnlyLuxury ? 'TYPE_SYNONYMS' : null;
    if (!isWantedType) return null;
    if (place === 'there' && affordable) {
      if (missing.length === 0) return 'TYPE_EXACT_MATCH';
      return missesOnlyLuxury ? 'TYPE_GIVE_UP_LUXURIES' : 'TYPE_EXACT_PRICE';
    }
    if (missing.length > 0) return null;
    if (place === 'there')
      return isAffordable(request, advertisement, 1.1) ? 'TYPE_HIGHER_PRICE' : 'TYPE_EXCLUDE_PRICE';
    if (!affordable || !place) return null;
    return place === 'nearby' ? 'TYPE_FURTHER_MATCH' : 'TYPE_OTHER_REGIONS';
  };
}

export const newestFirst = (state: State) => [...state.advertisements.values()].reverse();

/** A home that fits again has kept what the buyer said of it, even if it or the request had changed in between. */
function matchOf({ found }: StoredRequest, advertisement_id: number, type: MatchType): Match {
  const unmarked: Match = { advertisement_id, type, status: null, is_card_viewed: 0, is_profile_viewed: 0 };
  const match = found.get(advertisement_id) ?? unmarked;
  match.type = type;
  found.set(advertisement_id, match);
  return match;
}

/** Finds the newest homes for a request, and those that it has found before and that still fit. */
export function matchRequest(state: State, request: StoredRequest, advertisements = newestFirst(state)) {
  const typeOf = matcher(request);
  const counts = new Map<MatchType, number>();
  request.matches = [];
  for (const advertisement of advertisements) {
    const type = typeOf(advertisement);
    if (!type) continue;
    const count = counts.get(type) ?? 0;
    if (!request.found.has(advertisement.id) && count >= mostOfOneType) continue;
    counts.set(type, count + 1);
    request.matches.push(matchOf(request, advertisement.id, type));
  }
}

/** Records in a buyer's requests that the page of a home has been opened. */
export function markOpened(state: State, accountId: number, advertisementId: number) {
  for (const request of state.requests.values()) {
    if (request.account_id !== accountId) continue;
    const match = request.matches.find(({ advertisement_id }) => advertisement_id === advertisementId);
    if (match) match.is_profile_viewed = 1;
  }
}

export const isRunning = ({ paused_at, expires_at }: StoredRequest, { timestamp }: State) =>
  paused_at === null && (expires_at === null || expires_at > timestamp);

/** Updates the matches of all requests after a home was added, changed or deleted. Only running ones get new homes. */
export function matchAdvertisement(state: State, advertisement: StoredAdvertisement) {
  const isKept = state.advertisements.has(advertisement.id);
  for (const request of state.requests.values()) {
    const match = request.matches.find(({ advertisement_id }) => advertisement_id === advertisement.id);
    const type = isKept ? matcher(request)(advertisement) : null;
    if (!type) request.matches = request.matches.filter((each) => each !== match);
    else if (match) match.type = type;
    else if (isRunning(request, state)) request.matches.unshift(matchOf(request, advertisement.id, type));
  }
}
