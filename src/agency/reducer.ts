import { combineReducers } from '@reduxjs/toolkit';
import type { AdvertisementItem } from '../advertisement/types';
import { noError, type StoredError } from '../core/http/errors';
import type { StoredPage } from '../core/lists/pages';
import { signedOut } from '../core/session/actions';
import type { Action } from '../core/store/actions';
import { busyFlag } from '../core/store/busy';
import type { FormPicture } from '../kit/pictureChoice/formPicture';
import type { MapPoint } from '../reference/geo';
import type { Num, Str } from '../reference/values';
import { fetchAgencyTypes, RESET_AGENCY } from './actions';
import { fetchAgencyListTypes } from './search/actions';
import { agencyFilters, agencyList } from './search/reducer';
import type { Agency } from './types';

export const defaultAgencyForm = {
  id: null as Num,
  name: null as Str,
  location: null as MapPoint | null,
  address: null as Str,
  phone_number: null as Str,
  phone_number_type: 'OTHER',
  /** A Jalali year. */
  established_at: null as Str,
  website: null as Str,
  description: null as Str,
  is_active: true,
  logo: null as FormPicture | null,
  cover_photo: null as FormPicture | null,
  license: null as FormPicture | null,
  affiliate_card: null as FormPicture | null,
};

const initialForm = { agency: defaultAgencyForm, error: noError as StoredError, isFetching: false };

/** The agency that its manager is writing. */
const form = (state: typeof initialForm = initialForm, { type }: Action): typeof initialForm =>
  type === RESET_AGENCY ? initialForm : state;

function agency(onShow: Agency | null = null, action: Action): Agency | null {
  if (fetchAgencyTypes.success.match(action)) return action.data;
  if (fetchAgencyTypes.failure.match(action)) return null;
  // The page shows its loader rather than the agency before.
  if (fetchAgencyTypes.request.match(action)) return onShow?.id === action.id ? onShow : null;
  const hasManagerLeft = signedOut.match(action) && onShow?.manager && onShow.manager.user.id === action.userId;
  return hasManagerLeft ? null : onShow;
}

/** Nothing fills it yet. */
const advertisements = (list: StoredPage<AdvertisementItem> = { data: [] }): StoredPage<AdvertisementItem> => list;

export const agencyReducer = combineReducers({
  create: form,
  view: combineReducers({
    agency,
    agencies: agencyList,
    filters: agencyFilters,
    advertisements,
    isFetching: busyFlag(fetchAgencyTypes, fetchAgencyListTypes),
  }),
});
