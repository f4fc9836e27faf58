/*
 * Works out, when the module loads, which features each estate type can have. The feature
 * catalogue, with one cabinet added, is filtered by `only` or `allBut`, and `featuresOf` keeps
 * each result under the title of an estate type, where the exported catalogue looks it up. The
 * results keep the order of the feature catalogue, whatever the order of the arguments.
 */
import { withLabels } from '../catalogue';
import { EstateTypeCatalogue } from './estateTypes';
import { PropertyCatalogue, type PropertyEntry } from './properties';

/** The title of a feature, or the beginning of the titles of several features, up to an underscore. */
type Feature = string;

/**
 * The final underscore decides: 'room_type_' matches 'room_type_library', but 'room_type' would
 * match only that exact title. A misspelt feature matches nothing and raises no error, so `only`
 * would leave the feature out and `allBut` would keep it.
 */
const matches = (title: string, features: Feature[]) =>
  features.some((feature) => (feature.endsWith('_') ? title.startsWith(feature) : title === feature));

// One cabinet is offered here that the catalogue lacks.
export const withMembranes = PropertyCatalogue.flatMap((entry): PropertyEntry[] =>
  entry.title === 'cabinet_type_metal'
    ? [
        entry,
        {
          ...entry,
          id: 150,
          title: 'cabinet_type_membranes',
          dictionary: { key: 'cabinet_type_membranes', en: 'Membranes', fa: 'ممبران' },
        },
      ]
    : [entry],
);

/**
 * Overlapping arguments are harmless, since each entry is tested once: `store` names both
 * 'situation_township' and 'situation_', and gets the township once.
 */
const only = (...features: Feature[]) => withMembranes.filter(({ title }) => matches(title, features));
/**
 * A feature added to the catalogue later appears in these lists by itself, but in those of `only`
 * just when a named title or prefix covers it.
 */
const allBut = (...features: Feature[]) => withMembranes.filter(({ title }) => !matches(title, features));

/**
 * Used in both directions: `workplaces` includes these floors, while houses, single rooms,
 * apartments and penthouses exclude them. Halls and whole buildings exclude just the last one.
 */
const workFloors = ['general_amenity_fake_floor', 'flooring_industrial_flooring', 'flooring_cement_asphalt'];

/**
 * Building types are excluded here by full title, so any others in the catalogue remain. `vila`
 * and `garden_vila` share this one array.
 */
const houses = allBut(
  ...workFloors,
  'special_amenity_elevator',
  'luxury_amenity_lobby',
  'luxury_amenity_gathering_hall',
  'building_type_tower',
  'building_type_complex',
  'building_type_apartment_building',
  'building_type_passage',
);

// One room with a kitchenette in a larger building.
const singleRooms = allBut(
  ...workFloors,
  'general_amenity_well_water',
  'special_amenity_master_room',
  'room_type_',
  'building_type_passage',
);

/**
 * Reaches land, old houses and gardens through `ground`, workplaces and industry through
 * `workplaces`, and livestock directly.
 */
const connections = [
  'special_amenity_1phase_electricity',
  'special_amenity_3phase_electricity',
  'special_amenity_city_gas',
  'special_amenity_city_water',
];

/**
 * All that `land` has; `old` and `garden` add to it.
 */
const ground = ['general_amenity_well_water', 'situation_', ...connections, 'geographical_direction_', 'view_type_'];

/**
 * A title added here reaches warehouses, stores, factories and industrial sheds. Situations and
 * floors are named one by one, because a warehouse gets no others; `store` widens them with
 * 'situation_' and 'flooring_'.
 */
const workplaces = [
  ...workFloors,
  ...connections,
  'general_amenity_cctv',
  'general_amenity_warehouse',
  'general_amenity_yard',
  'general_amenity_caretaker',
  'situation_township',
  'special_amenity_telephone_line',
  'special_amenity_parking',
  'special_amenity_persian_bath',
  'special_amenity_normal_bath',
  'luxury_amenity_security_system',
  'luxury_amenity_ffs_system',
  'luxury_amenity_fas_system',
  'luxury_amenity_emergency_electricity',
  'luxury_amenity_caretaker_room',
  'luxury_amenity_heavy_duty_elevator',
  'luxury_amenity_anti_steal_door',
  'flooring_ceramic',
  'flooring_mosaic',
  'heater_and_air_conditioning_system_',
  'building_face_',
  'structure_type_',
  'geographical_direction_',
];

/**
 * Contains all of `workplaces`, so a feature meant for factories and sheds but not for warehouses
 * or stores belongs here.
 */
const industry = [
  ...workplaces,
  'general_amenity_well_water',
  'special_amenity_kitchen',
  'special_amenity_bathroom',
  'luxury_amenity_sun_energy_saving_system',
  'luxury_amenity_management_room',
  'luxury_amenity_water_storage',
  'luxury_amenity_guest_parking',
  'window_type_',
  'room_type_office_room',
  'room_type_workshop_room',
];

/**
 * The keys have to equal the titles in `EstateTypeCatalogue`. An estate type without a key here
 * would get undefined as its `properties`, and the type `Record<string, …>` does not require any
 * particular key.
 */
const featuresOf: Record<string, PropertyEntry[]> = {
  apartment: withLabels(allBut(...workFloors, 'building_type_passage', 'building_type_vila_building'), {
    view_type_jungle: 'جنگلی',
  }),
  vila: houses,
  garden_vila: houses,
  store: only(
    ...workplaces,
    'general_amenity_wallpaper',
    'general_amenity_painted',
    'situation_',
    'special_amenity_elevator',
    'special_amenity_kitchen',
    'luxury_amenity_unit_safety_box',
    'luxury_amenity_disable_persons_facilities',
    'luxury_amenity_guest_parking',
    'flooring_',
    'window_type_',
    'building_type_',
    'light_catching_',
  ),
  penthouse: allBut(
    ...workFloors,
    'general_amenity_well_water',
    'general_amenity_yard',
    'luxury_amenity_yard_garden',
    'building_type_complex',
    'building_type_apartment_building',
    'building_type_passage',
    'building_type_vila_building',
  ),
  land: only(...ground),
  // sold for its ground, with a house on it that somebody may still live in
  old: only(
    ...ground,
    'general_amenity_balcony',
    'general_amenity_patio',
    'general_amenity_wall_box',
    'general_amenity_warehouse',
    'general_amenity_yard',
    'special_amenity_telephone_line',
    'special_amenity_parking',
    'special_amenity_kitchen',
    'special_amenity_persian_bath',
    'special_amenity_normal_bath',
    'special_amenity_bathroom',
    'flooring_stone',
    'flooring_ceramic',
    'flooring_carpet',
    'flooring_mosaic',
    'heater_and_air_conditioning_system_package',
    'heater_and_air_conditioning_system_heater',
    'heater_and_air_conditioning_system_water_cooler',
    'building_face_',
    'cabinet_type_',
    'structure_type_',
    'window_type_',
    'building_type_apartment_building',
    'building_type_vila_building',
    'light_catching_',
    'appliance_',
  ),
  garden: only(
    ...ground,
    'general_amenity_warehouse',
    'general_amenity_caretaker',
    'special_amenity_parking',
    'luxury_amenity_pool',
    'luxury_amenity_barbecue',
    'luxury_amenity_bower',
    'luxury_amenity_sun_energy_saving_system',
    'luxury_amenity_waterfront',
    'luxury_amenity_caretaker_room',
    'luxury_amenity_water_storage',
  ),
  whole_sale: allBut('flooring_cement_asphalt'), // whole buildings of any use
  factory: only(...industry),
  suite: singleRooms,
  livestock: only(
    ...connections,
    'general_amenity_cctv',
    'general_amenity_well_water',
    'general_amenity_warehouse',
    'general_amenity_yard',
    'general_amenity_caretaker',
    'situation_',
    'special_amenity_telephone_line',
    'special_amenity_persian_bath',
    'special_amenity_bathroom',
    'luxury_amenity_sun_energy_saving_system',
    'luxury_amenity_emergency_electricity',
    'luxury_amenity_caretaker_room',
    'luxury_amenity_water_storage',
    'flooring_cement_asphalt',
    'heater_and_air_conditioning_system_heater',
    'heater_and_air_conditioning_system_air_maker',
    'structure_type_',
    'geographical_direction_',
  ),
  warehouse: only(...workplaces),
  industrial_shed: only(...industry),
  studio: singleRooms,
  hall: allBut(
    'general_amenity_wall_box',
    'general_amenity_well_water',
    'special_amenity_bathroom',
    'special_amenity_master_room',
    'luxury_amenity_sauna',
    'luxury_amenity_bathtub',
    'luxury_amenity_jacuzzi',
    'luxury_amenity_pool',
    'luxury_amenity_kids_pool',
    'luxury_amenity_shooting_bin',
    'luxury_amenity_tennis_court',
    'flooring_cement_asphalt',
    'room_type_laundry_room',
    'room_type_workshop_room',
    'room_type_library',
    'building_type_vila_building',
    'appliance_vacuum_cleaner',
    'appliance_iron',
    'appliance_washing_machine',
    'appliance_bed',
  ),
};

/** The features that an advertisement or a request of each estate type can have. */
export const EstateTypePropertyCatalogue = EstateTypeCatalogue.map(({ id, title }) => ({
  id,
  title,
  properties: featuresOf[title],
}));
