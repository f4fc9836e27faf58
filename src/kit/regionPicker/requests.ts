/*
 * Builds the region picker's two requests: one by the rectangle of a map, one by name and page.
 * Both take their action types from the given RegionActions and ask it for a signal whenever they
 * are built, with separate ones for the map and the list.
 */
import { serverRequest } from '../../core/http/request';
import type { GeoPolygon, MapRegion } from '../../reference/places/geo';
import { convertMapRegionToPolygon } from '../../reference/places/geometry';
import type { RegionActions } from './state';

/**
 * Gives the rectangle in the form that renderPolygonByBoundsRequest takes as its second argument.
 */
export const createFetchRegionShape = (area: MapRegion) => ({ shape: convertMapRegionToPolygon(area) });

/** Fetches the neighbourhoods that touch a shape, with their outlines. */
export const renderPolygonByBoundsRequest = (
  { mapTypes, signalOfMap }: RegionActions,
  { shape }: { shape: GeoPolygon },
  isQuiet = false,
) =>
  serverRequest({
    method: 'post',
    path: '/api/region/find-by-polygon',
    params: { with_bounds_polygon: 1, parent_name: true },
    body: { shape, has_children: false },
    types: mapTypes,
    signal: signalOfMap(),
    isPublic: true,
    isQuiet,
  });

export interface RegionSearch {
  name: string;
  /**
   * Missing in the first question of a list that opens. The list treats that like page 1 and
   * scrolls to the top.
   */
  page?: number;
}

/** Fetches a page of the neighbourhoods with that name. */
export const requestLoadChildRegions = ({ listTypes, signalOfList }: RegionActions, { name, page }: RegionSearch) =>
  serverRequest({
    method: 'get',
    path: '/api/region',
    params: { parent_name: true, name, page, has_children: 0, window_size: 100 },
    types: listTypes,
    signal: signalOfList(),
    isPublic: true,
  });
