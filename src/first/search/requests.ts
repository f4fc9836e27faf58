import {
  createChangeDrawPolygonAction,
  createChangeSelectedAdvertisementIdAction,
  createToggleDrawStateAction,
  filterTypes,
} from '../../advertisement/actions';
import { sendAdvertisementSeenRequest } from '../../advertisement/requests';
import { createChangeFilterShapeAction, createResetFiltersAction } from '../../agent/search/actions';
import type { Outcome } from '../../core/http/chain';
import { cancelAllMapFilterRequests, httpRequest } from '../../core/http/mainLayer';
import { newestOnly } from '../../core/http/newest';
import { serverRequest } from '../../core/http/request';
import { isSameSearch } from '../../core/lists/search';
import type { StoreState, Thunk } from '../../core/store/store';
import { findHome, regionByPointTypes } from '../../explore/actions';
import { sortQuery } from '../../explore/list/sorting';
import { readSurroundings, surroundingsCallbacks } from '../../explore/map/surroundings';
import { urls } from '../../reference/explorePaths';
import type { GeoPoint, GeoPolygon, MapRegion } from '../../reference/places/geo';
import { convertMapRegionToPolygon, convertPointToGeoJSON } from '../../reference/places/geometry';
import { clean } from '../../rules/records';
import { receiveAgentsOfMap } from '../agents/requests';
import { createChangeShapeAction, createResetAdvertisementsFilterAction } from './actions';
import { canSearch, hasSelection, regionAt } from './selectors';

type Call = Thunk<Promise<Outcome | null> | null>;

const signalOfList = newestOnly();

/** Cancels the running searches of the map and of the list, which fill the same results. */
const stopSearches = (): Thunk => (dispatch, getState) => {
  signalOfList();
  dispatch(cancelAllMapFilterRequests());
  // A cancelled call dispatches no failure, so the loading state would stay.
  if (getState().advertisement.view.isFetching) dispatch(filterTypes.failure(null, { isCancelled: true }));
};

const listSearch = ({ advertisement: { view } }: StoreState) => ({ order: view.sortingOrder, filters: view.filters });

/** Whether the results came with another order or other filters than the chosen ones. The map's are never sorted. */
export function isListOutdated(state: StoreState) {
  const { answeredSearch } = state.advertisement.view;
  return answeredSearch !== null && !isSameSearch(answeredSearch, listSearch(state));
}

function haveFiltersChanged({ advertisement: { view } }: StoreState) {
  const { answeredSearch, filters } = view;
  return answeredSearch !== null && !isSameSearch(answeredSearch, { ...answeredSearch, filters });
}

/** Asks for a page of the homes in the map's area. An outdated list starts again at page 1. */
export const sendAdvertisementFilterRequest =
  ({ page } = { page: 1 }): Call =>
  (dispatch, getState) => {
    const state = getState();
    const search = listSearch(state);
    if (!canSearch(state) || search.filters.shape.coordinates[0].length < 3) return null;
    dispatch(cancelAllMapFilterRequests());
    return dispatch(
      serverRequest({
        method: 'post',
        path: `/api/advertisement/filter?${sortQuery(search.order)}`,
        params: { page: isListOutdated(state) ? 1 : page },
        body: search.filters,
        types: filterTypes,
        about: { search },
        signal: signalOfList(),
        isPublic: true,
      }),
    );
  };

/** Asks in one call for all that the map shows. The HTTP layer cancels an earlier call of this kind. */
export const mapFilterRequest = (): Call => (dispatch, getState) => {
  const state = getState();
  if (!canSearch(state)) return null;
  const { filters } = state.advertisement.view;
  const body = {
    advertisement_filter: filters,
    agent_filter: clean(state.agent.view.filters),
    region_filter: { shape: state.public.map_center_point },
  };
  const callbacks = surroundingsCallbacks(
    {
      success: (page) => filterTypes.success(page, { search: { order: 'our_suggestion', filters } }),
      failure: filterTypes.failure,
    },
    receiveAgentsOfMap,
  );
  signalOfList();
  dispatch(filterTypes.request());
  const options = { read: readSurroundings, isPublic: true };
  return dispatch(httpRequest(urls.api.advertisement.map_filter._post, 'post', callbacks, { body }, options));
};

/** Searches in another area, for homes and for agents. */
export const changeShape =
  (shape: GeoPolygon): Thunk =>
  (dispatch, getState) => {
    dispatch(createChangeShapeAction(shape));
    dispatch(createResetFiltersAction());
    dispatch(createChangeFilterShapeAction(shape));
    dispatch(canSearch(getState()) ? mapFilterRequest() : stopSearches());
  };

/** Asks in which regions a point lies, unless its neighbourhood or county is known. */
export const findRegionsByPointRequest =
  (point: GeoPoint): Call =>
  (dispatch, getState) => {
    if (regionAt(getState(), point, ({ has_children, type }) => !has_children && type !== 'CITY')) return null;
    return dispatch(
      serverRequest({
        method: 'post',
        path: urls.api.region.find_by_point._post,
        body: { type: point.type, coordinates: point.coordinates },
        types: regionByPointTypes,
        isQuiet: true,
        isPublic: true,
      }),
    );
  };

/** Searches at another place while the map is closed. An area that was drawn at the old place is removed. */
export const moveList =
  (region: MapRegion): Thunk =>
  (dispatch, getState) => {
    if (getState().advertisement.view.isDrawMode) {
      dispatch(createChangeDrawPolygonAction(true));
      dispatch(createToggleDrawStateAction());
    }
    dispatch(createResetAdvertisementsFilterAction());
    dispatch(createChangeShapeAction(convertMapRegionToPolygon(region)));
    dispatch(sendAdvertisementFilterRequest());
    dispatch(findRegionsByPointRequest(convertPointToGeoJSON(region)));
  };

/** Opens the card of a home that was found; null closes the cards. */
export const changeMapSelectedAdvertisementIdAction =
  (id: number | null): Thunk =>
  (dispatch, getState) => {
    if (id === null) {
      const wasOpen = hasSelection(getState());
      dispatch(createChangeSelectedAdvertisementIdAction(null));
      // Filters that changed while the card was open have not been searched with yet.
      if (wasOpen && haveFiltersChanged(getState())) dispatch(mapFilterRequest());
      return;
    }
    dispatch(stopSearches());
    const { advertisement, auth } = getState();
    const home = findHome(advertisement.view.advertisements.data, id);
    if (!home) return;
    dispatch(createChangeSelectedAdvertisementIdAction(id));
    if (!home.is_seen && auth.user) dispatch(sendAdvertisementSeenRequest(id));
  };
