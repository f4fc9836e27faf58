/*
 * Renders `Text.Normal` in a DOM and checks what reaches the browser: the font, the live region
 * and the text itself. Through it the tests also cover `textProps`, which makes the last two.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Text, type TextProps } from './SizedText';

test.each<[string, TextProps]>([
  ['a property', { fontWeight: 'bold' }],
  ['a style', { style: { fontWeight: 'bold' } }],
])('a text that %s makes bold uses the bold font, which has only the normal weight', (_, props) => {
  render(<Text.Normal {...props}>متن</Text.Normal>);
  // Both values matter: the bold family with a bold weight would fail too.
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

// The mark goes before the whole line, even if a digit precedes the Latin word, and each line is
// judged separately. The last case has a Persian comma but no Persian letter, so it stays as it
// is.
test.each([
  ['VIP فروش فوری.', '\u200FVIP فروش فوری.'],
  ['2 Sara Rezaei درخواست', '\u200F2 Sara Rezaei درخواست'],
  ['نمای شهر\nVIP', 'نمای شهر\n\u200FVIP'],
  ['Tajrish، Tehran', 'Tajrish، Tehran'],
])('%j runs from the right if it is Persian, whichever letter comes first', (text, drawn) => {
  const { container } = render(<Text.Normal>{text}</Text.Normal>);
  expect(container.textContent).toBe(drawn);
});
