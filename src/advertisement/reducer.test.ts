/*
 * Runs lists of actions through the advertisement reducer and checks the state that comes out,
 * with no store or server. `stateAfter` folds the actions over the initial state, and `shown`
 * hands the result to the selector, so both the raw `view` and what a screen reads from it are
 * covered. Where a check uses `toBe` on an object, it asks for the very same object and not an
 * equal copy.
 */
import { describe, expect, it } from 'vitest';
import type { StoreState } from '../core/store/store';
import { CHANGE_SORTING_ORDER, ON_REGION_FIND_BY_POINT_SUCCESS } from '../explore/actions';
import { home as rowOf } from '../testing/homes';
import * as wizard from '../wizard/actions';
import {
  ON_ADVERTISEMENT_LIKE_SUCCESS,
  ON_ADVERTISEMENT_SHOW_SUCCESS,
  ON_ADVERTISEMENTS_FILTER_SUCCESS,
  UPDATE_ADVERTISEMENT_LADDERED_AT_SUCCESS,
} from './actions';
import { advertisementReducer, shownAdvertisement } from './reducer';

type Actions = Parameters<typeof advertisementReducer>[1][];
/**
 * The undefined state makes each slice start from its own default; the given actions are then
 * applied in order.
 */
const stateAfter = (...actions: Actions) =>
  actions.reduce<ReturnType<typeof advertisementReducer>>(
    advertisementReducer,
    advertisementReducer(undefined, { type: 'start' }),
  );
/**
 * The cast holds only while the selector reads nothing outside the `advertisement` part of the
 * state.
 */
const shown = (...actions: Actions) => shownAdvertisement({ advertisement: stateAfter(...actions) } as StoreState);

describe('the advertisement on show', () => {
  const show = { type: ON_ADVERTISEMENT_SHOW_SUCCESS, data: { id: 7, update_credits: 3, laddered_at: null } };
  const moveToTop = (id: number) => ({
    type: UPDATE_ADVERTISEMENT_LADDERED_AT_SUCCESS,
    id,
    data: { laddered_at: '2024-03-20 10:00:00', update_credits: 2 },
  });

  it('gets the answer to a move to the top only if that was about the same advertisement', () => {
    // An answer about 8 has to leave 7 untouched, down to the identity of the object.
    expect(shown(show, moveToTop(8))).toBe(show.data);
    expect(shown(show, moveToTop(7))).toEqual({ id: 7, laddered_at: '2024-03-20 10:00:00', update_credits: 2 });
    expect(shown(moveToTop(7))).toBeNull();
  });

  it('is null after a failed save, whose error is kept until it is cleared', () => {
    const failed = { type: wizard.STORE_ADVERTISEMENT_FAIL, error: { status: 403 } };
    const like = { type: ON_ADVERTISEMENT_LIKE_SUCCESS };
    // The like arrives while only the error is held. That record has no `id`, so the reducer hands
    // it back before any marking, and the selector gives null.
    expect(shown(show, failed, like)).toBeNull();
    expect(stateAfter(show, failed, like).view.advertisement).toEqual({ error: { status: 403 } });
    expect(stateAfter(failed, { type: wizard.STORE_ADVERTISEMENT_CLEAR_FAIL }).view.advertisement).toBeNull();
  });
});

describe('the first-generation screens', () => {
  it('keep the total of a list as its pages come', () => {
    // Only page 1 brings a total. On a later page it is undefined, which must not overwrite the 4
    // already known. The page number may also come as a string.
    const page = (current_page: number | string, ids: number[]) => ({
      type: ON_ADVERTISEMENTS_FILTER_SUCCESS,
      data: {
        current_page,
        data: ids.map((id) => rowOf('sale', { id })),
        total: current_page === 1 ? 4 : undefined,
        to: ids.at(-1),
      },
    });
    expect(stateAfter(page(1, [1, 2]), page('2', [3, 4])).view.advertisements).toEqual({
      current_page: '2',
      data: [1, 2, 3, 4].map((id) => rowOf('sale', { id })),
      total: 4,
      to: 4,
    });
  });

  it('sort as the search tab does', () => {
    expect(stateAfter({ type: CHANGE_SORTING_ORDER, data: 'price_asc' }).view.sortingOrder).toBe('price_asc');
  });

  it('store each region around a point once, the smallest one first', () => {
    const found = [
      { id: 1, type: 'REGION', has_children: 0 },
      { id: 9, type: 'REGION', has_children: 0 },
      { id: 2, type: 'COUNTY', has_children: 1 },
      { id: 3, type: 'PROVINCE', has_children: 1 },
      { id: 4, type: 'CITY', has_children: 1 },
    ];
    const lookUp = { type: ON_REGION_FIND_BY_POINT_SUCCESS, data: found };
    // The same answer comes twice, yet four regions are expected. Id 9 drops out beside id 1,
    // which has the same type.
    expect(stateAfter(lookUp, lookUp).view.regions.map(({ id }) => id)).toEqual([1, 4, 3, 2]);
  });

  it('change one field of their search at a time, and keep a copy of a range', () => {
    const { filters } = stateAfter().view;
    expect(Object.keys(filters)).toHaveLength(27);
    const range = { min: 50, max: null as number | null };
    const changed = stateAfter({ type: 'ADVERTISEMENT_VIEW_CHANGE_AREA', data: range }).view.filters;
    // Changing the caller's object after the dispatch shows whether the reducer kept a reference
    // to it: `max` would then be 80 instead of null.
    range.max = 80;
    expect(changed).toEqual({ ...filters, area: { min: 50, max: null } });
    // The wizard's own type for an area is not among `changeTypes`, so the same record must come
    // back.
    expect(stateAfter({ type: 'CREATE_ADVERTISEMENT_CHANGE_AREA', data: 5 }).view.filters).toBe(filters);
  });
});
