import { fetchAgencyListTypes } from '../../agency/search/actions';
import type { Outcome } from '../../core/http/chain';
import { exploreLayer } from '../../core/http/exploreLayer';
import { newestOnly } from '../../core/http/newest';
import { serverRequest } from '../../core/http/request';
import type { Thunk } from '../../core/store/store';
import { clean } from '../../rules/records';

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
        via: exploreLayer,
        signal: signalOfSearch(),
      }),
    );
  };
