import type { Advertisement } from '../advertisement/types';
import { defineAction } from '../core/store/actions';
import { recordRequestTypes } from '../core/store/requestTypes';

export const STORE_ADVERTISEMENT_REQUEST = 'CREATE_ADVERTISEMENT_STORE_ADVERTISEMENT_REQUEST';
export const STORE_ADVERTISEMENT_SUCCESS = 'CREATE_ADVERTISEMENT_STORE_ADVERTISEMENT_SUCCESS';
export const STORE_ADVERTISEMENT_FAIL = 'CREATE_ADVERTISEMENT_STORE_ADVERTISEMENT_FAIL';
export const STORE_ADVERTISEMENT_CLEAR_FAIL = 'CREATE_ADVERTISEMENT_STORE_ADVERTISEMENT_CLEAR_FAIL';
export const LOAD_ADVERTISEMENT_IMAGES_START = 'CREATE_ADVERTISEMENT_LOAD_ADVERTISEMENT_IMAGES_START';
export const LOAD_ADVERTISEMENT_IMAGES_END = 'CREATE_ADVERTISEMENT_LOAD_ADVERTISEMENT_IMAGES_END';
export const RESET_ADVERTISEMENT = 'CREATE_ADVERTISEMENT_STORE_ADVERTISEMENT_RESET';
export const RESET_IMAGES = 'STORE_ADVERTISEMENT_RESET_IMAGES';

export const storeAdvertisementTypes = recordRequestTypes<Advertisement>(
  STORE_ADVERTISEMENT_REQUEST,
  STORE_ADVERTISEMENT_SUCCESS,
  STORE_ADVERTISEMENT_FAIL,
);
export const loadImagesStart = defineAction(LOAD_ADVERTISEMENT_IMAGES_START);
export const loadImagesEnd = defineAction(LOAD_ADVERTISEMENT_IMAGES_END);

/** Forgets what was written so far. */
export const createResetAdvertisementAction = defineAction(RESET_ADVERTISEMENT);
/** Forgets the pictures that were picked. */
export const resetImagesAction = defineAction(RESET_IMAGES);
