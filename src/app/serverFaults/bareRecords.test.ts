import { beforeEach, expect, it, vi } from 'vitest';
import { changeEmailRequest } from '../../account/credentials/requests';
import { requestChangeAgentVisiblity } from '../../account/options/requests';
import { updateUserDataRequest } from '../../account/profile/requests';
import { fetchUserDataRequest } from '../../account/requests';
import {
  sendLikedAdvertisementsFetchRequest,
  sendMyAdvertisementsFetchRequest,
} from '../../advertisement/lists/requests';
import { renewAdvertisementRequest, updateLadderedAtRequest } from '../../advertisement/manage/requests';
import { advertisementShowRequest } from '../../advertisement/requests';
import type { Thunk } from '../../core/store/store';
import { sendAgentFilterRequest } from '../../explore/agents/requests';
import { sendFilterRequest } from '../../explore/list/requests';
import { mapFilterRequest } from '../../explore/map/requests';
import { requestLoadRegions } from '../../explore/places/providers';
import { InterfaceDictionary } from '../../reference/dictionary';
import type { Reply } from '../../testing/faults';
import { anyCall } from '../../testing/marketplace';
import { signIn } from '../../testing/session';
import { AGENT, BUYER, OWNER } from './row';

const onlyId = { body: { id: 501 } };
const changes = { first_name: 'مینا', surname: 'رضایی', gender: null, date_of_birth: null };

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

// The calls that the screens of serverFaults.test.tsx don't make.
it.each<[string, number, () => Thunk<unknown>, Reply]>([
  ['the user', BUYER, fetchUserDataRequest, 'bare'],
  ['a change of the user', BUYER, () => updateUserDataRequest(changes), onlyId],
  ['a new e-mail address', BUYER, () => changeEmailRequest({ new_email: 'new@varno.example' }), onlyId],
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
])('%s: an answer whose records keep only their id is told as unreadable', async (_, account, call, reply) => {
  const { store, server, message, screens } = await signIn(account);
  const { user } = store.getState().auth;
  server.fail(anyCall, reply);
  await store.dispatch(call());
  expect([message(), screens()]).toEqual([InterfaceDictionary.connection_error.fa, ['Home']]);
  expect(store.getState().auth.user).toBe(user);
});
