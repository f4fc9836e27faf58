/**
 * Draws the map's bubbles, each a pill with a pointer under it, into `src/platform/map/layers/bubbles`:
 * `npm run bubble`.
 *
 * The map colours one and stretches it around a text, so its pixels hold distances to the pill's edge in place of
 * colours. The map draws a white border of 2 pixels outside that edge; the pointer lies within the border's distances
 * and so is white as well.
 */
import { writeFileSync } from 'node:fs';
import { crc32, deflateSync } from 'node:zlib';
import { type BubbleSize, bubbleName, bubbleSizes, LINE_HEIGHT } from '../../src/platform/map/layers/bubbles/sizes';

const MARGIN = 8;
const BORDER = 2;
const RADIUS = 12;
const POINTER = { width: 20, height: 10 };

/** `x` counts from the pill's middle, `y` from its upper edge. */
function toPill(x: number, y: number, pill: { width: number; height: number }): number {
  const across = Math.abs(x) - (pill.width / 2 - RADIUS);
  const down = Math.abs(y - pill.height / 2) - (pill.height / 2 - RADIUS);
  return Math.hypot(Math.max(0, across), Math.max(0, down)) - RADIUS;
}

/** `x` counts from the pill's middle, `y` from its lower edge. */
function toPointer(x: number, y: number): number {
  const fromTip = BORDER + POINTER.height - y;
  const side =
    (Math.abs(x) * POINTER.height - (fromTip * POINTER.width) / 2) / Math.hypot(POINTER.height, POINTER.width / 2);
  return Math.max(side, fromTip - POINTER.height - BORDER);
}

/** The map's own scale for distances: 8 pixels from full to nothing, the edge at three quarters. */
const shade = (distance: number) => Math.round(255 * Math.min(1, Math.max(0, 0.75 - distance / 8)));

function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length, 0);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}

function draw({ width, lines }: BubbleSize): Buffer {
  const pill = { width: width - 2 * MARGIN, height: 2 * RADIUS + Math.round((lines - 1) * LINE_HEIGHT) };
  const height = pill.height + BORDER + POINTER.height + 2 * MARGIN;

  const rows = Buffer.alloc(height * (1 + width * 4), 255);
  for (let row = 0; row < height; row++) {
    const start = row * (1 + width * 4);
    rows[start] = 0;
    for (let column = 0; column < width; column++) {
      const [x, y] = [column + 0.5 - width / 2, row + 0.5 - MARGIN];
      const pointer = Math.max(1, toPointer(x, y - pill.height) + BORDER);
      rows[start + 1 + column * 4 + 3] = shade(Math.min(toPill(x, y, pill), pointer));
    }
  }

  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 6], 8); // 8 bits each of red, green, blue and alpha

  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

for (const size of bubbleSizes) {
  writeFileSync(new URL(`../../src/platform/map/layers/bubbles/${bubbleName(size)}.png`, import.meta.url), draw(size));
}
