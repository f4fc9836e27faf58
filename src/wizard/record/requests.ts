import { refreshShown } from '../../advertisement/profile/requests';
import { shownAdvertisement } from '../../advertisement/reducer';
import { createSuccessAction } from '../../advertisement/requests';
import type { Advertisement, AdvertisementItem } from '../../advertisement/types';
import { httpRequest } from '../../core/http/mainLayer';
import { readHome, readHomeItem } from '../../core/http/readers';
import { mayHaveArrived, NO_ANSWER, serverRequest } from '../../core/http/request';
import { saveOnNewest } from '../../core/http/saveOnNewest';
import { sentBy } from '../../core/http/tries';
import type { HttpCallbacks } from '../../core/http/types';
import { createNavigate } from '../../core/navigation/actions';
import { closeDraft, type Draft, isDraftOnTop, onDraft, onOpenDrafts } from '../../core/navigation/drafts';
import type { StoreState, Thunk } from '../../core/store/store';
import type { Num } from '../../reference/values';
import { storeAdvertisementTypes, updateAdvertisementTypes } from '../actions';
import { refillPictures } from '../pictures/refill';
import type { AdvertisementPayload } from '../types';
import { catchUp, hasUnsaved, withNewest } from './catchUp';
import { type Parts, partsIn } from './parts';
import { extractAdvertisementData } from './payload';

type Call = Thunk<Promise<unknown>>;

const bodyOf = (record: Parts, stored?: Advertisement) =>
  extractAdvertisementData({ advertisement: { store: record } }, stored).data;

/** Ignores a press while a save is running. A guest has to sign in first, and then to press the button again. */
const save = (requestOf: (state: StoreState, draft: Draft) => Call | null): Call =>
  onDraft('home', (draft) => async (dispatch, getState) => {
    const state = getState();
    if (state.advertisement.store.isFetching) return;
    if (!state.auth.user) return dispatch(createNavigate('QuickLogin'));
    const request = requestOf(state, draft);
    return request && dispatch(request);
  });

const writtenIn = (state: StoreState) => JSON.stringify({ ...bodyOf(state.advertisement.store), id: null });

/**
 * Opens the pictures step of the home that was sent. Not if the user is on another page by now, or has gone back and
 * changed something: then the button of the details step saves the changes and opens the pictures step.
 */
const goOnToPictures =
  (sent: StoreState, draft: Draft): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    if (!isDraftOnTop(state, draft) || writtenIn(state) !== writtenIn(sent)) return;
    const { storedHome } = state.advertisement.store;
    // A home that was published earlier may have got pictures in a separate edit.
    if (storedHome) dispatch(refillPictures(storedHome));
    dispatch(createNavigate('AdvertisementSeventhStep'));
  };

type Facts = Pick<AdvertisementPayload | AdvertisementItem, 'estate' | 'sale' | 'presale' | 'rent'>;

/** What distinguishes the homes of an owner, also in one building, taken from a body or from a row of the list. */
function factsOf(typeId: Num, { estate, sale, presale, rent }: Facts) {
  const { area, location, building_age, residential } = estate;
  const prices = [sale?.total_price, presale?.total_price, rent?.mortgage_fee, rent?.rent_fee];
  const rooms = [residential?.floor_number, residential?.number_of_bedrooms];
  return JSON.stringify([typeId, area, location?.coordinates, building_age, rooms, prices]);
}

/** Recognises a listed home that was created from one of these records. It has no pictures yet, unlike most others. */
function isMadeOf(records: Parts[]) {
  const facts = records.map((record) => bodyOf(record)).map((body) => factsOf(body.advertisement_type_id, body));
  return (home: AdvertisementItem) =>
    !!readHomeItem(home) &&
    home.status !== 'EXPIRED' &&
    !home.estate.main_picture &&
    facts.includes(factsOf(home.advertisement_type.id, home));
}

/** Publishes the record. If an earlier try has done so already, only the changes after that one are saved. */
const create =
  (state: StoreState, draft: Draft): Call =>
  async (dispatch, getState) => {
    const { request, success, failure, read } = storeAdvertisementTypes;
    const sent = partsIn(state.advertisement.store);
    const earlier = sentBy(state, state.advertisement.store.tries);
    const about = () => ({
      isLate: !isDraftOnTop(getState(), draft),
      attempt: { sent, userId: state.auth.user?.id },
    });
    let savingChanges: Promise<unknown> | null = null;
    const callbacks: HttpCallbacks = {
      success: (home: Advertisement) => () => {
        const isAsSent = writtenIn(getState()) === writtenIn(state);
        dispatch(success(home, about()));
        dispatch(catchUp(home, sent, ...earlier));
        if (!isAsSent) return;
        const now = getState();
        const saveChanges = earlier.length && hasUnsaved(now) ? update(now, draft, goOnToPictures(now, draft)) : null;
        if (saveChanges) savingChanges = dispatch(saveChanges);
        else dispatch(goOnToPictures(now, draft));
      },
      failure: (error) => () => void dispatch(failure(error, about())),
    };
    const options = {
      read,
      staysOnScreen: true,
      timeoutText: NO_ANSWER,
      isMade: isMadeOf([sent, ...earlier]),
      mayBeMade: earlier.length > 0,
    };
    dispatch(request());
    const outcome = await dispatch(
      httpRequest('/api/advertisement', 'post', callbacks, { body: bodyOf(sent) }, options),
    );
    return savingChanges ?? outcome;
  };

/** Null for a record that the server doesn't have. */
function update(state: StoreState, draft: Draft, next: Thunk): Call | null {
  const sent = partsIn(state.advertisement.store);
  const { id } = sent.advertisement;
  if (id === null) return null;
  const path = `/api/advertisement/${id}`;
  return saveOnNewest(path, readHome, updateAdvertisementTypes, (newest: Advertisement) => {
    const { status, ...body } = bodyOf(withNewest(state.advertisement.store, newest), newest);
    return serverRequest({
      method: 'put',
      path,
      // The status of a published, rejected or expired advertisement is not sent, since only the server may change it.
      body: status === 'REVIEW' || status === 'DRAFT' ? { ...body, status } : body,
      types: updateAdvertisementTypes,
      about: { sent },
      staysOnScreen: true,
      onFailure: (...failure) => (mayHaveArrived(...failure) ? refreshShown(id) : undefined),
      then: (saved) => (dispatch, getState) => {
        // A late answer must not replace another home that was opened in the meantime.
        if (isDraftOnTop(getState(), draft) || shownAdvertisement(getState())?.id === saved.id) {
          dispatch(createSuccessAction(saved));
        }
        dispatch(next);
        dispatch(catchUp(saved, sent));
        dispatch(onOpenDrafts('home', catchUp(saved)));
      },
    });
  });
}

/** Publishes the record, or saves it again if it is already published, and opens the pictures step. */
export const storeAdvertisementDataRequest = () =>
  save((state, draft) => update(state, draft, goOnToPictures(state, draft)) ?? create(state, draft));

/** Saves the advertisement that was loaded into the record, and closes the step of the edit. */
export const requestUpdateAdvertisement = () => save((state, draft) => update(state, draft, closeDraft(draft)));
