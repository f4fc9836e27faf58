import { render, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { eventually } from './eventually';

/** Much longer than it takes to notice that nothing is on its way. */
const LATE = 3000;

function Late() {
  const [text, setText] = useState('soon');
  useEffect(() => {
    setTimeout(setText, LATE, 'there');
  }, []);
  return <Text>{text}</Text>;
}

const has = (text: string) => eventually(() => expect(document.body.textContent).toContain(text));

test.each([
  ['a search', (text: string) => screen.findByText(text)],
  ['a check', has],
])(
  '%s waits for what is on its way, and ends soon when nothing is',
  async (_, find) => {
    render(<Late />);
    await find('there');
    await expect(find('never')).rejects.toThrow('never');
  },
  30_000,
);
