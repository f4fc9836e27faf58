import { createChangeFilterShapeAction, createResetFiltersAction } from '../../agent/search/actions';
import type { Outcome } from '../../core/http/chain';
import { httpRequest } from '../../core/http/exploreLayer';
import { newestOnly } from '../../core/http/newest';
import type { Answer } from '../../core/http/send';
import type { Thunk } from '../../core/store/store';
import { urls } from '../../reference/explorePaths';
import { maxZoomLevel } from '../../reference/places/geometry';
import type { Region } from '../../reference/places/region';
import { clean } from '../../rules/records';
import {
  createFilterFailureAction,
  createFilterRequestAction,
  createFilterSuccessAction,
  createSetSelectedAdvertisementAction,
  findHome,
  regionByPointTypes,
} from '../actions';
import { sendAgentFilterRequest } from '../agents/requests';
import { createChangeShapeAction } from '../filters/apply';
import { signalOfSearch } from '../list/requests';
import type { FilterRecord } from '../types';
import { readSurroundings, surroundingsCallbacks } from './surroundings';

const signalOfLookup = newestOnly();

/** Asks in which regions the middle of the map lies. A failure is not shown. */
export const requestRegionByPoint = (): Thunk<Promise<Outcome | null>> => (dispatch, getState) => {
  const { longitude, latitude } = getState().r.map.center_location;
  const callbacks = {
    success: (data: Region[]) => regionByPointTypes.success(data),
    failure: (error: Answer | null) => regionByPointTypes.failure(error),
  };
  const body = { type: 'point', coordinates: [longitude, latitude] };
  const options = { isQuiet: true, read: regionByPointTypes.read, signal: signalOfLookup() };
  return dispatch(httpRequest(urls.api.region.find_by_point._post, 'post', callbacks, { body }, options));
};

/** Asks in one call for all that the map shows: the homes, the agents and the regions of its middle. */
export const mapFilterRequest = (): Thunk<Promise<Outcome | null> | null> => (dispatch, getState) => {
  const { advertisement, agent, map } = getState().r;
  const { longitude, latitude, zoom } = map.center_location;
  if (advertisement.meta.active_advertisement || zoom < maxZoomLevel) return null;
  dispatch(createFilterRequestAction());
  const callbacks = surroundingsCallbacks({ success: createFilterSuccessAction, failure: createFilterFailureAction });
  const body = {
    advertisement_filter: advertisement.filters.data,
    agent_filter: clean(agent.view.filters),
    region_filter: { shape: { type: 'point', coordinates: [longitude, latitude] } },
  };
  const options = { read: readSurroundings, signal: signalOfSearch() };
  return dispatch(httpRequest(urls.api.advertisement.map_filter._post, 'post', callbacks, { body }, options));
};

/** Searches in another area. The request for the homes is sent by the map itself, once it has the new shape. */
export const changeShape =
  (shape: FilterRecord['shape']): Thunk =>
  (dispatch) => {
    dispatch(createChangeShapeAction(shape));
    dispatch(createResetFiltersAction());
    dispatch(createChangeFilterShapeAction(shape));
    dispatch(sendAgentFilterRequest(undefined, { isQuiet: true }));
    dispatch(requestRegionByPoint());
  };

/** Repeats all requests for the same area after a failure. */
export const searchAgain = (): Thunk => (dispatch, getState) =>
  dispatch(changeShape({ ...getState().r.advertisement.filters.data.shape }));

/** Shows the card of the home with this id. Any other id, or none, closes the cards. */
export const selectAdvertisementById =
  (id: number): Thunk =>
  (dispatch, getState) => {
    const rows = getState().r.advertisement.api.filter.data.data;
    dispatch(createSetSelectedAdvertisementAction(findHome(rows, id)));
  };
