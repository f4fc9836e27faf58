import { PropertyCatalogue, type PropertyCategory } from '../reference/estates/properties';
import { data } from '../reference/exploreData';

/** Copies of a category's rows with their titles as ids, since the server is sent the titles. */
const choicesOf = <Row extends { category: PropertyCategory; title: string }>(
  rows: Row[],
  category: PropertyCategory,
) => rows.filter((row) => row.category === category).map((row) => ({ ...row, id: row.title }));

export const getPropertiesByCategory = (category: PropertyCategory) => choicesOf(PropertyCatalogue, category);

/** The same choices as rows of the explore tables, which carry their Persian text themselves. */
export const getExplorePropertiesByCategory = (category: PropertyCategory) => choicesOf(data.properties, category);
