/*
 * Defines the reset actions that the user's two lists dispatch just before requesting their first
 * page.
 */
import { LIKED_ADVERTISEMENTS_RESET, MY_ADVERTISEMENTS_RESET } from '../../core/session/actionTypes';
import { defineAction } from '../../core/store/actions';

export const createMyAdvertisementResetAction = defineAction(MY_ADVERTISEMENTS_RESET);
export const createLikedAdvertisementResetAction = defineAction(LIKED_ADVERTISEMENTS_RESET);
