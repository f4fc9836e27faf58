import { type ServerRequest, serverRequest } from '../../core/http/request';
import { leadHome } from '../../core/navigation/actions';
import type { Thunk } from '../../core/store/store';
import { deleteTypes, renewTypes, updateLadderedAtTypes } from '../actions';
import { shownAdvertisement } from '../reducer';
import { createSuccessAction } from '../requests';
import type { Advertisement } from '../types';

type Home = Pick<Advertisement, 'id'>;

/** The page to close when the server no longer has the home. */
const page = 'ManageAdvertisementProfile';

/** Ignores a call while another one runs, since a second confirmation must not cost a second credit. */
const manageRequest =
  <Answer, About>(request: ServerRequest<Answer, About>): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    if (getState().advertisement.view.isManaging) return;
    await dispatch(serverRequest(request));
  };

/**
 * Moves a home to the top of the lists, for one of its credits. If the server has a later move than `laddered_at`, an
 * earlier call has succeeded without an answer. It is not repeated, since that would cost a second credit.
 */
export const updateLadderedAtRequest = ({ id, laddered_at }: Pick<Advertisement, 'id' | 'laddered_at'>) =>
  manageRequest({
    method: 'put',
    path: `/api/advertisement/${id}/update-laddered-at`,
    types: updateLadderedAtTypes,
    about: { id },
    page,
    answerIfDone: (newest: Advertisement) => (newest.laddered_at === laddered_at ? null : newest),
  });

/** Deletes a home, and closes all pages that may lead back to it. */
export const deleteAdvertisementRequest = ({ id }: Home) =>
  manageRequest({
    method: 'delete',
    path: `/api/advertisement/${id}`,
    types: deleteTypes,
    then: leadHome,
  });

/** The owner may have opened another home before the answer came. */
const showIfStillOnShow =
  (home: Advertisement): Thunk =>
  (dispatch, getState) => {
    if (shownAdvertisement(getState())?.id === home.id) dispatch(createSuccessAction(home));
  };

/** Publishes an expired home again. */
export const renewAdvertisementRequest = ({ id }: Home) =>
  manageRequest({
    method: 'post',
    path: `/api/advertisement/${id}/renew`,
    types: renewTypes,
    page,
    answerIfDone: (newest: Advertisement) => (newest.status === 'EXPIRED' ? null : newest),
    then: showIfStillOnShow,
  });
