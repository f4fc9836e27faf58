/** The width of a bubble's picture, and the number of text lines for which it is high enough. */
export interface BubbleSize {
  width: number;
  lines: number;
}

export const BUBBLE_TEXT = 12;
export const LINE_HEIGHT = 1.2 * BUBBLE_TEXT;
/** The distance from the text to the picture's edges: above, right, below and left. */
export const BUBBLE_PADDING: [number, number, number, number] = [13, 23, 25, 23];

/** The average width of a letter in the map's font, in prices and names of places. */
const LETTER_WIDTH = 5.2;

const widths = [68, 82, 98, 118, 142];
export const bubbleSizes: BubbleSize[] = [1, 2].flatMap((lines) => widths.map((width) => ({ width, lines })));

export const bubbleName = ({ width, lines }: BubbleSize) => `bubble-${lines}-${width}`;

/**
 * The picture that has to be stretched least for a text. Android always stretches the whole picture, with its corners
 * and its pointer. Only the browser's map can leave these out.
 */
export function bubbleFor(text: string): BubbleSize {
  const lines = text.split('\n');
  const [, right, , left] = BUBBLE_PADDING;
  const wanted = left + LETTER_WIDTH * Math.max(...lines.map((line) => line.length)) + right;
  const width = widths.reduce((best, next) => (Math.abs(next - wanted) < Math.abs(best - wanted) ? next : best));
  return { width, lines: Math.min(lines.length, 2) };
}

/** The name of the only picture that the browser needs for its bubbles. */
export const BUBBLE = 'bubble';
/** The parts that are stretched: the straight edges beside the pointer and between the round corners. */
export const BUBBLE_STRETCH: Record<'stretchX' | 'stretchY', [number, number][]> = {
  stretchX: [
    [20, 23],
    [45, 48],
  ],
  stretchY: [[19, 21]],
};
