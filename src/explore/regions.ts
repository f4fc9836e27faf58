import type { Region } from '../reference/places/region';

const typeOrder: Region['type'][] = ['CITY', 'PROVINCE', 'COUNTY', 'REGION'];

/** Adds the regions that hold a point: the smallest one in front, those around it at the end, each once. */
export function mergeRegions(stored: Region[], found: Region[]): Region[] {
  const merged = [...stored];
  for (const type of typeOrder) {
    const region = found.find((one) => one.type === type);
    if (!region) continue;
    if (region.has_children || type === 'CITY') merged.push(region);
    else merged.unshift(region);
  }
  return merged.filter((region, place) => merged.findIndex(({ id }) => id === region.id) === place);
}
