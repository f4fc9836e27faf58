import type { GeoPoint, GeoPolygon, MapPoint, MapRegion, Ring } from './geo';

/** From this zoom level on, maps show single advertisements. */
export const maxZoomLevel = 13;

export const convertMapPointFormatToGeoJSON = ({ longitude, latitude }: MapPoint): GeoPoint => ({
  type: 'Point',
  coordinates: [longitude, latitude],
});
export const convertPointToGeoJSON = convertMapPointFormatToGeoJSON;

export const convertMapPointFormatFromGeoJSON = ([longitude, latitude]: GeoPoint['coordinates']): MapPoint => ({
  latitude,
  longitude,
});
export const convertPointFromGeoJSON = convertMapPointFormatFromGeoJSON;

const isWithin = (degrees: unknown, limit: number) => typeof degrees === 'number' && Math.abs(degrees) <= limit;

/** Where the maps end, in degrees: their projection has no poles. */
const mapEdge = 85;

/** Whether the maps have such a place. They fail at any other, so what comes from outside or was saved is checked. */
export const isOnEarth = ({ latitude, longitude }: Record<keyof MapPoint, unknown>) =>
  isWithin(latitude, mapEdge) && isWithin(longitude, 180);

/** The same for a point of the server. */
export const isPointOnEarth = (point: Partial<GeoPoint> | null | undefined) =>
  isOnEarth({ longitude: point?.coordinates?.[0], latitude: point?.coordinates?.[1] });

/** The ring keeps the points as drawn: it is not closed. */
export const convertMapPolygonFormatToGeoJSON = (points: MapPoint[]): GeoPolygon => ({
  type: 'polygon',
  coordinates: [points.map(({ longitude, latitude }) => [longitude, latitude])],
});

export const createMapPolygonFormatFromGeojson = (ring: Ring): MapPoint[] => ring.map(convertPointFromGeoJSON);

/** The visible rectangle as a closed ring, from its north-west corner counter-clockwise. */
export function convertMapRegionToPolygon({
  latitude,
  longitude,
  latitudeDelta,
  longitudeDelta,
}: MapRegion): GeoPolygon {
  const west = longitude - longitudeDelta / 2;
  const east = longitude + longitudeDelta / 2;
  const north = latitude + latitudeDelta / 2;
  const south = latitude - latitudeDelta / 2;
  return {
    type: 'polygon',
    coordinates: [
      [
        [west, north],
        [west, south],
        [east, south],
        [east, north],
        [west, north],
      ],
    ],
  };
}

const coarse = (record: unknown) =>
  JSON.stringify(record, (_, value) => (typeof value === 'number' ? Math.round(value * 1000) / 1000 : value));

/** Whether two points or regions are equal when rounded to three decimals, which is about 100 metres. */
export const checkIfTwoPointsAreEqual = (a: unknown, b: unknown) => coarse(a) === coarse(b);

/** Takes a map region, or its `longitudeDelta` alone. */
export function getZoomLevel(span: number | Pick<MapRegion, 'longitudeDelta'>): number {
  return Math.round(Math.log2(360 / (typeof span === 'number' ? span : span.longitudeDelta)));
}
