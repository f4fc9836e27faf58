/*
 * Makes a closed ring around a place by multiplying the reach in each direction by a sum of five
 * waves.
 */
import type { Ring } from '../../src/reference/places/geo';
import { move, type Position } from './geometry';
import { randomFrom } from './random';

/** A closed outline around a place that bulges here and there: `reach` gives the metres for each direction. */
export function grownRing(
  centre: Position,
  corners: number,
  unevenness: number,
  reach: (angle: number) => number,
): Ring {
  // Seeded by the place alone, so rings of different reach around it bulge in the same directions.
  const random = randomFrom(centre.join());
  const waves = [3, 5, 8, 13, 21].map((count) => ({
    count,
    height: unevenness / Math.sqrt(count),
    shift: random() * 7,
  }));
  const ring = Array.from({ length: corners }, (_, corner): Position => {
    const angle = (corner / corners) * 2 * Math.PI;
    // Whole counts let the waves meet after a full turn. With `unevenness` 0.1 the factor stays
    // between about 0.81 and 1.19; from about 0.53 it could fall below zero.
    const winding = waves.reduce((sum, { count, height, shift }) => sum + height * Math.sin(count * angle + shift), 1);
    const far = reach(angle) * winding;
    const [longitude, latitude] = move(centre, Math.cos(angle) * far, Math.sin(angle) * far);
    return [Number(longitude.toFixed(6)), Number(latitude.toFixed(6))];
  });
  return [...ring, ring[0]];
}
