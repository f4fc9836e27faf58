/** Of a bubble's picture: its width, and how many lines of text its height is made for. */
export interface BubbleSize {
  width: number;
  lines: number;
}

export const BUBBLE_TEXT = 12;
export const LINE_HEIGHT = 1.2 * BUBBLE_TEXT;
/** From the text to the picture's edges: above, right, below and left. */
export const BUBBLE_PADDING: [number, number, number, number] = [13, 23, 25, 23];

/** The average in the map's font, over prices and the names of places. */
const LETTER_WIDTH = 5.2;

const widths = [68, 82, 98, 118, 142];
export const bubbleSizes: BubbleSize[] = [1, 2].flatMap((lines) => widths.map((width) => ({ width, lines })));

export const bubbleName = ({ width, lines }: BubbleSize) => `bubble-${lines}-${width}`;

/**
 * The picture that has to stretch least around a text. Android stretches all of a picture, its corners and its pointer
 * too: it cannot be told to leave them alone, as the browser is.
 */
export function bubbleFor(text: string): BubbleSize {
  const lines = text.split('\n');
  const [, right, , left] = BUBBLE_PADDING;
  const wanted = left + LETTER_WIDTH * Math.max(...lines.map((line) => line.length)) + right;
  const width = widths.reduce((best, next) => (Math.abs(next - wanted) < Math.abs(best - wanted) ? next : best));
  return { width, lines: Math.min(lines.length, 2) };
}

/** The browser's one picture, from which all its bubbles are stretched. */
export const BUBBLE = 'bubble';
/** Only the straight parts stretch, beside the pointer and between the round corners. */
export const BUBBLE_STRETCH: Record<'stretchX' | 'stretchY', [number, number][]> = {
  stretchX: [
    [20, 23],
    [45, 48],
  ],
  stretchY: [[19, 21]],
};
