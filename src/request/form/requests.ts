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

/**
 * The body that saves what the user has changed on the newest copy of the request. A field that has its old value again
 * counts as changed if an earlier try has sent another one, since the server may have stored that.
 */
function bodyOn(newest: BuyerRequestRecord, form: SentRequest): BuyerRequest {
  const { stored, sent = [] } = form.request;
  const before = [stored ? fieldsOf(formOf(stored)) : {}, ...sent];
  const written = fieldsOf(form);
  const copy = fieldsOf(formOf(newest));
  const isChanged = (field: string) =>
    before.some((earlier) => JSON.stringify(written[field]) !== JSON.stringify(earlier[field]));
  const merged = Object.keys(written)
    .filter(isChanged)
    .map((field) => {
      const earlier = before.map((fields) => fields[field]);
      return [field, mergeChange(written[field], earlier, copy[field])];
    });
  // Regions and a drawn area replace each other, so both are sent as the user has chosen them if one has changed.
  const isMoved = isChanged('region_ids') || isChanged('drawn_polygon');
  const { region_ids, drawn_polygon } = isMoved ? written : copy;
  const { properties, ...fields }: Fields = { ...copy, ...Object.fromEntries(merged), region_ids, drawn_polygon };
  return { ...fields, properties: wishesOf(properties as string[]) };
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
    dispatch(setRequestData({ sent: [...(form.request.sent ?? []), fieldsOf(form)] }));
    const send = (newest: BuyerRequestRecord) =>
      serverRequest({
        ...answering,
        method: 'put',
        path,
        types: updateRequestTypes,
        body: bodyOn(newest, form),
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
