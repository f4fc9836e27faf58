/*
 * Tests the lists of agents and agencies through the screen, with a real store and a simulated
 * server. Each test begins on the list, after the map has already done one search, and with an
 * empty record of calls. From there it presses buttons by their labels, waits for the searches to
 * end, and checks both what was sent and what the store or the screen then holds. The filter page,
 * the sort order, failures and late answers are covered this way.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, it, vi } from 'vitest';
import {
  createChangeFilterLanguageIdsAction,
  createResetFiltersAction,
  createSetFiltersAction,
} from '../../agent/search/actions';
import { routes } from '../../reference/explorePaths';
import { convertMapRegionToPolygon } from '../../reference/places/geometry';
import { anyCall, type Server } from '../../testing/marketplace';
import { press, renderWithStore } from '../../testing/screens';
import { type Store, startSession } from '../../testing/session';
import { TabHistoryProvider, useTabHistory } from '../history';
import { changeShape } from '../map/requests';
import ExploreAgentAgencyListComponent from './ExploreAgentAgencyListComponent';
import { hasFilter } from './hasFilter';

const { map, agent_agency_list } = routes.main_tabs.explore;
let store: Store;
let server: Server;

/**
 * Takes in the searches of agents and of agencies, since both paths end in "filter".
 */
const sent = () => server.sent(/filter$/);

/**
 * Stands in for the whole tab: on the map's path it shows a plain button that leads to the lists,
 * and on other paths the lists themselves. No real map has to be drawn.
 */
const TabWithoutMap = () => {
  const { pathname, push } = useTabHistory();
  if (pathname !== map._) return <ExploreAgentAgencyListComponent />;
  return <button type="button" aria-label="map" onClick={() => push(agent_agency_list._)} />;
};

const go = (tab: string) => press(tab, 'tab');
const sort = async (order: string) => {
  await press('مرتب سازی');
  await press(order, 'radio');
};
/** Types letter by letter, and then waits until the search is sent. */
function search(text: string) {
  // Just these two timers are faked; the rest of the clock stays real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  for (let length = 1; length <= text.length; length += 1) {
    fireEvent.change(screen.getByRole('searchbox'), { target: { value: text.slice(0, length) } });
    // Each letter is followed by 400 ms, and the last one by 100 more, so 500 in all. A search
    // that waits longer than 400 ms but no longer than 500 is therefore sent once, for the full
    // text.
    act(() => vi.advanceTimersByTime(400));
  }
  // Real timers must be back before a test goes on, since `waitFor` and the server's answers may
  // need them.
  act(() => vi.advanceTimersByTime(100));
  vi.useRealTimers();
}
const agents = () => store.getState().r.agent.view.agents.data;
const nameOf = ({ user }: ReturnType<typeof agents>[number]) => `${user.first_name} ${user.surname}`;
/**
 * Waits until neither list is fetching. It passes at once if no search has begun, so call it after
 * the action that starts one.
 */
const settled = () =>
  waitFor(() => {
    const { agent, agency } = store.getState().r;
    expect(agent.view.is_fetching || agency.view.isFetching).toBe(false);
  });

/**
 * Moves the map without drawing it, and returns the area so that a test can compare it with what
 * was sent.
 */
const lookAt = (latitude: number, longitude: number) => {
  const shape = convertMapRegionToPolygon({ latitude, longitude, latitudeDelta: 0.04, longitudeDelta: 0.026 });
  store.dispatch(changeShape(shape));
  return shape;
};

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  ({ store, server } = startSession());
  renderWithStore(
    store,
    <TabHistoryProvider start={map._}>
      <TabWithoutMap />
    </TabHistoryProvider>,
  );
  // The map's search fills the agents before the list opens, so the tests have agents to start
  // from.
  lookAt(35.79195, 51.43068);
  await settled();
  // Empties the record in place once the first search is over; the tests then count their own
  // calls from zero.
  server.calls.length = 0;
  await press('map');
});

it('shows the agents that the map found, and opens the one that is pressed', async () => {
  const [first] = agents();
  await userEvent.click(await screen.findByText(nameOf(first)));
  // Opening the list sends nothing, because the agents of the map's search are used.
  expect(sent()).toEqual([]);
  expect(store.getState().agent.view.agent).toEqual(first);
  expect(store.getState().nav.routes.at(-1)?.routeName).toBe('AgentProfile');
});

it('searches once for what was typed, and without keywords when the box is cleared', async () => {
  // The last agent is taken, so that a list left unfiltered is unlikely to pass by chance.
  const wanted = agents().at(-1)!;
  search(wanted.user.surname);
  await waitFor(() => expect(sent()).toHaveLength(1));
  expect(sent()[0]).toMatchObject({ query: '?page=1&order=our_suggestion', body: { keywords: wanted.user.surname } });
  await settled();
  expect(agents().every((agent) => agent.user.surname === wanted.user.surname)).toBe(true);

  await press('پاک کردن جستجو');
  await waitFor(() => expect(sent()).toHaveLength(2));
  // A cleared box has to leave the key out of the body altogether, not send it empty.
  expect(sent()[1].body).not.toHaveProperty('keywords');

  search('هیچ کس');
  await screen.findByText('هیچ مشاور املاکی در این محدوده یافت نشد');
});

it('shows the agents in the order that was chosen last, although an earlier answer comes later', async () => {
  // Holds back the answer to the first search, so that the second one overtakes it.
  const release = server.hold(anyCall, 1);
  await sort('بیشترین توصیه شده');
  await sort('بیشترین تعداد نظرات');
  await settled();
  // Released after the second search has settled: the late answer must not replace the newer
  // agents.
  release();
  await server.answered();

  expect(sent().map(({ query }) => query)).toEqual(['?page=1&order=', '?page=1&order=number_of_reviews']);
  const reviews = agents().map(({ number_of_reviews }) => number_of_reviews);
  // `toSorted` makes a copy. With `sort` the array would be compared with itself and would always
  // pass.
  expect(reviews).toEqual(reviews.toSorted((a, b) => b - a));

  // Both lists open in the default order.
  await go('آژانس ها');
  await go('مشاورین املاک');
  await waitFor(() =>
    expect(sent().at(-1)).toMatchObject({ call: 'POST /api/user/agent/filter', query: '?page=1&order=our_suggestion' }),
  );
});

it('keeps the earlier agents when a search fails, and offers a retry', async () => {
  const before = agents();
  server.fail(anyCall, 'offline', 1);
  await sort('بالاترین امتیاز');
  await screen.findByText('خطا در اتصال به سرور');
  // `toBe` compares identity: the failed search must leave the very same array in the store, not
  // an equal one.
  expect(agents()).toBe(before);
  screen.getByText(nameOf(before[0]));

  await press('تلاش مجدد');
  await settled();
  // The retry repeats the order that failed, not the default one.
  expect(sent().at(-1)?.query).toBe('?page=1&order=average_overall_rate');
  expect(screen.queryByText('خطا در اتصال به سرور')).toBeNull();
});

it('finds the agencies of the area, and keeps their keywords when the map moves', async () => {
  // Lets the first search of the agencies fail, so the retry is tested on this list too.
  server.fail(anyCall, 'offline', 1);
  await go('آژانس ها');
  await screen.findByText('خطا در اتصال به سرور');
  await press('تلاش مجدد');
  await settled();
  const [first] = store.getState().r.agency.view.list.data;
  search(first.name);
  await waitFor(() => expect(sent().at(-1)?.body.keywords).toBe(first.name));

  await press('بستن');
  // The area changes while the list is closed. The next search must carry the new shape along with
  // the old keywords.
  const shape = lookAt(35.7, 51.4);
  await press('map');
  await go('آژانس ها');
  await waitFor(() =>
    expect(sent().at(-1)).toMatchObject({ call: 'POST /api/agency/filter', body: { shape, keywords: first.name } }),
  );
});

it('narrows the agents on the filter page, which keeps what is chosen until it is cleared', async () => {
  const choose = (name: string, role = 'checkbox') => press(name, role);
  await press('فیلترها');
  for (const name of ['پیش فروش', 'مسکونی', 'فرانسوی', 'عربی', 'مشاورین ویژه']) await choose(name);
  // Two radios in turn: the second choice replaces the first.
  await choose('عضو اتحادیه', 'radio');
  await choose('مشاور املاک', 'radio');
  await press('بازگشت');
  // Choosing changes the store alone; leaving by the back button sends no search.
  expect(sent()).toEqual([]);

  await press('فیلترها');
  expect(
    within(screen.getByRole('group', { name: 'مشاور مسلط به زبان' })).getAllByRole('checkbox', { checked: true }),
  ).toHaveLength(2);
  // Pressing the chosen radio again takes the choice back, which is why `is_union_member` is
  // missing from the body below.
  await choose('مشاور املاک', 'radio');
  await press('مشاهده نتایج');
  // The second tap of a double tap hits the button at the foot of the list.
  fireEvent.click(screen.getByRole('button', { name: 'فیلترها' }), { detail: 2 });
  expect(screen.queryByText('مشاهده نتایج')).toBeNull();
  await settled();
  expect(sent()).toHaveLength(1);
  // The area is taken out, so that the rest can be compared exactly; it is used again after the
  // filters are cleared.
  const { shape, ...chosen } = sent()[0].body;
  expect(chosen).toEqual({
    is_premium: true,
    expertise: { application_ids: [1], advertisement_type_ids: [3] },
    language_ids: [15, 1],
    region_ids: [],
  });
  expect(agents().every(({ package_title }) => package_title === 'Pro' || package_title === 'Gold')).toBe(true);

  await press('فیلترها');
  await press('پاک کردن');
  await settled();
  expect(sent()).toHaveLength(2);
  // Clearing resets the choices, while the search stays in the same area.
  expect(sent()[1].body).toMatchObject({ shape, is_premium: false, language_ids: [] });
  await screen.findByRole('button', { name: 'مرتب سازی' });
});

it('a form sets all filters but the keywords and the area', () => {
  const filters = () => store.getState().r.agent.view.filters;
  const { shape } = filters();
  expect(hasFilter(filters())).toBe(false);
  // The fields arrive in one list and are split by type: 16 ends up as application 12, while 4 and
  // 3 go to the advertisement types.
  store.dispatch(
    createSetFiltersAction({
      agent_fields_id: [16, 4, 3],
      agent_categories: [1],
      agent_languages: [],
      is_union_member: false,
      is_not_union_member: true,
    }),
  );
  expect(filters()).toMatchObject({
    shape,
    is_union_member: false,
    is_premium: true,
    expertise: { application_ids: [12], advertisement_type_ids: [4, 3] },
  });
  store.dispatch(createResetFiltersAction(false, false));
  // Resetting brings back the default choices, and a single language is then enough to count as a
  // filter.
  expect(hasFilter(filters())).toBe(false);
  store.dispatch(createChangeFilterLanguageIdsAction([10]));
  expect(hasFilter(filters())).toBe(true);
});
