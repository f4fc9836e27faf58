import type { Advertisement } from '../advertisement/types';
import { readHome } from '../core/http/readers';
import type { AboutTry } from '../core/http/tries';
import { dataAction, defineAction } from '../core/store/actions';
import { answerlessTypes, recordRequestTypes } from '../core/store/requestTypes';
import type { Parts } from './record/parts';

// The actions that change one field are in record/changes.ts, those that keep the prices consistent in record/prices.ts.

export const STORE_ADVERTISEMENT_REQUEST = 'CREATE_ADVERTISEMENT_STORE_ADVERTISEMENT_REQUEST';
export const STORE_ADVERTISEMENT_SUCCESS = 'CREATE_ADVERTISEMENT_STORE_ADVERTISEMENT_SUCCESS';
export const STORE_ADVERTISEMENT_FAIL = 'CREATE_ADVERTISEMENT_STORE_ADVERTISEMENT_FAIL';
export const STORE_ADVERTISEMENT_CLEAR_FAIL = 'CREATE_ADVERTISEMENT_STORE_ADVERTISEMENT_CLEAR_FAIL';
export const LOAD_ADVERTISEMENT_IMAGES_START = 'CREATE_ADVERTISEMENT_LOAD_ADVERTISEMENT_IMAGES_START';
export const LOAD_ADVERTISEMENT_IMAGES_END = 'CREATE_ADVERTISEMENT_LOAD_ADVERTISEMENT_IMAGES_END';
const RESET_ADVERTISEMENT = 'CREATE_ADVERTISEMENT_STORE_ADVERTISEMENT_RESET';
export const RESET_IMAGES = 'STORE_ADVERTISEMENT_RESET_IMAGES';

/** `isLate`: the user has opened another page before the answer came, and the home there stays on show. */
export const storeAdvertisementTypes = recordRequestTypes<Advertisement, { isLate?: boolean } & AboutTry<Parts>>(
  readHome,
  STORE_ADVERTISEMENT_REQUEST,
  STORE_ADVERTISEMENT_SUCCESS,
  STORE_ADVERTISEMENT_FAIL,
);
export const clearStoreFailure = defineAction(STORE_ADVERTISEMENT_CLEAR_FAIL);
/** `sent`: the record that the save sends, as the user has written it. */
export const updateAdvertisementTypes = recordRequestTypes<Advertisement, { sent?: Parts }>(
  readHome,
  'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_REQUEST',
  'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_SUCCESS',
  'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_FAIL',
);
export const updateAdvertisementImagesTypes = answerlessTypes(
  'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_IMAGES_REQUEST',
  'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_IMAGES_SUCCESS',
  'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_IMAGES_FAIL',
);
export const loadImagesStart = defineAction(LOAD_ADVERTISEMENT_IMAGES_START);
export const loadImagesEnd = defineAction(LOAD_ADVERTISEMENT_IMAGES_END);

/** Resets the record that is being written. */
export const createResetAdvertisementAction = defineAction(RESET_ADVERTISEMENT);
/** Resets the list of pictures. */
export const resetImagesAction = defineAction(RESET_IMAGES);

/** Keeps the server's copy of the home that is being edited. */
export const setStoredHome = dataAction<Advertisement>('CREATE_ADVERTISEMENT_SET_STORED_HOME');

/** Each replaces a whole part of the record. */
export const setPart = {
  advertisement: dataAction<Partial<Parts['advertisement']>>('CREATE_ADVERTISEMENT_SET_ADVERTISEMENT'),
  sale: dataAction<Partial<Parts['sale']>>('CREATE_ADVERTISEMENT_SET_SALE'),
  rent: dataAction<Partial<Parts['rent']>>('CREATE_ADVERTISEMENT_SET_RENT'),
  presale: dataAction<Partial<Parts['presale']>>('CREATE_ADVERTISEMENT_SET_PRESALE'),
  estate: dataAction<Partial<Parts['estate']>>('CREATE_ADVERTISEMENT_SET_ESTATE'),
  residential: dataAction<Partial<Parts['residential']>>('CREATE_ADVERTISEMENT_SET_RESIDENTIAL'),
  factory: dataAction<Partial<Parts['factory']>>('CREATE_ADVERTISEMENT_SET_FACTORY'),
  garden: dataAction<Partial<Parts['garden']>>('CREATE_ADVERTISEMENT_SET_GARDEN'),
  commercial: dataAction<Partial<Parts['commercial']>>('CREATE_ADVERTISEMENT_SET_COMMERCIAL'),
};

type Features = Parts['properties'];

/** Sets one list of features, or one amenity. */
export const setProperties = defineAction(
  'CREATE_ADVERTISEMENT_SET_PROPERTIES',
  (key: keyof Features, data: Features[keyof Features]) => ({ key, data }),
);
