/*
 * Checks the arithmetic of zooming on a frame of 400 by 800, with places measured from its middle.
 */
import { expect, it } from 'vitest';
import { atRest, zoomByTap, zoomTo } from './zoom';

const frame = { width: 400, height: 800 };
const middle = { x: 0, y: 0 };

it('a picture is zoomed around the fingers, and moves with them', () => {
  const finger = { x: 50, y: -100 };
  // The scale doubles, so x becomes 50 - (50 - 0) * 2 = -50, well within the reach of 400 * (2 -
  // 1) / 2 = 200.
  expect(zoomTo(atRest, 2, finger, finger, frame)).toEqual({ scale: 2, x: -50, y: 100 });
  expect(zoomTo({ scale: 2, x: 0, y: 0 }, 1, middle, finger, frame)).toEqual({ scale: 2, x: 50, y: -100 });
});

it('a picture never leaves a gap at an edge, nor shrinks below its frame', () => {
  expect(zoomTo({ scale: 2, x: 0, y: 0 }, 1, middle, { x: 900, y: 900 }, frame)).toEqual({ scale: 2, x: 200, y: 400 });
  // 2 * 0.1 is raised to 1, where the reach is 0 and the movement is lost.
  expect(zoomTo({ scale: 2, x: 200, y: 400 }, 0.1, middle, middle, frame)).toEqual(atRest);
});

it('two taps zoom in, two more out', () => {
  const near = zoomByTap(atRest, middle, frame);
  expect(near.scale).toBeGreaterThan(1);
  expect(zoomByTap(near, middle, frame)).toEqual(atRest);
});
