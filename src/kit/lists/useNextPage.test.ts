// @vitest-environment jsdom
import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useNextPage } from './useNextPage';

const visible = 600;
const total = 4000;
/**
 * 100 points remain below this offset, well within the default limit of 0.8 * 600 = 480.
 */
const nearTheEnd = total - visible - 100;

/**
 * Renders the hook and gives it its first measures. `top` is still 0 and 3400 points remain, so
 * with these nothing is requested yet.
 */
function start(overrides = {}) {
  const onLoadPage = vi.fn();
  const first = {
    page: { data: [], current_page: '1', next_page_url: '?page=2' as string | null },
    isLoading: false,
    hasFailed: false,
    isEndRendered: () => true,
    onLoadPage,
    ...overrides,
  };
  const { result, rerender } = renderHook(useNextPage, { initialProps: first });
  const measure = (change: object) => result.current.measure(change);
  measure({ visible, total });
  // Merges into the first props, not the latest ones, so whatever an earlier change set is undone
  // unless it is passed again.
  const change = (next: object) => rerender({ ...first, ...next });
  return { measure, change, asked: () => onLoadPage.mock.calls.flat() };
}

test('a page is requested once, however often the list reports that it is at its end', () => {
  const { measure, change, asked } = start();
  expect(asked()).toEqual([]);
  measure({ top: nearTheEnd });
  measure({ top: nearTheEnd + 20 });
  change({ isLoading: true });
  measure({ top: nearTheEnd + 40 });
  expect(asked()).toEqual([2]);

  change({ page: { data: [], current_page: 2, next_page_url: '?page=3' } });
  // With 8000 points in all and `top` still at 3340, 4060 remain, so page 3 has to wait for more
  // scrolling.
  measure({ total: 2 * total });
  expect(asked()).toEqual([2]);
  measure({ top: nearTheEnd + total });
  expect(asked()).toEqual([2, 3]);
});

test('a page that failed is not requested again until the user retries', () => {
  const { measure, change, asked } = start();
  measure({ top: nearTheEnd });
  change({ isLoading: true });
  // This also sets `isLoading` back to false, which forgets the page asked for, so only
  // `hasFailed` holds back a second request.
  change({ hasFailed: true });
  measure({ top: nearTheEnd + 20 });
  expect(asked()).toEqual([2]);
});

test('the same page can be requested again after an answer, since the list may have been reloaded', () => {
  const { measure, change, asked } = start();
  measure({ top: nearTheEnd });
  change({ isLoading: true });
  change({ isLoading: false });
  measure({ top: nearTheEnd });
  expect(asked()).toEqual([2, 2]);
});

// In the last case 300 - 600 is below 0, so the page is requested although `top` is 0.
test.each([
  ['the last page', { page: { data: [], current_page: 3, next_page_url: null } }, { top: nearTheEnd }, []],
  ['rows still to be rendered', { isEndRendered: () => false }, { top: nearTheEnd }, []],
  ['rows that leave nothing to scroll', {}, { total: 300 }, [2]],
])('%s', (_, overrides, measures, expected) => {
  const { measure, asked } = start(overrides);
  measure(measures);
  expect(asked()).toEqual(expected);
});
