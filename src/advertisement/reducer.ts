/*
 * Holds the state behind the advertisement screens as a set of small reducers, joined at the end
 * into `view`, with the wizard's state beside it under `store`. Every action passes through all of
 * them, so one answer can change several fields: a loaded advertisement goes on show, ends
 * `openingId` and counts for `isFetching`. The requests read some of these fields back, such as
 * `openingId` to decide whether there is anything to cancel. Reducers return the old value for
 * actions that do not concern them.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { mergePages, type StoredPage } from '../core/lists/pages';
import { askedSearch } from '../core/lists/search';
import { signedOut } from '../core/session/actions';
import type { Action } from '../core/store/actions';
import { isOneOf } from '../core/store/actions';
import { busyFlag, failedFlag } from '../core/store/busy';
import type { StoreState } from '../core/store/store';
import {
  type AdvertisementSortingType,
  createChangeSortingTypeAction,
  type ExploreRow,
  regionByPointTypes,
} from '../explore/actions';
import { initialState as noFilters } from '../explore/filters/record';
import { mergeRegions } from '../explore/regions';
import type { FilterRecord } from '../explore/types';
import type { Region } from '../reference/places/region';
import * as wizard from '../wizard/actions';
import { wizardReducer } from '../wizard/reducer';
import * as types from './actions';
import { isMark, mark, markRow } from './marks';
import type { Advertisement, WalkScore } from './types';

/**
 * The empty array stands for no area, also when a successful answer has no first entry. A failure
 * matches neither case, so the last area stays.
 */
function walkScore(area: WalkScore | [] = [], action: Action): WalkScore | [] {
  if (types.walkScoreTypes.success.match(action)) return action.data[0] ?? [];
  return types.resetWalkScore.match(action) ? [] : area;
}

/** The regions found around points of the map, so that the same place is not looked up twice. */
const regions = (known: Region[] = [], action: Action): Region[] =>
  regionByPointTypes.success.match(action) ? mergeRegions(known, action.data) : known;

const selectedAdvertisementId = (selected: number | null = null, action: Action): number | null =>
  types.createChangeSelectedAdvertisementIdAction.match(action) ? action.id : selected;

/** After a failed save only its error is here. Read it through `shownAdvertisement`. */
type OnShow = Advertisement | { error: unknown } | null;

/**
 * Tells a home from an error record by its `id`, which the error record lacks.
 */
const existing = (onShow: OnShow) => (onShow && 'id' in onShow ? onShow : null);

/**
 * The cases that replace the whole value come first, since they apply whatever is on show. Those
 * further down change a home and need one to be there.
 */
function advertisement(onShow: OnShow = null, action: Action): OnShow {
  if (types.showTypes.success.match(action)) return action.data;
  // An answer flagged as late neither puts its advertisement on show nor replaces the present one
  // with an error.
  if (wizard.storeAdvertisementTypes.success.match(action) && !action.isLate) return action.data;
  if (wizard.storeAdvertisementTypes.failure.match(action) && !action.isLate) return { error: action.error };
  if (action.type === wizard.STORE_ADVERTISEMENT_CLEAR_FAIL) return null;
  const home = existing(onShow);
  // Returns `onShow` and not null, so that the error of a failed save outlives unrelated actions
  // until it is cleared or replaced.
  if (!home) return onShow;
  if (types.updateLadderedAtTypes.success.match(action)) {
    const { laddered_at, update_credits } = action.data;
    // The answer may be about another home than the one now on show. With 7 on show, an answer for
    // 8 changes nothing.
    return home.id === action.id ? { ...home, laddered_at, update_credits } : home;
  }
  // A home whose owner is withheld has `owner` null, so it stays at a sign-out, as does one that
  // belongs to a different user.
  const hasOwnerLeft = signedOut.match(action) && home.owner && home.owner.id === action.userId;
  return hasOwnerLeft ? null : mark(home, action);
}

const endsOpening = isOneOf(types.showTypes.success, types.showTypes.failure);

/** The id of the advertisement that is being loaded in order to open its page, or an edit above its page. */
function openingId(opening: number | null = null, action: Action): number | null {
  // Success and failure both end the opening, whichever advertisement the answer is about.
  if (endsOpening(action)) return null;
  // A request without an `openingId` resets the field to null, so fetching again for a page
  // already open does not count as an opening.
  return types.showTypes.request.match(action) ? (action.openingId ?? null) : opening;
}

/**
 * How many rows are left when the cache is reduced. They are taken from the end: of 250 rows the
 * last 100 stay, and a list of 60 is kept whole. The other fields of the list, such as its total,
 * are not adjusted.
 */
const cachedRows = 100;

function advertisements(list: StoredPage<ExploreRow> = { data: [] }, action: Action): StoredPage<ExploreRow> {
  if (types.filterTypes.success.match(action)) return mergePages(list, action.data);
  if (types.createReduceAdvertisementCache.match(action)) return { ...list, data: list.data.slice(-cachedRows) };
  // In this list a home is marked as seen only by the answer to the next search.
  if (isMark(action) && action.type !== types.seenTypes.success.type) {
    return { ...list, data: list.data.map((row) => markRow(row, action)) };
  }
  return types.resetAdvertisements.match(action) ? { data: [] } : list;
}

const failedSearch = failedFlag(types.filterTypes);
/**
 * A cancelled search says nothing about whether searching works, so the flag keeps its value. Any
 * other action goes to `failedSearch`.
 */
const hasSearchFailed = (hasFailed = false, action: Action): boolean =>
  types.filterTypes.failure.match(action) && action.isCancelled ? hasFailed : failedSearch(hasFailed, action);

/**
 * Loading images has a single end action, given here as both success and failure, so that the flag
 * is released either way.
 */
const isFetching = busyFlag(
  types.filterTypes,
  types.showTypes,
  types.likeTypes,
  types.dislikeTypes,
  types.seenTypes,
  types.updateLadderedAtTypes,
  types.deleteTypes,
  types.renewTypes,
  { request: wizard.loadImagesStart, success: wizard.loadImagesEnd, failure: wizard.loadImagesEnd },
);

/**
 * The action only toggles, so dispatching it twice brings back the earlier mode.
 */
const isDrawMode = (isOn = false, action: Action): boolean =>
  types.createToggleDrawStateAction.match(action) ? !isOn : isOn;

const isDrawPolygonEmpty = (isEmpty = true, action: Action): boolean =>
  types.createChangeDrawPolygonAction.match(action) ? action.data : isEmpty;

const sortingOrder = createReducer<AdvertisementSortingType>('our_suggestion', (on) => {
  on.addCase(createChangeSortingTypeAction, (_, { data }) => data);
});

/**
 * Turns field-to-type into type-to-field, so that one lookup finds the field an action changes:
 * 'ADVERTISEMENT_VIEW_CHANGE_AREA' gives `area`. Each field needs a type of its own, or the later
 * entry would win.
 */
const changedFields = new Map(Object.entries(types.changeTypes).map(([field, type]) => [type, field]));
/**
 * The null check has to come before `in`, which throws on null, whose `typeof` is also 'object'.
 */
const isRange = (value: unknown): value is object => typeof value === 'object' && value !== null && 'min' in value;

/**
 * Replaces one field and keeps the others. A range is copied, so a caller who later changes its
 * `min` or `max` does not alter the state; other values, arrays included, are stored as they are.
 */
function filters(record: FilterRecord = noFilters, action: Action): FilterRecord {
  const field = changedFields.get(action.type);
  if (!field || !('data' in action)) return record;
  return { ...record, [field]: isRange(action.data) ? { ...action.data } : action.data };
}

export const advertisementReducer = combineReducers({
  store: wizardReducer,
  view: combineReducers({
    walkScore,
    regions,
    selectedAdvertisementId,
    advertisement,
    openingId,
    advertisements,
    /** The search whose results `advertisements` holds. */
    answeredSearch: askedSearch<FilterRecord>(types.filterTypes.success),
    hasSearchFailed,
    isFetching,
    /** Whether a call of the owner is running: a move to the top, a deletion or a renewal. */
    isManaging: busyFlag(types.updateLadderedAtTypes, types.deleteTypes, types.renewTypes),
    isDrawMode,
    isDrawPolygonEmpty,
    sortingOrder,
    filters,
  }),
});

/** The advertisement on show, if there is one. */
export const shownAdvertisement = ({ advertisement: { view } }: StoreState): Advertisement | null =>
  existing(view.advertisement);
