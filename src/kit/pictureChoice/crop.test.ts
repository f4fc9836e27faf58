/*
 * Checks the cutting rules of `crop.ts` with one picture and one frame. The picture is twice as
 * wide as it is high and the frame is square, so at zoom 1 only sideways movement has room.
 */
import { describe, expect, it } from 'vitest';
import { areaInFrame, centred, MAX_ZOOM, settle, zoomed } from './crop';

const frame = { width: 300, height: 300 };
const wide = { width: 1200, height: 600 };

describe('cutting a picture', () => {
  it.each([
    ['the middle at first', centred, { x: 300, y: 0, width: 600, height: 600 }],
    ['the part to which the picture was moved', { zoom: 1, x: 150, y: 0 }, { x: 0, y: 0, width: 600, height: 600 }],
    ['a smaller part after zooming in', { zoom: 2, x: 0, y: -150 }, { x: 450, y: 300, width: 300, height: 300 }],
  ])('takes %s', (_, placement, area) => {
    expect(areaInFrame(placement, wide, frame)).toEqual(area);
  });

  it('never leaves a part of the frame empty', () => {
    // At zoom 1 the scale is 0.5, so 600 by 300 points are covered: x can reach 150, y nothing.
    expect(settle({ zoom: 0.2, x: 900, y: 40 }, wide, frame)).toEqual({ zoom: 1, x: 150, y: 0 });
    expect(settle({ zoom: 99, x: 0, y: 0 }, wide, frame).zoom).toBe(MAX_ZOOM);
  });

  it('keeps the middle of the picture in its place while zooming', () => {
    const before = { zoom: 1.5, x: 60, y: -30 };
    const middle = ({ x, y, width, height }: ReturnType<typeof areaInFrame>) => [x + width / 2, y + height / 2];
    // Both middles are 520, 340.
    expect(middle(areaInFrame(zoomed(before, 2), wide, frame))).toEqual(middle(areaInFrame(before, wide, frame)));
  });
});
