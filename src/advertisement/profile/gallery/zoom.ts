import { clamp } from '../../../core/clamp';

export interface Size {
  width: number;
  height: number;
}
export interface Place {
  x: number;
  y: number;
}
/** How much larger than its frame a picture is, and how far its middle has moved. */
export interface Zoom extends Place {
  scale: number;
}

export const atRest: Zoom = { scale: 1, x: 0, y: 0 };
const LARGEST = 4;
const DOUBLE_TAP = 2.5;

/** Limits the movement, so that the picture always fills the frame. */
function keepInside({ scale, x, y }: Zoom, { width, height }: Size): Zoom {
  const reach = (length: number) => (length * (scale - 1)) / 2;
  return {
    scale,
    x: clamp(-reach(width), x, reach(width)),
    y: clamp(-reach(height), y, reach(height)),
  };
}

/** Zooms by `factor` and moves the point of the picture at `from`, the middle of the fingers, to `to`. */
export function zoomTo(zoom: Zoom, factor: number, from: Place, to: Place, frame: Size): Zoom {
  const scale = clamp(1, zoom.scale * factor, LARGEST);
  const grown = scale / zoom.scale;
  return keepInside({ scale, x: to.x - (from.x - zoom.x) * grown, y: to.y - (from.y - zoom.y) * grown }, frame);
}

/** Zooms in to the place that was tapped, or out again. */
export const zoomByTap = (zoom: Zoom, place: Place, frame: Size): Zoom =>
  zoom.scale > 1 ? atRest : zoomTo(zoom, DOUBLE_TAP, place, place, frame);
