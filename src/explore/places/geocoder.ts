import { newestOnly } from '../../core/http/newest';
import { listOfRows, type Reader, recordOf } from '../../core/http/readers';
import { CallFailed, logFailure, send } from '../../core/http/send';
import { showModal } from '../../core/store/message';
import type { Thunk } from '../../core/store/store';
import { InterfaceDictionary } from '../../reference/dictionary';
import { failure, request, stopped, success } from './actions';

/** The signals of all searches for places: each new one aborts the one before. */
export const signalOfSearch = newestOnly();

/** A geocoder answers 200 also when it has refused to search, and says so in its `status`. */
const hasSearched = ({ status = 'OK' }: { status?: unknown }) => status === 'OK' || status === 'ZERO_RESULTS';

/** Asks a service outside the marketplace for places. The loading state ends after a failure too. */
export const askGeocoder =
  (address: string, query: Record<string, string>, readPlace: Reader): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(request());
    try {
      const call = { method: 'GET', address, query: new URLSearchParams(query).toString(), headers: {} };
      const answer = await send({ ...call, signal: signalOfSearch() });
      if (answer.status < 200 || answer.status > 299) throw new CallFailed('refused', 'GET', address, answer);
      if (answer.data && !hasSearched(answer.data)) throw new CallFailed('refused', 'GET', address, answer);
      const places = recordOf({ results: listOfRows(readPlace) })(answer.data);
      if (!places) throw new CallFailed('unreadable', 'GET', address, answer);
      dispatch(success(places));
    } catch (error) {
      logFailure(error);
      // A newer search or `stopSearch` cancelled it, and has set the state.
      if (error instanceof CallFailed && error.reason === 'cancelled') return;
      dispatch(failure(null));
      dispatch(showModal({ text: InterfaceDictionary.connection_error.fa }));
    }
  };

/** Cancels the search for places. */
export const stopSearch = (): Thunk => (dispatch) => {
  signalOfSearch();
  dispatch(stopped());
};
