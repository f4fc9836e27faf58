/*
 * Checks the texts that both looks make of the same home, and the like button on the card of the
 * search tab. The text tests call the functions directly with a plain record. The button tests
 * need more: a fake server, a store filled with one home and a card that reads that home from the
 * store, so that a like travels the whole way from press to request to the pressed state.
 */
import { cleanup, fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, describe, expect, it, test, vi } from 'vitest';
import { createStore } from '../../app/store';
import { FETCH_USER_DATA_SUCCESS } from '../../core/session/actionTypes';
import { useAppSelector } from '../../core/store/store';
import { createFilterSuccessAction } from '../../explore/actions';
import { eventually } from '../../testing/eventually';
import { serve } from '../../testing/fakeServer';
import { doubleTap, renderWithStore } from '../../testing/screens';
import { displayDate } from '../details/displayDate';
import type { AdvertisementItem } from '../types';
import { ExploreAdvertisementCard } from './ExploreAdvertisementCard';
import { exploreLook, stackLook } from './looks';
import { factsOf, priceOf, tagsOf, titleOf } from './texts';

/**
 * Builds a home for sale, with `fields` laid over the top level and `estate` over the estate. The
 * estate is written after `fields`, so an estate passed among the fields would be lost; it belongs
 * in the second argument. The merge is shallow: `{ residential: null }` takes the bedrooms away
 * altogether.
 */
const home = (fields: object = {}, estate: object = {}) =>
  ({
    id: 7,
    status: 'LIVE',
    advertisement_type: { id: 1, title: 'sale' },
    rent: null,
    sale: null,
    presale: null,
    is_liked: false,
    liked_count: 3,
    ...fields,
    estate: {
      estate_type: { id: 1, title: 'apartment' },
      region: { id: 5, name: 'ونک' },
      area: 120.7,
      building_age: 5,
      main_picture: null,
      residential: { number_of_bedrooms: 2 },
      ...estate,
    },
  }) as AdvertisementItem;

describe('the two cards', () => {
  const agreed = 'قیمت توافقی (موقتا به دستور دادستانی کشور)';
  // The expected texts include the spaces at the end and the double space in the second look. In
  // 'nothing to pay' the empty rent record is passed over and the sale's 0 is written as a price.
  // In 'no terms' the type still says sale, yet the text is that of a contribution, because the
  // price goes by the terms that are present and not by the type.
  it.each<[string, AdvertisementItem, explore: string, stack: string]>([
    [
      'a deposit and a rent',
      home({ rent: { mortgage_fee: 200_000_000, rent_fee: 5_000_000 } }),
      'رهن: 200,000,000 تومان، اجاره: 5,000,000 تومان',
      'رهن: 200,000,000 تومان،  اجاره: 5,000,000 تومان ',
    ],
    [
      'a rent alone',
      home({ rent: { mortgage_fee: null, rent_fee: 10_000_000 } }),
      'اجاره: 10,000,000 تومان',
      'اجاره: 10,000,000 تومان ',
    ],
    ['no fee', home({ rent: { mortgage_fee: null, rent_fee: null } }), agreed, ''],
    ['nothing to pay', home({ rent: {}, sale: { total_price: 0 } }), '0 تومان', '0 تومان '],
    ['no price', home({ presale: { total_price: null } }), agreed, ''],
    ['no terms', home(), 'مشارکت در ساخت', 'مشارکت در ساخت'],
  ])('price %s', (_, advertisement, explore, stack) => {
    // Both looks are compared in one assertion, so a failure shows the two texts side by side.
    expect([priceOf(advertisement, exploreLook), priceOf(advertisement, stackLook)]).toEqual([explore, stack]);
  });

  // The area of 120.7 is cut to 120, not rounded to 121. An age of 0 becomes the word for newly
  // built, whereas 0 bedrooms, like a null area or age, leaves no fact and no separator behind.
  it.each<[string, object, explore: string, stack: string]>([
    ['all', {}, '2خوابه | 120متر | 5ساله', '2خوابه | 120 متر  | 5ساله'],
    ['a new one', { building_age: 0, residential: null }, '120متر | نوساز', '120 متر  | نوساز'],
    ['none', { building_age: null, area: null, residential: { number_of_bedrooms: 0 } }, '', ''],
  ])('facts: %s', (_, estate, explore, stack) => {
    const advertisement = home({}, estate);
    expect([factsOf(advertisement, exploreLook), factsOf(advertisement, stackLook)]).toEqual([explore, stack]);
  });

  // A rent is named differently by the two looks, while the estate type and the region come out
  // the same.
  it.each<[string, object, object, explore: string, stack: string]>([
    ['a rent', { advertisement_type: { title: 'rent' } }, {}, 'اجاره آپارتمان ، ونک', 'رهن و اجاره آپارتمان ، ونک'],
    ['no region', {}, { region: null }, 'فروش آپارتمان', 'فروش آپارتمان'],
  ])('title: %s', (_, fields, estate, explore, stack) => {
    const advertisement = home(fields, estate);
    expect([titleOf(advertisement, exploreLook), titleOf(advertisement, stackLook)]).toEqual([explore, stack]);
  });

  it('say that a home is furnished and new', () => {
    expect(tagsOf(home({ sale: { is_furnished: true } }, { building_age: 0 }))).toBe('مبله|نوساز');
  });

  // The same two dates are used three times. An expired status, or a null laddered_at, makes the
  // creation date the one that is shown.
  it('show the last move to the top only while a home is published', () => {
    const dates = { laddered_at: '2024-03-20 10:00:00', created_at: '2024-01-01 10:00:00' };
    expect(displayDate(home(dates))).toBe(dates.laddered_at);
    expect(displayDate(home({ ...dates, status: 'EXPIRED' }))).toBe(dates.created_at);
    expect(displayDate(home({ ...dates, laddered_at: null }))).toBe(dates.created_at);
  });
});

/**
 * Selects the home from the store instead of taking it as a prop, so that a change to the stored
 * row reaches the card as a new advertisement.
 */
function FirstOfTheList() {
  const [row] = useAppSelector(({ r }) => r.advertisement.api.filter.data.data);
  return <ExploreAdvertisementCard advertisement={row as AdvertisementItem} />;
}

describe('the heart', () => {
  afterEach(() => {
    cleanup();
    vi.unstubAllGlobals();
  });

  // The store must hold the home before rendering, since FirstOfTheList passes on the first row
  // without checking for one.
  function openCard(replies: Parameters<typeof serve>[0]) {
    const calls = serve(replies);
    const store = createStore();
    store.dispatch(createFilterSuccessAction({ current_page: 1, data: [home()] } as never));
    renderWithStore(store, <FirstOfTheList />);
    // A function, so that each use queries the current button rather than keeping an element from
    // an earlier render.
    const heart = () => screen.getByRole('button', { name: 'پسندیدن' });
    return { store, calls, heart, isRed: () => heart().getAttribute('aria-pressed') };
  }

  // No user data is dispatched here, which is what makes the presser a visitor.
  test('asks a visitor to sign up, and sends nothing', async () => {
    const { heart, calls, isRed } = openCard({});
    await userEvent.click(heart());
    expect(screen.getByText('ثبت نام')).toBeTruthy();
    expect([calls, isRed()]).toEqual([[], 'false']);
  });

  test('changes only after the server has stored the like, and sends it once for two presses', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    // The like is accepted and its withdrawal is refused with 422, so the second half of the test
    // can show that a refusal leaves the heart red.
    const { store, heart, calls, isRed } = openCard({
      'GET /api/advertisement/7/like': {},
      'DELETE /api/advertisement/7/like': { status: 422 },
    });
    store.dispatch({ type: FETCH_USER_DATA_SUCCESS, data: { id: 1 } });
    await doubleTap(heart(), () => {
      // A browser gives the second click of a double click a detail of 2, which this imitates.
      fireEvent.click(heart(), { detail: 2 });
      return eventually(() => expect([isRed(), heart().ariaDisabled]).toEqual(['true', null]));
    });
    expect(calls).toHaveLength(1);
    await userEvent.click(heart());
    await eventually(() =>
      expect(calls.map(({ call }) => call)).toEqual([
        'GET /api/advertisement/7/like',
        'DELETE /api/advertisement/7/like',
      ]),
    );
    // Waiting until the button is enabled again lets the refused request finish. Without it, the
    // check for red could pass before the reply had arrived.
    await eventually(() => expect(heart().getAttribute('aria-disabled')).toBeNull());
    expect(isRed()).toBe('true');
  });
});
