import { readRequest } from '../../core/http/readers';
import { mayHaveArrived, NO_ANSWER, serverRequest } from '../../core/http/request';
import { saveOnNewest } from '../../core/http/saveOnNewest';
import { closeDraft, onDraft } from '../../core/navigation/drafts';
import { findRoute } from '../../core/navigation/stack';
import { storeRequestTypes } from '../actions';
import { indexRequest } from '../list/requests';
import { refreshStatistics } from '../matches/requests';
import { refreshRequest } from '../refresh';
import type { BuyerRequest, BuyerRequestRecord } from '../types';
import { updateRequestTypes } from './actions';
import { formOf } from './open';
import { extractData } from './payload';
import type { RequestForm } from './reducer';

/** The newest copy of the request with the user's changes, since another edit may have changed the other fields. */
function mergedData(form: RequestForm, newest: BuyerRequestRecord): BuyerRequest {
  const dataOf = (request: BuyerRequestRecord) => Object.entries(extractData(formOf(request), true));
  const { stored } = form.request;
  const before = new Map<string, unknown>(stored && dataOf(stored));
  const written = Object.entries(extractData(form, true));
  const changed = written.filter(([field, value]) => JSON.stringify(value) !== JSON.stringify(before.get(field)));
  // Regions and a drawn area replace each other, so both are sent if one has changed.
  const place = written.filter(([field]) => field === 'region_ids' || field === 'drawn_polygon');
  const isMoved = place.some((field) => changed.includes(field));
  return Object.fromEntries([...dataOf(newest), ...changed, ...(isMoved ? place : [])]) as unknown as BuyerRequest;
}

const save = (isUpdate: boolean) =>
  onDraft('request', (draft) => (dispatch, getState) => {
    const { store: form } = getState().request;
    const { id } = form.request;
    const path = isUpdate ? `/api/request/${id}` : '/api/request';
    const send = (body: BuyerRequest) =>
      serverRequest({
        method: isUpdate ? 'put' : 'post',
        path,
        types: isUpdate ? updateRequestTypes : storeRequestTypes,
        body,
        staysOnScreen: true,
        timeoutText: NO_ANSWER,
        // If the server may have stored it all the same, the list is updated, since the user is told to check it.
        onFailure: (...failure) => {
          if (mayHaveArrived(...failure)) return isUpdate ? refreshRequest(id!) : indexRequest(1, { isQuiet: true });
        },
        then: () => () => {
          dispatch(indexRequest());
          if (isUpdate && findRoute(getState(), 'RequestStatistics')) dispatch(refreshStatistics(id!));
          dispatch(closeDraft(draft));
        },
      });
    const sendMerged = (newest: BuyerRequestRecord) => send(mergedData(form, newest));
    return dispatch(
      isUpdate ? saveOnNewest(path, readRequest, updateRequestTypes, sendMerged) : send(extractData(form)),
    );
  });

export const requestStoreRequestAction = () => save(false);
export const requestUpdateRequestAction = () => save(true);
