/*
 * Tries both ways of waiting, the testing library's search and `eventually`, on a component whose
 * text changes late.
 */
import { render, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { eventually } from './eventually';

/** Much longer than it takes to notice that the app is idle. */
const LATE = 3000;

function Late() {
  const [text, setText] = useState('soon');
  useEffect(() => {
    // These 3000 ms outlast the 20 idle checks of 50 ms, so 'there' is found only if the pending
    // timer counts as work.
    setTimeout(setText, LATE, 'there');
  }, []);
  return <Text>{text}</Text>;
}

const has = (text: string) => eventually(() => expect(document.body.textContent).toContain(text));

test.each([
  ['a search', (text: string) => screen.findByText(text)],
  ['a check', has],
])(
  '%s waits while a timer is pending, and fails soon when nothing is',
  async (_, find) => {
    render(<Late />);
    await find('there');
    await expect(find('never')).rejects.toThrow('never');
  },
  30_000,
);
