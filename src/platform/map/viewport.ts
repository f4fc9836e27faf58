import type { MapPoint, MapRegion } from '../../reference/places/geo';

/** The camera of a map, as both map libraries take and report it. At zoom 0 the whole world is 512 pixels wide. */
export interface Camera extends MapPoint {
  zoom: number;
  /** The direction that is up, in degrees clockwise from north. */
  bearing: number;
}

export interface Size {
  width: number;
  height: number;
}

export const MIN_ZOOM = 3;
export const MAX_ZOOM = 20;

const radians = Math.PI / 180;

/** The distance from the equator on the map, in widths of the world, positive to the north. */
const heightOf = (latitude: number) => Math.log(Math.tan(Math.PI / 4 + (latitude * radians) / 2)) / (2 * Math.PI);
const latitudeOf = (height: number) => (2 * Math.atan(Math.exp(height * 2 * Math.PI)) - Math.PI / 2) / radians;

const worldSize = (zoom: number) => 512 * 2 ** zoom;

/** The length of the equator in metres. */
const EQUATOR = 40_030_229;

/** The scale in the middle of the map. */
export const metresPerPixel = ({ latitude, zoom }: Camera) =>
  (EQUATOR * Math.cos(latitude * radians)) / worldSize(zoom);

/** The camera with the highest zoom that shows the whole region, north up. */
export function cameraFor({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion, size: Size): Camera {
  const height = heightOf(latitude + latitudeDelta / 2) - heightOf(latitude - latitudeDelta / 2);
  const worldWidth = Math.min(size.width / (longitudeDelta / 360), size.height / height);
  const zoom = Math.log2(worldWidth / 512);
  return { latitude, longitude, zoom: Math.min(MAX_ZOOM, Math.max(MIN_ZOOM, zoom)), bearing: 0 };
}

/** Converts a distance in pixels, to the right and up, into one to the east and north, in widths of the world. */
function onGround({ zoom, bearing }: Camera, right: number, up: number) {
  const [sin, cos] = [Math.sin(bearing * radians), Math.cos(bearing * radians)];
  return { east: (right * cos + up * sin) / worldSize(zoom), north: (up * cos - right * sin) / worldSize(zoom) };
}

/** The visible region around the middle of the map. If the map is turned, this is a rectangle with all its corners. */
export function regionFor(camera: Camera, { width, height }: Size): MapRegion {
  const { latitude, longitude } = camera;
  const corners = [onGround(camera, width / 2, height / 2), onGround(camera, -width / 2, height / 2)];
  const east = Math.max(...corners.map((corner) => Math.abs(corner.east)));
  const north = Math.max(...corners.map((corner) => Math.abs(corner.north)));
  const middle = heightOf(latitude);
  return {
    latitude,
    longitude,
    latitudeDelta: latitudeOf(middle + north) - latitudeOf(middle - north),
    longitudeDelta: 360 * 2 * east,
  };
}

/** The coordinates at a pixel, measured from the upper left corner. */
export function pointAt(camera: Camera, size: Size, x: number, y: number): MapPoint {
  const { east, north } = onGround(camera, x - size.width / 2, size.height / 2 - y);
  return { latitude: latitudeOf(heightOf(camera.latitude) + north), longitude: camera.longitude + 360 * east };
}

/** The camera with the highest zoom that shows all the points, `padding` pixels inside the edges. */
export function cameraForPoints(points: readonly MapPoint[], size: Size, padding: number): Camera {
  let [south, north, west, east] = [90, -90, 180, -180];
  for (const { latitude, longitude } of points) {
    south = Math.min(south, latitude);
    north = Math.max(north, latitude);
    west = Math.min(west, longitude);
    east = Math.max(east, longitude);
  }
  const inner = { width: Math.max(1, size.width - 2 * padding), height: Math.max(1, size.height - 2 * padding) };
  const region = {
    latitude: latitudeOf((heightOf(south) + heightOf(north)) / 2),
    longitude: (west + east) / 2,
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  };
  const camera = cameraFor(region, inner);
  return { ...camera, zoom: Math.min(camera.zoom, CLOSEST_FIT) };
}

/** The highest zoom of `cameraForPoints`, so that a single point is shown with the streets around it. */
const CLOSEST_FIT = 16;
