import { MajorCityCatalogue } from '../reference/places/majorCities';
import type { Region } from '../reference/places/region';

/** "تجریش، ونک، ...": no more names than `most`. */
export function regionNames(regions: Pick<Region, 'name'>[], most = regions.length): string {
  const names = regions.slice(0, most).map(({ name }) => name);
  return (regions.length > most ? [...names, '...'] : names).join('، ');
}

/** Where an agent or an agency works: the names, after their city if it is a major one. */
export function serviceArea(regions: Pick<Region, 'name' | 'parent_id'>[] | undefined, most?: number): string {
  if (!regions?.length) return '';
  const city = MajorCityCatalogue.find(({ id }) => id === regions[0].parent_id);
  return (city ? `${city.dictionary.fa}: ` : '') + regionNames(regions, most);
}

/** "تجریش (تهران)" */
export const nameWithParent = ({ name, parent_name }: Pick<Region, 'name' | 'parent_name'>) =>
  parent_name ? `${name} (${parent_name})` : name;
