/*
 * Checks how requests cope with answers that lack fields. In the first table, records with hardly
 * more than an id must be refused: the app shows the connection message and leaves the signed-in
 * user as it was. In the second, answers to saves that hold only the changed fields must be
 * accepted, and the rest of the record has to come from the store or from what was sent. Each test
 * signs in first, sets the answer afterwards and then dispatches the request without rendering a
 * screen.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { changeEmailRequest, changePhoneNumberRequest } from '../../account/credentials/requests';
import { requestChangeAgentVisiblity } from '../../account/options/requests';
import { forgotPasswordRequest } from '../../account/password/requests';
import { updateUserDataRequest } from '../../account/profile/requests';
import { fetchUserDataRequest } from '../../account/requests';
import { registerWithPhoneNumberRequest } from '../../account/signUp/requests';
import {
  sendLikedAdvertisementsFetchRequest,
  sendMyAdvertisementsFetchRequest,
} from '../../advertisement/lists/requests';
import { renewAdvertisementRequest, updateLadderedAtRequest } from '../../advertisement/manage/requests';
import { advertisementShowRequest } from '../../advertisement/requests';
import { sendAgentReviewsIndexRequest } from '../../agent/requests';
import { requestUpdateAgentReview } from '../../agent/reviews/requests';
import type { Thunk } from '../../core/store/store';
import { sendAgentFilterRequest } from '../../explore/agents/requests';
import { sendFilterRequest } from '../../explore/list/requests';
import { mapFilterRequest, requestRegionByPoint } from '../../explore/map/requests';
import { requestLoadRegions } from '../../explore/places/providers';
import { InterfaceDictionary } from '../../reference/dictionary';
import { updateRequestRegions } from '../../request/form/open';
import { requestStoreRequestAction, requestUpdateRequestAction } from '../../request/form/requests';
import { indexRequest, pauseRequest } from '../../request/list/requests';
import type { Reply } from '../../testing/faults';
import { anyCall } from '../../testing/marketplace';
import { type Session, signIn } from '../../testing/session';
import { AGENT, BUYER, OWNER } from './row';

const onlyId = { body: { id: 501 } };
const changes = { first_name: 'مینا', surname: 'رضایی', gender: null, date_of_birth: null };

beforeEach(() => {
  // Keeps what the app warns about such answers out of the test output.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

// The calls that the screens of serverFaults.test.tsx don't make.
it.each<[string, number, () => Thunk<unknown>, Reply]>([
  ['the user', BUYER, fetchUserDataRequest, 'bare'],
  ["an agent's visibility", AGENT, () => requestChangeAgentVisiblity(false), onlyId],
  ['a home', BUYER, () => advertisementShowRequest(501), 'bare'],
  ["the user's homes", OWNER, sendMyAdvertisementsFetchRequest, 'bare'],
  ['the liked homes', BUYER, sendLikedAdvertisementsFetchRequest, 'bare'],
  ['a move to the top', OWNER, () => updateLadderedAtRequest({ id: 501, laddered_at: null }), onlyId],
  ['a renewal', OWNER, () => renewAdvertisementRequest({ id: 501 }), onlyId],
  ["the search tab's list, its banners whole", BUYER, sendFilterRequest, 'bare'],
  ["the search tab's map", BUYER, mapFilterRequest, 'bare'],
  ["the search tab's agents", BUYER, sendAgentFilterRequest, 'bare'],
  ['places', BUYER, () => requestLoadRegions({ name: 'کرج', parentId: null, page: 1 }), { body: { results: [{}] } }],
])('%s: an answer whose records have only an id is reported as unreadable', async (_, account, call, reply) => {
  const { store, server, message, screens } = await signIn(account);
  const { user } = store.getState().auth;
  // Set only after the sign-in, whose own calls would otherwise get this reply too.
  server.fail(anyCall, reply);
  await store.dispatch(call());
  expect([message(), screens()]).toEqual([InterfaceDictionary.connection_error.fa, ['Home']]);
  // `toBe` compares identity, so replacing the user by an equal copy would fail as well.
  expect(store.getState().auth.user).toBe(user);
});

const phone_number = '09125555555';
const opens = (route: string) => (app: Session) => app.screens().at(-1) === route;
const userNow = ({ store }: Session) => store.getState().auth.user!;
const reviews = ({ store }: Session) => store.getState().agent.view.reviews.data;
const requests = ({ store }: Session) => store.getState().request.view.requests.data;
/**
 * The second thunk gets no id, so the first must run before it with the id. The promise is
 * returned so that the test can await the save.
 */
const updateRequest =
  (id: number): Thunk<Promise<unknown>> =>
  (dispatch) => {
    dispatch(updateRequestRegions(id));
    return dispatch(requestUpdateRequestAction());
  };

// In the first row the answer has only a surname, yet the first name has to be the new one, so it
// must come from the change that was sent. For a pause, `type` is looked at too: it isn't in the
// answer, so finding it shows that the record was merged and not replaced.
it.each<[string, Thunk<unknown>, object, (app: Session) => unknown]>([
  ['a new name', updateUserDataRequest(changes), { surname: 'رضایی' }, (app) => userNow(app).first_name === 'مینا'],
  ['a sign-up', registerWithPhoneNumberRequest({ ...changes, phone_number }), {}, opens('ValidationSignInSignUp')],
  ['a code for a new password', forgotPasswordRequest(phone_number, 'key'), {}, opens('ResetPassword')],
  ['a code for a new address', changeEmailRequest({ new_email: 'new@varno.example' }), {}, opens('VerifyUpdateEmail')],
  [
    'a code for a new number',
    changePhoneNumberRequest({ new_phone_number: phone_number }),
    {},
    opens('VerifyUpdatePhoneNumber'),
  ],
  [
    'a changed review',
    requestUpdateAgentReview(101, 1, {}),
    { id: 1, description: 'بهتر شد' },
    (app) => reviews(app).find(({ id }) => id === 1)?.description === 'بهتر شد',
  ],
  [
    'a pause',
    pauseRequest(1),
    { id: 1, paused_at: '2026-01-01 10:00:00' },
    (app) => requests(app).some(({ type, paused_at }) => type && paused_at === '2026-01-01 10:00:00'),
  ],
  ['a request', requestStoreRequestAction(), {}, (app) => requests(app).every(({ type }) => type)],
  ['a changed request', updateRequest(1), { id: 1 }, (app) => requests(app).every(({ type }) => type)],
])('%s counts as saved when the answer has only the changed fields', async (_, save, body, isSaved) => {
  const app = await signIn(BUYER);
  // The lists must be in the store before the save. Otherwise there would be no review to find,
  // and `every` would hold for an empty list of requests.
  await app.store.dispatch(sendAgentReviewsIndexRequest(101));
  await app.store.dispatch(indexRequest());
  const before = userNow(app);
  // GET calls aren't touched, so lists that are read again still come whole.
  app.server.fail(/^(POST|PUT)/, { body });
  await app.store.dispatch(save);
  expect([app.message(), isSaved(app)]).toEqual([null, true]);
  // Asking for a code for a new number must leave the user's present number in place, and no
  // partial answer may wipe the id or the balance.
  expect(userNow(app)).toMatchObject({ id: before.id, phone_number: before.phone_number, balance: before.balance });
});

it('shows the region of a point even if the answer lacks the centre of the region', async () => {
  const { store, server } = await signIn(BUYER);
  // The record has an id, a name and a type, but no coordinates.
  server.fail(/find-by-point$/, { body: [{ id: 7, name: 'ونک', type: 'REGION' }] });
  await store.dispatch(requestRegionByPoint());
  expect(store.getState().r.advertisement.regions[0].name).toBe('ونک');
});
