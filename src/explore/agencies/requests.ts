import { type AgencyFilterRecord, fetchAgencyListTypes } from '../../agency/search/actions';
import type { Outcome } from '../../core/http/chain';
import { exploreLayer } from '../../core/http/exploreLayer';
import type { mainLayer } from '../../core/http/mainLayer';
import { newestOnly } from '../../core/http/newest';
import { serverRequest } from '../../core/http/request';
import type { PageQuestion } from '../../core/lists/search';
import type { StoreState, Thunk } from '../../core/store/store';
import { clean } from '../../rules/records';

// Shared by both generations, so that a search of one also aborts that of the other.
const signalOfSearch = newestOnly();

/** Makes the thunk that asks for a page of the agencies in the area that the map shows. */
export const createAgencySearch =
  (via: typeof mainLayer, filtersOf: (state: StoreState) => AgencyFilterRecord) =>
  ({ page, order }: PageQuestion = { page: 1, order: 'our_suggestion' }): Thunk<Promise<Outcome | null>> =>
  (dispatch, getState) => {
    const filters = filtersOf(getState());
    return dispatch(
      serverRequest({
        method: 'post',
        path: '/api/agency/filter',
        params: { page, order },
        body: clean(filters),
        types: fetchAgencyListTypes,
        about: { search: { order, filters } },
        via,
        signal: signalOfSearch(),
        isPublic: true,
      }),
    );
  };

export const sendAgencyFilterRequest = createAgencySearch(exploreLayer, ({ r }) => r.agency.view.filters);
