import type { IconName } from '../../kit/pictures/icons';
import { InterfaceDictionary } from '../../reference/dictionary';
import { PropertyCatalogue, type PropertyCategory, PropertyCategoryLabels } from '../../reference/properties';
import { readFromDictionary, readFromObjectDictionary, translate } from '../../rules/dictionary';
import type { Advertisement } from '../types';

type Feature = Advertisement['estate']['properties'][number];

const featuresOf = (home: Advertisement, category: PropertyCategory): Feature[] =>
  (home.estate.properties ?? []).filter((feature) => feature.category === category);

export const nameOf = ({ title }: Pick<Feature, 'title'>) => readFromObjectDictionary(title, PropertyCatalogue);

/** True when the home has nothing of the categories. */
export const containsPropertiesCategories = (
  home: Advertisement | null,
  categories: readonly PropertyCategory[],
): boolean => !home || categories.every((category) => !featuresOf(home, category).length);

export const amenityNames = (home: Advertisement, category: PropertyCategory) => featuresOf(home, category).map(nameOf);

interface Tile {
  icon: IconName;
  caption: string;
}

/** The luxuries that have a picture; the others are only listed. */
const luxuryTiles: Partial<Record<string, Tile>> = {
  luxury_amenity_private_pool: { icon: 'swimming', caption: 'استخر خصوصی' },
  luxury_amenity_sauna: { icon: 'sauna', caption: 'سونا' },
  luxury_amenity_jacuzzi: { icon: 'jacuzzi', caption: 'جکوزی' },
  luxury_amenity_roof_garden: { icon: 'roofgarden', caption: 'روف گاردن' },
  luxury_amenity_security_system: { icon: 'security', caption: 'سیستم امنیتی' },
  luxury_amenity_bower: { icon: 'roundabout', caption: 'آلاچیق' },
  luxury_amenity_lobby: { icon: 'lobby', caption: 'لابی' },
  luxury_amenity_smart_home_system: { icon: 'smart-home', caption: 'خانه هوشمند' },
  luxury_amenity_barbecue: { icon: 'barbecue', caption: 'باربیکیو' },
  luxury_amenity_fitness_center: { icon: 'gym', caption: 'سالن ورزشی' },
  luxury_amenity_billiard_table: { icon: 'biliard', caption: 'میز بیلیارد' },
  luxury_amenity_tennis_court: { icon: 'tennis', caption: 'زمین تنیس' },
};

export const luxuryTilesOf = (home: Advertisement): Tile[] =>
  featuresOf(home, 'LUXURY_TYPE').flatMap(({ title }) => luxuryTiles[title] ?? []);

export const listedCategories: readonly PropertyCategory[] = [
  'BUILDING_TYPE',
  'SITUATION_TYPE',
  'LIGHT_CATCHING',
  'FLOORING_TYPE',
  'HEATER_AND_AIR_CONDITIONING_SYSTEM',
  'CABINET_TYPE',
  'VIEW_TYPE',
  'APPLIANCE',
  'ROOM_TYPE',
  'STRUCTURE_TYPE',
  'GEOGRAPHICAL_DIRECTION',
  'BUILDING_FACE_TYPE',
  'WINDOW_TYPE',
];

/** A line for each category that the home has something of: "کابینت: ..., ...". */
export const categoryLines = (home: Advertisement): string[] =>
  listedCategories.flatMap((category) => {
    const names = amenityNames(home, category);
    return names.length ? `${readFromDictionary(category, PropertyCategoryLabels)}: ${names.join('، ')}` : [];
  });

function amountOf({ data_type, pivot }: Feature): string {
  if (data_type === 'NUMBER') return String(pivot.number ?? '');
  return data_type === 'ACCESS' ? translate(pivot.access ?? '', InterfaceDictionary) : '';
}

/** The amenities that come in a number, or alone and shared with the neighbours. */
export const countedAmenities = (home: Advertisement): string[] =>
  featuresOf(home, 'SPECIAL_AMENITY_TYPE')
    .filter(({ pivot }) => pivot?.number != null || pivot?.access != null)
    .map((feature) => `${nameOf(feature)} : ${amountOf(feature)}`);
