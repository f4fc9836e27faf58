import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { Touchable } from './Touchable';

/** A button that leads to a page with another one. */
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
  ['in the same place presses nothing', true, 105, 0],
  ['elsewhere is a press of its own', true, 200, 1],
  ['after a button that takes both presses what it meets', false, 105, 1],
])('a second tap %s', (_, ignoresDoubleTap, clientX, presses) => {
  const onPress = vi.fn();
  render(<Pages ignoresDoubleTap={ignoresDoubleTap} onPress={onPress} />);
  fireEvent.click(screen.getByText('first'), { detail: 1, clientX: 100 });
  fireEvent.click(screen.getByText('next'), { detail: 2, clientX });
  expect(onPress).toHaveBeenCalledTimes(presses);
});

it('of quick taps in one place only the first counts, until a pause', () => {
  const onPress = vi.fn();
  render(<Pages ignoresDoubleTap onPress={onPress} />);
  fireEvent.click(screen.getByText('first'), { detail: 1 });
  for (const detail of [2, 3]) fireEvent.click(screen.getByText('next'), { detail });
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('next'), { detail: 1 });
  expect(onPress).toHaveBeenCalledTimes(1);
});
