/*
 * Keeps the state of the agency form: all field values, the user's own edits, what the server
 * already holds, the last save error and a busy flag. A field change reaches both the full form
 * and the edits, since one builder makes both reducers from different starting fields. Filling the
 * form replaces only the full form, so loaded values never count as edits.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { noError, type StoredError, storedError } from '../../core/http/errors';
import { signedOut } from '../../core/session/actions';
import { type Action, isOneOf } from '../../core/store/actions';
import { busyFlag } from '../../core/store/busy';
import {
  changes,
  createResetCreateAgencyPageAction,
  fillAgencyForm,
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

/** Makes a reducer that starts with these fields and sets each one that is changed. */
const fieldsReducer = <Fields extends Partial<AgencyPayload>>(initial: Fields) =>
  createReducer(initial, (on) => {
    // Each entry pairs a field name with its change action. A changed name on the empty edits
    // gives { name: data }, while the full form keeps its other fields.
    for (const [field, change] of Object.entries(changes)) {
      on.addMatcher(isOneOf(change), (fields, { data }) => ({ ...fields, [field]: data }));
    }
    on.addMatcher(isReset, () => initial);
  });

const changedForm = fieldsReducer(defaultState);
/**
 * A fill replaces the whole form, so its data must carry each field. Other actions go on to the
 * field reducer.
 */
const agency = (form: AgencyPayload | undefined, action: Action) =>
  fillAgencyForm.match(action) ? action.data : changedForm(form, action);

const nothingStored: StoredAgency = { pictures: {} };

const stored = createReducer(nothingStored, (on) => {
  // The new record replaces the old one without merging, so a caller that wants to keep earlier
  // entries has to spread them in, as the save requests do.
  on.addCase(setStoredAgency, (_, { data }) => data).addMatcher(isReset, () => nothingStored);
});

const isFailure = isOneOf(storeAgencyTypes.failure, updateAgencyTypes.failure);
/**
 * Four actions from the two saves, plus the sign-out. Because a request is among them, a retry
 * starts without the message of the try before it.
 */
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
  /** Only what the user has changed since the form was opened. */
  edits: fieldsReducer<Partial<AgencyPayload>>({}),
  stored,
  error,
  isFetching: busyFlag(storeAgencyTypes, updateAgencyTypes),
});
