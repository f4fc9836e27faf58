/*
 * Checks that a component loaded on demand fails alone, can be retried, and appears without a wait
 * once preloaded.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { loadable } from './loadable';

it('a screen whose code could not be loaded affects no other one, and can be loaded again', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Only the first call fails, so the screen can appear only if the retry calls `load` again.
  const load = vi
    .fn()
    .mockRejectedValueOnce(new Error('Failed to fetch'))
    .mockResolvedValue({ default: () => <Text>صفحه</Text> });
  const Screen = loadable(load);
  render(
    <>
      <Text>بقیه</Text>
      <Screen />
    </>,
  );
  const retry = await screen.findByRole('button', { name: 'تلاش مجدد' });
  expect(screen.getByText('بقیه')).toBeTruthy();
  await userEvent.click(retry);
  await screen.findByText('صفحه');
});

it('a preloaded screen is shown immediately', async () => {
  const Screen = loadable(async () => ({ default: () => <Text>پیشتر آمده</Text> }));
  await Screen.preload();
  render(<Screen />);
  // `getByText` doesn't wait as `findByText` does, so this fails if a loader is drawn first.
  screen.getByText('پیشتر آمده');
});
