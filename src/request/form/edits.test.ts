import { expect, it } from 'vitest';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { signIn } from '../../testing/session';
import { indexRequest } from '../list/requests';
import * as form from './actions';
import { updateRequest, updateRequestRegions } from './open';
import { requestUpdateRequestAction } from './requests';

it('an edit of a request keeps the changes of an earlier one that is still being saved', async () => {
  const { store, server } = await signIn(2, { isFresh: true });
  await store.dispatch(indexRequest());
  store.dispatch(updateRequest(1));
  store.dispatch(form.changeDescription('نورگیر'));
  const release = server.hold('PUT /api/request/1');
  const saving = store.dispatch(requestUpdateRequestAction());
  store.dispatch(createNavigationGoBack());
  store.dispatch(updateRequestRegions(1));
  store.dispatch(form.changeSelectedRegions([812]));
  const savingRegions = store.dispatch(requestUpdateRequestAction());
  release();
  await Promise.all([saving, savingRegions]);
  expect(server.state.requests.get(1)).toMatchObject({ description: 'نورگیر', regions: [{ id: 812 }] });
});

it('a field that gets its old value back after a save without an answer gets it on the server too', async () => {
  const { store, server } = await signIn(2, { isFresh: true });
  const stored = server.state.requests.get(1)!;
  const description = stored.description!;
  await store.dispatch(indexRequest());
  store.dispatch(updateRequest(1));
  store.dispatch(form.changeDescription('نورگیر'));
  server.fail('PUT /api/request/1', 'cut', 1);
  await store.dispatch(requestUpdateRequestAction());
  expect(stored.description).toBe('نورگیر');
  store.dispatch(form.changeDescription(description));
  await store.dispatch(requestUpdateRequestAction());
  expect(stored.description).toBe(description);
});
