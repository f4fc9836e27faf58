export type Ring = [number, number][];

export type GeoPoint = { type: 'Point'; coordinates: [number, number] };

export type GeoPolygon = { type: 'polygon'; coordinates: Ring[] }; // lower case

export type MultiPolygon = { type: 'MultiPolygon'; coordinates: Ring[][] }; // each: its outline, then holes
