/*
 * Runs the agent's form on its real screens and store against a test server, and compares the
 * requests sent, the screens on the stack and the records kept. Helpers sign a user in and bring
 * the form up, either empty for a user who isn't an agent or filled for one who is. The tests then
 * submit it while answers fail, are held back or arrive after the form has closed. The last ones
 * follow the choice of regions.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { callFailedHttpRequests } from '../../core/http/mainLayer';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { openDraft } from '../../core/navigation/drafts';
import { defaultRegion } from '../../reference/places/region';
import { notJson, refusal } from '../../testing/faults';
import { press, renderStack } from '../../testing/screens';
import { type Session, signIn } from '../../testing/session';
import { createViewAgentProfileAction } from '../requests';
import { createSetSelectedRegionsMaster } from './actions';
import { AgentFormDictionary as texts } from './dictionary';

// Choosing a picture and the real map need a browser: a journey tests both.
vi.mock('../../kit/pictureChoice/ImageSourceDialogComponent', () => ({
  // The button exists only while the dialog is visible, so pressing it also proves that the box
  // has opened the dialog.
  ImageSourceDialogComponent: (props: { isVisible: boolean; onChooseImages: (picture: object) => void }) =>
    props.isVisible && (
      <button type="button" aria-label="عکس" onClick={() => props.onChooseImages({ path: 'a', mime: 'image/png' })} />
    ),
}));
vi.mock('../../platform/media/pictures', () => ({
  // The path of the chosen picture leads to no real file, so a plain text takes its place in the
  // upload.
  appendPicture: (form: FormData, part: string) => form.append(part, 'picture'),
}));
vi.mock('../../kit/regionPicker/SelectRegionFromMap', () => ({ SelectRegionFromMap: () => null }));

const CREATE = 'POST /api/user/agent';
/**
 * Keeps only the calls that write, and shortens them: "PUT /api/user/agent/7" becomes "PUT /N",
 * and the call that creates an agent becomes "POST " with its trailing space.
 */
const saves = ({ server }: Session) =>
  server
    .sent(/^(POST|PUT) \/api\/user\/agent/)
    .map(({ call }) => call.replace('/api/user/agent', '').replace(/\d+/, 'N'));
const biography = () => screen.findByRole<HTMLTextAreaElement>('textbox', { name: texts.about_me });

async function pick(box: string) {
  await press(box);
  await press('عکس');
}

/** A user who isn't an agent has filled in the form. The first `failingUploads` uploads fail. */
async function fillIn(failingUploads = 0) {
  const session = await signIn(3, { isFresh: true });
  session.server.fail(/upload/, refusal(500), failingUploads);
  // Uploads after the failing ones get an empty answer, which counts as a success.
  session.server.fail(/upload/, {});
  session.store.dispatch(createNavigate('CreateAgentForm'));
  renderStack(session.store);
  await userEvent.type(await biography(), 'سلام');
  // The regions go straight into the confirmed list, past the picker. Without one the form would
  // refuse to be sent.
  act(() => void session.store.dispatch(createSetSelectedRegionsMaster([defaultRegion])));
  return session;
}

/** An agent has opened the form from their own profile, which lies above the tabs. */
async function edit(account: number) {
  const session = await signIn(account, { isFresh: true });
  session.store.dispatch(createViewAgentProfileAction({ id: session.store.getState().auth.user!.agent!.id }));
  renderStack(session.store);
  await press('ویرایش');
  await press('ویرایش مشخصات شغلی');
  await biography();
  return session;
}

it('continues from the notice about the papers only by its button, and asks before the upgrade', async () => {
  const session = await fillIn();
  await press(texts.submit);
  await press('بستن پنجره');
  // Closing the notice must not count as reading it: the question about the upgrade may follow
  // only from its button.
  expect(screen.queryByText(texts.upgrade_question)).toBeNull();

  await press(texts.submit);
  await press('متوجه شدم');
  // The question is open now, and nothing may be sent before it is answered.
  expect(saves(session)).toEqual([]);
  await press('بله');
  await waitFor(() => expect(session.screens()).toEqual(['Home']));
  expect(saves(session)).toEqual(['POST ']);
  // The form has no field for is_visible, so true comes from the default in bodyOf.
  expect(session.store.getState().auth.user?.agent).toMatchObject({ biography: 'سلام', is_visible: true });
});

it.each([
  ['a 500', refusal(500)],
  ['a 422', refusal(422)],
  ['an answer that is no JSON', notJson],
])('keeps the form and what was typed after %s', async (_, reply) => {
  const { server, message, screens } = await fillIn();
  server.fail(CREATE, reply);
  await press(texts.submit);
  await press('متوجه شدم');
  await press('بله');
  await waitFor(() => expect(message()).not.toBeNull());
  expect(screens()).toEqual(['Home', 'CreateAgentForm']);
  expect(screen.getByDisplayValue('سلام')).toBeTruthy();
});

/**
 * With both papers chosen there is no notice to confirm, so the question about the upgrade follows
 * the submit directly.
 */
async function submitWithPapers() {
  await pick(texts.upload_id);
  await pick(texts.upload_agent_id);
  await press(texts.submit);
  await press('بله');
}

it('goes on with the stored agent after an upload has failed, although the user cannot be fetched', async () => {
  const session = await fillIn(1);
  const { server, screens } = session;
  // The failed fetch leaves the user's record without the new agent, so the id kept by agentStored
  // is all that tells the next try to update.
  server.fail('GET /api/user', refusal(500), 1);
  await submitWithPapers();
  await press('متوجه شدم');
  await press(texts.submit);
  await waitFor(() => expect(screens()).toEqual(['Home']));
  // The first two calls are the first try, which stops at the refused upload. The second try must
  // start with PUT, since another POST would make a second agent, and it uploads both papers.
  expect(saves(session)).toEqual([
    'POST ',
    'POST /N/upload/id-card',
    'PUT /N',
    'POST /N/upload/id-card',
    'POST /N/upload/agent-license-card',
  ]);
});

it('sends the rest, once, when a lost connection is back', async () => {
  const session = await fillIn();
  const { server, store, screens } = session;
  server.fail(CREATE, 'offline', 1);
  await submitWithPapers();
  await waitFor(() => expect(screens().at(-1)).toBe('NoInternet'));
  await act(() => store.dispatch(callFailedHttpRequests()));
  await waitFor(() => expect(screens()).toEqual(['Home']));
  // The first POST is the one that was lost, and the second is its repetition. The uploads need
  // the id from the answer, so they follow only the second one, once each.
  expect(saves(session)).toEqual(['POST ', 'POST ', 'POST /N/upload/id-card', 'POST /N/upload/agent-license-card']);
});

it('does not change the screen when the form was closed before the answer', async () => {
  const { server, store, screens } = await fillIn();
  // Holding the answer lets the form be closed while the request is still under way.
  const release = server.hold(CREATE);
  await submitWithPapers();
  act(() => {
    store.dispatch(createNavigationGoBack());
    store.dispatch(createNavigate('UserOptions'));
  });
  release();
  // The user's record is fetched even though the form is gone. Only the way home depends on the
  // draft being on top.
  await waitFor(() => expect(store.getState().auth.user?.is_agent).toBe(true));
  expect(screens()).toEqual(['Home', 'UserOptions']);
});

it('uploads only the picture that is new, and keeps both numbers of an agent', async () => {
  const session = await edit(6);
  const { phone_numbers, regions } = session.store.getState().auth.user!.agent!;
  session.server.fail(/upload/, {});
  await pick(texts.upload_agent_id);
  await press(texts.submit);
  await waitFor(() => expect(session.screens()).toEqual(['Home']));
  // The picture of the other paper came from the stored agent and wasn't chosen anew, so it isn't
  // uploaded again.
  expect(saves(session)).toEqual(['PUT /N', 'POST /N/upload/agent-license-card']);
  // The form shows only the first number. With a single stored number the next check couldn't
  // reveal that the others were lost.
  expect(phone_numbers).toHaveLength(2);
  expect(session.store.getState().auth.user?.agent).toMatchObject({ phone_numbers, regions });
});

it('keeps the changes of an earlier edit that is still being saved', async () => {
  const { store, server } = await signIn(5, { isFresh: true });
  const saved = server.state.agents.get(1)!;
  const { regions } = saved;
  const open = () => {
    store.dispatch(openDraft('CreateAgentForm'));
    // Opening the draft this way skips the step that fills the confirmed regions, so they are set
    // by hand.
    store.dispatch(createSetSelectedRegionsMaster(store.getState().auth.user!.agent!.regions));
  };
  open();
  renderStack(store);
  // Only the first PUT is held, so the second edit begins while the user's record in the store
  // still has the old biography.
  const release = server.hold(/^PUT/, 1);
  await userEvent.type(await biography(), ' سلام');
  await press(texts.submit);
  act(() => {
    store.dispatch(createNavigationGoBack());
    open();
  });
  await userEvent.type(await screen.findByRole('textbox', { name: /تلفن/ }), '09351112233');
  await press(texts.submit);
  release();
  await waitFor(() => expect(saved.phone_numbers).toMatchObject([{ phone_number: '09351112233' }]));
  // The second save sends only its own edit over the newest record. A body built from the values
  // that its form opened with would have put the old biography back.
  expect(saved).toMatchObject({ biography: expect.stringMatching(/ سلام$/), regions });
});

it('takes regions up to the limit by confirming, and none by going back', async () => {
  const { store, screens } = await edit(5);
  const [first] = store.getState().auth.user!.agent!.regions;
  const chosen = () => store.getState().agent.create.selectedRegionsMaster.map(({ name }) => name);
  const before = chosen();
  // This mark must still be in the field at the end, which shows that a visit to the picker
  // doesn't reset the form.
  await userEvent.type(await biography(), '!');
  const addOne = async () => {
    await press(new RegExp(texts.select_regions));
    await press('جستجو در لیست', 'tab');
    await userEvent.click((await screen.findAllByRole('checkbox', { checked: false }))[0]);
  };

  await addOne();
  // The agent already has two regions, so a third goes over the limit of 2.
  await screen.findByRole('button', { name: 'حداکثر 2 محله را می توانید انتخاب کنید' });
  await press('بازگشت');
  expect(chosen()).toEqual(before);

  // The picker starts again from the two confirmed regions, not from the three that were dropped.
  // Adding one and removing the first gives 2 + 1 - 1 = 2, which may be confirmed.
  await addOne();
  await press(new RegExp(`${first.name}.*تهران`), 'checkbox');
  await press('ثبت و ادامه');
  expect(screens()).toEqual(['Home', 'AgentProfile', 'CreateAgentForm']);
  expect(chosen()).toHaveLength(2);
  expect(chosen()).not.toContain(first.name);
  expect((await biography()).value).toMatch(/!$/);
});

it('opens the regions at the city that was chosen', async () => {
  const { store, screens } = await signIn(3);
  store.dispatch(createNavigate('CreateAgentSelectCity'));
  renderStack(store);
  await press('مشهد');
  expect(screens().at(-1)).toBe('SelectRegionsTab');
  // The coordinates begin with the longitude. A precision of 0 digits accepts a difference of less
  // than 0.5 degrees.
  expect(store.getState().public.map_center_point.coordinates[0]).toBeCloseTo(59.6, 0);
});
