import type { Outcome } from '../../core/http/chain';
import { httpRequest } from '../../core/http/exploreLayer';
import { newestOnly } from '../../core/newest';
import type { Thunk } from '../../core/store';
import { urls } from '../../reference/explorePaths';
import type { Region } from '../../reference/region';
import {
  createSetSelectedAdvertisementAction,
  isBanner,
  ON_REGION_FIND_BY_POINT_FAILURE,
  ON_REGION_FIND_BY_POINT_SUCCESS,
} from '../actions';
import { createChangeFilterShapeAction, createResetFiltersAction } from '../agents/actions';
import { sendAgentFilterRequest } from '../agents/requests';
import { createChangeShapeAction } from '../filters/apply';
import type { FilterRecord } from '../types';

const signalOfLookup = newestOnly();

/** Asks in which regions the middle of the map lies. Nobody waits for the answer. */
export const requestRegionByPoint = (): Thunk<Promise<Outcome | null>> => (dispatch, getState) => {
  const { longitude, latitude } = getState().r.map.center_location;
  const callbacks = {
    success: (data: Region[]) => ({ type: ON_REGION_FIND_BY_POINT_SUCCESS, data }),
    failure: (error: unknown) => ({ type: ON_REGION_FIND_BY_POINT_FAILURE, error }),
  };
  const body = { type: 'point', coordinates: [longitude, latitude] };
  const options = { isQuiet: true, signal: signalOfLookup() };
  return dispatch(httpRequest(urls.api.region.find_by_point._post, 'post', callbacks, { body }, options));
};

/** Searches in another area: the homes, whose search the map sends, and the agents there. */
export const changeShape =
  (shape: FilterRecord['shape']): Thunk =>
  (dispatch) => {
    dispatch(createChangeShapeAction(shape));
    dispatch(createResetFiltersAction());
    dispatch(createChangeFilterShapeAction(shape));
    dispatch(sendAgentFilterRequest(undefined, { isQuiet: true }));
    dispatch(requestRegionByPoint());
  };

/** Shows the card of the home with this id. Any other id, or none, closes the cards. */
export const selectAdvertisementById =
  (id: number): Thunk =>
  (dispatch, getState) => {
    const rows = getState().r.advertisement.api.filter.data.data;
    const home = rows.find((row) => !isBanner(row) && row.id === id);
    dispatch(createSetSelectedAdvertisementAction(home ?? null));
  };
