import { propertiesCategories } from '../../src/reference/estates/properties';
import type { Num } from '../../src/reference/values';
import type { MatchType } from '../../src/request/types';
import { isWithin, readArea } from '../input/shapes';
import { distance } from '../places/regions';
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

/** The first and the last choice of a row stand for all beyond them. */
const within = (value: Num | undefined, min: number, max: number) =>
  typeof value === 'number' ? Math.max(min, Math.min(value, max)) : null;

/** A shop or an old building says nothing of its rooms, and a villa is on no floor: no such wish rules them out. */
function hasRooms(request: StoredRequest, { estate: { residential: rooms } }: StoredAdvertisement) {
  if (!rooms) return true;
  const units = request.number_of_units_per_floor;
  const floor = within(rooms.floor_number, -1, 5);
  return (
    isOneOf(request.number_of_bedrooms_set, within(rooms.number_of_bedrooms, 0, 5)) &&
    isOneOf(request.property_type_set, rooms.property_type) &&
    (floor === null || isOneOf(request.floor_number_set, floor)) &&
    (units === null || units === within(rooms.number_of_units_per_floor, 1, 3))
  );
}

/** A tenant of a dwelling needs the owner's leave. For all others only a home that names its pets has a rule. */
function takesPets(request: StoredRequest, { estate, rent, allowed_pets }: StoredAdvertisement) {
  const hasRule = allowed_pets.length > 0 || (!!rent && !!estate.residential);
  return !hasRule || request.allowed_pets.every((pet) => allowed_pets.some(({ id }) => id === pet.id));
}

function hasDetails(request: StoredRequest, { estate }: StoredAdvertisement) {
  return (
    isBetween(estate.area, request.area_min, request.area_max) &&
    (estate.building_age === null ||
      isBetween(estate.building_age, request.building_age_min, request.building_age_max)) &&
    (request.applications.length === 0 ||
      estate.applications.some(({ id }) => request.applications.some((wanted) => wanted.id === id)))
  );
}

/** The terms that the buyer insists on. A box that is not ticked asks for nothing. */
function hasTerms(request: StoredRequest, { estate, sale, presale, rent }: StoredAdvertisement) {
  const purchase = sale ?? presale;
  const { document_types } = request;
  return (
    (!request.is_furnished || !!(purchase ?? rent)?.is_furnished) &&
    (!request.has_loan || !!purchase?.has_loan) &&
    (!request.is_swappable || !!purchase?.is_swappable) &&
    (document_types.length === 0 || document_types.some(({ id }) => id === estate.document_type?.id))
  );
}

function howFar(request: StoredRequest, advertisement: StoredAdvertisement): 'there' | 'nearby' | 'elsewhere' {
  const place = advertisement.public_location;
  const region = advertisement.estate.region;
  const area = readArea(request.drawn_polygon);
  const isThere = area
    ? isWithin(place, area)
    : request.regions.some(({ id }) => [region?.id, region?.parent_id].includes(id));
  if (isThere) return 'there';
  const centres = area ?? request.regions.map(({ center_point }) => center_point.coordinates);
  return place && centres.some((centre) => distance(place, centre) < nearby) ? 'nearby' : 'elsewhere';
}

/** The closest description of how a home fits a request; null when it doesn't. */
function matchType(request: StoredRequest, advertisement: StoredAdvertisement): MatchType | null {
  const { estate, status, advertisement_type } = advertisement;
  if (status !== 'LIVE' || advertisement_type.title !== advertisementTypes[request.type]) return null;
  const typeIds = request.estate_types.map(({ id }) => id);
  const isWantedType = typeIds.length === 0 || typeIds.includes(estate.estate_type.id);
  const isSimilarType = similarTypes.some(
    (family) => family.includes(estate.estate_type.id) && family.some((id) => typeIds.includes(id)),
  );
  if (!isWantedType && !isSimilarType) return null;
  if (![hasDetails, hasRooms, hasTerms, takesPets].every((fits) => fits(request, advertisement))) return null;

  const place = howFar(request, advertisement);
  const affordable = isAffordable(request, advertisement);
  const missing = request.properties.filter(({ title }) => !estate.properties.some((held) => held.title === title));
  const missesOnlyLuxury = missing.every(({ category }) => category === propertiesCategories.CATEGORY_LUXURY_TYPE);

  if (place === 'there' && affordable && !isWantedType) return missesOnlyLuxury ? 'TYPE_SYNONYMS' : null;
  if (!isWantedType) return null;
  if (place === 'there' && affordable) {
    if (missing.length === 0) return 'TYPE_EXACT_MATCH';
    return missesOnlyLuxury ? 'TYPE_GIVE_UP_LUXURIES' : 'TYPE_EXACT_PRICE';
  }
  if (missing.length > 0) return null;
  if (place === 'there') return isAffordable(request, advertisement, 1.1) ? 'TYPE_HIGHER_PRICE' : 'TYPE_EXCLUDE_PRICE';
  if (!affordable) return null;
  return place === 'nearby' ? 'TYPE_FURTHER_MATCH' : 'TYPE_OTHER_REGIONS';
}

export const newestFirst = (state: State) => [...state.advertisements.values()].reverse();

const newMatch = (advertisement_id: number, type: MatchType): Match => ({
  advertisement_id,
  type,
  status: null,
  is_card_viewed: 0,
  is_profile_viewed: 0,
});

/** Finds the homes for a request anew; what the buyer said about those that stay is kept. */
export function matchRequest(state: State, request: StoredRequest, advertisements = newestFirst(state)) {
  const known = new Map(request.matches.map((match) => [match.advertisement_id, match]));
  const counts = new Map<MatchType, number>();
  request.matches = [];
  for (const advertisement of advertisements) {
    const type = matchType(request, advertisement);
    const count = type ? (counts.get(type) ?? 0) : mostOfOneType;
    if (!type || count >= mostOfOneType) continue;
    counts.set(type, count + 1);
    request.matches.push({ ...newMatch(advertisement.id, type), ...known.get(advertisement.id), type });
  }
}

/** Notes in a buyer's requests that the page of a home has been opened. */
export function markOpened(state: State, accountId: number, advertisementId: number) {
  for (const request of state.requests.values()) {
    if (request.account_id !== accountId) continue;
    const match = request.matches.find(({ advertisement_id }) => advertisement_id === advertisementId);
    if (match) match.is_profile_viewed = 1;
  }
}

/** Tells running requests of a home that has just come. */
export function announce(state: State, advertisement: StoredAdvertisement) {
  for (const request of state.requests.values()) {
    const isKnown = request.matches.some((match) => match.advertisement_id === advertisement.id);
    const type = matchType(request, advertisement);
    if (type && !isKnown && request.paused_at === null) request.matches.unshift(newMatch(advertisement.id, type));
  }
}
