/*
 * Supplies the choices that the form's fields offer, as rows with an id, a title and a Persian
 * label. Fixed choices are written here as short pairs and expanded by `options`, with `counts` on
 * top of it for number rows. The rest is passed on from the reference data or worked out by the
 * rules.
 */
import { convertibleDataType, goodwillDataType, propertyDataType } from '../../reference/choiceSets';
import type { PropertyCategory } from '../../reference/estates/properties';
import { removeWordFromDictionary } from '../../rules/dictionary';
import { getPropertiesWithEstateTypeIds } from '../../rules/estateTypeProperties';
import { getPropertiesByCategory } from '../../rules/properties';

/**
 * The pair [1, label] becomes id 1, title '1' and the label under `fa`.
 */
const options = <Id extends number | string>(...rows: [id: Id, label: string][]) =>
  rows.map(([id, fa]) => ({ id, title: String(id), dictionary: { fa } }));

/** The last count means "this many or more". */
const counts = (...ids: number[]) =>
  options(...ids.map((id): [number, string] => [id, id === ids.at(-1) ? `+${id}` : String(id)]));

export const numberOfBedRoomsData = counts(0, 1, 2, 3, 4, 5);
export const numberOfBedsData = counts(1, 2, 3, 4, 5, 6);
/**
 * Gives the labels -1, 1, 2, 3, 4 and +5; there is no row for 0.
 */
export const numberOfFloorsData = counts(-1, 1, 2, 3, 4, 5);
/**
 * The ids are numbers, which is why open.ts converts a stored count that came as a text.
 */
export const numberOfUnitsPerFloor = options([1, 'تک واحدی'], [2, 'دو واحدی'], [3, 'چند واحدی']);
export { convertibleDataType as isConvertibleData, goodwillDataType, propertyDataType };
/**
 * The ids must equal the draft's field names: the reducer sets each of the three flags by whether
 * its name is in the chosen list.
 */
export const someFeaturesData = options(
  ['is_swappable', 'قابل معاوضه'],
  ['is_furnished', 'مبله'],
  ['has_loan', 'دارای وام'],
);
export const situationTypePropertiesData = getPropertiesByCategory('SITUATION_TYPE');

/** The features of a category for a request. They have no number here, so that word is removed from the labels. */
export const getPropertiesData = (estateTypeIds: number[], category: PropertyCategory) =>
  removeWordFromDictionary(getPropertiesWithEstateTypeIds(estateTypeIds, category, true), 'تعداد');
