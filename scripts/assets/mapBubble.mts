/**
 * Draws the map's price bubble, `src/platform/map/layers/bubble.png`, a pill with a pointer under it: `npm run bubble`.
 *
 * The map colours it and stretches it around a text, so its pixels hold distances to the pill's edge in place of
 * colours. The map draws a white border of 2 pixels outside that edge; the pointer lies within the border's distances
 * and so is white as well.
 */
import { writeFileSync } from 'node:fs';
import { crc32, deflateSync } from 'node:zlib';

const MARGIN = 8;
const BORDER = 2;
const PILL = { width: 52, height: 24 };
const POINTER = { width: 20, height: 10 };
const width = PILL.width + 2 * MARGIN;
const height = PILL.height + BORDER + POINTER.height + 2 * MARGIN;

function toPill(x: number, y: number): number {
  const radius = PILL.height / 2;
  const straight = PILL.width / 2 - radius;
  return Math.hypot(Math.max(0, Math.abs(x - width / 2) - straight), y - MARGIN - radius) - radius;
}

function toPointer(x: number, y: number): number {
  const fromTip = MARGIN + PILL.height + BORDER + POINTER.height - y;
  const side =
    (Math.abs(x - width / 2) * POINTER.height - (fromTip * POINTER.width) / 2) /
    Math.hypot(POINTER.height, POINTER.width / 2);
  return Math.max(side, fromTip - POINTER.height - BORDER);
}

/** The map's own scale for distances: 8 pixels from full to nothing, the edge at three quarters. */
const shade = (distance: number) => Math.round(255 * Math.min(1, Math.max(0, 0.75 - distance / 8)));

const rows = Buffer.alloc(height * (1 + width * 4), 255);
for (let y = 0; y < height; y++) {
  const row = y * (1 + width * 4);
  rows[row] = 0;
  for (let x = 0; x < width; x++) {
    const pointer = Math.max(1, toPointer(x + 0.5, y + 0.5) + BORDER);
    rows[row + 1 + x * 4 + 3] = shade(Math.min(toPill(x + 0.5, y + 0.5), pointer));
  }
}

function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length, 0);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}

const header = Buffer.alloc(13);
header.writeUInt32BE(width, 0);
header.writeUInt32BE(height, 4);
header.set([8, 6], 8); // 8 bits each of red, green, blue and alpha

writeFileSync(
  new URL('../../src/platform/map/layers/bubble.png', import.meta.url),
  Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]),
);
