/*
 * Names the Redux actions for searching, showing, liking and managing advertisements, and builds
 * their creators and request types. Each request groups the types of its start, success and
 * failure, and where the answer matters, a reader that turns it into typed data. Types that have a
 * constant of their own can be matched by name elsewhere, while the other strings appear only
 * inside their group. `changeTypes` is keyed by `FilterRecord`, so a filter field added there
 * doesn't compile until it has an action type here.
 */
import { listOfRows, readFoundHomes, readHome, readWalkScore, recordWith } from '../core/http/readers';
import type { AboutSearch } from '../core/lists/search';
import { dataAction, defineAction } from '../core/store/actions';
import { answerlessTypes, pageRequestTypes, recordRequestTypes, requestTypes } from '../core/store/requestTypes';
import type { ExploreRow } from '../explore/actions';
import type { FilterRecord } from '../explore/types';
import type { Advertisement, WalkScore } from './types';

/** The action type that changes each field of the first-generation search. */
export const changeTypes: Record<keyof FilterRecord, string> = {
  region_ids: 'ADVERTISEMENT_VIEW_CHANGE_REGION_IDS',
  advertisement_type_ids: 'ADVERTISEMENT_VIEW_CHANGE_ADVERTISEMENT_TYPE_IDS',
  estate_type_ids: 'ADVERTISEMENT_VIEW_CHANGE_ESTATE_TYPE_IDS',
  application_ids: 'ADVERTISEMENT_VIEW_CHANGE_APPLICATION_IDS',
  properties: 'ADVERTISEMENT_VIEW_CHANGE_PROPERTIES',
  published_at: 'ADVERTISEMENT_VIEW_CHANGE_PUBLISHED_AT',
  _published_at_type: 'ADVERTISEMENT_VIEW_CHANGE_PUBLISHED_AT_TYPE',
  area: 'ADVERTISEMENT_VIEW_CHANGE_AREA',
  land_area: 'ADVERTISEMENT_VIEW_CHANGE_LAND_AREA',
  total_price: 'ADVERTISEMENT_VIEW_CHANGE_TOTAL_PRICE',
  building_age: 'ADVERTISEMENT_VIEW_CHANGE_BUILDING_AGE',
  rent_fee: 'ADVERTISEMENT_VIEW_CHANGE_RENT_FEE',
  mortgage_fee: 'ADVERTISEMENT_VIEW_CHANGE_MORTGAGE_FEE',
  set_beds: 'ADVERTISEMENT_VIEW_CHANGE_SET_BEDS',
  set_bedrooms: 'ADVERTISEMENT_VIEW_CHANGE_SET_BEDROOMS',
  is_convertible_to_mortgage: 'ADVERTISEMENT_VIEW_CHANGE_IS_CONVERTIBLE_TO_MORTGAGE',
  is_convertible_to_rent: 'ADVERTISEMENT_VIEW_CHANGE_IS_CONVERTIBLE_TO_RENT',
  has_picture: 'ADVERTISEMENT_VIEW_CHANGE_HAS_PICTURE',
  is_special: 'ADVERTISEMENT_VIEW_CHANGE_IS_SPECIAL',
  is_swappable: 'ADVERTISEMENT_VIEW_CHANGE_IS_SWAPPABLE',
  is_empty: 'ADVERTISEMENT_VIEW_CHANGE_IS_EMPTY',
  is_furnished: 'ADVERTISEMENT_VIEW_CHANGE_IS_FURNISHED',
  has_loan: 'ADVERTISEMENT_VIEW_CHANGE_HAS_LOAN',
  is_created_by_owner: 'ADVERTISEMENT_VIEW_CHANGE_IS_CREATED_BY_OWNER',
  is_created_by_agent: 'ADVERTISEMENT_VIEW_CHANGE_IS_CREATED_BY_AGENT',
  keywords: 'ADVERTISEMENT_VIEW_CHANGE_KEYWORDS',
  shape: 'ADVERTISEMENT_VIEW_CHANGE_SHAPE',
};

export const CHANGE_SELECTED_ADVERTISEMENT_ID = 'ADVERTISEMENT_VIEW_CHANGE_SELECTED_ADVERTISEMENT_ID';
export const TOGGLE_DRAW_STATE = 'ADVERTISEMENT_VIEW_TOGGLE_DRAW_STATE';
export const CHANGE_DRAW_POLYGON = 'ADVERTISEMENT_VIEW_CHANGE_DRAW_POLYGON';

/**
 * Puts the id into the action as `id`. Null is a valid value and leaves no advertisement selected.
 */
export const createChangeSelectedAdvertisementIdAction = defineAction(
  CHANGE_SELECTED_ADVERTISEMENT_ID,
  (id: number | null) => ({ id }),
);
/**
 * Carries no value, so whoever handles it has to derive the new state from the present one.
 * Dispatching it twice is not the same as dispatching it once.
 */
export const createToggleDrawStateAction = defineAction(TOGGLE_DRAW_STATE);
/**
 * The payload is a boolean, not the points of a polygon.
 */
export const createChangeDrawPolygonAction = dataAction<boolean>(CHANGE_DRAW_POLYGON);

export const ON_ADVERTISEMENTS_FILTER_SUCCESS = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENTS_FILTER_SUCCESS';
export const ON_ADVERTISEMENTS_FILTER_RESET = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENTS_FILTER_RESET';
export const resetAdvertisements = defineAction(ON_ADVERTISEMENTS_FILTER_RESET);
export const createReduceAdvertisementCache = defineAction('ADVERTISEMENT_VIEW_ON_ADVERTISEMENTS_REDUCE_CACHE');
/**
 * The second type argument lists what travels with the actions beside the rows: the search they
 * belong to and a mark for a cancelled one. `isCancelled` is either true or absent, never false.
 */
export const filterTypes = pageRequestTypes<ExploreRow, AboutSearch<FilterRecord> & { isCancelled?: true }>(
  readFoundHomes,
  'ADVERTISEMENT_VIEW_ON_ADVERTISEMENTS_FILTER_REQUEST',
  ON_ADVERTISEMENTS_FILTER_SUCCESS,
  'ADVERTISEMENT_VIEW_ON_ADVERTISEMENTS_FILTER_FAILURE',
);

/** Puts the advertisement in `data` on show. */
export const ON_ADVERTISEMENT_SHOW_SUCCESS = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_SHOW_SUCCESS';
/** Its `openingId` is the id of the advertisement whose page opens when the answer has come. */
export const ON_ADVERTISEMENT_SHOW_REQUEST = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_SHOW_REQUEST';
export const ON_ADVERTISEMENT_SHOW_FAILURE = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_SHOW_FAILURE';
/**
 * `openingId` may be a number, null or left out, so compare it with an id and don't rely on the
 * key being there.
 */
export const showTypes = recordRequestTypes<Advertisement, { openingId?: number | null }>(
  readHome,
  ON_ADVERTISEMENT_SHOW_REQUEST,
  ON_ADVERTISEMENT_SHOW_SUCCESS,
  ON_ADVERTISEMENT_SHOW_FAILURE,
);

export const ON_WALK_SCORE_RESET = 'ADVERTISEMENT_VIEW_ON_WALK_SCORE_RESET';
export const ON_WALK_SCORE_SUCCESS = 'ADVERTISEMENT_VIEW_ON_WALK_SCORE_SUCCESS';
export const ON_WALK_SCORE_FAILURE = 'ADVERTISEMENT_VIEW_ON_WALK_SCORE_FAILURE';
export const resetWalkScore = defineAction(ON_WALK_SCORE_RESET);
/**
 * The answer is a list, so the reader for one score is wrapped by `listOfRows`. Success, failure
 * and reset have constants, but the request's string stands only here.
 */
export const walkScoreTypes = recordRequestTypes<WalkScore[]>(
  listOfRows(readWalkScore),
  'ADVERTISEMENT_VIEW_ON_WALK_SCORE_REQUEST',
  ON_WALK_SCORE_SUCCESS,
  ON_WALK_SCORE_FAILURE,
);

/**
 * What the like, dislike and seen actions carry. Their answers are not read, so the id has to come
 * from the side that sends the request, or nobody could tell which home has changed.
 */
type AboutHome = Pick<Advertisement, 'id'>;

export const ON_ADVERTISEMENT_LIKE_SUCCESS = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_LIKE_SUCCESS';
/**
 * No reader is passed, unlike for the requests above that bring data. The new state of the like
 * follows from which action succeeded, not from the answer.
 */
export const likeTypes = answerlessTypes<AboutHome>(
  'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_LIKE_REQUEST',
  ON_ADVERTISEMENT_LIKE_SUCCESS,
  'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_LIKE_FAILURE',
);
export const ON_ADVERTISEMENT_DISLIKE_SUCCESS = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_DISLIKE_SUCCESS';
export const dislikeTypes = answerlessTypes<AboutHome>(
  'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_DISLIKE_REQUEST',
  ON_ADVERTISEMENT_DISLIKE_SUCCESS,
  'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_DISLIKE_FAILURE',
);
export const ON_ADVERTISEMENT_SEEN_SUCCESS = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_SEEN_SUCCESS';
export const seenTypes = answerlessTypes<AboutHome>(
  'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_SEEN_REQUEST',
  ON_ADVERTISEMENT_SEEN_SUCCESS,
  'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_SEEN_FAILURE',
);

/** The move to the top. Its success carries the `id` of the advertisement beside the answer. */
export const UPDATE_ADVERTISEMENT_LADDERED_AT_SUCCESS = 'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_LADDERED_AT_SUCCESS';
/**
 * The same two fields are named twice, in the type and in the reader, and have to change together:
 * a third one added to `Pick` alone would be promised by the type but not asked of `recordWith`.
 */
export const updateLadderedAtTypes = recordRequestTypes<
  Pick<Advertisement, 'laddered_at' | 'update_credits'>,
  AboutHome
>(
  recordWith<Advertisement>('laddered_at', 'update_credits'),
  'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_LADDERED_AT_REQUEST',
  UPDATE_ADVERTISEMENT_LADDERED_AT_SUCCESS,
  'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_LADDERED_AT_FAIL',
);
/**
 * Takes neither a reader nor extra data. The failure types from the move to the top down to
 * renewal end in `_FAIL`, those further up in `_FAILURE`, so don't build a type's name from a
 * pattern.
 */
export const deleteTypes = requestTypes(
  'MANAGE_ADVERTISEMENT_DELETE_ADVERTISEMENT_REQUEST',
  'MANAGE_ADVERTISEMENT_DELETE_ADVERTISEMENT_SUCCESS',
  'MANAGE_ADVERTISEMENT_DELETE_ADVERTISEMENT_FAIL',
);
/**
 * Reads a whole advertisement, as `showTypes` does, so the id is part of the answer and needs no
 * place beside it.
 */
export const renewTypes = recordRequestTypes<Advertisement>(
  readHome,
  'MANAGE_ADVERTISEMENT_RENEW_ADVERTISEMENT_REQUEST',
  'MANAGE_ADVERTISEMENT_RENEW_ADVERTISEMENT_SUCCESS',
  'MANAGE_ADVERTISEMENT_RENEW_ADVERTISEMENT_FAIL',
);
