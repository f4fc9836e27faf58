/*
 * Opens a page with a record that it can't render, then fetches the record again and expects the
 * page in place of the error text. The store, the navigator and the recovery logic are real; only
 * the surroundings are mocked.
 */
import { act, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { createNavigate } from '../core/navigation/actions';
import { somethingFailed } from '../core/store/message';
import { showUserRequest } from '../request/profile/requests';
import { renderWithStore } from '../testing/screens';
import { signIn } from '../testing/session';
import { RootNavigatorComponent } from './navigation/RootNavigatorComponent';

// `Home` lies below the tested page in the stack, and its tabs play no part here.
vi.mock('./navigation/HomeTabs', () => ({ HomeTabs: () => null }));
vi.mock('./push');
vi.mock('../platform/map/Map', () => ({ MapView: () => null }));

it('a page that failed to render shows its record when a valid copy has arrived', async () => {
  // React also logs errors that a boundary catches, which would fill the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { store, server } = await signIn(2);
  // The null estate type is what breaks the page. The answer is planned for one request, so the
  // second fetch gets the valid record.
  server.fail('GET /api/request/1', { body: { id: 1, type: 'RENT', estate_types: [null] } }, 1);
  store.dispatch(createNavigate('RequestProfile'));
  await store.dispatch(showUserRequest(1));
  renderWithStore(store, <RootNavigatorComponent />);
  await screen.findByText(somethingFailed);

  await act(() => store.dispatch(showUserRequest(1)));
  await screen.findByText('محله های درخواستی');
  expect(screen.queryByText(somethingFailed)).toBeNull();
});
