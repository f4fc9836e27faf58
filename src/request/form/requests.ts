import { mergeChange } from '../../core/http/mergeChange';
import { readRequest } from '../../core/http/readers';
import { mayHaveArrived, NO_ANSWER, serverRequest } from '../../core/http/request';
import { saveOnNewest } from '../../core/http/saveOnNewest';
import { sentBy } from '../../core/http/tries';
import { closeDraft, type Draft, onDraft } from '../../core/navigation/drafts';
import { findRoute } from '../../core/navigation/stack';
import type { StoreState, Thunk } from '../../core/store/store';
import { storeRequestTypes } from '../actions';
import { hasExpired } from '../list/expiry';
import { indexRequest } from '../list/requests';
import { refreshStatistics } from '../matches/requests';
import { refreshRequest } from '../refresh';
import type { BuyerRequest, BuyerRequestRecord } from '../types';
import { setRequestData, updateRequestTypes } from './actions';
import { formOf } from './open';
import { extractData, hasSameKind, wishesOf } from './payload';
import type { SentRequest } from './reducer';

type Call = Thunk<Promise<unknown>>;

const answering = { staysOnScreen: true, timeoutText: NO_ANSWER };

type Fields = Record<string, unknown>;

/** What an update sends, but with the wished features as a list. */
function fieldsOf(form: SentRequest): Fields {
  const { properties, ...fields } = extractData(form, true);
  return { ...fields, properties: Object.keys(properties) };
}

const place = ['region_ids', 'drawn_polygon'];

/**
 * What the user has changed in a stored request: the names of the fields, and the body that saves them on its newest
 * copy. A field that an earlier try has sent counts as changed even if it has its old value again, since the server may
 * have stored the other one.
 */
function changesOf(form: SentRequest) {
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
function contentOf(form: SentRequest): string {
  const { application_ids: _, properties, ...fields } = extractData(form);
  return JSON.stringify([fields, Object.keys(properties)], unify);
}

/** Recognises a listed request that was created from one of these forms. */
function isMadeOf(forms: SentRequest[]) {
  const contents = forms.map(contentOf);
  return (request: BuyerRequestRecord) =>
    !!readRequest(request) && !hasExpired(request) && contents.includes(contentOf(formOf(request)));
}

const update =
  (id: number, form: SentRequest, draft: Draft): Call =>
  (dispatch, getState) => {
    const path = `/api/request/${id}`;
    const { changed, bodyOn } = changesOf(form);
    dispatch(setRequestData({ sentFields: changed }));
    const send = (newest: BuyerRequestRecord) =>
      serverRequest({
        ...answering,
        method: 'put',
        path,
        types: updateRequestTypes,
        body: bodyOn(newest),
        onFailure: (...failure) => (mayHaveArrived(...failure) ? refreshRequest(id) : undefined),
        then: () => () => {
          dispatch(indexRequest());
          if (findRoute(getState(), 'RequestStatistics')) dispatch(refreshStatistics(id));
          dispatch(closeDraft(draft));
        },
      });
    return dispatch(saveOnNewest(path, readRequest, updateRequestTypes, send));
  };

/** Stores a new request. If an earlier try has done so already, only the changes after that one are saved. */
const create =
  (state: StoreState, draft: Draft): Call =>
  async (dispatch) => {
    const { request, properties, tries } = state.request.store;
    const sent = { request, properties };
    const earlier = sentBy(state, tries).filter((other) => hasSameKind(other, sent));
    let savingChanges: Promise<unknown> | undefined;
    const outcome = await dispatch(
      serverRequest({
        ...answering,
        method: 'post',
        path: '/api/request',
        types: storeRequestTypes,
        about: { attempt: { sent, userId: state.auth.user?.id } },
        body: extractData(sent),
        isMade: isMadeOf([sent, ...earlier]),
        mayBeMade: earlier.length > 0,
        // If the server may have stored it all the same, the list is updated, since the user is told to check it.
        onFailure: (...failure) => (mayHaveArrived(...failure) ? indexRequest(1, { isQuiet: true }) : undefined),
        then: (answer) => () => {
          const stored = earlier.length ? (readRequest(answer) as BuyerRequestRecord | null) : null;
          if (stored && contentOf(formOf(stored)) !== contentOf(sent)) {
            savingChanges = dispatch(update(stored.id, { ...sent, request: { ...request, stored } }, draft));
            return;
          }
          dispatch(indexRequest());
          dispatch(closeDraft(draft));
        },
      }),
    );
    return savingChanges ?? outcome;
  };

export const requestStoreRequestAction = () =>
  onDraft<Promise<unknown>>('request', (draft) => (dispatch, getState) => dispatch(create(getState(), draft)));

export const requestUpdateRequestAction = () =>
  onDraft<Promise<unknown>>('request', (draft) => (dispatch, getState) => {
    const { store: form } = getState().request;
    return dispatch(update(form.request.id!, form, draft));
  });
