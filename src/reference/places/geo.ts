export type Ring = [number, number][];

export type GeoPoint = { type: 'Point'; coordinates: [number, number] };

export type GeoPolygon = { type: 'polygon'; coordinates: Ring[] }; // lower case

export type MultiPolygon = { type: 'MultiPolygon'; coordinates: Ring[][] }; // each: its outline, then holes

/** A place in the format of the map views. */
export type MapPoint = { latitude: number; longitude: number };

/** A visible rectangle of the map: its centre, and its full height and width in degrees. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };
