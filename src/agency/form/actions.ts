/*
 * Defines the actions through which the agency form is written, and the types of its two save
 * requests. Components that handle several fields pick an action by name from changes, while the
 * map screen uses the ones for location and address directly. Opening a stored agency dispatches
 * setStoredAgency and fillAgencyForm, which set the server's side and the user's side of the later
 * comparison of pictures.
 */
import { readAnyRecord, recordWith } from '../../core/http/readers';
import { dataAction, defineAction } from '../../core/store/actions';
import { recordRequestTypes } from '../../core/store/requestTypes';
import type { MapPoint } from '../../reference/places/geo';
import type { Num, Str } from '../../reference/values';
import type { Agency } from '../types';
import type { AgencyPayload, AgencyPicture, CreatedAgency, StoredAgency } from './types';

/**
 * A null id stands for an agency that is not registered yet; CreateAgencyForm chooses between
 * storing and updating by it.
 */
export const createChangeIdAction = dataAction<Num>('CREATE_AGENCY_CHANGE_ID');
export const createChangeNameAction = dataAction<Str>('CREATE_AGENCY_CHANGE_NAME');
/**
 * The map screen passes the whole region of the map here, so the value can hold more than latitude
 * and longitude.
 */
export const createChangeLocationAction = dataAction<MapPoint | null>('CREATE_AGENCY_CHANGE_LOCATION');
export const createChangeAddressAction = dataAction<Str>('CREATE_AGENCY_CHANGE_ADDRESS');
export const createChangePhoneNumberAction = dataAction<Str>('CREATE_AGENCY_CHANGE_PHONE_NUMBER');
/**
 * A Jalali year as text, such as '1396'. bodyOf makes a full date of it.
 */
export const createChangeEstablishedAtAction = dataAction<Str>('CREATE_AGENCY_CHANGE_ESTABLISHED_AT');
export const createChangeWebsiteAction = dataAction<Str>('CREATE_AGENCY_CHANGE_WEBSITE');
export const createChangeDescriptionAction = dataAction<Str>('CREATE_AGENCY_CHANGE_DESCRIPTION');
/**
 * bodyOf sends this as agent.is_visible, not as a field of the agency itself.
 */
export const createChangeIsActiveAction = dataAction<boolean>('CREATE_AGENCY_CHANGE_IS_ACTIVE');
/**
 * For this and the three pictures below, null means that the form has no picture.
 */
export const createChangeLogoAction = dataAction<AgencyPicture | null>('CREATE_AGENCY_CHANGE_LOGO');
export const createChangeCoverPhotoAction = dataAction<AgencyPicture | null>('CREATE_AGENCY_CHANGE_COVER_PHOTO');
export const createChangeLicenseAction = dataAction<AgencyPicture | null>('CREATE_AGENCY_CHANGE_LICENSE');
export const createChangeAffiliateCardAction = dataAction<AgencyPicture | null>('CREATE_AGENCY_CHANGE_AFFILIATE_CARD');

/** By the field that each one sets. */
export const changes = {
  id: createChangeIdAction,
  name: createChangeNameAction,
  location: createChangeLocationAction,
  address: createChangeAddressAction,
  phone_number: createChangePhoneNumberAction,
  established_at: createChangeEstablishedAtAction,
  website: createChangeWebsiteAction,
  description: createChangeDescriptionAction,
  is_active: createChangeIsActiveAction,
  logo: createChangeLogoAction,
  cover_photo: createChangeCoverPhotoAction,
  license: createChangeLicenseAction,
  affiliate_card: createChangeAffiliateCardAction,
};

export const createResetCreateAgencyPageAction = defineAction('CREATE_AGENCY_RESET_AGENCY');

/** Fills the form with a stored agency. Unlike the actions above, it does not count as a change by the user. */
export const fillAgencyForm = dataAction<AgencyPayload>('CREATE_AGENCY_FILL');

/**
 * Holds the picture paths that the server has. pictureRequests compares the form with them: an
 * equal path sends nothing, a different one uploads, and null in the form deletes what is stored.
 */
export const setStoredAgency = dataAction<StoredAgency>('CREATE_AGENCY_SET_STORED');

/**
 * The reader names id and manager.id for a registration, whereas an update is read with
 * readAnyRecord, which names no fields.
 */
export const storeAgencyTypes = recordRequestTypes<CreatedAgency>(
  recordWith<CreatedAgency>('id', 'manager.id'),
  'CREATE_AGENCY_STORE_AGENCY_REQUEST',
  'CREATE_AGENCY_STORE_AGENCY_SUCCESS',
  'CREATE_AGENCY_STORE_AGENCY_FAILURE',
);
export const updateAgencyTypes = recordRequestTypes<Agency>(
  readAnyRecord,
  'CREATE_AGENCY_UPDATE_AGENCY_REQUEST',
  'CREATE_AGENCY_UPDATE_AGENCY_SUCCESS',
  'CREATE_AGENCY_UPDATE_AGENCY_FAILURE',
);
