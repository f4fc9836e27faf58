/*
 * Checks that saving an edit merges it into the newest state of the request on the server instead
 * of overwriting it. Each test lists the requests, opens number 1 as a draft, changes the form,
 * and then alters the server's copy or disturbs a save before looking at what is stored. The
 * variable `stored` is the server's own object, so writing to it plays the part of another edit,
 * and reading it after a save shows the result. The order matters: a change made to `stored`
 * before the listing belongs to the draft's starting point, while one made after it is news to the
 * draft.
 */
import { expect, it } from 'vitest';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { successLogoutAction } from '../../core/session/signOut';
import { eventually } from '../../testing/eventually';
import { signIn, signInAs } from '../../testing/session';
import { indexRequest } from '../list/requests';
import * as form from './actions';
import { updateRequest, updateRequestRegions } from './open';
import { requestUpdateRequestAction } from './requests';

it('an edit of a request keeps the changes of an earlier one that is still being saved', async () => {
  const { store, server } = await signIn(2, { isFresh: true });
  await store.dispatch(indexRequest());
  store.dispatch(updateRequest(1));
  store.dispatch(form.changeDescription('نورگیر'));
  // The first save has to be still unanswered when the second edit opens. Otherwise the second
  // draft would start from a list that already holds the new description.
  const release = server.hold('PUT /api/request/1');
  const saving = store.dispatch(requestUpdateRequestAction());
  store.dispatch(createNavigationGoBack());
  // This draft is opened from the list while the description is unsaved, so it may still carry the
  // old text. Its save must send only the regions as a change.
  store.dispatch(updateRequestRegions(1));
  store.dispatch(form.changeSelectedRegions([812]));
  const savingRegions = store.dispatch(requestUpdateRequestAction());
  release();
  await Promise.all([saving, savingRegions]);
  expect(server.state.requests.get(1)).toMatchObject({ description: 'نورگیر', regions: [{ id: 812 }] });
});

it('an edit of a request keeps what another one has removed or added', async () => {
  const { store, server } = await signIn(2, { isFresh: true });
  const stored = server.state.requests.get(1)!;
  const titles = () => stored.properties.map(({ title }) => title).sort();
  expect(titles()).toEqual(['luxury_amenity_fireplace', 'special_amenity_parking']);
  stored.document_types = [{ id: 1, title: 'document_type_personal' }];
  await store.dispatch(indexRequest());
  store.dispatch(updateRequest(1));
  // The listed draft had the fireplace, so this choice means two changes: fireplace removed, sauna
  // added. Parking belongs to another group and is not touched.
  store.dispatch(form.propertyLists.properties_luxury_types.change(['luxury_amenity_sauna']));
  // Parking is gone and the sea view is new since the draft was opened. Applying the two changes
  // to this list drops the fireplace and adds the sauna, which leaves sauna and sea view.
  stored.properties = [
    { title: 'luxury_amenity_fireplace', category: 'LUXURY_TYPE' },
    { title: 'view_type_sea', category: 'VIEW_TYPE' },
  ];
  // The draft still holds document type 1 but never changed it, so the save must not bring it
  // back.
  stored.document_types = [];
  await store.dispatch(requestUpdateRequestAction());
  expect([titles(), stored.document_types]).toEqual([['luxury_amenity_sauna', 'view_type_sea'], []]);
});

it.each([
  ['between two others', '1,3', [1, 2, 3], '1,3', '1,2,3'],
  ['before the others', '2,3', [0, 2, 3], '2,3', '0,2,3'],
  ['after one that another edit has added', '2', [2, 3], '1,2,4', '1,2,3,4'],
])('a number of bedrooms that is added %s gets its place in the list', async (_, before, chosen, newest, saved) => {
  const { store, server } = await signIn(2, { isFresh: true });
  const stored = server.state.requests.get(1)!;
  // The set is stored as text with commas, while the form takes an array of numbers. In the last
  // row '2' becomes [2, 3], so the change is "add 3"; applied to the newest '1,2,4' it gives
  // '1,2,3,4', with 3 placed before 4 and not at the end.
  stored.number_of_bedrooms_set = before;
  await store.dispatch(indexRequest());
  store.dispatch(updateRequest(1));
  store.dispatch(form.changeNumberOfBedrooms(chosen));
  stored.number_of_bedrooms_set = newest;
  await store.dispatch(requestUpdateRequestAction());
  expect(stored.number_of_bedrooms_set).toBe(saved);
});

it('choosing one feature leaves those that another edit has chosen in the same group', async () => {
  const { store, server } = await signIn(2, { isFresh: true });
  const stored = server.state.requests.get(1)!;
  Object.assign(stored, { is_furnished: null, has_loan: null });
  await store.dispatch(indexRequest());
  store.dispatch(updateRequest(1));
  // The action takes the whole group as a list of names, so `has_loan` is absent from it. It was
  // not chosen in the draft before either, so its absence is no change and the newer `true` has to
  // stay.
  store.dispatch(form.changeSomeFeatures(['is_furnished']));
  stored.has_loan = true;
  await store.dispatch(requestUpdateRequestAction());
  expect(stored).toMatchObject({ is_furnished: true, has_loan: true });
});

it('a field that gets its old value back after a save without an answer gets it on the server too', async () => {
  const { store, server } = await signIn(2, { isFresh: true });
  const stored = server.state.requests.get(1)!;
  const description = stored.description!;
  await store.dispatch(indexRequest());
  store.dispatch(updateRequest(1));
  store.dispatch(form.changeDescription('نورگیر'));
  // With 'cut' the server stores the change but the app gets no usable answer, as the next check
  // of `stored` shows. The last argument limits this to one call, so the second save goes through.
  server.fail('PUT /api/request/1', 'cut', 1);
  await store.dispatch(requestUpdateRequestAction());
  expect(stored.description).toBe('نورگیر');
  // The draft now equals what was listed at the start. A comparison with that old state alone
  // would find nothing to send and leave the new text on the server.
  store.dispatch(form.changeDescription(description));
  await store.dispatch(requestUpdateRequestAction());
  expect(stored.description).toBe(description);
});

it('the next try after a save without an answer brings back no wish that was removed elsewhere', async () => {
  const { store, server } = await signIn(2, { isFresh: true });
  const stored = server.state.requests.get(1)!;
  await store.dispatch(indexRequest());
  store.dispatch(updateRequest(1));
  store.dispatch(
    form.propertyLists.properties_luxury_types.change(['luxury_amenity_fireplace', 'luxury_amenity_sauna']),
  );
  server.fail('PUT /api/request/1', 'cut', 1);
  await store.dispatch(requestUpdateRequestAction());
  // The fireplace was in the draft from the start and only the sauna was added. The second try
  // must therefore send the sauna again without treating the fireplace as an addition.
  stored.properties = stored.properties.filter(({ title }) => title !== 'luxury_amenity_fireplace');
  await store.dispatch(requestUpdateRequestAction());
  expect(stored.properties.map(({ title }) => title).sort()).toEqual([
    'luxury_amenity_sauna',
    'special_amenity_parking',
  ]);
});

it('a save that still waits for an earlier one at the sign-out is not sent as the next user', async () => {
  const session = await signIn(2, { isFresh: true });
  const { store, server, message } = session;
  await store.dispatch(indexRequest());
  store.dispatch(updateRequest(1));
  // A save first reads the request. Holding that read keeps the first save busy, so the second one
  // is still waiting for it when the user signs out.
  const release = server.hold('GET /api/request/1');
  const saves = [requestUpdateRequestAction(), requestUpdateRequestAction()].map((save) => store.dispatch(save));
  await eventually(() => expect(server.sent('/api/request/1')).toHaveLength(1));
  store.dispatch(successLogoutAction());
  // The same store and server go on with another account, so anything sent from here on would
  // carry the sign-in of user 3.
  await signInAs(3, session);
  release();
  await Promise.all(saves);
  // The one call is the read from before the sign-out. Neither save may add another, and the new
  // user sees no message about them.
  expect([server.sent('/api/request/1').length, message()]).toEqual([1, null]);
  // Saves that are given up must still clear the busy flag, or the form would stay blocked for the
  // next user.
  expect(store.getState().request.store.isFetching).toBe(false);
});
