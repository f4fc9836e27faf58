import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { Touchable } from './Touchable';

/** A button that opens a page with another button. */
function Pages({ ignoresDoubleTap, onPress }: { ignoresDoubleTap: boolean; onPress: () => void }) {
  const [isLeft, setLeft] = useState(false);
  return isLeft ? (
    <Touchable key="next" onPress={onPress}>
      <Text>next</Text>
    </Touchable>
  ) : (
    <Touchable key="first" ignoresDoubleTap={ignoresDoubleTap} onPress={() => setLeft(true)}>
      <Text>first</Text>
    </Touchable>
  );
}

it.each([
  ['in the same place is ignored', true, 105, 0],
  ['in another place counts', true, 200, 1],
  ['counts after a button without ignoresDoubleTap', false, 105, 1],
])('a second tap %s', (_, ignoresDoubleTap, clientX, presses) => {
  const onPress = vi.fn();
  render(<Pages ignoresDoubleTap={ignoresDoubleTap} onPress={onPress} />);
  fireEvent.click(screen.getByText('first'), { detail: 1, clientX: 100 });
  fireEvent.click(screen.getByText('next'), { detail: 2, clientX });
  expect(onPress).toHaveBeenCalledTimes(presses);
});

it('counts only the first of several quick taps in one place', () => {
  const onPress = vi.fn();
  render(<Pages ignoresDoubleTap onPress={onPress} />);
  fireEvent.click(screen.getByText('first'), { detail: 1 });
  for (const detail of [2, 3]) fireEvent.click(screen.getByText('next'), { detail });
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('next'), { detail: 1 });
  expect(onPress).toHaveBeenCalledTimes(1);
});
