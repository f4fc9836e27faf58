import * as types from '../../core/accountTypes';
import { createNavigationGoBack } from '../../core/navigation';
import { serverRequest } from '../../core/request';
import type { Thunk } from '../../core/store';
import { appendPicture, type Picture } from '../../platform/pictures';
import { fetchUserDataRequest, refreshOwnAgent } from '../requests';
import type { User } from '../types';

export type UserChanges = Pick<User, 'first_name' | 'surname' | 'gender' | 'date_of_birth'>;

/** Saves the user's data and closes the screen that it was typed on. */
export const updateUserDataRequest =
  (body: UserChanges): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { auth, nav } = getState();
    const screenKey = nav.routes[nav.index].key;
    return dispatch(
      serverRequest<User>({
        method: 'put',
        path: `/api/user/${auth.user?.id}`,
        types: [types.UPDATE_USER_DATA_REQUEST, types.UPDATE_USER_DATA_SUCCESS, types.UPDATE_USER_DATA_FAIL],
        body,
        staysOnScreen: true,
        then: () => () => {
          dispatch(refreshOwnAgent());
          dispatch(createNavigationGoBack(screenKey));
        },
      }),
    );
  };

const picturePath = '/api/user/display-picture';

export const updateUserPictureRequest =
  (picture: Picture): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const body = new FormData();
    appendPicture(body, 'display_picture', picture, 'display.jpeg');
    return dispatch(
      serverRequest<Pick<User, 'display_picture_path'>>({
        method: 'post',
        path: picturePath,
        types: [types.UPDATE_USER_PICTURE_REQUEST, types.UPDATE_USER_PICTURE_SUCCESS, types.UPDATE_USER_PICTURE_FAIL],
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
    types: [types.DESTROY_USER_PICTURE_REQUEST, types.DESTROY_USER_PICTURE_SUCCESS, types.DESTROY_USER_PICTURE_FAIL],
    staysOnScreen: true,
    then: () => fetchUserDataRequest(true, false, { staysOnScreen: true }),
  });
