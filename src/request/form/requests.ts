import { readRequest } from '../../core/http/readers';
import { mayHaveArrived, NO_ANSWER, serverRequest } from '../../core/http/request';
import { saveOnNewest } from '../../core/http/saveOnNewest';
import { closeDraft, onDraft } from '../../core/navigation/drafts';
import { findRoute } from '../../core/navigation/stack';
import { storeRequestTypes } from '../actions';
import { hasExpired } from '../list/expiry';
import { indexRequest } from '../list/requests';
import { refreshStatistics } from '../matches/requests';
import { refreshRequest } from '../refresh';
import type { BuyerRequest, BuyerRequestRecord } from '../types';
import { setRequestData, updateRequestTypes } from './actions';
import { formOf } from './open';
import { extractData } from './payload';
import type { RequestForm } from './reducer';

const dataOf = (request: BuyerRequestRecord) => extractData(formOf(request), true);

/**
 * The fields of a stored request that the user has changed. A field that an earlier try has sent counts as changed even
 * if it has its old value again, since the server may have stored the other one.
 */
function changesOf(form: RequestForm): Partial<BuyerRequest> {
  const { stored, sentFields = [] } = form.request;
  const before = new Map<string, unknown>(stored && Object.entries(dataOf(stored)));
  const written = Object.entries(extractData(form, true));
  const changed = written.filter(
    ([field, value]) => sentFields.includes(field) || JSON.stringify(value) !== JSON.stringify(before.get(field)),
  );
  // Regions and a drawn area replace each other, so both are sent if one has changed.
  const place = written.filter(([field]) => field === 'region_ids' || field === 'drawn_polygon');
  const isMoved = place.some((field) => changed.includes(field));
  return Object.fromEntries([...changed, ...(isMoved ? place : [])]);
}

/** Lists in any order, and texts without blanks at their ends, are the same to the server. */
const unify = (_: string, value: unknown) => {
  if (typeof value === 'string') return value.trim() || null;
  return Array.isArray(value) ? [...value].sort() : value;
};

/** The content of a request, without the applications, which the form of a stored request lacks. */
function contentOf(form: RequestForm): string {
  const { application_ids: _, properties, ...fields } = extractData(form);
  return JSON.stringify([fields, Object.keys(properties)], unify);
}

const isMadeOf = (form: RequestForm) => (request: BuyerRequestRecord) =>
  !hasExpired(request) && contentOf(formOf(request)) === contentOf(form);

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
        isMade: isUpdate ? undefined : isMadeOf(form),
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
    if (!isUpdate) return dispatch(send(extractData(form)));
    const changes = changesOf(form);
    dispatch(setRequestData({ sentFields: Object.keys(changes) }));
    return dispatch(
      saveOnNewest(path, readRequest, updateRequestTypes, (newest: BuyerRequestRecord) =>
        send({ ...dataOf(newest), ...changes }),
      ),
    );
  });

export const requestStoreRequestAction = () => save(false);
export const requestUpdateRequestAction = () => save(true);
