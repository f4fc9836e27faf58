import type { GeoPoint } from '../../src/reference/places/geo';
import { chanceOf } from '../chance';
import { move } from '../places/geometry';
import type { StoredAdvertisement } from '../state';

/** Owners may keep their place to themselves: others then see one a few streets off, always the same. */
export function publicPlace(id: number, location: GeoPoint | null, isVisible: boolean): GeoPoint | null {
  if (!location || isVisible) return location;
  const angle = chanceOf('place', id).next() * 2 * Math.PI;
  const metres = 250;
  return {
    type: 'Point',
    coordinates: move(location.coordinates, Math.cos(angle) * metres, Math.sin(angle) * metres),
  };
}

/** The street address of a home, unless that would tell the place that its owner hides. */
export const publicAddress = ({ is_location_visible, estate }: StoredAdvertisement) =>
  is_location_visible ? estate.address : null;
