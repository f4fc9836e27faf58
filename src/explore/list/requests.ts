import type { Outcome } from '../../core/http/chain';
import { exploreLayer } from '../../core/http/exploreLayer';
import { newestOnly } from '../../core/http/newest';
import { serverRequest } from '../../core/http/request';
import type { Thunk } from '../../core/store/store';
import { urls } from '../../reference/explorePaths';
import { filterTypes } from '../actions';
import { sortQuery } from './sorting';

/** The signals of all searches that fill the list, the map's too: each new search aborts the one before. */
export const signalOfSearch = newestOnly();

/** Asks for a page of the homes that match the applied filters, in the chosen order. */
export const sendFilterRequest =
  ({ page } = { page: 1 }): Thunk<Promise<Outcome | null>> =>
  (dispatch, getState) => {
    const { data, sorting } = getState().r.advertisement.filters;
    return dispatch(
      serverRequest({
        method: 'post',
        path: `${urls.api.advertisement.filter._post}&page=${page}&${sortQuery(sorting)}`,
        body: data,
        types: filterTypes,
        about: { page },
        via: exploreLayer,
        signal: signalOfSearch(),
      }),
    );
  };
