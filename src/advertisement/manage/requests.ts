import { type ServerRequest, serverRequest } from '../../core/http/request';
import { leadHome } from '../../core/navigation/actions';
import type { Thunk } from '../../core/store/store';
import { deleteTypes, renewTypes, updateLadderedAtTypes } from '../actions';
import { shownAdvertisement } from '../reducer';
import { createSuccessAction } from '../requests';
import type { Advertisement } from '../types';

type Home = Pick<Advertisement, 'id'>;

/** The owner's page of a home that is gone closes. */
const page = 'ManageAdvertisementProfile';

/** One at a time: a second confirmation must not cost a second credit. */
const manageRequest =
  <Answer, About>(request: ServerRequest<Answer, About>): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    if (getState().advertisement.view.isManaging) return;
    await dispatch(serverRequest(request));
  };

/**
 * Moves a home to the top of the lists, for one of its credits. If the server knows of a later move than `laddered_at`,
 * an earlier try has arrived: another one would cost a second credit.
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

/** Deletes a home, and leaves all pages that lead back to it. */
export const deleteAdvertisementRequest = ({ id }: Home) =>
  manageRequest({
    method: 'delete',
    path: `/api/advertisement/${id}`,
    types: deleteTypes,
    then: leadHome,
  });

/** The owner may have opened another home while the answer was on its way. */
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
