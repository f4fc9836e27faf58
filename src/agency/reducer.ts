import { combineReducers } from '@reduxjs/toolkit';
import type { AdvertisementItem } from '../advertisement/types';
import { LOGOUT_SUCCESS } from '../core/accountTypes';
import { busyFlag } from '../core/busy';
import { noError, type StoredError } from '../core/errors';
import type { StoredPage } from '../core/pages';
import type { Action } from '../core/store';
import {
  FETCH_AGENCY_LIST_FAILURE,
  FETCH_AGENCY_LIST_REQUEST,
  FETCH_AGENCY_LIST_SUCCESS,
} from '../explore/agencies/actions';
import { agencyFilters, agencyList } from '../explore/agencies/reducer';
import type { MapPoint } from '../reference/geo';
import type { Num, Str } from '../reference/values';
import {
  FETCH_AGENCY_FAILURE,
  FETCH_AGENCY_REQUEST,
  FETCH_AGENCY_SUCCESS,
  fetchAgencyTypes,
  RESET_AGENCY,
} from './actions';
import type { Agency } from './types';

/** A picture of the form: without a `mime` it is on the server already. */
export interface FormPicture {
  path: string;
  mime: Str;
}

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

function agency(onShow: Agency | null = null, { type, id, data, userId }: Action): Agency | null {
  switch (type) {
    case FETCH_AGENCY_REQUEST:
      // The page shows its loader rather than the agency before.
      return onShow?.id === id ? onShow : null;
    case FETCH_AGENCY_SUCCESS:
      return data;
    case FETCH_AGENCY_FAILURE:
      return null;
    case LOGOUT_SUCCESS:
      return onShow?.manager && onShow.manager.user.id === userId ? null : onShow;
    default:
      return onShow;
  }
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
    isFetching: busyFlag(fetchAgencyTypes, [
      FETCH_AGENCY_LIST_REQUEST,
      FETCH_AGENCY_LIST_SUCCESS,
      FETCH_AGENCY_LIST_FAILURE,
    ]),
  }),
});
