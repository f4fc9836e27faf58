import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { loadable } from './loadable';

it('a screen that could not be fetched leaves the rest standing and is fetched again on request', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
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

it('a screen that was fetched ahead is there at once', async () => {
  const Screen = loadable(async () => ({ default: () => <Text>پیشتر آمده</Text> }));
  await Screen.preload();
  render(<Screen />);
  screen.getByText('پیشتر آمده');
});
