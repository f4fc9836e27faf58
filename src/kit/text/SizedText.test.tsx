import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Text, type TextProps } from './SizedText';

test.each<[string, TextProps]>([
  ['a property', { fontWeight: 'bold' }],
  ['a style', { style: { fontWeight: 'bold' } }],
])('a text that %s makes bold uses the bold font, which has only the normal weight', (_, props) => {
  render(<Text.Normal {...props}>متن</Text.Normal>);
  const { fontFamily, fontWeight } = getComputedStyle(screen.getByText('متن'));
  expect([fontFamily, fontWeight]).toEqual(['IRANSansMobileFaNum-Bold', 'normal']);
});

// For a browser the role is enough. Android needs this prop to read the text out.
test.each<[string, TextProps, string]>([
  ['an alert', { role: 'alert' }, 'assertive'],
  ['a status', { role: 'status' }, 'polite'],
  ['a text that changes', { 'aria-live': 'polite' }, 'polite'],
])('%s is a live region', (_, props, live) => {
  const { container } = render(<Text.Normal {...props}>متن</Text.Normal>);
  expect(container.firstElementChild?.getAttribute('aria-live')).toBe(live);
});
