import { PropertyCatalogue, propertiesCategories } from '../../src/reference/estates/properties';
import type { StoredAdvertisement } from '../state';

export const categories = new Map<string, string>(PropertyCatalogue.map(({ title, category }) => [title, category]));

/** A home has at most one feature of each of these categories. So one of those that are wanted is enough. */
const anyOfCategories: string[] = [
  propertiesCategories.CATEGORY_SITUATION_TYPE,
  propertiesCategories.CATEGORY_BUILDING_TYPE,
];

/** Groups the wanted features. A home matches if it has at least one feature of each group. */
export function withAlternatives(titles: string[]): string[][] {
  const isAnyOf = (title: string) => anyOfCategories.includes(categories.get(title) ?? '');
  return [
    ...anyOfCategories.map((category) => titles.filter((title) => categories.get(title) === category)),
    ...titles.filter((title) => !isAnyOf(title)).map((title) => [title]),
  ].filter((group) => group.length > 0);
}

export const hasAnyOf =
  (titles: string[]) =>
  ({ estate }: StoredAdvertisement) =>
    estate.properties.some(({ title }) => titles.includes(title));
