/*
 * Finds places by name through interchangeable providers. A provider turns a query into a thunk,
 * takes the list of places out of the stored answer, draws a place as a row and gives its point
 * for the map. The two geocoders go through `askGeocoder` with a reader that gives null for a
 * rejected place, while the region list goes through `serverRequest`. An answer makes sense only
 * to the provider that asked for it, so request and display must both go through `searchProvider`.
 */
import type { ReactElement } from 'react';
import { exploreLayer } from '../../core/http/exploreLayer';
import { type Reader, recordWith } from '../../core/http/readers';
import { serverRequest } from '../../core/http/request';
import { AppConfig } from '../../core/settings';
import type { Thunk } from '../../core/store/store';
import type { Page } from '../../core/types';
import type { MapPoint } from '../../reference/places/geo';
import { convertPointFromGeoJSON, isOnEarth } from '../../reference/places/geometry';
import type { Region } from '../../reference/places/region';
import { nameWithParent } from '../../rules/regionNames';
import { regionsTypes } from './actions';
import { askGeocoder, signalOfSearch } from './geocoder';
import { PlaceRow } from './PlaceRow';

interface PlaceQuery {
  name: string | null;
  parentId: number | null;
  page: number;
}

/** A service that finds places by name. Each has its own form of answer. */
export interface SearchProvider<Answer, Result> {
  handleRequest: (query: PlaceQuery) => Thunk<unknown>;
  /** The places in an answer. Before the first answer it gets an empty record. */
  getDataArray: (answer: Partial<Answer>) => Result[];
  /** The row of a place in the list. */
  itemExtractor: (result: Result, onSelect: (result: Result) => void) => ReactElement;
  getLatLng: (result: Result) => MapPoint & { zoom?: number };
}

/** Renders a place as a row with these texts, from right to left. */
const rowOf =
  <Result,>(textsOf: (result: Result) => string[]): SearchProvider<never, Result>['itemExtractor'] =>
  (result, onSelect) => <PlaceRow texts={textsOf(result)} onPress={() => onSelect(result)} />;

/** Reads a place of a geocoder, and rejects one with impossible coordinates. */
const placeWith =
  <Result,>(read: Reader, pointOf: (result: Result) => MapPoint): Reader =>
  (answer) => {
    // The reader runs first, so `pointOf` never gets a null: a place that fails the reader skips
    // the check of its coordinates.
    const place = read(answer);
    return place && isOnEarth(pointOf(place as Result)) ? place : null;
  };

interface GeocodedPlace {
  formatted_address: string;
  geometry: { location: { lat: number; lng: number } };
}

const pointOfPlace = ({ geometry: { location } }: GeocodedPlace) => ({
  latitude: location.lat,
  longitude: location.lng,
});
const readGeocodedPlace = placeWith(recordWith<GeocodedPlace>('formatted_address', 'geometry.location'), pointOfPlace);

/** Addresses all over the country. */
export const googleGeocoding: SearchProvider<{ results: GeocodedPlace[] }, GeocodedPlace> = {
  handleRequest:
    ({ name }) =>
    (dispatch) => {
      // Without a name nothing is dispatched, so an earlier answer stays in the store.
      if (!name) return;
      // `region` leans the results towards Iran without excluding other countries, and `language`
      // asks for Persian texts.
      const query = { key: AppConfig.geocoding_api_key, address: name, region: 'ir', language: 'fa' };
      return dispatch(askGeocoder(`${AppConfig.geocoder_url}/maps/api/geocode/json`, query, readGeocodedPlace));
    },
  // The default covers the empty record that the store holds before the first answer and after
  // clearing.
  getDataArray: ({ results = [] }) => results,
  itemExtractor: rowOf(({ formatted_address }) => [formatted_address]),
  getLatLng: (place) => ({ ...pointOfPlace(place), zoom: 16 }),
};

interface Street {
  name: string;
  alt_name: string | null;
  type: string;
  address: string | null;
  components: { province: string; city: string };
  location: { center: string };
}

function pointOfStreet({ location }: Street): MapPoint {
  // Latitude comes first: `35.7,51.4` gives 35.7 and 51.4. `parseFloat` ignores the index that
  // `map` passes as a second argument. Text without a comma leaves the longitude undefined, and
  // text that is no number gives NaN.
  const [latitude, longitude] = location.center.split(',').map(Number.parseFloat);
  return { latitude, longitude };
}
const readStreet = placeWith(recordWith<Street>('name', 'components', 'location.center'), pointOfStreet);

/**
 * The lookup may miss: a type that is not listed gives undefined, which the row replaces with
 * empty text.
 */
const streetKinds: Partial<Record<string, string>> = {
  locality: 'محله',
  roundabout: 'میدان',
  street: 'خیابان',
  freeway: 'آزاد راه',
  expressway: 'اتوبان',
  boulevard: 'بلوار',
  city: 'شهر',
  state: 'شهر',
};

/** Streets and squares. */
export const streetGeocoding: SearchProvider<{ results: Street[] }, Street> = {
  handleRequest:
    ({ name }) =>
    (dispatch) => {
      if (!name) return;
      // The name is a segment of the path, so it must be encoded; a slash or question mark in it
      // would otherwise change the address.
      const path = `/v1/geocode/cedarmaps.streets/${encodeURIComponent(name)}.json`;
      const query = { limit: '30', access_token: AppConfig.street_geocoder_token };
      return dispatch(askGeocoder(AppConfig.street_geocoder_url + path, query, readStreet));
    },
  getDataArray: ({ results = [] }) => results,
  itemExtractor: rowOf(({ name, alt_name, type, address, components: { province, city } }) => {
    const otherName = alt_name ? ` (${alt_name})` : '';
    // Equal names are written once: province Tehran with city Tehran gives `Tehran`, while Fars
    // with Shiraz gives `Fars, Shiraz`.
    const around = province && province === city ? province : `${province}, ${city}`;
    return [`${name}${otherName} (${streetKinds[type] ?? ''})`, address ? `${around} (${address})` : around];
  }),
  getLatLng: pointOfStreet,
};

/** The marketplace's own regions. */
export const regionList: SearchProvider<Page<Region>, Region> = {
  // Unlike the geocoders, this one uses the parent and the page, and it sends a request even
  // without a name. No parent goes out as empty text.
  handleRequest: ({ name, parentId, page }) =>
    serverRequest({
      method: 'get',
      path: '/api/region',
      params: { parent_name: true, parent_id: parentId ?? '', name, page, window_size: 100 },
      types: regionsTypes,
      via: exploreLayer,
      signal: signalOfSearch(),
    }),
  getDataArray: ({ data = [] }) => data,
  itemExtractor: rowOf((region: Region) => [nameWithParent(region)]),
  // GeoJSON puts the longitude before the latitude, so the pair has to be converted, not copied in
  // order.
  getLatLng: ({ center_point }) => convertPointFromGeoJSON(center_point.coordinates),
};

/** The service that the page for places uses. */
export const searchProvider = googleGeocoding;

export const requestLoadRegions = (query: PlaceQuery) => searchProvider.handleRequest(query);
