/*
 * Turns the features of an estate or a request into what its page can show: picture tiles, named
 * lines by category, and amenities with a count or an access. The functions pick features by
 * category through featuresOf and take names from one dictionary, so a feature is called the same
 * in a list and in a counted line. Tiles have their own captions.
 */
import type { IconName } from '../../kit/pictures/icons';
import { InterfaceDictionary } from '../../reference/dictionary';
import { withMembranes } from '../../reference/estates/estateTypeProperties';
import { type PropertyCategory, PropertyCategoryLabels } from '../../reference/estates/properties';
import { readFromDictionary, readFromObjectDictionary, translate } from '../../rules/dictionary';
import type { Advertisement } from '../types';

type Feature = Advertisement['estate']['properties'][number];

/** An estate with its features, or a request with the features that the buyer wants. */
export type Featured<Row = Pick<Feature, 'title' | 'category'>> = { properties?: Row[] };

/**
 * A record without properties is treated as having none. The row type is passed through, so
 * callers that need only title and category can use short rows, while countedAmenities still gets
 * the data_type and pivot of full ones.
 */
const featuresOf = <Row extends { category: string }>(record: Featured<Row>, category: PropertyCategory) =>
  (record.properties ?? []).filter((feature) => feature.category === category);

const nameOf = ({ title }: Pick<Feature, 'title'>) => readFromObjectDictionary(title, withMembranes);

/** True when the record has nothing of the categories. */
export const containsPropertiesCategories = (
  record: Featured | null,
  categories: readonly PropertyCategory[],
): boolean => !record || categories.every((category) => !featuresOf(record, category).length);

/**
 * Names keep the order in which the record lists its features.
 */
export const amenityNames = (record: Featured, category: PropertyCategory) => featuresOf(record, category).map(nameOf);

/**
 * IconName ties each tile to an existing icon, so a misspelt one fails to compile.
 */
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

/**
 * A title without a tile yields an empty array, which flatMap drops. A sauna and
 * luxury_amenity_pool therefore give one tile, since the table knows only the private pool. The
 * order is the record's, not the table's.
 */
export const luxuryTilesOf = (record: Featured): Tile[] =>
  featuresOf(record, 'LUXURY_TYPE').flatMap(({ title }) => luxuryTiles[title] ?? []);

/**
 * This order is the order of the lines on the page. LUXURY_TYPE and SPECIAL_AMENITY_TYPE are
 * absent and have functions of their own, so adding them here would show their features twice
 * wherever both are used.
 */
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

/** A line for each category that the record has something of: "کابینت: ..., ...". */
export const categoryLines = (record: Featured): string[] =>
  listedCategories.flatMap((category) => {
    const names = amenityNames(record, category);
    // flatMap adds the string as a single line, and the empty array as no line at all.
    return names.length ? `${readFromDictionary(category, PropertyCategoryLabels)}: ${names.join('، ')}` : [];
  });

/**
 * The data_type chooses which part of the pivot is written: a NUMBER of 2 gives "2", an ACCESS of
 * SHARED its translation. The pivot itself must exist, which countedAmenities ensures by filtering
 * first. That filter accepts either part, so the one that data_type asks for may still be null and
 * then gives an empty text.
 */
function amountOf({ data_type, pivot }: Feature): string {
  if (data_type === 'NUMBER') return String(pivot.number ?? '');
  return data_type === 'ACCESS' ? translate(pivot.access ?? '', InterfaceDictionary) : '';
}

/** The amenities that come in a number, or alone and shared with the neighbours. */
export const countedAmenities = (home: Advertisement): string[] =>
  featuresOf(home.estate, 'SPECIAL_AMENITY_TYPE')
    .filter(({ pivot }) => pivot?.number != null || pivot?.access != null)
    .map((feature) => `${nameOf(feature)} : ${amountOf(feature)}`);
