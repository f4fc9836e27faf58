/*
 * Opens agents' profiles on real screens with a test server, and follows what is shown, fetched
 * and sent. The helpers put an agent on show and wait until both the record and the homes of that
 * agent have arrived, since the two come from separate requests. Besides loading and retrying, the
 * tests cover sharing, recommending and cooperation. The last ones stack profiles on each other,
 * where one agent's data must not appear under another.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import ProfileComponent from '../../account/profile/ProfileComponent';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { callNumber } from '../../platform/sharing/links';
import { shareText } from '../../platform/sharing/share';
import { notJson, refusal } from '../../testing/faults';
import { press, renderStack } from '../../testing/screens';
import { type Session, signIn, startSession } from '../../testing/session';
import type { ShownAgent } from '../actions';
import { createViewAgentProfileAction } from '../requests';
import OwnAgentProfile from './OwnAgentProfile';

// Without a factory, vitest replaces the functions of these modules by empty mocks that record
// their calls, so nothing is really dialled or shared.
vi.mock('../../platform/sharing/links');
vi.mock('../../platform/sharing/share');

/**
 * The pattern is open at its end because the button's name ends with the number of
 * recommendations.
 */
const RECOMMEND = /^پیشنهاد می/;
const button = (name: string | RegExp) => screen.queryByRole('button', { name });
const shown = ({ store }: Session) => store.getState().agent.view.agent;
const show = ({ store }: Session, agent: ShownAgent) =>
  act(() => void store.dispatch(createViewAgentProfileAction(agent)));
const loaded = (session: Session) =>
  waitFor(() => {
    const { advertisements, isFetching } = session.store.getState().agent.view;
    // Comparing the owner of the homes with the agent on show keeps homes left from an earlier
    // profile from passing as loaded.
    expect([advertisements.of, advertisements.isLoading, isFetching]).toEqual([shown(session)?.id, false, false]);
    expect(shown(session)?.regions).toBeDefined();
  });

async function open(session: Session, id: number) {
  renderStack(session.store, <ProfileComponent ownAgentProfile={<OwnAgentProfile />} />);
  // A bare id, as a link gives it, makes the page fetch the whole record.
  show(session, { id });
  await screen.findByText(`کد مشاور: ${id}`);
  await loaded(session);
  return session;
}

it('shows an item of a list at once, without the parts that need the whole record', async () => {
  const session = startSession();
  const release = session.server.hold('GET /api/user/agent/2');
  renderStack(session.store);
  // The item has a name but neither a phone number nor regions, so the heading can be drawn while
  // the call button has to wait.
  show(session, { id: 2, user: { id: 6, first_name: 'مریم', surname: 'یزدانی', display_picture_path: null } });
  await screen.findByRole('heading', { name: 'مریم یزدانی' });
  expect(button('تماس')).toBeNull();
  expect(screen.queryByText(/توضیحات بیشتری/)).toBeNull();
  release();
  await screen.findByRole('button', { name: 'تماس' });
  await screen.findByText('مسلط به زبان های:');
  // One call is for the record and one for the homes. The arrival of the whole record changes what
  // the page's effect depends on, and a third call would mean that it had fetched again.
  expect(session.server.sent(/agent\/2/)).toHaveLength(2);
});

it('shows a loader in the place of the homes until they come', async () => {
  const session = startSession();
  const release = session.server.hold(/advertisement-cooperation$/);
  renderStack(session.store);
  show(session, { id: 2 });
  await screen.findByRole('button', { name: 'تماس' });
  await screen.findByRole('progressbar');
  release();
  await screen.findAllByRole('button', { name: /کد آگهی/ });
  expect(screen.queryByRole('progressbar')).toBeNull();
});

it('offers a retry when the agent of a link cannot be loaded, and fetches them again for a second link', async () => {
  const session = startSession();
  session.server.fail('GET /api/user/agent/2', notJson, 1);
  renderStack(session.store);
  show(session, { id: 2 });
  await press('متوجه شدم');
  await press('تلاش مجدد');
  await screen.findByText('کد مشاور: 2');
  // The second link replaces the loaded record by a bare id for the same viewer. The page must
  // notice the missing regions, or it would stay empty.
  show(session, { id: 2 });
  await screen.findByText('کد مشاور: 2');
});

it('shares the agent with the first three regions, and asks a guest to sign up before recommending', async () => {
  const session = await open(startSession(), 2);
  const [a, b, c] = shown(session)!.regions!.map(({ name }) => name);
  await press('اشتراک گذاری');
  // The second argument is the shared text. The dots after the third region stand for the ones
  // left out.
  expect(vi.mocked(shareText).mock.lastCall?.[1].split('\n')).toEqual([
    'varno | وارنو',
    '',
    'مریم یزدانی',
    'کد مشاور: 2',
    `مشاور ${shown(session)?.average_overall_rate} ستاره`,
    `محدوده فعالیت: تهران: ${a}، ${b}، ${c}، ...`,
    '',
    'برای مشاهده جزئیات بیشتر پروفایل ایشان روی لینک زیر کلیک کنید:',
    'http://localhost:3000/agent/2',
  ]);
  await press(RECOMMEND);
  await screen.findByRole('dialog');
  expect(session.server.sent(/suggest/)).toEqual([]);
});

it('recommends once for a burst of presses, and changes nothing that the server refuses', async () => {
  const session = await open(await signIn(3, { isFresh: true }), 2);
  const count = shown(session)!.number_of_suggestions!;
  fireEvent.click(button(RECOMMEND)!);
  // The second press comes while the first request is still under way. If it counted, it would
  // take the recommendation back.
  fireEvent.click(button(RECOMMEND)!);
  await screen.findByRole('button', { name: new RegExp(` ${count + 1}$`), pressed: true });

  session.server.fail(/suggest/, refusal(403));
  await press(RECOMMEND);
  await press('متوجه شدم');
  expect(shown(session)).toMatchObject({ is_suggested: true, number_of_suggestions: count + 1 });
  // Recommending is sent as GET and taking it back as DELETE. The burst left one GET, and the
  // refused DELETE was sent without changing the record.
  expect(session.server.sent(/suggest/).map(({ call }) => call.split(' ')[0])).toEqual(['GET', 'DELETE']);
});

it('lets a manager ask for cooperation and take it back, each after a question', async () => {
  const { server } = await open(await signIn(8, { isFresh: true }), 2);
  await press('درخواست همکاری');
  await screen.findByText('آیا ایشان هم اکنون در آژانس املاک شما مشغول به کار است؟');
  // The answer sends the request, and the button then carries the waiting state, from which it can
  // be withdrawn.
  await press('بله');
  await press('در انتظار تایید');
  await screen.findByText('درخواست همکاری حذف شود؟');
  await press('بله');
  await screen.findByRole('button', { name: 'درخواست همکاری' });
  // The agency is part of both paths, while the agent's id is in the body of the first call and at
  // the end of the second path.
  expect(server.sent(/agent-cooperation/)).toMatchObject([
    { call: 'POST /api/agency/1/agent-cooperation', body: { agent_id: 2 } },
    { call: 'DELETE /api/agency/1/agent-cooperation/2' },
  ]);
  expect(button(RECOMMEND)).not.toBeNull();
});

it('shows and calls its own agent again, with their homes, after the profile of another one', async () => {
  const session = await open(startSession(), 2);
  const { store } = session;
  const { key } = store.getState().nav.routes[1];
  act(() => void store.dispatch(createNavigate('QuickLogin')));
  show(session, { id: 1 });
  await screen.findByRole('heading', { name: 'آرش نوری' });
  await loaded(session);

  // The key belongs to the login screen, which lies between the two profiles. Going back from it
  // also removes the profile above it.
  act(() => void store.dispatch(createNavigationGoBack(store.getState().nav.routes[2].key)));
  expect(store.getState().nav.routes.at(-1)?.key).toBe(key);
  // The homes loaded last belong to agent 1 and must not show under agent 2, even before the new
  // ones arrive.
  expect(screen.queryByRole('button', { name: /کد آگهی/ })).toBeNull();
  // The call is made without waiting for the new fetch, so the number has to come from the record
  // that was put back.
  await press('تماس');
  expect(callNumber).toHaveBeenLastCalledWith('09120000006');
  await screen.findAllByRole('button', { name: /کد آگهی/ });
  expect(store.getState().agent.view.advertisements.of).toBe(2);
});

it("keeps the user's own agent in the tab, without requests for it, under another profile", async () => {
  const session = await signIn(5);
  renderStack(session.store, <ProfileComponent ownAgentProfile={<OwnAgentProfile />} />);
  await screen.findByText('8 آگهی');
  // The names are filtered by whether such a button exists: the user's own tab offers neither
  // closing nor calling.
  expect(['گزینه ها', 'ارتقاء عضویت', 'بستن', 'تماس'].filter(button)).toEqual(['گزینه ها', 'ارتقاء عضویت']);

  // Clearing the log leaves only what the other profile causes: the two calls for agent 2, and
  // none for the tab beneath.
  session.server.calls.length = 0;
  show(session, { id: 2 });
  await loaded(session);
  expect(session.server.calls.map(({ call }) => call)).toEqual([
    'GET /api/user/agent/2',
    'GET /api/user/agent/2/advertisement-cooperation',
  ]);
  // The store now has agent 2 on show, so the tab must fall back on the agent in the user's own
  // record.
  expect(screen.getByText('کد مشاور: 1')).toBeTruthy();
  await press('بستن');
  await screen.findByText('8 آگهی');
});
