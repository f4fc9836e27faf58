import type { Outcome } from '../../core/http/chain';
import { httpRequest } from '../../core/http/exploreLayer';
import { newestOnly } from '../../core/newest';
import { serverRequest } from '../../core/request';
import type { Thunk } from '../../core/store';
import { clean } from '../../kit/records';
import { fetchAgencyListTypes } from './actions';

const signalOfSearch = newestOnly();

/** Asks for a page of the agencies in the area that the map shows. */
export const sendAgencyFilterRequest =
  ({ page, order } = { page: 1, order: 'our_suggestion' }): Thunk<Promise<Outcome | null>> =>
  (dispatch, getState) => {
    const { filters } = getState().r.agency.view;
    return dispatch(
      serverRequest({
        method: 'post',
        path: '/api/agency/filter',
        params: { page, order },
        body: clean(filters),
        types: fetchAgencyListTypes,
        about: { search: { order, filters } },
        via: httpRequest,
        signal: signalOfSearch(),
      }),
    );
  };
