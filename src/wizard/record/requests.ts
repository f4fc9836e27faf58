import { shownAdvertisement } from '../../advertisement/reducer';
import { createSuccessAction } from '../../advertisement/requests';
import type { Advertisement } from '../../advertisement/types';
import { httpRequest } from '../../core/http/mainLayer';
import { NO_ANSWER, serverRequest } from '../../core/http/request';
import type { HttpCallbacks } from '../../core/http/types';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { isRouteOpen, topRoute } from '../../core/navigation/stack';
import type { StoreState, Thunk } from '../../core/store/store';
import { storeAdvertisementTypes, updateAdvertisementTypes } from '../actions';
import { extractAdvertisementData } from './payload';

/** Sends once at a time, from the step on top. A guest is led to sign in, comes back and presses again. */
const save =
  (requestOf: (state: StoreState, stepKey: string) => Thunk<Promise<unknown>> | null): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const state = getState();
    if (state.advertisement.store.isFetching) return;
    if (!state.auth.user) return dispatch(createNavigate('QuickLogin'));
    const request = requestOf(state, topRoute(state).key);
    return request && dispatch(request);
  };

/** Publishes the record as a new advertisement, and goes on to its pictures. */
export const storeAdvertisementDataRequest = () =>
  save((state, stepKey) => (dispatch, getState) => {
    const { request, success, failure, isReadable } = storeAdvertisementTypes;
    const callbacks: HttpCallbacks = {
      success: (home: Advertisement) => () => {
        // Whoever only went a step back would publish it again; whoever has opened another home is left alone.
        const isSameHome = getState().advertisement.store.advertisement === state.advertisement.store.advertisement;
        const isLate = !isSameHome && !isRouteOpen(getState(), stepKey);
        dispatch(success(home, { isLate }));
        if (!isLate) dispatch(createNavigate('AdvertisementSeventhStep'));
      },
      failure: (error) => failure(error, { isLate: topRoute(getState()).key !== stepKey }),
    };
    const body = extractAdvertisementData(state).data;
    const options = { isReadable, staysOnScreen: true, timeoutText: NO_ANSWER };
    dispatch(request());
    return dispatch(httpRequest('/api/advertisement', 'post', callbacks, { body }, options));
  });

const finishUpdate =
  (saved: Advertisement, stepKey: string): Thunk =>
  (dispatch, getState) => {
    // A late answer must not take the place of another home that has been opened since.
    if (isRouteOpen(getState(), stepKey) || shownAdvertisement(getState())?.id === saved.id) {
      dispatch(createSuccessAction(saved));
    }
    dispatch(createNavigationGoBack(stepKey));
  };

/** Saves the advertisement that was loaded into the record, and closes the step that asked for it. */
export const requestUpdateAdvertisement = () =>
  save((state, stepKey) => {
    const { status, ...body } = extractAdvertisementData(state).data;
    if (body.id === null) return null;
    return serverRequest({
      method: 'put',
      path: `/api/advertisement/${body.id}`,
      // A published, rejected or expired advertisement leaves its status to the server.
      body: status === 'REVIEW' || status === 'DRAFT' ? { ...body, status } : body,
      types: updateAdvertisementTypes,
      staysOnScreen: true,
      then: (saved) => finishUpdate(saved, stepKey),
    });
  });
