/*
 * Translates a home's features between the wizard's separate fields and the forms that the server
 * uses. `fromProperties` spreads a stored list over the fields and keeps the original list in
 * `stored`. On the way back, `toPropertiesMap` builds a map by title from the fields and compares
 * it with the map that the untouched fields would give. Where the two agree, the stored details
 * are sent, so details that no field can show survive an edit.
 */
import type { Estate } from '../../advertisement/types';
import { electricityTypes, wallPlugsDataType } from '../../reference/choiceSets';
import type { PropertyCategory } from '../../reference/estates/properties';
import type { EstatePropertiesMap } from '../types';
import { defaultParts, type Parts } from './parts';

type Features = Parts['properties'];
/**
 * Picks the keys whose field type fits `Value`. With `string[]` that leaves out `stored`, whose
 * entries are objects, and `listCategories` must then name every list or it won't compile.
 */
type KeysOf<Value> = { [Key in keyof Features]: Features[Key] extends Value ? Key : never }[keyof Features];
export type FeatureList = KeysOf<string[]>;

/** The category of the features in each list. */
export const listCategories: Record<FeatureList, PropertyCategory> = {
  properties_situation_types: 'SITUATION_TYPE',
  properties_luxury_types: 'LUXURY_TYPE',
  properties_geographical_directions: 'GEOGRAPHICAL_DIRECTION',
  properties_structure_types: 'STRUCTURE_TYPE',
  properties_light_catching_directions: 'LIGHT_CATCHING',
  properties_flooring_types: 'FLOORING_TYPE',
  properties_cooling_and_heating_systems: 'HEATER_AND_AIR_CONDITIONING_SYSTEM',
  properties_building_face_types: 'BUILDING_FACE_TYPE',
  properties_cabinet_types: 'CABINET_TYPE',
  properties_windows_types: 'WINDOW_TYPE',
  properties_building_types: 'BUILDING_TYPE',
  properties_view_types: 'VIEW_TYPE',
  properties_room_types: 'ROOM_TYPE',
  properties_furnished_amenities: 'APPLIANCE',
  property_general_amenity_wall_plugs: 'GENERAL_AMENITY_TYPE',
  property_general_amenities_partial: 'GENERAL_AMENITY_TYPE',
};
export const featureLists = Object.keys(listCategories) as FeatureList[];

/** The amenities that have their own field, and whether it holds a number or the kind of access. */
const amenityKinds = {
  special_amenity_bathroom: 'number',
  special_amenity_elevator: 'number',
  special_amenity_kitchen: 'number',
  special_amenity_master_room: 'number',
  special_amenity_normal_bath: 'number',
  special_amenity_persian_bath: 'number',
  special_amenity_parking: 'number',
  special_amenity_city_gas: 'access',
  special_amenity_city_water: 'access',
  special_amenity_telephone_line: 'number',
} as const;
export const amenities = Object.keys(amenityKinds) as (keyof typeof amenityKinds)[];

/** The features that are chosen in the fields. */
function chosenIn(features: Features): EstatePropertiesMap {
  const map: EstatePropertiesMap = {};
  // A title from a list has no number or access in the form, so its entry is empty.
  for (const title of featureLists.flatMap((list) => features[list])) map[title] = {};
  for (const title of amenities) {
    const value = features[`property_${title}`];
    // Only null means that the amenity is absent. A count of 0 is kept as `{ number: 0 }`, and a
    // choice of `{ id: 'SHARED' }` becomes `{ access: 'SHARED' }`.
    if (value !== null) map[title] = typeof value === 'number' ? { number: value } : { access: value.id };
  }
  const phase = features.property_special_amenity_electricity_data;
  const access = features.property_special_amenity_electricity_type;
  // The chosen meter's id is itself the title, so the form yields one kind of electricity at most.
  // An access without a meter adds nothing.
  if (phase?.id) map[phase.id] = access ? { access: access.id } : {};
  return map;
}

/**
 * Two lists share the general amenities, so there the title decides. A category that no list has
 * gives undefined, and such a feature is found by its title or stays in `stored` alone.
 */
const listOf = ({ title, category }: Estate['properties'][number]) => {
  if (category !== 'GENERAL_AMENITY_TYPE') return featureLists.find((list) => listCategories[list] === category);
  const isCovering = wallPlugsDataType.some(({ id }) => id === title);
  return isCovering ? 'property_general_amenity_wall_plugs' : 'property_general_amenities_partial';
};

/** The values of the record's fields for the features of a stored home. */
export function fromProperties(properties: Estate['properties']) {
  // Every list gets an entry, empty if the home has no such feature, so that a refill also clears
  // what was there.
  const fields: [keyof Features, Features[keyof Features]][] = featureLists.map((list) => [
    list,
    properties.filter((property) => listOf(property) === list).map(({ title }) => title),
  ]);
  fields.push(['stored', properties]);
  const find = (title: string) => properties.find((property) => property.title === title);
  for (const title of amenities) {
    const found = find(title);
    // A stored lift without a count gives null, just like no lift at all. `toPropertiesMap` still
    // sends it, because it goes through `stored`.
    const value = amenityKinds[title] === 'number' ? found?.pivot.number : found && { id: found.pivot.access };
    fields.push([`property_${title}`, value ?? null]);
  }
  // If a home has several kinds of electricity, the first in the order of `electricityTypes` is
  // shown.
  const phase = electricityTypes.map(({ id }) => find(id)).find(Boolean);
  fields.push(['property_special_amenity_electricity_data', phase ? { id: phase.title } : null]);
  // Without a meter nothing is said of its access, which the form keeps for when the meter is put back.
  if (phase) fields.push(['property_special_amenity_electricity_type', { id: phase.pivot.access }]);
  return fields;
}

/** The features in the form that the server needs. Those that the user has not changed are sent as they came. */
export function toPropertiesMap(features: Features): EstatePropertiesMap {
  const map = chosenIn(features);
  // Goes through the same two functions as the current fields, so a difference can only come from
  // the user. The defaults fill in the access that `fromProperties` omits when there is no meter.
  const atStart = chosenIn({ ...defaultParts.properties, ...Object.fromEntries(fromProperties(features.stored)) });
  for (const { title, pivot } of features.stored) {
    // Titles that are in neither map compare as equal and are restored from `stored`. A removed
    // one differs and stays out. Beds stored with a number of 3 are `{}` in both maps, so they are
    // sent as `{ number: 3 }`.
    if (JSON.stringify(map[title]) !== JSON.stringify(atStart[title])) continue;
    const { number, access } = pivot ?? {};
    map[title] = { ...(number != null && { number }), ...(access != null && { access }) };
  }
  return map;
}
