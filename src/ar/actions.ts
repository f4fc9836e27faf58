/*
 * Defines the actions that change the state of the camera view. Homes and agencies each have a set
 * of three request types, with a reader for the rows of the answer; the other actions carry a
 * single value or, for the reset, name none.
 */
import type { AdvertisementItem } from '../advertisement/types';
import type { AgencyItem } from '../agency/types';
import { dataOf, readAgency, readHomeItem } from '../core/http/readers';
import { dataAction, defineAction } from '../core/store/actions';
import { pageRequestTypes } from '../core/store/requestTypes';
import type { ArMode, DevicePosition, InitialDirection, PoiPoint, TypeKey } from './types';

/**
 * The names go by position: request, success, failure. All are plain strings, so the compiler
 * wouldn't notice two of them swapped.
 */
export const advertisementsIndexTypes = pageRequestTypes<AdvertisementItem>(
  dataOf(readHomeItem),
  'AUGMENTED_REALITY_ADVERTISEMENTS_SHOW_REQUEST',
  'AUGMENTED_REALITY_ADVERTISEMENTS_SHOW_SUCCESS',
  'AUGMENTED_REALITY_ADVERTISEMENTS_SHOW_FAILURE',
);
export const agenciesIndexTypes = pageRequestTypes<AgencyItem>(
  dataOf(readAgency),
  'AUGMENTED_REALITY_AGENCIES_SHOW_REQUEST',
  'AUGMENTED_REALITY_AGENCIES_SHOW_SUCCESS',
  'AUGMENTED_REALITY_AGENCIES_SHOW_FAILURE',
);

/**
 * Homes and agencies both send a `PoiPoint`, so the types don't show when the wrong one of the two
 * actions is used.
 */
export const createAddAdvertisementCapturedDataAction = dataAction<PoiPoint>(
  'AUGMENTED_REALITY_ADVERTISEMENTS_ADD_CAPTURED_DATA',
);
export const createAddAgencyCapturedDataAction = dataAction<PoiPoint>('AUGMENTED_REALITY_AGENCIES_ADD_CAPTURED_DATA');

export const createChangeModeAction = dataAction<ArMode>('AUGMENTED_REALITY_CHANGE_MODE');
export const createChangeAdvertisementsFilterModalVisibilityStatusAction = dataAction<boolean>(
  'AUGMENTED_REALITY_CHANGE_ADVERTISEMENTS_FILTER_MODAL_VISIBILITY',
);
export const createChangeInitialDirectionAction = dataAction<InitialDirection>(
  'AUGMENTED_REALITY_CHANGE_INITIAL_DIRECTION',
);
export const createChangeInitialPositionAction = dataAction<DevicePosition>(
  'AUGMENTED_REALITY_CHANGE_INITIAL_POSITION',
);
export const createArCalibration = dataAction<boolean>('AUGMENTED_REALITY_CHECK_AR_CALIBRATION');
export const createChangeIsArSupportedAction = dataAction<boolean>('AUGMENTED_REALITY_CHANGE_IS_AR_SUPPORTED');
/**
 * Carries a whole list of keys, not one key to add or remove.
 */
export const createChangeFilterAdvertisementTypeIdsAction = dataAction<TypeKey[]>(
  'AUGMENTED_REALITY_CHANGE_FILTER_ADVERTISEMENT_TYPE_IDS',
);
export const createResetAction = defineAction('AUGMENTED_REALITY_RESET_AR');
