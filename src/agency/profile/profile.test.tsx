/*
 * Runs the agency profile against a test server and a real store, through the buttons a visitor
 * would press. Most tests open agency 1 as some account, press through a flow and compare the
 * store or the screen with what the server was made to do. Faults and held answers are set up
 * before the step that they should affect.
 */
import { act, screen, within } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import type { StoredAgency } from '../../../server/state';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { openLink } from '../../platform/sharing/links';
import { fullName } from '../../rules/names';
import { eventually } from '../../testing/eventually';
import { notJson, refusal } from '../../testing/faults';
import { press, pressText, renderStack } from '../../testing/screens';
import { type Session, signIn, startSession } from '../../testing/session';
import { createViewAgencyAction } from '../requests';

// The module's other exports stay real. Only the opening of a link becomes a spy, so a test can
// read the address without leaving the page.
vi.mock('../../platform/sharing/links', async (original) => ({ ...(await original()), openLink: vi.fn() }));

/**
 * Left open at the end because the wording after it varies. The same pattern finds the button
 * before and after a recommendation.
 */
const RECOMMEND = /^پیشنهاد می/;
/**
 * Reads the store at each call, so it can be used again inside a wait.
 */
const shown = ({ store }: Session) => store.getState().agency.view.agency;
const heading = (name: string) => screen.findByRole('heading', { name });
const count = (name: string | RegExp) => screen.queryAllByRole('button', { name }).length;

/** The profile of the large agency, for an account or a guest. */
async function open(account: number | null, changes?: Partial<StoredAgency>) {
  // Even an empty object counts as changes here, so a test that alters server records passes {} to
  // set the flag.
  const options = { isFresh: !!changes };
  const app = account ? await signIn(account, options) : startSession(options);
  // Has to come before the view action, so that the fetched record already contains the changes.
  // Undefined changes add nothing.
  Object.assign(app.server.state.agencies.get(1)!, changes);
  app.store.dispatch(createViewAgencyAction(1));
  renderStack(app.store);
  await heading('البرز');
  return app;
}

// The three management buttons are edit, upgrade and transfer, which are the three alternatives in
// the pattern below. A manager can neither recommend nor join their own agency.
it.each([
  ['a guest', null, { recommend: 1, cooperate: 0, manage: 0 }],
  ['a buyer', 2, { recommend: 1, cooperate: 0, manage: 0 }],
  ['another agent', 10, { recommend: 1, cooperate: 1, manage: 0 }],
  ['the manager', 8, { recommend: 0, cooperate: 0, manage: 3 }],
])('gives %s their buttons, and only the manager the papers', async (_, account, buttons) => {
  const app = await open(account);
  expect({
    recommend: count(RECOMMEND),
    cooperate: count(/همکاری$/),
    manage: count(/^(ویرایش|ارتقاء عضویت آژانس|انتقال مدیریت آژانس)$/),
  }).toEqual(buttons);
  // The licence path must be missing from the record itself for the other viewers, not just hidden
  // on the page.
  expect(!!shown(app)?.license_path).toBe(account === 8);
});

it('asks a guest to sign up also from the small button of an agency without a manager', async () => {
  const app = await open(null, { manager_id: null, is_verified: false, phone_numbers: [] });
  // Two recommend buttons: the usual one and the small one. The empty phone list gives the page no
  // number, hence no call button.
  expect([count(RECOMMEND), count(/^گزارش/), count(/^تماس/)]).toEqual([2, 0, 0]);
  // Index 1 is the second match, the small button.
  act(() => screen.getAllByRole('button', { name: RECOMMEND })[1].click());
  await screen.findByRole('dialog');
  // The press ends in the dialog, and no recommendation has been sent for the guest.
  expect(app.server.sent(/suggest/)).toEqual([]);
});

it('counts a recommendation and its withdrawal only after the server has stored them', async () => {
  const app = await open(2, {});
  const before = shown(app)!.number_of_suggestions;
  // The refusal holds for one request, so the first press fails and the second gets through.
  app.server.fail(/suggest/, refusal(422), 1);
  await press(RECOMMEND);
  await press('متوجه شدم');
  // Had the count been raised on the press, it would show here. Over the whole test it goes from
  // before to before + 1 and back to before.
  expect(shown(app)).toMatchObject({ is_suggested: false, number_of_suggestions: before });
  await press(RECOMMEND);
  await eventually(() => expect(shown(app)).toMatchObject({ is_suggested: true, number_of_suggestions: before + 1 }));
  await press(RECOMMEND);
  await eventually(() => expect(shown(app)).toMatchObject({ is_suggested: false, number_of_suggestions: before }));
});

it('lets an invited agent accept, leave and ask again, and their own profile follows', async () => {
  const { store } = await open(10, {});
  // Looks at the agent's own profile record, not at the agency, to see that both sides are
  // updated.
  const worksThere = () => store.getState().agent.view.agent?.agencies?.some(({ id }) => id === 1);
  // Accept, leave and ask again, each confirmed with yes. Only accepting makes the agent a member,
  // as a new request still needs approval.
  for (const step of ['قبول همکاری', 'لغو همکاری', 'درخواست همکاری']) {
    await press(step);
    await press('بله');
    await eventually(() => expect(worksThere()).toBe(step === 'قبول همکاری'));
  }
  // After leaving, the agent was already off the list, so the last wait in the loop passes at
  // once. This button is what shows that the new request was stored.
  await screen.findByRole('button', { name: 'در انتظار تایید' });
});

it('no longer lists an agent after the manager has ended the cooperation', async () => {
  const app = await open(8, {});
  // Taken before the cooperation ends, because the agent is gone from the record afterwards.
  const { id, user } = shown(app)!.agents[1];
  const listed = () => app.store.getState().agent.view.agentsList.data.map((agent) => agent.id);
  await pressText('مشاهده همه مشاورین');
  await eventually(() => expect(listed()).toContain(id));
  // Opens the agent's profile from the list, ends the cooperation there and confirms.
  for (const text of [fullName(user), 'لغو همکاری', 'بله']) await pressText(text);
  await eventually(() => expect(shown(app)?.agents.map((agent) => agent.id)).not.toContain(id));
  // Checked without waiting: once the agency record has dropped the agent, the separate list of
  // agents must have done so too.
  expect(listed()).not.toContain(id);
});

it('opens the new agency from the notice that it waits for its review', async () => {
  const { store } = await signIn(10);
  store.dispatch(createNavigate('AgencyConfirmation'));
  renderStack(store);
  await press('مشاهده پروفایل موقت آژانس');
  await heading('باران');
});

it.each([
  ['alborz.example', 'http://alborz.example/'],
  ['https://alborz.example/a', 'https://alborz.example/a'],
])('opens the web site %s', async (website, address) => {
  await open(null, { website });
  await press(website);
  // Both rows share one spy, so only its latest call is compared.
  expect(openLink).toHaveBeenLastCalledWith(address);
});

it('offers a retry when the record could not be loaded', async () => {
  const { store, server } = startSession();
  // Only the first fetch gets an unreadable answer. The message is closed first, then the retry
  // fetches the record normally.
  server.fail('/api/agency/1', notJson, 1);
  store.dispatch(createViewAgencyAction(1));
  renderStack(store);
  await press('متوجه شدم');
  await press(/تلاش/);
  await heading('البرز');
});

it('shows its own agency and agents again after another agency has been above it', async () => {
  const app = await open(null);
  const back = () => act(() => void app.store.dispatch(createNavigationGoBack()));
  // Searches inside the list by its label, so buttons elsewhere on the screen are not taken for
  // agents.
  const firstAgent = async () =>
    (await within(await screen.findByRole('generic', { name: 'مشاورین این آژانس' })).findAllByRole('button'))[0];
  await press('مشاهده همه مشاورین');
  expect((await firstAgent()).textContent).toMatch(/بهرام شریفی.*مدیر آژانس/);

  act(() => app.store.dispatch(createViewAgencyAction(4)));
  await heading('نارنجستان');
  // Holding the answer keeps the second list in its loading state, where agents of the first
  // agency would show up if the shared store list were drawn without checking its owner.
  const release = app.server.hold(/agent-cooperation/);
  await press('مشاهده همه مشاورین');
  await eventually(() => expect(screen.queryByRole('button', { name: /بهرام شریفی/ })).toBeNull());
  release();
  expect((await firstAgent()).textContent).toContain('کیوان دلاوری');

  // Two steps lead from the second agency's list over its profile to the first agency's list,
  // which has to load its own agents again. The third step reaches the first profile.
  back();
  back();
  expect((await firstAgent()).textContent).toContain('بهرام شریفی');
  back();
  await heading('البرز');
  expect(shown(app)?.id).toBe(1);
});

it('drops the record of another agency that comes after the visitor has gone back', async () => {
  const app = await open(null);
  await press('مشاهده همه آگهی ها');
  await eventually(() => expect(app.store.getState().agency.view.advertisements.data).not.toEqual([]));
  // The record of agency 4 is held until the visitor has gone back, so it arrives too late to be
  // wanted.
  const release = app.server.hold('/api/agency/4');
  act(() => app.store.dispatch(createViewAgencyAction(4)));
  act(() => void app.store.dispatch(createNavigationGoBack(app.store.getState().nav.routes[2].key)));
  release();
  // The late answer must have come in before the check, or the test would pass without having
  // tried anything.
  await act(() => app.server.answered());
  // The busy flag counts too: dropping the record must not leave the page loading forever.
  expect(app.store.getState().agency.view).toMatchObject({ agency: { id: 1 }, isFetching: false });
});
