/*
 * Reads GeoJSON-like points and polygons from raw input and tests whether a point lies in an area.
 * Unusable shapes become null instead of raising an error.
 */
import type { GeoPoint, Ring } from '../../src/reference/places/geo';
import { insidePolygon } from '../places/regions';
import { list, number, record } from './values';

function position(value: unknown): [number, number] | null {
  // Longitude comes first, as in GeoJSON; further values such as a height are ignored.
  const [longitude, latitude] = list(value).map(number);
  return typeof longitude === 'number' && typeof latitude === 'number' ? [longitude, latitude] : null;
}

export function readPoint(value: unknown): GeoPoint | null {
  const { type, coordinates } = record(value);
  const place = position(coordinates);
  return place && String(type).toLowerCase() === 'point' ? { type: 'Point', coordinates: place } : null;
}

/** The outline of a searched area, open; null when it has too few corners to hold anything. */
export function readArea(value: unknown): Ring | null {
  const { type, coordinates } = record(value);
  if (String(type).toLowerCase() !== 'polygon') return null;
  // Only the outer ring is read, so holes are ignored. Unreadable corners are dropped one by one.
  const ring = list(list(coordinates)[0])
    .map(position)
    .filter((corner) => corner !== null);
  const [first, last] = [ring[0], ring.at(-1)];
  // A closed ring repeats its first corner: A, B, C, A becomes A, B, C, while A, B, A shrinks to
  // two corners and gives null. The length test also guards against an empty ring.
  if (ring.length > 1 && first[0] === last![0] && first[1] === last![1]) ring.pop();
  return ring.length < 3 ? null : ring;
}

export const isWithin = (point: GeoPoint | null, area: Ring) => point !== null && insidePolygon(point, area);
