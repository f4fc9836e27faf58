/*
 * Builds SVG as plain strings: small helpers return one element or a run of elements, and a
 * drawing joins them and hands the result to frame. SVG paints in document order, so a piece
 * joined later covers the earlier ones. Extra attributes travel down through the helpers and end
 * up inside the element's tag.
 */
import type { Chance } from '../../chance';

/** A drawing is 800 wide; each of its functions returns a piece of SVG. */
export type Drawing = (chance: Chance) => string;

export const width = 800;
const height = 600;

const attributes = (more: Record<string, string | number>) =>
  Object.entries(more)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

type More = Record<string, string | number>;

export const rect = (x: number, y: number, w: number, h: number, fill: string, more: More = {}) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="${fill}"${attributes(more)}/>`;

export const round = (x: number, y: number, w: number, h: number, radius: number, fill: string, more: More = {}) =>
  rect(x, y, w, h, fill, { rx: radius, ...more });

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more: More = {}) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${attributes(more)}/>`;

export const circle = (x: number, y: number, radius: number, fill: string, more: More = {}) =>
  ellipse(x, y, radius, radius, fill, more);

export const path = (d: string, fill: string, more: More = {}) => `<path d="${d}" fill="${fill}"${attributes(more)}/>`;

/**
 * The extra attributes are spread last, so a caller can replace a default such as the round cap.
 */
export const line = (d: string, stroke: string, thickness: number, more: More = {}) =>
  path(d, 'none', { stroke, 'stroke-width': thickness, 'stroke-linecap': 'round', ...more });

/** A shape under things that stand on the floor. */
export const shadow = (x: number, y: number, rx: number, ry = 10) =>
  ellipse(x, y, rx, ry, '#1f2a37', { opacity: 0.13 });

export const repeat = (count: number, piece: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => piece(index)).join('');

/**
 * Shared by all drawings and never reset, so fades made by one running module get different ids.
 * With a repeated id on one page, url(#id) could pick up another fade's colours. Equal arguments
 * therefore give a different string on each call.
 */
let gradients = 0;

/** A fill that runs from one colour at the top to another at the bottom. */
export function fade(x: number, y: number, w: number, h: number, top: string, bottom: string) {
  gradients += 1;
  const id = `g${gradients}`;
  return (
    `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/>` +
    `<stop offset="1" stop-color="${bottom}"/></linearGradient>${rect(x, y, w, h, `url(#${id})`)}`
  );
}

export const frame = (content: string, tall = height) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${tall}" viewBox="0 0 ${width} ${tall}">${content}</svg>`;
