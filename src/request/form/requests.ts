import { mergeChange } from '../../core/http/mergeChange';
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
import { extractData, wishesOf } from './payload';
import type { RequestForm } from './reducer';

type Fields = Record<string, unknown>;

/** What an update sends, but with the wished features as a list. */
function fieldsOf(form: RequestForm): Fields {
  const { properties, ...fields } = extractData(form, true);
  return { ...fields, properties: Object.keys(properties) };
}

const place = ['region_ids', 'drawn_polygon'];

/**
 * What the user has changed in a stored request: the names of the fields, and the body that saves them on its newest
 * copy. A field that an earlier try has sent counts as changed even if it has its old value again, since the server may
 * have stored the other one.
 */
function changesOf(form: RequestForm) {
  const { stored, sentFields = [] } = form.request;
  const before = stored ? fieldsOf(formOf(stored)) : {};
  const written = fieldsOf(form);
  const isChanged = (field: string) =>
    sentFields.includes(field) || JSON.stringify(written[field]) !== JSON.stringify(before[field]);
  // Regions and a drawn area replace each other, so both are sent if one has changed.
  const isMoved = place.some(isChanged);
  const changed = Object.keys(written).filter((field) => isChanged(field) || (isMoved && place.includes(field)));

  const bodyOn = (newest: BuyerRequestRecord): BuyerRequest => {
    const copy = fieldsOf(formOf(newest));
    const merged = changed.map((field) => {
      const isReplaced = sentFields.includes(field) || place.includes(field);
      return [field, isReplaced ? written[field] : mergeChange(written[field], [before[field]], copy[field])];
    });
    const { properties, ...fields }: Fields = { ...copy, ...Object.fromEntries(merged) };
    return { ...fields, properties: wishesOf(properties as string[]) };
  };
  return { changed, bodyOn };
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
    const { changed, bodyOn } = changesOf(form);
    dispatch(setRequestData({ sentFields: changed }));
    return dispatch(
      saveOnNewest(path, readRequest, updateRequestTypes, (newest: BuyerRequestRecord) => send(bodyOn(newest))),
    );
  });

export const requestStoreRequestAction = () => save(false);
export const requestUpdateRequestAction = () => save(true);
