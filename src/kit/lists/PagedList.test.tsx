/*
 * Checks what `PagedList` shows in place of rows and after a failure, by rendering it into a DOM
 * and looking for its Persian texts.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { PagedList } from './PagedList';

const renderItem = ({ id }: { id: number }) => <Text>{`ملک ${id}`}</Text>;

// Each state is spread over the same empty list, so it overrides the default `isLoading={false}`.
test.each([
  ['waits', { isLoading: true }, 'بارگذاری'],
  ['failed', { hasFailed: true }, 'خطا در اتصال به سرور'],
  ['found nothing', {}, 'آگهی یافت نشد'],
])('an empty list that %s shows only that notice', (_, state, said) => {
  render(
    <PagedList
      page={{ data: [] }}
      renderItem={renderItem}
      isLoading={false}
      onLoadPage={vi.fn()}
      emptyText="آگهی یافت نشد"
      {...state}
    />,
  );
  // The loader is looked up by its accessible label, the other notices by their visible text.
  const notices = ['بارگذاری', 'خطا در اتصال به سرور', 'آگهی یافت نشد'].filter(
    (text) => screen.queryByText(text) ?? screen.queryByLabelText(new RegExp(text)),
  );
  // Comparing the whole array also proves that the other two notices are absent.
  expect(notices).toEqual([said]);
});

test('after a failure the rows stay, and the retry requests the page that failed', () => {
  const onLoadPage = vi.fn();
  const page = { data: [{ id: 7 }], current_page: '2', next_page_url: '?page=3' };
  render(<PagedList page={page} renderItem={renderItem} isLoading={false} hasFailed onLoadPage={onLoadPage} />);
  expect(screen.getByText('ملک 7')).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'تلاش مجدد' }));
  // Exactly one call, with the number 3, although `current_page` is the text '2'.
  expect(onLoadPage.mock.calls).toEqual([[3]]);
});
