import { refetchUser } from '../../account/requests';
import { type ServerRequest, serverRequest } from '../../core/http/request';
import type { ChainFailure } from '../../core/http/types';
import { createNavigationGoBack, createNavigationResetToHome } from '../../core/navigation/actions';
import { isRouteOpen, topRoute } from '../../core/navigation/stack';
import type { StoreState, Thunk } from '../../core/store/store';
import { refetchIfShown, refreshShownAgency } from '../requests';
import type { Agency } from '../types';
import {
  createChangeIdAction,
  createResetCreateAgencyPageAction,
  setStoredAgency,
  storeAgencyTypes,
  updateAgencyTypes,
} from './actions';
import { bodyOf } from './agencyForm';
import { pictureRequests, picturesAfter } from './pictures';
import type { CreatedAgency } from './types';

export const STORE_PATH = '/api/agency';

/** The form as it was submitted. Whoever has left it before the answer stays where they are, with what they write there. */
function submissionOf(getState: () => StoreState) {
  const { agency: form, stored } = getState().agency.create;
  const { key } = topRoute(getState());
  const isOpen = () => isRouteOpen(getState(), key);

  const request = {
    body: bodyOf(form, stored),
    followUps: pictureRequests(form, stored),
  } satisfies Partial<ServerRequest<Agency>>;

  const close =
    ({ leadsHome }: { leadsHome: boolean }): Thunk =>
    (dispatch) => {
      if (!isOpen()) return;
      dispatch(createResetCreateAgencyPageAction());
      dispatch(leadsHome ? createNavigationResetToHome() : createNavigationGoBack(key));
    };

  /** What a failed save has done stays done: the next one sends only the rest. */
  const keepProgress =
    ({ firstAnswer, done, reason }: ChainFailure<Agency>, created?: CreatedAgency): Thunk =>
    (dispatch) => {
      if (reason === 'cancelled') return;
      if (firstAnswer && isOpen()) {
        dispatch(createChangeIdAction(firstAnswer.id));
        dispatch(setStoredAgency({ ...stored, created, pictures: picturesAfter(done, form, stored) }));
      }
      // A save that was not answered may have arrived. Without a connection the retry goes on with it.
      if (reason === 'connection' || (reason === 'refused' && !firstAnswer)) return;
      dispatch(refetchUser());
      if (form.id !== null && !created) dispatch(refreshShownAgency(form.id));
    };

  return { id: form.id, created: stored.created, request, close, keepProgress };
}

/** Registers the agency in the form, which makes the user an agent and its manager. */
export const requestStoreAgency = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  const { request, close, keepProgress } = submissionOf(getState);
  return dispatch(
    serverRequest({
      ...request,
      method: 'post',
      path: STORE_PATH,
      types: storeAgencyTypes,
      then: () => close({ leadsHome: true }),
      onFailure: (failure) => keepProgress(failure, failure.firstAnswer ?? undefined),
    }),
  );
};

/** Saves an edit, or finishes a registration that has stopped after its first request. */
export const requestUpdateAgency = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  const { id, created, request, close, keepProgress } = submissionOf(getState);
  return dispatch(
    serverRequest({
      ...request,
      method: 'put',
      path: `${STORE_PATH}/${id}`,
      types: updateAgencyTypes,
      then: (agency) => () => {
        if (created) dispatch(storeAgencyTypes.success(created));
        else dispatch(refetchIfShown(agency.id));
        dispatch(close({ leadsHome: !!created }));
        // The user's record names the agencies that they manage, and holds their visibility.
        dispatch(refetchUser());
      },
      onFailure: (failure) => keepProgress(failure, created),
    }),
  );
};
