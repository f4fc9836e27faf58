/*
 * Tests that useDeck asks for a further page when the last card is in view, and only once the
 * package allows it.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { signIn } from '../../testing/session';
import { useDeck } from './useDeck';

afterEach(() => vi.unstubAllGlobals());

/**
 * Two cards, so index 1 is the last one, and the list names a second page.
 */
const list = { data: [{ id: 1 }, { id: 2 }], current_page: 1, next_page_url: '?page=2' };
const call = { question: { page: 1 }, isRunning: false, hasFailed: false };

test('the last card loads the next page only if the package of the user allows it', async () => {
  const { store } = await signIn(2);
  const load = vi.fn(() => () => {});
  const { result, rerender } = renderHook((mayLoadMore) => useDeck({ list, call, load, mayLoadMore }), {
    initialProps: false,
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => result.current.setActiveSlide(1));
  expect(load).not.toHaveBeenCalled();

  rerender(true);
  // Compares the whole record of calls, so a repeated request would fail too.
  expect(load.mock.calls).toEqual([[{ page: 2 }]]);
});
