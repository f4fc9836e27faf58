import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openMarketplace } from '../../../server/testing';
import { createStore } from '../../app/store';
import { TabHistoryProvider, useTabHistory } from '../history';
import { request } from './actions';
import SearchCityAndRegionComponent from './SearchCityAndRegionComponent';

const { app } = openMarketplace();
let store: ReturnType<typeof createStore>;
let asked: string[];
let answer: (address: string) => Promise<Response>;

const places = () => store.getState().r.search_city_and_region;
const type = (text: string) =>
  act(async () => {
    fireEvent.change(screen.getByRole('searchbox'), { target: { value: text } });
  });
const waitForTyping = () => act(async () => vi.advanceTimersByTime(1000));

function Tab() {
  const { pathname, push } = useTabHistory();
  return pathname === '/search' ? (
    <SearchCityAndRegionComponent />
  ) : (
    <button type="button" aria-label="open" onClick={() => push('/search')} />
  );
}

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  asked = [];
  answer = async (address) => app.request(address);
  vi.stubGlobal('fetch', (address: string) => {
    asked.push(new URL(address).searchParams.get('address') ?? '');
    return answer(address);
  });
  store = createStore();
  render(
    <Provider store={store}>
      <TabHistoryProvider start="/map">
        <Tab />
      </TabHistoryProvider>
    </Provider>,
  );
  await act(async () => screen.getByRole('button', { name: 'open' }).click());
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
  cleanup();
});

test('whoever stops typing gets places, and the chosen one takes the map there and the visitor back', async () => {
  for (const text of ['ا', 'اصف', 'اصفهان']) await type(text);
  expect(asked).toEqual([]);
  await waitForTyping();
  expect(asked).toEqual(['اصفهان']);
  vi.useRealTimers();
  const [place] = await screen.findAllByRole('button', { name: /^اصفهان/ });
  await act(async () => place.click());
  expect(store.getState().r.map.center_location).toMatchObject({
    zoom: 16,
    latitudeDelta: 0.04,
    should_update_map: true,
  });
  screen.getByRole('button', { name: 'open' });
});

test.each([
  ['a refusal', async () => new Response('{}', { status: 500 })],
  ['no JSON', async () => new Response('<html>')],
  ['no connection', () => Promise.reject(new TypeError('offline'))],
])('%s ends the waiting and is told', async (_, fails) => {
  answer = fails;
  await type('کرج');
  await waitForTyping();
  vi.useRealTimers();
  await vi.waitFor(() => expect(places().isFetching).toBe(false));
  expect(JSON.stringify(store.getState())).toContain('خطا در اتصال به سرور');
});

test('leaving ends the waiting too, even for a search of an earlier run', async () => {
  store.dispatch(request());
  await type('کرج');
  await act(async () => screen.getByRole('button', { name: 'بستن' }).click());
  await waitForTyping();
  expect(asked).toEqual([]);
  expect(places().isFetching).toBe(false);
});
