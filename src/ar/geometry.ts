import { degrees, radians } from '../platform/sensors/attitude';
import type { GeoPoint, MapPoint, Ring } from '../reference/places/geo';

const { sin, cos, asin, atan2, sqrt, sign } = Math;

const SEARCH_RADIUS = 500;
const CIRCLE_CORNERS = 30;
const EARTH_RADIUS_FOR_CIRCLE = 6_378_137;
const EARTH_RADIUS_FOR_DISTANCES = 6_378_100;

/** The area that is searched: a closed ring that starts due north and runs counter-clockwise. */
export function circleAround({ latitude, longitude }: MapPoint) {
  const reach = SEARCH_RADIUS / EARTH_RADIUS_FOR_CIRCLE;
  const from = radians(latitude);
  const corners: Ring = Array.from({ length: CIRCLE_CORNERS }, (_, corner) => {
    const bearing = (2 * Math.PI * corner) / CIRCLE_CORNERS;
    const to = asin(sin(from) * cos(reach) + cos(from) * sin(reach) * cos(bearing));
    const eastwards = atan2(sin(bearing) * sin(reach) * cos(from), cos(reach) - sin(from) * sin(to));
    return [longitude + degrees(eastwards), degrees(to)];
  });
  return { type: 'Polygon', coordinates: [[...corners, corners[0]].reverse()] };
}

/** Along the earth's surface, in metres. */
export function getDistance(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const haversine =
    sin(radians(lat2 - lat1) / 2) ** 2 + cos(radians(lat1)) * cos(radians(lat2)) * sin(radians(lon2 - lon1) / 2) ** 2;
  return EARTH_RADIUS_FOR_DISTANCES * 2 * atan2(sqrt(haversine), sqrt(1 - haversine));
}

/** Where a place lies for somebody who faces `heading`: `x` metres to the right and `z` metres behind. */
export function calculatePOI([lon, lat]: GeoPoint['coordinates'], lat0: number, lon0: number, heading: number) {
  const west = getDistance(lat0, lon0, lat0, lon) * sign(lon0 - lon);
  const north = getDistance(lat0, lon0, lat, lon0) * sign(lat - lat0);
  const distance = Math.hypot(west, north);
  const angle = radians(heading) - atan2(north, west);
  return { x: -distance * cos(angle), z: distance * sin(angle), rotation: degrees(angle) + 90 };
}

const divisors: [upTo: number, divisor: number][] = [
  // Not 3: cards this near are meant to be much smaller.
  [50, 30],
  [100, 3.5],
  [200, 3],
  [300, 2.5],
  [400, 2],
];

/** The size in metres of a card that was laid out in points. Far cards are larger, so that they stay readable. */
export function sizeInSpace({ width, height }: { width: number; height: number }, distance: number) {
  const divisor = divisors.find(([upTo]) => distance <= upTo)?.[1] ?? 1;
  return { width: width / divisor, height: height / divisor };
}
