import { render } from '@testing-library/react';
import type { ReactElement } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { MapShape, ShapeLayerProps } from '../../platform/map/types';
import { images } from '../pictures/images';
import { DrawingOverlayComponent, Polygon } from './Polygon';
import { pinImages, pinName, pinPicture } from './pins';

/**
 * Stays undefined when an overlay returns null, since the layer is then never rendered.
 */
let drawn: MapShape['kind'];
// Vitest moves this call above the imports. The factory may still mention `drawn`, because it is
// assigned only when the layer renders.
vi.mock('../../platform/map/layers/ShapeLayer', () => ({
  ShapeLayer: ({ shapes }: ShapeLayerProps) => {
    drawn = shapes[0].kind;
    return null;
  },
}));
// Without this, a case that expects nothing would see the kind left by the case before it.
beforeEach(() => {
  drawn = undefined;
});

const points = (count: number) => Array.from({ length: count }, (_, at) => ({ latitude: 35 + at, longitude: 51 }));
const stroke = (count: number, isResponderGrant: boolean, isResponderRelease: boolean) => (
  <DrawingOverlayComponent drawCoordinates={points(count)} {...{ isResponderGrant, isResponderRelease }} />
);

// Two points make an area after a finished stroke but nothing in `Polygon`, which asks for three.
test.each<[string, ReactElement, MapShape['kind']]>([
  ['a finger that draws', stroke(5, true, false), 'line'],
  ['a finished stroke of two points', stroke(2, false, true), 'area'],
  ['a finished stroke without points', stroke(0, false, true), undefined],
  ['no stroke yet', stroke(5, false, false), undefined],
  ['three points', <Polygon key="3" drawCoordinates={points(3)} />, 'area'],
  ['two points', <Polygon key="2" drawCoordinates={points(2)} />, undefined],
  ['two points as a line', <Polygon key="l" drawCoordinates={points(2)} isPolyline />, 'line'],
])('%s', (_, overlay, kind) => {
  render(overlay);
  expect(drawn).toBe(kind);
});

test('a pin depends on type, status and mode, and a layer finds the same picture by its name', () => {
  const { pin } = images.map;
  const seen = { type: 'rent', isSpecial: true, mode: 'seen' } as const;
  expect(pinPicture(seen)).toBe(pin.rent.special.seen);
  expect(pinImages[pinName(seen)]).toBe(pin.rent.special.seen);
  expect(pinPicture({ type: 'presale' })).toBe(pin.sale.basic.normal);
  expect(pinPicture({ type: 'construction-contribution' })).toBe(pin.constructionContribution.basic.normal);
  expect(pinPicture({ type: 'investment_advice' })).toBeDefined();
});
