import * as account from '../../core/accountTypes';
import type { RequestTypes } from '../../core/busy';

export const myAdvertisementsTypes: RequestTypes = [
  account.MY_ADVERTISEMENTS_REQUEST,
  account.MY_ADVERTISEMENTS_SUCCESS,
  account.MY_ADVERTISEMENTS_FAILURE,
];
export const likedAdvertisementsTypes: RequestTypes = [
  account.LIKED_ADVERTISEMENTS_REQUEST,
  account.LIKED_ADVERTISEMENTS_SUCCESS,
  account.LIKED_ADVERTISEMENTS_FAILURE,
];

export const createMyAdvertisementResetAction = () => ({ type: account.MY_ADVERTISEMENTS_RESET }) as const;
export const createLikedAdvertisementResetAction = () => ({ type: account.LIKED_ADVERTISEMENTS_RESET }) as const;
