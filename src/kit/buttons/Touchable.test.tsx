/*
 * Checks which presses Touchable passes on to `onPress` and which it drops as stray second taps.
 * The small components below swap or remove buttons between taps, as a page change does, and the
 * cases vary the place, the time and the button of the next tap. What is remembered of a tap
 * outlives the button that took it, so the order of the tests and their times matter.
 */
import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { Touchable } from './Touchable';

interface PagesProps {
  /** Where the other button is: on the page that the first one opens, on the one that it goes back to, or beside it. */
  other?: 'next page' | 'page before' | 'beside';
  /**
   * Belongs to the other button. A press on the first one doesn't reach it, so the counts below
   * are of second taps.
   */
  onPress: () => void;
}

function Pages({ other = 'next page', onPress }: PagesProps) {
  // Once true, the first button is gone. With 'beside' it stays false, so both buttons remain.
  const [isLeft, setLeft] = useState(false);
  return (
    <>
      {!isLeft && (
        <Touchable onPress={() => setLeft(other !== 'beside')}>
          <Text>first</Text>
        </Touchable>
      )}
      {(isLeft || other !== 'next page') && (
        <Touchable onPress={onPress}>
          <Text>other</Text>
        </Touchable>
      )}
    </>
  );
}

// Has to stay the first test: it makes the first press since the app has started.
it('counts a press that comes within half a second of the start', () => {
  // No tap came before this one. If the last tap were taken to be at time 0, a press this early
  // would seem to follow it closely.
  const onPress = vi.fn();
  render(<Touchable onPress={onPress} />);
  fireEvent.click(screen.getByRole('button'), { detail: 2 });
  expect(onPress).toHaveBeenCalledTimes(1);
});

it.each([
  ['on the page that the first one opens is ignored', 'next page', 105, 0],
  ['on the page that comes back is ignored', 'page before', 105, 0],
  ['in another place of the page counts', 'next page', 200, 1],
  ['on the button beside it counts', 'beside', 150, 1],
  ['on a button that has moved under the finger is ignored', 'beside', 105, 0],
] as const)('a second tap %s', (_, other, clientX, presses) => {
  const onPress = vi.fn();
  render(<Pages other={other} onPress={onPress} />);
  // This tap lies at 100. A second one at 105 is near enough to be stray, while 150 and 200 are
  // other places.
  fireEvent.click(screen.getByText('first'), { detail: 1, clientX: 100 });
  fireEvent.click(screen.getByText('other'), { detail: 2, clientX });
  expect(onPress).toHaveBeenCalledTimes(presses);
});

it('counts quick presses by keyboard on two buttons', () => {
  const onPress = vi.fn();
  render(<Pages other="beside" onPress={onPress} />);
  for (const button of screen.getAllByRole('button')) {
    // Both clicks have the same time, but a `detail` of 0 marks them as made by keyboard. Their
    // place is then NaN, which is near nothing, so neither is dropped. The mock is on the second
    // button, hence one call.
    fireEvent(button, Object.assign(createEvent.click(button, { detail: 0 }), { timestamp: 500 }));
  }
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('counts only the first of several quick taps in one place', () => {
  const onPress = vi.fn();
  render(<Pages onPress={onPress} />);
  fireEvent.click(screen.getByText('first'), { detail: 1 });
  for (const detail of [2, 3]) fireEvent.click(screen.getByText('other'), { detail });
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('other'), { detail: 1 });
  expect(onPress).toHaveBeenCalledTimes(1);
});

it.each([
  [true, 1],
  [false, 2],
])('with ignoresDoubleTap %s, a double tap on one button presses it %i times', (ignoresDoubleTap, presses) => {
  const onPress = vi.fn();
  render(<Touchable ignoresDoubleTap={ignoresDoubleTap} onPress={onPress} />);
  for (const detail of [1, 2]) fireEvent.click(screen.getByRole('button'), { detail });
  expect(onPress).toHaveBeenCalledTimes(presses);
});

/** A row from which each press removes the first button, so that the next one comes to lie under the finger. */
function Row({ ignoresDoubleTap, onPress }: { ignoresDoubleTap?: boolean; onPress: () => void }) {
  const [first, setFirst] = useState(0);
  const press = () => {
    onPress();
    // A new key mounts a new Touchable, so the next tap meets another button in the same place.
    // With `ignoresDoubleTap` the same button stays.
    if (!ignoresDoubleTap) setFirst(first + 1);
  };
  return <Touchable key={first} ignoresDoubleTap={ignoresDoubleTap} onPress={press} />;
}

/**
 * Moves on by 10 seconds for each case, so that its first tap isn't taken for a second tap after
 * the case before.
 */
let start = 0;

// A dropped tap doesn't start a new wait. In the very quick taps, 200 is dropped for following 0,
// but 400 counts, since it is measured from 0 and not from 200. With `ignoresDoubleTap` the wait
// is longer: 350 is dropped and 700 counts.
it.each([
  ['a double tap', false, [0, 120], [0]],
  ['two double taps', false, [0, 120, 400, 520], [0, 400]],
  ['quick taps', false, [0, 350, 700, 1050], [0, 350, 700, 1050]],
  ['very quick taps', false, [0, 200, 400, 600, 800], [0, 400, 800]],
  ['a slow double tap on a button that sends', true, [0, 400], [0]],
  ['quick taps on a button that sends', true, [0, 350, 700, 1050, 1400], [0, 700, 1400]],
])('of %s, these count', (_, ignoresDoubleTap, taps, counted) => {
  start += 10_000;
  let now = 0;
  const presses: number[] = [];
  render(<Row ignoresDoubleTap={ignoresDoubleTap} onPress={() => presses.push(now)} />);
  // The loop assigns the outer `now`, which `onPress` reads, so `presses` holds the times of the
  // taps that counted.
  for (now of taps) {
    // Looked up anew for each tap, because a counted press may have replaced the element.
    const button = screen.getByRole('button');
    // A phone's touches have this time.
    fireEvent(button, Object.assign(createEvent.click(button, { detail: 1 }), { timestamp: start + now }));
  }
  expect(presses).toEqual(counted);
});
