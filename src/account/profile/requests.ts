/*
 * Holds the requests that change the user's data and picture. Saving the data first reads the
 * newest record from the server, lays the changes over it and sends the result. An upload sends
 * the picture as a form, while a removal is followed by a fresh fetch of the user. The thunks
 * return their promise, so a screen can wait for the end.
 */
import { readUser, withSent } from '../../core/http/readers';
import { serverRequest } from '../../core/http/request';
import { saveOnNewest } from '../../core/http/saveOnNewest';
import { createNavigate, createNavigationClose } from '../../core/navigation/actions';
import type { RouteName } from '../../core/navigation/routes';
import { topRoute } from '../../core/navigation/stack';
import * as account from '../../core/session/actions';
import type { Thunk } from '../../core/store/store';
import { deleteCopy } from '../../platform/media/copies';
import { appendPicture, type Picture } from '../../platform/media/pictures';
import { fetchUserDataRequest, refreshOwnAgent } from '../requests';
import type { User } from '../types';

export type UserChanges = Pick<User, 'first_name' | 'surname' | 'gender' | 'date_of_birth'>;

/** Saves the user's data, and then closes the form or opens the named screen. */
export const updateUserDataRequest =
  (changes: Partial<UserChanges>, navigateToName: RouteName | null = null): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    // The user and the key of the form are read before anything is sent. By the time the answer
    // comes another screen may be on top, and the key makes sure that only this form is closed.
    const { auth } = getState();
    const screenKey = topRoute(getState()).key;
    const send = (body: UserChanges) =>
      serverRequest({
        method: 'put',
        path: `/api/user/${auth.user?.id}`,
        types: account.updateUserDataTypes,
        body,
        read: withSent(body),
        staysOnScreen: true,
        // Runs after a successful save, once the user's record is up to date, since
        // `refreshOwnAgent` copies from that record.
        then: () => () => {
          dispatch(refreshOwnAgent());
          dispatch(navigateToName ? createNavigate(navigateToName) : createNavigationClose(screenKey));
        },
      });
    return dispatch(
      saveOnNewest('/api/user', readUser, account.updateUserDataTypes, (newest: User) => {
        // The body carries all four fields, and the changes come last so that they win. If the
        // server has the first name مینا and only the surname was edited, مینا is sent back even
        // when the store has an older name.
        const { first_name, surname, gender, date_of_birth } = newest;
        return send({ first_name, surname, gender, date_of_birth, ...changes });
      }),
    );
  };

/**
 * Shared by the upload (`post`) and the removal (`delete`).
 */
const picturePath = '/api/user/display-picture';

export const updateUserPictureRequest =
  (picture: Picture): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const body = new FormData();
    appendPicture(body, 'display_picture', picture, 'display.jpeg');
    deleteCopy(picture.path);
    return dispatch(
      serverRequest({
        method: 'post',
        path: picturePath,
        types: account.updateUserPictureTypes,
        about: { userId: getState().auth.user?.id },
        body,
        staysOnScreen: true,
      }),
    );
  };

export const destroyUserDisplayPictureAction = () =>
  serverRequest({
    method: 'delete',
    path: picturePath,
    types: account.destroyUserPictureTypes,
    staysOnScreen: true,
    // The user reducer has no case for the removal itself, so this fetch is what clears the stored
    // path. The `false` keeps the user on the current screen instead of leading home.
    then: () => fetchUserDataRequest(true, false, { staysOnScreen: true }),
  });
