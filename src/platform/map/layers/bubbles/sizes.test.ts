/*
 * Compares the bubble chosen from an estimated text width with the width that was measured.
 */
import { expect, test } from 'vitest';
import { BUBBLE_PADDING, bubbleFor } from './sizes';

// The widths were measured in the map's font.
test.each([
  ['قم', 13, 1],
  ['5 میلیارد', 41, 1],
  ['850 میلیون', 55, 1],
  ['مشارکت در ساخت', 87, 1],
  ['کهگیلویه و بویر احمد', 98, 1],
  ['رهن 500 میلیون\nاجاره 0', 77, 2],
  ['رهن 1 میلیارد\nاجاره 12 میلیون', 72, 2],
])('the bubble of %j has room for its lines, and is stretched by less than a sixth', (text, textWidth, lines) => {
  const bubble = bubbleFor(text);
  const [, right, , left] = BUBBLE_PADDING;
  expect(bubble.lines).toBe(lines);
  // For the first text, 23 + 13 + 23 = 59 in a picture of 68 is about 13% off, under the limit of
  // 16.7%.
  expect(Math.abs((left + textWidth + right) / bubble.width - 1)).toBeLessThan(1 / 6);
});
