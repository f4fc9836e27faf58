import type { AboutSearch } from '../core/lists/search';
import { dataAction, defineAction } from '../core/store/actions';
import { answerlessTypes, pageRequestTypes, recordRequestTypes, requestTypes } from '../core/store/requestTypes';
import type { ExploreRow } from '../explore/actions';
import type { FilterRecord } from '../explore/types';
import type { Advertisement, WalkScore } from './types';

/** Announces a change of one field of the first-generation search: "..._CHANGE_AREA" is `area`. */
export const changeTypeOf = (field: keyof FilterRecord) =>
  `ADVERTISEMENT_VIEW_CHANGE_${field.replace(/^_/, '').toUpperCase()}`;

export const CHANGE_SELECTED_ADVERTISEMENT_ID = 'ADVERTISEMENT_VIEW_CHANGE_SELECTED_ADVERTISEMENT_ID';
export const TOGGLE_DRAW_STATE = 'ADVERTISEMENT_VIEW_TOGGLE_DRAW_STATE';
export const CHANGE_DRAW_POLYGON = 'ADVERTISEMENT_VIEW_CHANGE_DRAW_POLYGON';

export const createChangeSelectedAdvertisementIdAction = defineAction(
  CHANGE_SELECTED_ADVERTISEMENT_ID,
  (id: number | null) => ({ id }),
);
export const createToggleDrawStateAction = defineAction(TOGGLE_DRAW_STATE);
export const createChangeDrawPolygonAction = dataAction<boolean>(CHANGE_DRAW_POLYGON);

export const ON_ADVERTISEMENTS_FILTER_SUCCESS = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENTS_FILTER_SUCCESS';
export const ON_ADVERTISEMENTS_FILTER_RESET = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENTS_FILTER_RESET';
export const resetAdvertisements = defineAction(ON_ADVERTISEMENTS_FILTER_RESET);
export const createReduceAdvertisementCache = defineAction('ADVERTISEMENT_VIEW_ON_ADVERTISEMENTS_REDUCE_CACHE');
export const filterTypes = pageRequestTypes<ExploreRow, AboutSearch<FilterRecord> & { isCancelled?: true }>(
  'ADVERTISEMENT_VIEW_ON_ADVERTISEMENTS_FILTER_REQUEST',
  ON_ADVERTISEMENTS_FILTER_SUCCESS,
  'ADVERTISEMENT_VIEW_ON_ADVERTISEMENTS_FILTER_FAILURE',
);

/** Puts the advertisement in `data` on show. */
export const ON_ADVERTISEMENT_SHOW_SUCCESS = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_SHOW_SUCCESS';
/** Names in `openingId` the advertisement whose page is to open. */
export const ON_ADVERTISEMENT_SHOW_REQUEST = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_SHOW_REQUEST';
export const ON_ADVERTISEMENT_SHOW_FAILURE = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_SHOW_FAILURE';
export const showTypes = recordRequestTypes<Advertisement, { openingId?: number | null }>(
  ON_ADVERTISEMENT_SHOW_REQUEST,
  ON_ADVERTISEMENT_SHOW_SUCCESS,
  ON_ADVERTISEMENT_SHOW_FAILURE,
);

export const ON_WALK_SCORE_RESET = 'ADVERTISEMENT_VIEW_ON_WALK_SCORE_RESET';
export const ON_WALK_SCORE_SUCCESS = 'ADVERTISEMENT_VIEW_ON_WALK_SCORE_SUCCESS';
export const ON_WALK_SCORE_FAILURE = 'ADVERTISEMENT_VIEW_ON_WALK_SCORE_FAILURE';
export const resetWalkScore = defineAction(ON_WALK_SCORE_RESET);
export const walkScoreTypes = requestTypes<WalkScore[]>(
  'ADVERTISEMENT_VIEW_ON_WALK_SCORE_REQUEST',
  ON_WALK_SCORE_SUCCESS,
  ON_WALK_SCORE_FAILURE,
);

type AboutHome = Pick<Advertisement, 'id'>;

export const ON_ADVERTISEMENT_LIKE_SUCCESS = 'ADVERTISEMENT_VIEW_ON_ADVERTISEMENT_LIKE_SUCCESS';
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
export const updateLadderedAtTypes = requestTypes<Pick<Advertisement, 'laddered_at' | 'update_credits'>, AboutHome>(
  'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_LADDERED_AT_REQUEST',
  UPDATE_ADVERTISEMENT_LADDERED_AT_SUCCESS,
  'CREATE_ADVERTISEMENT_UPDATE_ADVERTISEMENT_LADDERED_AT_FAIL',
);
export const deleteTypes = requestTypes(
  'MANAGE_ADVERTISEMENT_DELETE_ADVERTISEMENT_REQUEST',
  'MANAGE_ADVERTISEMENT_DELETE_ADVERTISEMENT_SUCCESS',
  'MANAGE_ADVERTISEMENT_DELETE_ADVERTISEMENT_FAIL',
);
export const renewTypes = recordRequestTypes<Advertisement>(
  'MANAGE_ADVERTISEMENT_RENEW_ADVERTISEMENT_REQUEST',
  'MANAGE_ADVERTISEMENT_RENEW_ADVERTISEMENT_SUCCESS',
  'MANAGE_ADVERTISEMENT_RENEW_ADVERTISEMENT_FAIL',
);
