import { serverRequest } from '../../core/http/request';
import { createNavigationResetToHome } from '../../core/navigation/actions';
import type { Thunk } from '../../core/store/store';
import { deleteTypes, renewTypes, updateLadderedAtTypes } from '../actions';
import { shownAdvertisement } from '../reducer';
import { createSuccessAction } from '../requests';
import type { Advertisement } from '../types';

type Home = Pick<Advertisement, 'id'>;

/** Moves a home to the top of the lists, for one of its credits. */
export const updateLadderedAtRequest = ({ id }: Home) =>
  serverRequest({
    method: 'put',
    path: `/api/advertisement/${id}/update-laddered-at`,
    types: updateLadderedAtTypes,
    about: { id },
    staysOnScreen: 'untilSignedOut',
  });

/** Deletes a home, and leaves all pages that lead back to it. */
export const deleteAdvertisementRequest = ({ id }: Home) =>
  serverRequest({
    method: 'delete',
    path: `/api/advertisement/${id}`,
    types: deleteTypes,
    staysOnScreen: 'untilSignedOut',
    then: createNavigationResetToHome,
  });

/** The owner may have opened another home while the answer was on its way. */
const showIfStillOnShow =
  (home: Advertisement): Thunk =>
  (dispatch, getState) => {
    if (shownAdvertisement(getState())?.id === home.id) dispatch(createSuccessAction(home));
  };

/** Publishes an expired home again. */
export const renewAdvertisementRequest = ({ id }: Home) =>
  serverRequest({
    method: 'post',
    path: `/api/advertisement/${id}/renew`,
    types: renewTypes,
    staysOnScreen: 'untilSignedOut',
    then: showIfStillOnShow,
  });
