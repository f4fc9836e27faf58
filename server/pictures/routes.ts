/*
 * Answers picture requests from two sources: uploads in the state come first, and any other path
 * is read as a drawing's name and number. A drawing is rendered to PNG once and shared by later
 * requests for the same path. Papers get a different cache header from other pictures.
 */
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { Hono } from 'hono';
import { Chance } from '../chance';
import { type Env, notFound } from '../http';
import type { Upload } from '../state';
import * as agencies from './drawings/agencies';
import * as outside from './drawings/outside';
import type { Drawing } from './drawings/paint';
import * as people from './drawings/people';
import * as rooms from './drawings/rooms';
import { isPaper } from './papers';

/*
 * GET /img/800/{path}: sent pictures under the path that they were given, and drawn ones under
 * drawn/{drawing}/{number}.png, where every number is another variation. Drawn at the first request.
 */

const drawings = new Map<string, Drawing>(Object.entries({ ...outside, ...rooms, ...people, ...agencies }));
/**
 * Holds promises rather than finished pictures, so requests that arrive during the rendering wait
 * for the same work.
 */
const drawn = new Map<string, Promise<Upload>>();

/**
 * Resolving the package's own file finds its folder wherever it is installed. With system fonts
 * off, text does not depend on the machine.
 */
const fonts = join(dirname(createRequire(import.meta.url).resolve('vazirmatn/package.json')), 'fonts/ttf');
const font = {
  loadSystemFonts: false,
  fontFiles: ['Regular', 'Bold'].map((weight) => join(fonts, `Vazirmatn-${weight}.ttf`)),
  defaultFontFamily: 'Vazirmatn',
};

async function draw(drawing: Drawing, path: string): Promise<Upload> {
  const picture = await renderAsync(drawing(new Chance(path)), { font });
  return { type: 'image/png', bytes: new Uint8Array(picture.asPng()) };
}

function drawnPicture(path: string) {
  // A path that doesn't match leaves both names undefined, which ends in the 404 below. One to
  // four digits allow at most 11,110 paths for each drawing.
  const [, name, number] = /^drawn\/(\w+)\/(\d{1,4})\.png$/.exec(path) ?? [];
  const drawing = drawings.get(name);
  if (!drawing || !number) return undefined;
  const picture = drawn.get(path) ?? draw(drawing, path);
  drawn.set(path, picture);
  return picture;
}

export const pictureRoutes = new Hono<Env>();

pictureRoutes.get('/img/800/:path{.+}', async (call) => {
  const path = call.req.param('path');
  const state = call.get('state');
  const picture = state.uploads.get(path) ?? (await drawnPicture(path));
  if (!picture) throw notFound('این تصویر پیدا نشد.');
  // Asked on each request, since a path becomes a paper only once an agent or agency refers to it.
  const caching = isPaper(state, path) ? 'private, no-store' : 'public, max-age=86400';
  return call.body(picture.bytes, 200, { 'Content-Type': picture.type, 'Cache-Control': caching });
});
