/*
 * Reduces the draft of a home, one slice for each part of the record, next to the server's copy,
 * the records sent since, the pictures and a busy flag. The part slices share one path: a reset
 * restores the default, a set action replaces the part (properties goes key by key), and a field
 * change is merged only into the parts that it lists. The same actions that fill storedHome also
 * empty sentRecords, so the sent records are counted from the copy that is held.
 */
import { combineReducers } from '@reduxjs/toolkit';
import type { Advertisement } from '../advertisement/types';
import { triesReducer } from '../core/http/tries';
import { type Action, isOneOf } from '../core/store/actions';
import { busyFlag } from '../core/store/busy';
import {
  createResetAdvertisementAction,
  setPart,
  setProperties,
  setStoredHome,
  storeAdvertisementTypes,
  updateAdvertisementImagesTypes,
  updateAdvertisementTypes,
} from './actions';
import { imagesReducer, newImagesReducer } from './pictures/reducer';
import * as changes from './record/changes';
import { dealsByKind, defaultParts, type PartName, type Parts } from './record/parts';

/**
 * Keyed by action type, so two changes with the same type would leave only the later one.
 */
const changesByType = new Map(Object.values(changes).map((change) => [change.type, change]));

/** The fields that a change sets in its parts. */
function changedFields(field: string, action: Action & { data: unknown }): object {
  // The id and advertisement_type move together. A null id looks up entry 0, and an id without an
  // entry gives 'sale'.
  if (changes.createChangeAdvertisementTypeIdAction.match(action)) {
    return { [field]: action.data, advertisement_type: dealsByKind[action.data ?? 0] ?? 'sale' };
  }
  // An owner count of 0 is stored as null.
  if (changes.createChangeNumberOfOwnersAction.match(action)) return { [field]: action.data || null };
  return { [field]: action.data };
}

const partReducer =
  <Name extends PartName>(name: Name) =>
  (part = defaultParts[name], action: Action): Parts[Name] => {
    if (createResetAdvertisementAction.match(action)) return defaultParts[name];
    // Only the id is taken from the answer, so fields that were changed while the request ran keep
    // their values.
    if (name === 'advertisement' && storeAdvertisementTypes.success.match(action))
      return { ...part, id: action.data.id };
    if (!('data' in action)) return part;
    if (name === 'properties') {
      if (setProperties.match(action)) return { ...part, [action.key]: action.data };
    } else if (action.type === setPart[name as keyof typeof setPart].type) {
      // The copy keeps the slice from sharing its top-level object with the action.
      return { ...(action.data as Parts[Name]) };
    }
    // An action that is no listed change returns the same object, so selectors see no change.
    const change = changesByType.get(action.type);
    return change?.parts.includes(name) ? { ...part, ...changedFields(change.field, action) } : part;
  };

const bringsHome = isOneOf(setStoredHome, storeAdvertisementTypes.success, updateAdvertisementTypes.success);

/** The server's copy of the home. The home on show may be another one, after a link or a notification. */
function storedHome(home: Advertisement | null = null, action: Action): Advertisement | null {
  if (createResetAdvertisementAction.match(action)) return null;
  return bringsHome(action) ? action.data : home;
}

/** The records that were sent since the server's copy was read. Without an answer, each may have been stored or not. */
function sentRecords(records: Parts[] = [], action: Action): Parts[] {
  if (bringsHome(action)) return [];
  return updateAdvertisementTypes.request.match(action) && action.sent ? [...records, action.sent] : records;
}

/** The home that is being written. It stays when the user signs out. */
export const wizardReducer = combineReducers({
  advertisement: partReducer('advertisement'),
  sale: partReducer('sale'),
  rent: partReducer('rent'),
  presale: partReducer('presale'),
  estate: partReducer('estate'),
  residential: partReducer('residential'),
  factory: partReducer('factory'),
  garden: partReducer('garden'),
  commercial: partReducer('commercial'),
  properties: partReducer('properties'),
  storedHome,
  sentRecords,
  tries: triesReducer(storeAdvertisementTypes, createResetAdvertisementAction),
  images: imagesReducer,
  newImages: newImagesReducer,
  isFetching: busyFlag(storeAdvertisementTypes, updateAdvertisementTypes, updateAdvertisementImagesTypes),
});
