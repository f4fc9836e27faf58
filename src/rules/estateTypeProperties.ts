import { EstateTypePropertyCatalogue } from '../reference/estates/estateTypeProperties';
import type { PropertyCategory, PropertyEntry } from '../reference/estates/properties';

/**
 * What can be chosen of a category for any of the estate types: each feature once, in the order in which the types
 * first offer it, chosen by its title.
 */
export function getPropertiesWithEstateTypeIds(
  estateTypeIds: number[],
  category: PropertyCategory,
  /** Leaves out what no buyer can ask for. */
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
