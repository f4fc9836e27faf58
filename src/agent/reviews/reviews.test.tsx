/*
 * Runs the review screens against a test server and a real store, from the profile through the
 * list to the page of one review. Most tests open a profile with `open`, then press buttons by
 * their visible names and check the screen, the requests sent or the server's state. The server
 * can hold an answer back, refuse a request or lose the answer, which shows what the user keeps
 * after a failure. `write` and `editTooLate` stop at the last step, so each test decides what
 * happens on saving.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { callFailedHttpRequests } from '../../core/http/mainLayer';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { successLogoutAction } from '../../core/session/signOut';
import { notJson, refusal } from '../../testing/faults';
import { press, renderStack } from '../../testing/screens';
import { type Session, signIn, signInAs, startSession } from '../../testing/session';
import { createViewAgentProfileAction } from '../requests';
import { ADD_REVIEW } from './useAddReview';

// Renders nothing in place of animations, which play no part in these tests.
vi.mock('../../kit/pictures/Animation', () => ({ Animation: () => null }));

const STORE = 'POST /api/user/agent/2/review';
const THANKS = 'نظر شما با موفقیت ثبت شد';
const ALL = 'مشاهده همه نظرات';
const view = ({ store }: Session) => store.getState().agent.view;
/**
 * Finds cards by the words that end the service line in `BodyComponent`. The whole card is a
 * button, so its text is its name.
 */
const cards = () => screen.queryAllByRole('button', { name: /کمک کرد/ });

/**
 * The agent's code appears once the agent is loaded, so tests start on a filled profile.
 */
async function open(session: Session, id = 2) {
  session.store.dispatch(createViewAgentProfileAction({ id }));
  renderStack(session.store);
  await screen.findByText(`کد مشاور: ${id}`);
  return session;
}

/** Opens the last step of a new review, with a text typed. */
async function write() {
  const session = await open(await signIn(3, { isFresh: true }));
  await press(ADD_REVIEW);
  // Changes one criterion and leaves the others at the three stars of a new review, so the request
  // shows both a chosen rate and the defaults.
  await press('شناخت محله 5 از ۵', 'radio');
  await press('ثبت و ادامه');
  await press('ثبت و ادامه');
  await press('فروش', 'radio');
  await press('ثبت و ادامه');
  await userEvent.type(screen.getByRole('textbox'), 'عالی');
  return session;
}

it('thanks for a review only after the server has stored it, and then refuses a second one', async () => {
  const session = await write();
  // With the answer held back, the moment between sending and storing lasts long enough to be
  // checked.
  const release = session.server.hold(STORE);
  await press('ثبت نهایی نظر');
  expect(screen.getByRole('button', { name: 'ثبت نهایی نظر' }).getAttribute('aria-disabled')).toBe('true');
  expect(screen.queryByText(THANKS)).toBeNull();
  release();
  await screen.findByText(THANKS);
  // Comparing the whole array also proves that the review was sent just once.
  expect(session.server.sent(STORE).map(({ body }) => body)).toEqual([
    {
      provided_service_id: 2,
      rate_of_responsiveness: 3,
      rate_of_region_cognition: 5,
      rate_of_negotiation_skill: 3,
      rate_of_law_knowledge: 3,
      description: 'عالی',
    },
  ]);

  // The agent is loaded again after saving, and that must not close the thanks, which the next
  // line checks.
  await waitFor(() => expect(view(session).agent?.my_reviews).toHaveLength(1));
  expect(screen.getByText(THANKS)).toBeTruthy();
  await userEvent.click(screen.getAllByRole('button', { name: 'بستن' }).at(-1)!);
  // The new review stands first, because the carousel begins with the viewer's own.
  expect(cards()[0].textContent).toContain('عالی');
  await press(ADD_REVIEW);
  await screen.findByText(/بیش از یک نظر/);
});

it.each([
  ['a 500', refusal(500)],
  ['a 422', refusal(422)],
  ['an answer that is no JSON', notJson],
])('keeps what was written after %s', async (_, reply) => {
  const { server } = await write();
  // The last argument limits the failure to one request, so the second press reaches the server as
  // usual.
  server.fail(STORE, reply, 1);
  await press('ثبت نهایی نظر');
  await press('متوجه شدم');
  expect(screen.queryByText(THANKS)).toBeNull();
  await press('ثبت نهایی نظر');
  await screen.findByText(THANKS);
  // Index 1 is the second attempt, which must carry the text typed before the first one failed.
  expect(server.sent(STORE)[1].body.description).toBe('عالی');
});

it('keeps what was written when the sign-in has expired, and stores it after the next one', async () => {
  const session = await write();
  session.server.fail(STORE, refusal(401), 1);
  await press('ثبت نهایی نظر');
  await press('متوجه شدم');
  // The first attempt ended the sign-in, so this press leads to the sign-in screen instead of
  // sending the review.
  await press('ثبت نهایی نظر');
  await screen.findByRole('button', { name: 'ورود به حساب کاربری' });
  await act(() => signInAs(3, session));
  await press('ثبت نهایی نظر');
  await screen.findByText(THANKS);
  expect(session.server.sent(STORE).at(-1)!.body.description).toBe('عالی');
});

/**
 * Each entry holds the words for the test's name, the agent's id and the steps from the profile to
 * the place of the edit.
 */
const editing: [string, number, () => Promise<void>][] = [
  // A guest doesn't even see this review, since it isn't published yet.
  ['on the profile', 1, async () => {}],
  ['in the list', 2, () => press(ALL)],
  ['on its own page', 2, () => press(/^سارا رضایی/)],
];

/** Opens the last step of an edit of the buyer's review, and saves its text after the sign-in has expired. */
async function editTooLate(agentId: number, goThere: () => Promise<void>) {
  const session = await open(await signIn(2, { isFresh: true }), agentId);
  await goThere();
  // The options may be on the screen before loading has ended, so the edit waits for the agent.
  await waitFor(() => expect(view(session).isFetching).toBe(false));
  // Pages below the top one stay rendered, so several menus can match. The last belongs to the
  // page on top.
  await userEvent.click((await screen.findAllByRole('button', { name: 'گزینه های نظر' })).at(-1)!);
  await press('ویرایش نظر');
  await press('ثبت و ادامه');
  await press('ثبت و ادامه');
  await userEvent.clear(screen.getByRole('textbox'));
  await userEvent.type(screen.getByRole('textbox'), 'بهتر شد');
  // Drops the tokens on the server while the app still holds its own, so the app learns of it from
  // the refusal of its next request.
  session.server.state.tokens.clear();
  await press('ثبت نهایی نظر');
  await press('متوجه شدم');
  await press('ثبت نهایی نظر');
  await screen.findByRole('button', { name: 'ورود به حساب کاربری' });
  return session;
}

it.each(editing)('keeps an edit %s when the sign-in has expired, and saves it after the next one', async (...place) => {
  const session = await editTooLate(place[1], place[2]);
  await act(() => signInAs(2, session));
  await press('ثبت نهایی نظر');
  await screen.findByText(THANKS);
  // Takes the last PUT, since the one refused earlier is recorded as well.
  expect(session.server.sent(/^PUT/).at(-1)!.body).toMatchObject({ description: 'بهتر شد' });
});

it('gives up an edit when somebody else signs in', async () => {
  const session = await editTooLate(2, async () => {});
  // User 3 signs in where user 2 was editing, so the dialog must not come back with the other
  // user's text.
  await act(() => signInAs(3, session));
  await screen.findByText('کد مشاور: 2');
  expect(screen.queryByRole('dialog')).toBeNull();
  act(() => void session.store.dispatch(successLogoutAction({ staysOnScreen: true })));
  // The edit has to be gone for good, not just hidden: it must not return when its own user signs
  // in again.
  await act(() => signInAs(2, session, { leadsHome: false }));
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('no page is covered while one is loading that the visitor has left again', async () => {
  const { server, store } = await open(startSession());
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  const goBack = () => act(() => void store.dispatch(createNavigationGoBack()));
  // Both answers are held until the end, so each page is certain to be left while it still loads.
  const releases = [server.hold(/advertisement-cooperation$/), server.hold(/review\/\d+$/)];
  for (const name of [/مشاهده همه آگهی ها/, /^سارا ملکی/]) {
    await press(name);
    await screen.findAllByRole('progressbar');
    goBack();
    // The profile is on top again, and the request still running for the page above must not cover
    // it with a loader.
    expect(screen.queryByRole('progressbar')).toBeNull();
  }
  // Lets the held requests finish, so none is left open when the test ends.
  for (const release of releases) release();
});

it('hides its dialog under the no-connection screen, and thanks after the retry', async () => {
  const { server, store } = await write();
  server.fail(STORE, 'offline', 1);
  await press('ثبت نهایی نظر');
  await screen.findByRole('heading', { name: 'اشکال در اتصال به اینترنت' });
  // The dialog has to make way for the no-connection screen, yet its state must last until the
  // retry.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await act(() => store.dispatch(callFailedHttpRequests()));
  await screen.findByText(THANKS);
});

it('shows a review whose answer was lost, after the server has refused the retry as a second review', async () => {
  const { server, store, message } = await write();
  // With `lost`, the server stores the review but the app gets no answer, so to the app it looks
  // like a broken connection.
  server.fail(STORE, 'lost', 1);
  await press('ثبت نهایی نظر');
  await screen.findByRole('heading', { name: 'اشکال در اتصال به اینترنت' });
  await act(() => store.dispatch(callFailedHttpRequests()));
  // The retry is refused as a second review. The failure handler then loads the agent again, which
  // brings the stored review onto the profile.
  expect(message()).toMatch(/^شما قبلا/);
  await waitFor(() => expect(cards()[0].textContent).toContain('عالی'));
});

it('removes a review when the retry finds that the server has already deleted it', async () => {
  const session = await open(await signIn(2, { isFresh: true }));
  session.server.fail(/^DELETE/, 'lost', 1);
  await press('گزینه های نظر');
  await press('حذف نظر');
  await screen.findByRole('heading', { name: 'اشکال در اتصال به اینترنت' });
  await act(() => session.store.dispatch(callFailedHttpRequests()));
  await waitFor(() => expect(view(session).agent?.my_reviews).toEqual([]));
  // The review is gone as the user wished, so the retry must not leave an error message.
  expect(session.message()).toBeNull();
});

it('asks a guest to sign in first', async () => {
  const { screens } = await open(startSession());
  await press(ADD_REVIEW);
  await press('ورود یا ثبت نام');
  expect(screens()).toEqual(['Home']);
});

it('shows an edit on the page of the review and on all pages below it, and deletes it from there', async () => {
  const session = await open(await signIn(2, { isFresh: true }));
  await press(ALL);
  await screen.findByRole('heading', { name: 'نظرات و امتیازات' });
  await press(/^سارا رضایی/);
  // The profile and the list below show the same criterion in their averages. Ignoring hidden
  // pages makes sure that the title comes from the page on top.
  await screen.findByText('دانش حقوقی', { ignore: '[aria-hidden=true] *' });
  await waitFor(() => expect(view(session).isFetching).toBe(false));
  await press('گزینه های نظر');
  await press('ویرایش نظر');
  await press('ثبت و ادامه');
  await press('ثبت و ادامه');
  await userEvent.clear(screen.getByRole('textbox'));
  await userEvent.type(screen.getByRole('textbox'), 'بهتر شد');
  // Holds back the reload of the agent, so the new text on the three pages can't come from there
  // and must come from the update itself.
  const release = session.server.hold('GET /api/user/agent/2');
  await press('ثبت نهایی نظر');
  await press('متوجه شدم');
  // On its page, in the list below it, and on the profile below that.
  expect(screen.getAllByText('بهتر شد')).toHaveLength(3);
  release();

  await press('گزینه های نظر');
  await press('حذف نظر');
  // The page closes as soon as the deletion is sent, which leaves the list on top.
  expect(session.screens().at(-1)).toBe('AgentReviewList');
  await waitFor(() => expect(screen.queryByText('بهتر شد')).toBeNull());
});

it('keeps the changes of an earlier edit whose answer was lost', async () => {
  const { server, store } = await open(await signIn(2, { isFresh: true }));
  await press(/^سارا رضایی/);
  await screen.findByText('دانش حقوقی', { ignore: '[aria-hidden=true] *' });
  const rate = async (criterion: string) => {
    await press('گزینه های نظر');
    await press('ویرایش نظر');
    await press(`${criterion} 1 از ۵`, 'radio');
    await press('ثبت و ادامه');
    await press('ثبت و ادامه');
    await press('ثبت نهایی نظر');
  };

  // With `cut`, the server saves the first edit but its answer can't be read, so the app reports a
  // failure.
  server.fail(/^PUT/, 'cut', 1);
  await rate('شناخت محله');
  await press('متوجه شدم');
  await press('بستن');
  // After the failure the review is read again, so the page shows the rate of 1 before the second
  // edit begins.
  await screen.findByLabelText('1 از ۵');
  await rate('دانش حقوقی');
  await screen.findByText(THANKS);
  const { id } = store.getState().agent.view.review;
  // The second edit sends its change on top of the newest review from the server, so both rates
  // are 1. Sending the fields as they were before the first edit would have undone it.
  expect(server.state.reviews.get(id!)).toMatchObject({ rate_of_region_cognition: 1, rate_of_law_knowledge: 1 });
});

it('lets a manager delete a review about them, without being offered a second agency', async () => {
  const session = await signIn(8, { isFresh: true });
  await open(session, 4);
  await press('گزینه های نظر');
  expect(screen.queryByRole('button', { name: 'ویرایش نظر' })).toBeNull();
  await press('حذف نظر');
  // The deleted review is also in the agent inside the manager's own user record, so that record
  // must be loaded again too.
  await waitFor(() => expect(session.store.getState().auth.user?.agent?.reviews).toEqual([]));
  // The reload of the agent must not bring `manage_agencies`, on which the offer to add an agency
  // depends.
  await waitFor(() => expect(view(session).agent).not.toHaveProperty('manage_agencies'));
  expect(cards()).toEqual([]);
  expect(screen.queryByRole('button', { name: /افزودن/ })).toBeNull();
});

it("never lists one agent's reviews under the name of another", async () => {
  const session = await open(startSession());
  const { store, server } = session;
  await press(ALL);
  await waitFor(() => expect(view(session).reviews.data).toHaveLength(50));
  await screen.findByRole('heading', { name: 'نظرات و امتیازات' });

  act(() => void store.dispatch(createViewAgentProfileAction({ id: 1 })));
  await screen.findByText('کد مشاور: 1');
  // While this answer is held, the store has nothing but the first agent's reviews to offer, and
  // the list must stay empty rather than show them.
  const release = server.hold(/agent\/1\/review/);
  await press(ALL);
  await screen.findByRole('heading', { name: 'نظرات و امتیازات' });
  expect(cards()).toEqual([]);
  release();
  await waitFor(() => expect(cards()).toHaveLength(4));

  // Going back from the second profile also closes the list above it, so the first agent's list is
  // on top again. It starts empty, since the store now holds the other agent's reviews.
  act(() => void store.dispatch(createNavigationGoBack(store.getState().nav.routes[3].key)));
  expect(cards()).toEqual([]);
  await waitFor(() => expect(view(session).reviews.data[0]?.agent_id).toBe(2));
  expect(view(session).agent?.id).toBe(2);
});

it('offers a retry for a review that could not be loaded, and does not show the earlier one instead', async () => {
  const { server } = await open(startSession());
  await userEvent.click(cards()[0]);
  await screen.findByText('دانش حقوقی', { ignore: '[aria-hidden=true] *' });
  await press('بازگشت');
  // The first review loaded well and is still in the store when the second fails, so this shows
  // whether the old one is cleared.
  server.fail(/review\/\d+/, notJson, 1);
  await userEvent.click(cards()[1]);
  await press('متوجه شدم');
  // The earlier review must not stand in for the failed one. The retry then works from the ids
  // alone.
  expect(screen.queryByText('دانش حقوقی', { ignore: '[aria-hidden=true] *' })).toBeNull();
  await press('تلاش مجدد');
  await screen.findByText('دانش حقوقی', { ignore: '[aria-hidden=true] *' });
});

it('shows a review that is opened with an expired sign-in, since guests may read it', async () => {
  const { server } = await open(await signIn(2));
  // The refusal ends the sign-in, but the request is marked as public, so the review still loads
  // for a guest once the message is closed.
  server.fail(/^GET .*review\/\d+$/, refusal(401), 1);
  await userEvent.click(cards()[0]);
  await press('متوجه شدم');
  await screen.findByText('دانش حقوقی', { ignore: '[aria-hidden=true] *' });
});
