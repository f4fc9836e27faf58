/*
 * Tests the agent and agency lists with their filter page as a user meets them, on a real store,
 * real navigation and a simulated server. Before each test the area is set and the screen opened.
 * The checks then compare what was sent, what the store holds and which screens are on the stack.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { createChangeFilterShapeAction } from '../../agent/search/actions';
import { paginated_list } from '../../core/lists/pages';
import { createNavigate } from '../../core/navigation/actions';
import { convertMapRegionToPolygon } from '../../reference/places/geometry';
import { eventually } from '../../testing/eventually';
import { anyCall, type Server } from '../../testing/marketplace';
import { press, renderStack } from '../../testing/screens';
import { type Store, screensOf, startSession } from '../../testing/session';
import { receiveAgentsOfMap, sendAgentFilterRequest } from './requests';

/**
 * Areas differ only in their latitude, so another number is enough to make another area.
 */
const areaAt = (latitude: number) =>
  convertMapRegionToPolygon({ latitude, longitude: 51.43068, latitudeDelta: 0.04, longitudeDelta: 0.026 });
const shape = areaAt(35.79195);
const unfiltered = {
  is_premium: false,
  expertise: { application_ids: [], advertisement_type_ids: [] },
  language_ids: [],
  region_ids: [],
  shape,
};
let store: Store;
let server: Server;

/**
 * Matches the searches for agents and for agencies alike, in the order in which they were sent.
 */
const sent = () => server.sent(/filter$/);
const view = () => store.getState().agent.view;
const stack = () => screensOf(store);
const settled = () => eventually(() => expect(view().isFetching).toBe(false));
const sort = async (order: string) => {
  await press('مرتب سازی');
  await press(order, 'radio');
  await settled();
};

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  ({ store, server } = startSession());
  // The area is set before the screen opens, so the searches below carry it in their bodies.
  store.dispatch(createChangeFilterShapeAction(shape));
  store.dispatch(createNavigate('SelectAgentAgencyTab'));
  renderStack(store);
  await screen.findByRole('searchbox');
});

it('requests agents only when the user sorts them, and agencies each time their tab is shown', async () => {
  screen.getByText('هیچ مشاور املاکی در این محدوده یافت نشد');
  expect(sent()).toEqual([]);
  await sort('بیشترین توصیه شده');
  expect(sent()[0].query).toBe('?page=1&order=');
  expect(sent()[0].body).toEqual(unfiltered);

  await press('آژانس ها', 'tab');
  const [card] = await screen.findAllByRole('button', { name: /در وارنو.*\d+ آگهی/ });
  expect(sent()[1]).toMatchObject({ call: 'POST /api/agency/filter', query: '?order=our_suggestion', body: { shape } });
  fireEvent.click(card);
  await eventually(() => expect(stack().at(-1)).toBe('AgencyProfile'));
});

it('closes every screen above the home tabs', async () => {
  // Puts a second screen above the one already open. A single step back would leave that one, so
  // only a return to the tabs gives the stack expected below.
  act(() => void store.dispatch(createNavigate('AgentAgencyList')));
  await press('بستن');
  expect(stack()).toEqual(['Home']);
});

it('keeps the choices of the filter page out of the store until they are confirmed', async () => {
  await press('فیلترها');
  await press('تجاری', 'checkbox');
  // Leaving by the back button must drop the draft, so the commercial choice may not turn up in
  // the body sent later.
  await press('بازگشت');
  expect(view().filters).toMatchObject(unfiltered);

  await press('فیلترها');
  for (const name of ['پیش فروش', 'مشارکت', 'مسکونی', 'مشاورین ویژه', 'فرانسوی']) await press(name, 'checkbox');
  await press('مشاور املاک', 'radio');
  await press('مشاهده نتایج');
  await settled();
  expect(sent().map(({ body }) => body)).toEqual([
    {
      ...unfiltered,
      is_union_member: false,
      is_premium: true,
      expertise: { application_ids: [1], advertisement_type_ids: [4, 3] },
      language_ids: [15],
    },
  ]);
  // The filters stand in two places in the store, which have to agree.
  expect(store.getState().r.agent.view.filters).toEqual(view().filters);

  await press('فیلترها');
  // Five boxes: two kinds of advertisement, one use, the premium agents and the language. The
  // membership is a radio button and is not counted.
  expect(await screen.findAllByRole('checkbox', { checked: true })).toHaveLength(5);
});

it('clears all but the keywords and the area, and searches half a second later', async () => {
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'رضا' } });
  await press('فیلترها');
  await press('مشاورین ویژه', 'checkbox');
  await press('مشاهده نتایج');
  await press('فیلترها');
  const clear = await screen.findByRole('button', { name: 'پاک کردن' });

  // The clock is replaced only now, because the wait for the button above needs real timers.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  fireEvent.click(clear);
  expect(stack().at(-1)).toBe('SelectAgentAgencyTab');
  const asked = () => store.getState().r.agent.view.asked?.filters;
  // At 499 ms the last search asked for is still the premium one; the next millisecond completes
  // the 500 and starts the search without it.
  act(() => vi.advanceTimersByTime(499));
  expect(asked()?.is_premium).toBe(true);
  act(() => vi.advanceTimersByTime(1));
  expect(asked()?.is_premium).toBe(false);
  // Real timers must be back before the wait for the answer, which would otherwise stand still.
  vi.useRealTimers();
  await settled();
  expect(sent().at(-1)?.body).toEqual({ ...unfiltered, keywords: 'رضا' });
});

// The order chosen by sorting is given up by a search from the filter page, and the sort menu has
// to show that.
it('shows the default order after a search from the filter page, which uses it', async () => {
  await sort('بالاترین امتیاز');
  await press('فیلترها');
  await press('مشاهده نتایج');
  await settled();
  expect(sent().at(-1)?.query).toBe('?page=1&order=our_suggestion');
  await press('مرتب سازی');
  await screen.findByRole('radio', { name: 'پیشنهاد ما', checked: true });
});

it("keeps the agents of its own search when the map's agents come, unless the area has changed", async () => {
  // The map's answer is an empty page, so rows that remain can only come from the list's own
  // search.
  const mapAnswers = () => act(() => store.dispatch(receiveAgentsOfMap({ ...paginated_list, current_page: 1 })));
  await sort('بالاترین امتیاز');
  mapAnswers();
  expect(view().agents.data).not.toEqual([]);

  // Holds back the answer to the next search, so that the area can change while it is under way.
  const release = server.hold(anyCall, 1);
  const older = store.dispatch(sendAgentFilterRequest());
  store.dispatch(createChangeFilterShapeAction(areaAt(35.7)));
  // The list's search was for the old area, so the map's empty page is now accepted.
  mapAnswers();
  release();
  await older;
  // The late answer for the old area must not bring its agents back, and the busy flag must still
  // be cleared.
  expect(view()).toMatchObject({ agents: { data: [] }, isFetching: false });
  expect(store.getState().r.agent.view.asked).toBeNull();
});

it('opens the no-connection screen, whose retry loads the agents', async () => {
  // Only one call fails, so the retry gets through and the screen about the connection closes
  // again.
  server.fail(anyCall, 'offline', 1);
  await sort('بالاترین امتیاز');
  expect(stack().at(-1)).toBe('NoInternet');
  await press(/تلاش/);
  await eventually(() => expect(view().agents.data).not.toEqual([]));
  expect(stack().at(-1)).toBe('SelectAgentAgencyTab');
});
