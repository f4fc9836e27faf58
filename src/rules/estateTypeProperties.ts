import { EstateTypePropertyCatalogue } from '../reference/estates/estateTypeProperties';
import type { PropertyCategory, PropertyEntry } from '../reference/estates/properties';

/**
 * The features of a category that any of the estate types has, each once, in the order in which the types first have
 * them. Their ids are their titles.
 */
export function getPropertiesWithEstateTypeIds(
  estateTypeIds: number[],
  category: PropertyCategory,
  /** Leaves out the features that a buyer's request can't name. */
  requestableOnly = false,
): (Omit<PropertyEntry, 'id'> & { id: string })[] {
  const found = new Map<string, PropertyEntry>();
  for (const id of estateTypeIds) {
    for (const row of EstateTypePropertyCatalogue.find((type) => type.id === id)?.properties ?? []) {
      if (row.category === category && !found.has(row.title)) found.set(row.title, row);
    }
  }
  return [...found.values()]
    .filter((row) => !requestableOnly || row.request_status !== 'NOT_AVAILABLE')
    .map((row) => ({ ...row, id: row.title }));
}
