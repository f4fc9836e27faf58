/*
 * Draws the features of a generated estate. chooseFeatures gathers titles from the tables of
 * likelihood, from families of titles with a common prefix, from the luxuries and from the
 * building and its situation. Only then does it keep the titles that the catalogue offers for that
 * type of estate, and withValue turns each into a feature object. Titles that do not suit a type
 * are therefore dropped without an error, as is a misspelt one. The draws share one Chance, so
 * adding or moving one changes the data generated after it.
 */
import type { Estate } from '../../src/advertisement/types';
import { EstateTypePropertyCatalogue } from '../../src/reference/estates/estateTypeProperties';
import { PropertyCatalogue, type PropertyEntry } from '../../src/reference/estates/properties';
import type { Chance } from '../chance';
import type { EstateKind } from './estateKinds';

type Likely = [title: string, probability: number];

/**
 * By estate type and then by title. A lookup gives undefined for a title that the type does not
 * offer, which is how chooseFeatures drops it.
 */
const offered = new Map(
  EstateTypePropertyCatalogue.map(({ id, properties }) => [
    id,
    new Map(properties.map((entry) => [entry.title, entry])),
  ]),
);
const families = new Map<string, PropertyEntry[]>();

/**
 * Searches the catalogue once for each prefix and keeps the result. Callers get the kept array
 * itself, so they must filter or copy it and never change it.
 */
function startingWith(prefix: string) {
  const family = families.get(prefix) ?? PropertyCatalogue.filter(({ title }) => title.startsWith(prefix));
  families.set(prefix, family);
  return family;
}

/** The luxuries of a home, most common first: a plain flat has none, a new one in the north a dozen. */
const luxuries = [
  ...['anti_steal_door', 'automatic_parking_door', 'lobby', 'fireplace', 'fas_system', 'guest_parking', 'ffs_system'],
  ...['water_storage', 'emergency_electricity', 'roof_garden', 'gathering_hall', 'fitness_center', 'sauna', 'jacuzzi'],
  ...[
    'pool',
    'barbecue',
    'smart_home_system',
    'security_system',
    'central_vacuum_cleaner',
    'bathtub',
    'billiard_table',
  ],
].map((name) => `luxury_amenity_${name}`);

/**
 * Shared by home, shop and industry. Land has the same two in its own list, with a lower chance of
 * 0.4.
 */
const always: Likely[] = [
  ['special_amenity_1phase_electricity', 0.8],
  ['special_amenity_city_water', 0.85],
];

/**
 * Each title is drawn on its own, so the probabilities of a list need not add up to one.
 */
const likely: Record<EstateKind['features'], Likely[]> = {
  home: [
    ...always,
    ['special_amenity_city_gas', 0.85],
    ['special_amenity_telephone_line', 0.5],
    ['special_amenity_parking', 0.82],
    ['special_amenity_elevator', 0.78],
    ['special_amenity_kitchen', 0.3],
    ['special_amenity_persian_bath', 0.75],
    ['special_amenity_normal_bath', 0.7],
    ['special_amenity_bathroom', 0.8],
    ['special_amenity_master_room', 0.35],
    ['general_amenity_video_door_phone', 0.75],
    ['general_amenity_balcony', 0.6],
    ['general_amenity_central_antenna', 0.5],
    ['general_amenity_wall_box', 0.55],
    ['general_amenity_cctv', 0.35],
    ['general_amenity_warehouse', 0.78],
    ['general_amenity_caretaker', 0.25],
    ['general_amenity_painted', 0.3],
    ['general_amenity_patio', 0.12],
    ['room_type_dressing_room', 0.1],
    ['room_type_laundry_room', 0.12],
    ['room_type_dinning_room', 0.15],
  ],
  shop: [
    ...always,
    ['special_amenity_3phase_electricity', 0.4],
    ['general_amenity_fake_floor', 0.3],
    ['general_amenity_cctv', 0.4],
    ['general_amenity_warehouse', 0.3],
    ['special_amenity_telephone_line', 0.6],
  ],
  industry: [
    ...always,
    ['special_amenity_3phase_electricity', 0.8],
    ['general_amenity_well_water', 0.4],
    ['general_amenity_caretaker', 0.5],
    ['general_amenity_yard', 0.7],
    ['luxury_amenity_water_storage', 0.4],
  ],
  land: [
    ['special_amenity_1phase_electricity', 0.4],
    ['special_amenity_city_water', 0.4],
    ['general_amenity_well_water', 0.2],
    ['general_amenity_yard', 0.2],
  ],
};

/** Of these an estate has one, seldom two. */
const oneOf: Record<EstateKind['features'], string[]> = {
  home: [
    ...['flooring_', 'heater_and_air_conditioning_system_', 'building_face_', 'cabinet_type_', 'structure_type_'],
    ...['window_type_', 'geographical_direction_', 'light_catching_'],
  ],
  shop: ['flooring_', 'building_face_', 'geographical_direction_'],
  industry: ['structure_type_', 'geographical_direction_'],
  land: ['geographical_direction_'],
};
/**
 * Taken out of a family before the draw, not after it, so that the estate still gets one of the
 * others.
 */
const notIndoors = [
  'flooring_industrial_flooring',
  'flooring_cement_asphalt',
  'cabinet_type_metal',
  'window_type_metal',
];

/**
 * The highest number that withValue may give a title; those not listed here go up to 2.
 */
const most: Record<string, number> = {
  special_amenity_parking: 3,
  special_amenity_elevator: 2,
  special_amenity_telephone_line: 2,
  special_amenity_master_room: 2,
  appliance_bed: 3,
};

const appliances = startingWith('appliance_');
const views = startingWith('view_type_').filter(({ title }) => !/sea|lake|river|jungle/.test(title));

/**
 * Null means that the estate gets no such feature. Types 2, 3 and 5 are settled without a draw.
 */
function buildingType({ id }: EstateKind, chance: Chance) {
  if ([2, 3].includes(id)) return 'building_type_vila_building';
  if (id === 5) return 'building_type_tower';
  if (id === 4) return chance.is(0.4) ? 'building_type_passage' : null;
  return chance.weighted([
    ['building_type_apartment_building', 7],
    ['building_type_complex', 2],
    ['building_type_tower', 1],
  ]);
}

/**
 * On high ground 35% are on the mountain, and the township is drawn only for the rest: 8% of 65%,
 * or about 5%.
 */
function situation(placeIsHigh: boolean, chance: Chance) {
  if (placeIsHigh && chance.is(0.35)) return 'situation_mountain';
  return chance.is(0.08) ? 'situation_township' : null;
}

/** `comfort` runs from 0, plain, to 1, the best there is. */
export function chooseFeatures(
  kind: EstateKind,
  { comfort, isFurnished, isHigh }: { comfort: number; isFurnished: boolean; isHigh: boolean },
  chance: Chance,
): Estate['properties'] {
  const titles = likely[kind.features].filter(([, probability]) => chance.is(probability)).map(([title]) => title);
  for (const prefix of oneOf[kind.features]) {
    const family = startingWith(prefix).filter(
      ({ title }) => kind.features === 'industry' || !notIndoors.includes(title),
    );
    titles.push(...chance.some(family, chance.is(0.2) ? 2 : 1).map(({ title }) => title));
  }
  if (kind.features === 'home') {
    // Comfort works twice: it sets how far down the list of 21 a home reaches, and how likely each
    // luxury in reach is. At 0.5 the first 12 are in reach with a chance of 0.55 each, so about 6
    // or 7 remain; at 0 there are none. At 1 the product rounds to 23, and slice stops at the end
    // of the list.
    const inReach = luxuries.slice(0, Math.round(comfort * luxuries.length * 1.1));
    titles.push(...inReach.filter(() => chance.is(0.35 + comfort * 0.4)));
    if (comfort > 0.45 && chance.is(0.4)) titles.push(chance.pick(views).title);
  }
  if (isFurnished) titles.push(...appliances.filter(() => chance.is(0.7)).map(({ title }) => title));
  // Both are drawn for every kind, and the result is left unused for industry and land. Testing
  // the kind before drawing would shift all later draws.
  for (const title of [buildingType(kind, chance), situation(isHigh, chance)]) {
    if (title && kind.features !== 'industry' && kind.features !== 'land') titles.push(title);
  }
  // The Set makes sure that a title gives one feature at most. Sorting comes before withValue, so
  // the draws for the values follow the order of the ids.
  return [...new Set(titles)]
    .map((title) => offered.get(kind.id)?.get(title))
    .filter((entry) => entry !== undefined)
    .sort((a, b) => a.id - b.id)
    .map((entry) => withValue(entry, comfort, chance));
}

type Feature = Estate['properties'][number];
/**
 * Estates share these objects, so a feature must never be changed in place: the change would show
 * on every estate that has it.
 */
const known = new Map<string, Feature>();

/** Thousands of estates share the same few hundred features, so each is made once. */
function withValue({ id, title, category, data_type }: PropertyEntry, comfort: number, chance: Chance): Feature {
  // Drawn even for features that have no number. The 35% that do not get 1 at once can still draw
  // it, so 1 is more common than 65%.
  const count = chance.is(0.65) ? 1 : chance.whole(1, most[title] ?? 2);
  // Plainer homes tell only that there is a lift, not how many.
  const isCounted = data_type === 'NUMBER' && (title !== 'special_amenity_elevator' || comfort > 0.3);
  const number = isCounted ? count : null;
  const access = data_type === 'ACCESS' ? (chance.is(0.8) ? 'PRIVATE' : 'SHARED') : null;
  // A parking with two places gives "special_amenity_parking 2 null" if it is of the type NUMBER.
  // Comfort is not in the key, as it only decides whether there is a number.
  const key = `${title} ${number} ${access}`;
  const feature = known.get(key) ?? { id, title, category, data_type, pivot: { number, access } };
  known.set(key, feature);
  return feature;
}
