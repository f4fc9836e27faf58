import sharp from 'sharp';
import { expect, test } from 'vitest';
import { onWhite } from './onWhite';

const png = (pixels: number[], channels: 3 | 4) =>
  sharp(Buffer.from(pixels), { raw: { width: 1, height: pixels.length / channels, channels } })
    .png()
    .toBuffer()
    .then((file) => new Uint8Array(file));

test('transparent pixels become white, and half-transparent ones pale', async () => {
  const file = onWhite(await png([0, 0, 0, 0, 255, 0, 0, 51, 10, 20, 30, 255], 4));
  // Rows from the bottom up, pixels as blue, green and red, and a byte of padding after each row.
  expect([...file.subarray(54)]).toEqual([30, 20, 10, 0, 204, 204, 255, 0, 255, 255, 255, 0]);
});

test('an opaque picture is not decoded', async () => {
  const opaque = await png([10, 20, 30], 3);
  expect(onWhite(opaque)).toBe(opaque);
});
