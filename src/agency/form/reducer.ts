import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { noError, type StoredError, storedError } from '../../core/http/errors';
import { signedOut } from '../../core/session/actions';
import { type Action, isOneOf } from '../../core/store/actions';
import { busyFlag } from '../../core/store/busy';
import {
  changes,
  createResetCreateAgencyPageAction,
  setStoredAgency,
  storeAgencyTypes,
  updateAgencyTypes,
} from './actions';
import type { AgencyPayload, StoredAgency } from './types';

export const defaultState: AgencyPayload = {
  id: null,
  name: null,
  location: null,
  address: null,
  phone_number: null,
  phone_number_type: 'OTHER',
  established_at: null,
  website: null,
  description: null,
  is_active: true,
  logo: null,
  cover_photo: null,
  license: null,
  affiliate_card: null,
};

const isReset = isOneOf(createResetCreateAgencyPageAction, signedOut);

const agency = createReducer(defaultState, (on) => {
  for (const [field, change] of Object.entries(changes)) {
    on.addMatcher(isOneOf(change), (form, { data }) => ({ ...form, [field]: data }));
  }
  on.addMatcher(isReset, () => defaultState);
});

const nothingStored: StoredAgency = { phone_numbers: [], established_at: null, pictures: {} };

const stored = createReducer(nothingStored, (on) => {
  on.addCase(setStoredAgency, (_, { data }) => data).addMatcher(isReset, () => nothingStored);
});

const isFailure = isOneOf(storeAgencyTypes.failure, updateAgencyTypes.failure);
const clearsError = isOneOf(
  ...[storeAgencyTypes, updateAgencyTypes].flatMap(({ request, success }) => [request, success]),
  signedOut,
);

function error(last: StoredError = noError, action: Action): StoredError {
  if (isFailure(action)) return storedError(action.error);
  return clearsError(action) ? noError : last;
}

/** The form in which an agency is registered or edited. */
export const agencyFormReducer = combineReducers({
  agency,
  stored,
  error,
  isFetching: busyFlag(storeAgencyTypes, updateAgencyTypes),
});
