import { clamp } from '../../core/clamp';
import type { PictureArea, PictureSize } from '../../platform/media/pictures';

/** How a picture lies under the frame that cuts it. */
export interface Placement {
  /** At 1 the picture just covers the frame. */
  zoom: number;
  /** The distance of its middle from that of the frame, in points of the screen. */
  x: number;
  y: number;
}

export const centred: Placement = { zoom: 1, x: 0, y: 0 };
export const MAX_ZOOM = 4;

/** Points of the screen for one pixel of the picture. */
export const scaleOf = (zoom: number, picture: PictureSize, frame: PictureSize) =>
  zoom * Math.max(frame.width / picture.width, frame.height / picture.height);

/** The nearest placement that leaves no part of the frame empty. */
export function settle({ zoom, x, y }: Placement, picture: PictureSize, frame: PictureSize): Placement {
  const settled = clamp(1, zoom, MAX_ZOOM);
  const scale = scaleOf(settled, picture, frame);
  const reachX = Math.max(0, (picture.width * scale - frame.width) / 2);
  const reachY = Math.max(0, (picture.height * scale - frame.height) / 2);
  return { zoom: settled, x: clamp(-reachX, x, reachX), y: clamp(-reachY, y, reachY) };
}

/** Zooms without moving the part of the picture that is in the middle of the frame. */
export const zoomed = ({ zoom, x, y }: Placement, factor: number): Placement => {
  const next = clamp(1, zoom * factor, MAX_ZOOM);
  return { zoom: next, x: (x * next) / zoom, y: (y * next) / zoom };
};

/** What the frame shows, in whole pixels of the picture. */
export function areaInFrame({ zoom, x, y }: Placement, picture: PictureSize, frame: PictureSize): PictureArea {
  const scale = scaleOf(zoom, picture, frame);
  const width = clamp(1, Math.round(frame.width / scale), picture.width);
  const height = clamp(1, Math.round(frame.height / scale), picture.height);
  return {
    width,
    height,
    x: clamp(0, Math.round((picture.width - width) / 2 - x / scale), picture.width - width),
    y: clamp(0, Math.round((picture.height - height) / 2 - y / scale), picture.height - height),
  };
}
