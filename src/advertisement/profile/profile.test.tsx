/*
 * Runs the page of a home in the app's navigator against a test server: opening and closing,
 * likes, the area within reach, contact, the choice of an agent, and reports. `beforeEach` gives
 * each test a new session and renders the navigator on its store. The tests press buttons or
 * dispatch actions, then wait for a text, a state or a recorded request. Where the order of events
 * matters, they hold an answer back or let a request fail.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, it, vi } from 'vitest';
import { RootNavigatorComponent } from '../../app/navigation/RootNavigatorComponent';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { refusal } from '../../testing/faults';
import type { Server } from '../../testing/marketplace';
import { press, renderWithStore } from '../../testing/screens';
import { type Store, signInAs, startSession } from '../../testing/session';
import { shownAdvertisement } from '../reducer';
import { advertisementShowRequest, createSuccessAction, sendAdvertisementLikeRequest } from '../requests';
import type { Advertisement } from '../types';

// Vitest hoists these calls above the imports, so the navigator already gets the replacements when
// it loads. The map is reduced to the word "map", which a test below counts.
vi.mock('../../app/navigation/HomeTabs', () => ({ HomeTabs: () => null }));
vi.mock('../../app/push', () => ({ MountOneSignalHandlers: () => {}, stopPush: () => {} }));
vi.mock('./walkScore/WalkScoreMap', () => ({ default: () => 'map' }));

const walkScorePath = '/api/walkscore/get-walkscore-polygons';

let store: Store;
let server: Server;
/** The addresses handed to other programs. */
let opened: string[];

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  opened = [];
  // Links leave the app through a click on an anchor, which is recorded here instead of followed.
  // It has to be a `function`, as an arrow function would not get the anchor as `this`.
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    opened.push(this.href);
  });
  // The parentheses are needed: a statement that begins with a brace would be read as a block.
  ({ store, server } = startSession());
  renderWithStore(store, <RootNavigatorComponent />);
});

/**
 * The promise gives the outcome of the request, such as `cancelled` when going back has aborted
 * it.
 */
const open = (id: number) => store.dispatch(advertisementShowRequest(id));
const back = () => store.dispatch(createNavigationGoBack());
/**
 * `getByText` throws on several matches as well as on none, so this also makes sure that the code
 * is shown once.
 */
const seesHome = (id: number) => waitFor(() => expect(screen.getByText(`کد آگهی: ${id}`)).toBeTruthy());
/** Covers the page with another one. */
const cover = () => {
  // The covered page stays mounted but hidden from assistive technology. Queries by text still
  // find it, while queries by role skip it.
  store.dispatch(createNavigate('AgentProfile'));
  return waitFor(() => expect(screen.getByText(/^کد آگهی/).closest('[aria-hidden=true]')).toBeTruthy());
};
/**
 * Fails the next request only; the one after it is answered as usual, which the tests of a second
 * attempt need.
 */
const refuse = (path: string) => server.fail(path, refusal(422, 'فعلا نمی شود'), 1);
const sent = (call: string) => server.sent(call);

/** The buyer of the demo accounts. */
const signIn = () => signInAs(2, { store, server }, { leadsHome: false });

it('opening another home from the page on top shows it on the same page', async () => {
  await open(1001);
  await seesHome(1001);
  await open(1002);
  await seesHome(1002);
  expect(screen.queryByText('کد آگهی: 1001')).toBeNull();
  back();
  // Had the second home got a page of its own, one step back would have left two routes.
  expect(store.getState().nav.routes).toHaveLength(1);
});

it('a deposit and a rent stand well apart, and the line breaks only between them', async () => {
  await open(1003);
  const price = await screen.findByText(/^رهن:/);
  // Three plain spaces part the two amounts, while the spaces within an amount are no-break ones.
  // Splitting at the gap therefore gives two parts, and a line can't break inside either.
  expect(price.textContent!.split('   ')).toEqual([
    expect.stringMatching(/^رهن:\u00a0[\d,]+\u00a0تومان$/),
    expect.stringMatching(/^اجاره:\u00a0[\d,]+\u00a0تومان ?$/),
  ]);
});

it('a page shows its own home again when those above it are closed, with a like from the meantime', async () => {
  await signIn();
  await open(1003);
  await seesHome(1003);
  const likes = shownAdvertisement(store.getState())!.liked_count;
  await cover();
  await open(1002);
  await seesHome(1002);
  // The like goes to 1003 while 1002 is on show, so the count can only appear once 1003 is back.
  await store.dispatch(sendAdvertisementLikeRequest(1003));
  back();
  // The first step back only uncovers the page between the two homes, and the record on show stays
  // as it was.
  expect(shownAdvertisement(store.getState())?.id).toBe(1002);
  back();
  await waitFor(() => expect(shownAdvertisement(store.getState())?.id).toBe(1003));
  await waitFor(() => expect(shownAdvertisement(store.getState())).toMatchObject({ liked_count: likes + 1 }));
  expect(screen.queryByText('کد آگهی: 1002')).toBeNull();
});

it('going back aborts the request for a home that is being opened', async () => {
  await open(1001);
  await seesHome(1001);
  await cover();
  // Keeps the answer for 1002 back, so that the step back happens while the request is still under
  // way.
  const letGo = server.hold('/api/advertisement/1002');
  const opening = open(1002);
  back();
  // The answer is let go only after the opening has been given up; it then comes too late to
  // replace 1001.
  await waitFor(() => expect(store.getState().advertisement.view.openingId).toBeNull());
  letGo();
  expect(await opening).toBe('cancelled');
  expect(shownAdvertisement(store.getState())?.id).toBe(1001);
  expect(store.getState().advertisement.view.isFetching).toBe(false);
});

it('a guest who likes is asked to sign up; a user likes, and takes it back', async () => {
  await open(1003);
  await press('پسندیدن');
  await press('انصراف');
  // The dialog was dismissed, and no like may have reached the server by then.
  expect(sent('GET /api/advertisement/1003/like')).toHaveLength(0);

  await signIn();
  const likes = shownAdvertisement(store.getState())!.liked_count;
  await press('پسندیدن');
  // Waiting for the pressed state makes sure that the answer has changed the record before the
  // count is read.
  await screen.findByRole('button', { name: 'پسندیدن', pressed: true });
  expect(shownAdvertisement(store.getState())?.liked_count).toBe(likes + 1);
  await press('پسندیدن');
  await screen.findByRole('button', { name: 'پسندیدن', pressed: false });
  expect(shownAdvertisement(store.getState())?.liked_count).toBe(likes);
});

// Each row gives changes to the estate, changes to the advertisement, and how many requests for
// the area, and maps, are expected. Without a place there is nothing to ask about, so 0; a hidden
// address still leaves the place known, so 1.
it.each([
  ['whose place is unknown', { location: null, region: null, address: null }, {}, 0],
  ['whose owner keeps the address to themselves', {}, { is_location_visible: false }, 1],
])('a home %s shows no address', async (_, estate, changes, questions) => {
  const { body } = await server.call('GET', '/api/advertisement/1001');
  // No page is open yet; putting the changed record in the store with `true` is what leads to it.
  store.dispatch(createSuccessAction({ ...body, ...changes, estate: { ...body.estate, ...estate } }, true));
  await screen.findByText('آدرس دقیقی ثبت نشده است');
  await seesHome(1001);
  expect(sent(`POST ${walkScorePath}`)).toHaveLength(questions);
  expect(screen.queryAllByText('map')).toHaveLength(questions);
});

it('the area within reach: a failed request leaves the area and its controls as they were', async () => {
  await open(1001);
  await waitFor(() => expect(sent(`POST ${walkScorePath}`)).toHaveLength(1));
  expect(sent(`POST ${walkScorePath}`)[0].body).toMatchObject({ type: 'WALK', time: 20, isMapReady: false });
  await press('با ترافیک');
  await screen.findByText('با ماشین در ترافیک');
  // Set only after the earlier choice has been answered, so that it is the next choice that fails.
  refuse(walkScorePath);
  await press('اتوبوس/مترو');
  await screen.findByText('خطا در اتصال به سرور');
  // The label still names the last choice that succeeded, not the one just pressed.
  await screen.findByText('با ماشین در ترافیک');
  // The failure is told on the page itself and not in the global dialog.
  expect(store.getState().globalModal.isVisible).toBe(false);
});

it('the area within reach: a choice repeats a failed first request, and an empty answer hides the choices', async () => {
  const area = () => store.getState().advertisement.view.walkScore;
  // Refused before the page opens, so the page's own first request is the one that fails.
  refuse(walkScorePath);
  await open(1001);
  await screen.findByRole('button', { name: 'پیاده' });
  await press('پیاده');
  await waitFor(() => expect(area()).toHaveProperty('bounds_polygon'));
  // The answer succeeds but holds no area, unlike the refusal above, after which the choices
  // stayed.
  server.fail(walkScorePath, { body: [] });
  await press('ماشین');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'پیاده' })).toBeNull());
});

it('the area within reach: a request that the page of another home has aborted is sent again', async () => {
  const letGo = server.hold(walkScorePath);
  const questions = () => sent(`POST ${walkScorePath}`);
  await open(1001);
  await waitFor(() => expect(questions()).toHaveLength(1));
  await cover();
  await open(1002);
  // The second request belongs to 1002. Opening that home aborted the first one, which was still
  // being held.
  await waitFor(() => expect(questions()).toHaveLength(2));
  letGo();
  // One step closes the page of 1002, the other the page that covers 1001.
  back();
  back();
  await waitFor(() => expect(questions()).toHaveLength(3));
  // The same point as in the first request shows that the third is about 1001 again.
  expect(questions()[2].body).toMatchObject({ point: (questions()[0].body as { point: object }).point });
  await screen.findByRole('button', { name: 'پیاده', pressed: true });
});

const owner = { id: 1, first_name: 'سارا', surname: 'رضایی', phone_number: '09121111111', display_picture_path: null };
const withheld = /برای مشاهده اطلاعات تماس این آگهی/;
// Each row gives changes to the record, the buttons to press in order, the address that should be
// opened and the notice expected in the last dialog; null means none. With an owner and an agent
// the call goes to the agent, and the owner's number is used when there are no agents. Where the
// owner is null, a message still goes to the agent but a call is withheld.
it.each<[string, Partial<Advertisement>, string[], string | null, RegExp | null]>([
  ['a message to the agent', { owner: null }, ['ارسال پیامک'], 'sms:+989350000000', null],
  ['no message to nobody', { owner: null, agents: [] }, ['ارسال پیامک'], null, withheld],
  ['a call to the agent', { owner }, ['تماس', 'تماس تلفنی'], 'tel:+989350000000', null],
  ['a call to the owner', { owner, agents: [] }, ['تماس', 'تماس تلفنی'], 'tel:09121111111', null],
  ['no call past a withheld owner', { owner: null }, ['تماس', 'تماس تلفنی'], null, withheld],
  ['the number where no chat opens', { owner }, ['تماس', 'تماس واتس اپ'], null, /شماره تماس: .\+989350000000/],
])('the buttons at the foot of the page: %s', async (_, changes, buttons, address, notice) => {
  // A browser returns null from `window.open` when it opens no window, which is the case the last
  // row needs.
  vi.stubGlobal('open', () => null);
  await open(1001);
  const home = shownAdvertisement(store.getState())!;
  const [agent] = home.agents;
  // The list is cut to one agent with a known number, so the expected address doesn't depend on
  // the server's data. In the record below, `changes` comes last and can still empty this list.
  const agents = [{ ...agent, user: { ...agent.user, phone_number: '+989350000000' } }];
  store.dispatch(createSuccessAction({ ...home, agents, ...changes }));
  for (const button of buttons) await press(button);
  const dialogs = () => screen.getAllByRole('dialog').map(({ textContent }) => textContent);
  if (notice) await waitFor(() => expect(dialogs().at(-1)).toMatch(notice));
  await waitFor(() => expect(opened).toEqual(address ? [address] : []));
});

it('only one agent can be selected, and the selection is not stored in the record', async () => {
  await open(1001);
  // A deep copy, because a change made in place would alter a mere reference as well and go
  // unnoticed.
  const home = structuredClone(shownAdvertisement(store.getState()));
  const agents = await screen.findAllByRole('radio');
  for (const agent of agents.slice(0, 2)) await userEvent.click(agent);
  // The first agent was clicked and then the second: only the second remains checked.
  expect(agents.map((agent) => agent.getAttribute('aria-checked'))).toEqual(['false', 'true', 'false']);
  expect(shownAdvertisement(store.getState())).toEqual(home);
});

it('a report is about the home for which it was opened, and keeps its text until the server has stored it', async () => {
  await signIn();
  await open(1001);
  await press('گزارش اشکال آگهی');
  await screen.findByText('گزارش اشکال در آگهی');
  await userEvent.click(screen.getByRole('checkbox', { name: 'اطلاعات آگهی گمراه کننده و یا دروغ است' }));
  await userEvent.click(screen.getByRole('checkbox', { name: 'قیمت نامتعارف است' }));
  await userEvent.type(screen.getByRole('textbox'), 'دو بار');
  // Puts another home in the store while the report is being written. The report must still go to
  // 1001.
  await store.dispatch(advertisementShowRequest(1002, false));

  refuse('/api/advertisement/1001/report');
  await press('ثبت گزارش');
  await waitFor(() => expect(store.getState().globalModal.text).toBe('فعلا نمی شود'));
  expect(screen.queryByText('گزارش شما با موفقیت ثبت شد')).toBeNull();

  // The form is sent again without filling it in anew, so the body checked below proves that the
  // ticks and the text outlived the refusal.
  await press('متوجه شدم');
  await press('ثبت گزارش');
  await screen.findByText('گزارش شما با موفقیت ثبت شد');
  expect(sent('POST /api/advertisement/1001/report').at(-1)?.body).toEqual({
    report_item_ids: [3, 1],
    message: 'دو بار',
  });
  await press('متوجه شدم');
  await waitFor(() => expect(store.getState().nav.routes.at(-1)?.routeName).toBe('AdvertisementProfile'));
});

it('a page that throws because of a bad record can be closed, and its retry fetches the record again', async () => {
  // React logs errors thrown while rendering, which would clutter the output of a test that causes
  // them on purpose.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { body } = await server.call('GET', '/api/advertisement/1001');
  // The null among the properties makes the page throw. The bad record is served twice, once for
  // each opening below, so the request made by the retry is the first to get a good one.
  server.fail('/api/advertisement/1001', { body: { ...body, estate: { ...body.estate, properties: [null] } } }, 2);
  await open(1001);
  await press('بازگشت');
  expect(store.getState().nav.routes).toHaveLength(1);
  await open(1001);
  await press('تلاش مجدد');
  await seesHome(1001);
});
