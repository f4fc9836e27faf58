/*
 * Renders the search box with a text and with an empty one, finds its button by the accessible
 * name of that state, and checks that a press reports null exactly once.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { SearchInput } from './SearchInput';

test.each([
  ['ونک', 'پاک کردن جستجو'],
  ['', 'جستجو'],
])('the icon of a box that holds %j reports no text', async (value, name) => {
  const onChange = vi.fn();
  render(<SearchInput value={value} onChange={onChange} />);
  await userEvent.click(screen.getByRole('button', { name }));
  expect(onChange).toHaveBeenCalledExactlyOnceWith(null);
});
