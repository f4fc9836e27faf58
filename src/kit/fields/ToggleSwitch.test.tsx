/*
 * Checks what becomes of a user's choice in each of the two switches when the parent renders
 * again, first with the same `isActive` and then with a new one.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { Switch } from './Switch';
import { ToggleSwitchComponent } from './ToggleSwitchComponent';

const isOn = () => screen.getByRole('switch').getAttribute('aria-checked') === 'true';

it.each([
  ['ToggleSwitchComponent keeps', ToggleSwitchComponent, true],
  ['Switch gives up', Switch, false],
])('%s the choice of the user when its parent renders it again with the same props', (_, Control, keeps) => {
  const onChange = vi.fn();
  const { rerender } = render(<Control isActive={false} onChange={onChange} />);
  fireEvent.click(screen.getByRole('switch'));
  expect(isOn()).toBe(true);
  expect(onChange.mock.calls).toEqual([[true]]);
  // The parent still says false, so `Switch` goes back to off while `ToggleSwitchComponent` stays
  // on.
  rerender(<Control isActive={false} onChange={onChange} />);
  expect(isOn()).toBe(keeps);
  rerender(<Control isActive onChange={onChange} />);
  expect(isOn()).toBe(true);
  // Only the press is reported; following the parent is not.
  expect(onChange).toHaveBeenCalledOnce();
});
