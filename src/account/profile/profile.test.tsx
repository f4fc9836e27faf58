/*
 * Tests the profile form and the profile screen against a simulated server. `signIn` supplies a
 * store with a signed-in user, the server and a reader of the open screens; `openScreen` renders a
 * component on that store. The tests then type and save like a user, or dispatch what other
 * screens would, and check three places: the fields, the store and the navigation stack. Several
 * of them make the server fail on purpose, to show what survives a refused, lost or expired call.
 */
import { act, cleanup, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { viewAgent } from '../../agent/actions';
import { createViewAgentProfileAction } from '../../agent/requests';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { UPDATE_USER_PICTURE_SUCCESS, VERIFY_CHANGE_USER_EMAIL_SUCCESS } from '../../core/session/actionTypes';
import { refusal } from '../../testing/faults';
import { anyCall } from '../../testing/marketplace';
import { openScreen } from '../../testing/screens';
import { signIn } from '../../testing/session';
import { changePhoneNumberRequest, verifyChangePhoneNumberRequest } from '../credentials/requests';
import NormalUserUpdate from './NormalUserUpdate';
import ProfileComponent from './ProfileComponent';
import { destroyUserDisplayPictureAction } from './requests';

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
// The rendered screen has to go before the next test, or `screen` would find the fields of both.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

/**
 * Throws when there is no such field, so the screen must be rendered first. `save` waits for its
 * button instead.
 */
const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name });
const save = async () => userEvent.click(await screen.findByRole('button', { name: 'ثبت و ادامه' }));

/**
 * Clears the field first, because `type` appends to what is there.
 */
async function rename(name: string) {
  await userEvent.clear(field('نام'));
  await userEvent.type(field('نام'), name);
}

it('keeps what is typed when other fields of the user change, and when the server refuses it', async () => {
  const { store, server, screens } = await signIn(2);
  openScreen(store, 'NormalUserUpdate', <NormalUserUpdate />);
  await rename(' مینا');
  // Changes only the e-mail of the stored user. The form must show it without dropping the name
  // typed before, whose leading space the field has already left out.
  store.dispatch({ type: VERIFY_CHANGE_USER_EMAIL_SUCCESS, new_email: 'mina@varno.example' });
  expect(await screen.findByText('mina@varno.example')).toBeTruthy();
  expect(field('نام').value).toBe('مینا');

  // Refuses each call until `mend` is called. The failed save must open the global modal, keep the
  // text and leave the form on the stack, so that the same edit can be saved again below.
  const mend = server.fail(anyCall, refusal(500));
  await save();
  await waitFor(() => expect(store.getState().globalModal.isVisible).toBe(true));
  expect(field('نام').value).toBe('مینا');
  expect(screens()).toEqual(['Home', 'NormalUserUpdate']);

  mend();
  await save();
  await waitFor(() => expect(screens()).toEqual(['Home']));
  expect(store.getState().auth.user).toMatchObject({ first_name: 'مینا', surname: 'رضایی' });
});

// The first save reaches the server, but its answer is cut off, so the server has the new name
// while the store still has the old one. The second edit touches only the surname. It must not
// send the outdated first name along, which works because the request starts from the newest
// record of the server.
it('keeps the changes of an earlier edit whose answer was lost', async () => {
  const { store, server, message } = await signIn(2, { isFresh: true });
  const saved = server.state.accounts.get(store.getState().auth.user!.id)!;
  openScreen(store, 'NormalUserUpdate', <NormalUserUpdate />);
  await rename('مینا');
  server.fail(/^PUT/, 'cut', 1);
  await save();
  await waitFor(() => expect(message()).not.toBeNull());

  // Closing and opening again discards what was typed. Each step has its own `act`, so that the
  // closing is rendered before the form opens anew.
  act(() => {
    store.dispatch(createNavigationGoBack());
  });
  act(() => {
    store.dispatch(createNavigate('NormalUserUpdate'));
  });
  // The old name shows that the store never got the first answer. The surname is not cleared here,
  // so the typed text is added to it.
  expect(field('نام').value).toBe('سارا');
  await userEvent.type(field('نام خانوادگی'), ' فر');
  await save();
  await waitFor(() => expect(saved).toMatchObject({ first_name: 'مینا', surname: 'رضایی فر' }));
});

it('returns to the home tabs when the sign-in has expired', async () => {
  const { store, server, screens } = await signIn(2);
  openScreen(store, 'NormalUserUpdate', <NormalUserUpdate />);
  server.fail(anyCall, refusal(401));
  await save();
  await waitFor(() => expect(screens()).toEqual(['Home']));
  expect(store.getState().auth.user).toBeNull();
});

// The agent on show holds a copy of the user's data, so each change of the user has to reach that
// copy too: the name, the picture, its removal and the phone number.
it("shows an agent's changes of the user data on their own profile, but not on another agent's", async () => {
  const { store, server } = await signIn(6);
  const shown = () => store.getState().agent.view.agent;
  openScreen(store, 'NormalUserUpdate', <NormalUserUpdate />);
  await rename('مینا');
  await save();
  await waitFor(() => expect(shown()?.user?.first_name).toBe('مینا'));

  const userId = store.getState().auth.user?.id;
  const sent = { type: UPDATE_USER_PICTURE_SUCCESS, userId, data: { display_picture_path: 'new.jpg' } };
  store.dispatch(sent);
  expect(shown()?.user?.display_picture_path).toBe('new.jpg');
  // The removal fetches the user again afterwards, and the path becomes null only with that
  // answer, hence the `waitFor`.
  await store.dispatch(destroyUserDisplayPictureAction());
  await waitFor(() => expect(shown()?.user?.display_picture_path).toBeNull());

  const _phone_number = '09125555555';
  await store.dispatch(changePhoneNumberRequest({ new_phone_number: _phone_number }, false));
  // The first request must be finished before `lastCode` is read, because it is the one that makes
  // the server issue the code.
  await store.dispatch(verifyChangePhoneNumberRequest({ token: server.lastCode(), _phone_number }, null));
  expect(shown()?.user?.phone_number).toBe(_phone_number);

  // This agent belongs to user 900, while `sent` still names the signed-in user. The same action
  // must therefore leave the agent exactly as it was.
  const other = { id: 1, user: { id: 900, first_name: 'رضا', surname: 'نوری', display_picture_path: null } };
  store.dispatch(viewAgent(other));
  store.dispatch(sent);
  expect(shown()).toEqual(other);
});

it('keeps another agent on show while their page is open, and then puts the own one back', async () => {
  const { store } = await signIn(5);
  const ownId = store.getState().auth.user!.agent!.id;
  const shownId = () => store.getState().agent.view.agent?.id;
  openScreen(store, 'Home', <ProfileComponent ownAgentProfile={<Text>پروفایل مشاور</Text>} />);
  // Waits for the account's calls to end, so that the other agent is opened on a settled store.
  await waitFor(() => expect(store.getState().auth.isFetching).toBe(false));
  store.dispatch(createViewAgentProfileAction({ id: 1 }));
  await screen.findByText('پروفایل مشاور');
  expect(shownId()).toBe(1);
  store.dispatch(createNavigationGoBack());
  await waitFor(() => expect(shownId()).toBe(ownId));
});

// The params are put on the route before the form is rendered. With a target named, the form stays
// on the stack beneath the new screen instead of being closed.
it('opens the screen named in its params once the changes are saved', async () => {
  const { store, screens } = await signIn(4);
  store.dispatch(createNavigate('NormalUserUpdate', { navigateToName: 'CreateAgentForm' }));
  openScreen(store, 'NormalUserUpdate', <NormalUserUpdate />);
  await rename('مینا');
  await save();
  await waitFor(() => expect(screens()).toEqual(['Home', 'NormalUserUpdate', 'CreateAgentForm']));
});
