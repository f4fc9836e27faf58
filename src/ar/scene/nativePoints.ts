import { placed, pointOf } from '../surroundings';
import type { AugmentedBranch, NativeArPoint } from '../types';

/** The homes, then the agencies, in the server's order. What has no place or no picture is left out. */
export function nativePoints({ advertisements, agencies }: AugmentedBranch): NativeArPoint[] {
  const homes = placed(advertisements.data).map(({ item, coordinates: [longitude, latitude] }) => ({
    id: item.id,
    type: 'advertisement' as const,
    latitude,
    longitude,
    altitude: item.estate.elevation,
    advertisementType: item.advertisement_type.title,
    path: pointOf(advertisements.captured_data, item.id)?.uri ?? '',
  }));
  const offices = placed(agencies.data).map(({ item, coordinates: [longitude, latitude] }) => ({
    id: item.id,
    type: 'agency' as const,
    latitude,
    longitude,
    altitude: 0,
    advertisementType: '',
    path: pointOf(agencies.captured_data, item.id)?.uri ?? '',
  }));
  return [...homes, ...offices].filter(({ path }) => path);
}
