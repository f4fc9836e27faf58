import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { LOGOUT_SUCCESS } from '../core/accountTypes';
import { busyFlag } from '../core/busy';
import { mergePages, type StoredPage } from '../core/pages';
import type { Action, StoreState } from '../core/store';
import {
  type AdvertisementSortingType,
  CHANGE_SORTING_ORDER,
  ON_REGION_FIND_BY_POINT_SUCCESS,
} from '../explore/actions';
import { initialState as noFilters } from '../explore/filters/record';
import { mergeRegions } from '../explore/regions';
import type { FilterRecord } from '../explore/types';
import type { MultiPolygon } from '../reference/geo';
import type { Region } from '../reference/region';
import * as wizard from '../wizard/actions';
import { wizardReducer } from '../wizard/reducer';
import * as types from './actions';
import { mark } from './marks';
import type { Advertisement, AdvertisementItem } from './types';

/** The area within reach of the advertisement on show. The last one stays when the next cannot be had. */
export interface WalkScore {
  bounds_polygon: MultiPolygon;
}

function walkScore(area: WalkScore | [] = [], { type, data }: Action): WalkScore | [] {
  if (type === types.ON_WALK_SCORE_SUCCESS) return data[0] ?? [];
  return type === types.ON_WALK_SCORE_RESET ? [] : area;
}

/** The regions found around points of the map, so that the same place is asked for once. */
const regions = (known: Region[] = [], { type, data }: Action): Region[] =>
  type === ON_REGION_FIND_BY_POINT_SUCCESS ? mergeRegions(known, data) : known;

const selectedAdvertisementId = (selected: number | null = null, { type, id }: Action): number | null =>
  type === types.CHANGE_SELECTED_ADVERTISEMENT_ID ? id : selected;

/** After a failed save only its error is here. Read it through `shownAdvertisement`. */
type OnShow = Advertisement | { error: unknown } | null;

const existing = (onShow: OnShow) => (onShow && 'id' in onShow ? onShow : null);

function advertisement(onShow: OnShow = null, action: Action): OnShow {
  switch (action.type) {
    case types.ON_ADVERTISEMENT_SHOW_SUCCESS:
    case wizard.STORE_ADVERTISEMENT_SUCCESS:
      return action.data;
    case wizard.STORE_ADVERTISEMENT_FAIL:
      return { error: action.error };
    case wizard.STORE_ADVERTISEMENT_CLEAR_FAIL:
      return null;
  }
  const home = existing(onShow);
  if (!home) return onShow;
  switch (action.type) {
    case types.UPDATE_ADVERTISEMENT_LADDERED_AT_SUCCESS: {
      const { laddered_at, update_credits } = action.data;
      return home.id === action.id ? { ...home, laddered_at, update_credits } : home;
    }
    case LOGOUT_SUCCESS:
      return home.owner && home.owner.id === action.userId ? null : mark(home, action);
    default:
      return mark(home, action);
  }
}

/** The advertisement whose page opens as soon as it has come. */
function openingId(opening: number | null = null, action: Action): number | null {
  if (action.type === types.ON_ADVERTISEMENT_SHOW_REQUEST) return action.openingId ?? null;
  const hasEnded =
    action.type === types.ON_ADVERTISEMENT_SHOW_SUCCESS || action.type === types.ON_ADVERTISEMENT_SHOW_FAILURE;
  return hasEnded ? null : opening;
}

function advertisements(
  list: StoredPage<AdvertisementItem> = { data: [] },
  { type, data }: Action,
): StoredPage<AdvertisementItem> {
  if (type === types.ON_ADVERTISEMENTS_FILTER_RESET) return { data: [] };
  return type === types.ON_ADVERTISEMENTS_FILTER_SUCCESS ? mergePages(list, data) : list;
}

const isFetching = busyFlag(
  types.filterTypes,
  types.showTypes,
  types.likeTypes,
  types.dislikeTypes,
  types.seenTypes,
  types.updateLadderedAtTypes,
  types.deleteTypes,
  types.renewTypes,
  [wizard.LOAD_ADVERTISEMENT_IMAGES_START, wizard.LOAD_ADVERTISEMENT_IMAGES_END, wizard.LOAD_ADVERTISEMENT_IMAGES_END],
);

const isDrawMode = (isOn = false, { type }: Action): boolean => (type === types.TOGGLE_DRAW_STATE ? !isOn : isOn);

const isDrawPolygonEmpty = (isEmpty = true, { type, data }: Action): boolean =>
  type === types.CHANGE_DRAW_POLYGON ? data : isEmpty;

const sortingOrder = createReducer<AdvertisementSortingType>('our_suggestion', (on) => {
  on.addCase(CHANGE_SORTING_ORDER, (_, { data }: Action) => data);
});

const changedFields = new Map(
  (Object.keys(noFilters) as (keyof FilterRecord)[]).map((field) => [types.changeTypeOf(field), field]),
);
const isRange = (value: unknown): value is object => typeof value === 'object' && value !== null && 'min' in value;

function filters(record: FilterRecord = noFilters, { type, data }: Action): FilterRecord {
  const field = changedFields.get(type);
  return field ? { ...record, [field]: isRange(data) ? { ...data } : data } : record;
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
    isFetching,
    isDrawMode,
    isDrawPolygonEmpty,
    sortingOrder,
    filters,
  }),
});

/** The advertisement on show, if there is one. */
export const shownAdvertisement = ({ advertisement: { view } }: StoreState): Advertisement | null =>
  existing(view.advertisement);
