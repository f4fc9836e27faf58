import type { GeoPolygon, Ring } from '../../reference/places/geo';

/** Without a drawing, the search area is an exact rectangle with north up, which no finger can draw. */
const isWholeMap = ([first, second, third, fourth, ...rest]: Ring) =>
  rest.length === 1 &&
  first[0] === second[0] &&
  second[1] === third[1] &&
  third[0] === fourth[0] &&
  fourth[1] === first[1];

/** The search area, if it was drawn by hand. */
export function drawnOutline({ coordinates: [outline] }: GeoPolygon): Ring | null {
  return outline.length === 0 || isWholeMap(outline) ? null : outline;
}
