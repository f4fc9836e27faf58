import { readFileSync } from 'node:fs';
import type { Browser, Page } from 'playwright-core';
import { phone } from '../e2e/phone';
import { createSite, listen } from '../scripts/site';
import { BUBBLE, BUBBLE_STRETCH } from '../src/platform/map/layers/bubbles/sizes';
import { MAP_FONT } from '../src/platform/map/style';

/** The centre and zoom of the map with which the search tab opens. */
const centre = [51.43068, 35.79195];
const zoom = 13.4;

type Row = { id: number; estate: { location: { coordinates: number[] } } };
type Answer = { data: Row[]; to: number; total: number };

/** The homes on and around that map. With a `count` they are repeated up to this number, and spread evenly. */
export async function homesAround(app: string, count?: number): Promise<Answer> {
  const [west, south, east, north] = [centre[0] - 0.013, centre[1] - 0.02, centre[0] + 0.013, centre[1] + 0.02];
  const ring = [
    [west, north],
    [west, south],
    [east, south],
    [east, north],
    [west, north],
  ];
  const asked = await fetch(`${app}/api/advertisement/filter?window_size=1000`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${await guestToken()}` },
    body: JSON.stringify({ shape: { type: 'polygon', coordinates: [ring] } }),
  });
  if (!asked.ok) throw new Error(`The homes around: ${asked.status}`);
  const found: Answer = await asked.json();
  if (!count) return found;
  const data = Array.from({ length: count }, (_, place) => {
    const row = found.data[place % found.data.length];
    // With these two steps no pattern repeats, so that the homes fill the area evenly.
    const coordinates = [west + 0.026 * ((place * 0.618034) % 1), south + 0.04 * ((place * 0.754878) % 1)];
    const location = { ...row.estate.location, coordinates };
    return { ...row, id: 1_000_000 + place, estate: { ...row.estate, location } };
  });
  return { ...found, data, to: count, total: count };
}

const guestToken = async () => (await import('../server/settings')).localSettings.access_token;

/** A page with the map library, the same base layer and the same homes as points, and nothing else. */
export const serveBareMap = (app: string, homes: Answer) =>
  serveBareLayers(app, [
    {
      data: collectionOf(homes.data.map(({ estate }) => ({ type: 'Point', coordinates: estate.location.coordinates }))),
      looks: [{ type: 'circle', paint: { 'circle-color': '#7B67FF' } }],
    },
  ]);

export const collectionOf = (shapes: object[]) => ({
  type: 'FeatureCollection',
  features: shapes.map((geometry, id) => ({ type: 'Feature', properties: { id }, geometry })),
});

/** What a page needs to write names as the app does: its font, the joining of Persian letters, and the bubble. */
const lettering = {
  files: {
    '/font.woff2': 'node_modules/vazirmatn/misc/UI-Farsi-Digits/fonts/webfonts/Vazirmatn-UI-FD-Regular.woff2',
    '/bubble.png': 'src/platform/map/layers/bubbles/bubble-1-68.png',
  } as Record<string, string>,
  script: `setRTLTextPlugin(location.origin + '/map-rtl-text.mjs', false);
    document.fonts.add(await new FontFace('${MAP_FONT}', 'url(/font.woff2)').load());
    const bubble = await createImageBitmap(await (await fetch('/bubble.png')).blob());
    map.addImage('${BUBBLE}', bubble, ${JSON.stringify({ sdf: true, ...BUBBLE_STRETCH })});`,
};

/** A bare map with any GeoJSON sources, each drawn by the layers in its `looks`. */
export async function serveBareLayers(
  app: string,
  sources: { data: object; looks: { type: string; paint?: object }[] }[],
) {
  const hasNames = sources.some(({ looks }) => looks.some(({ type }) => type === 'symbol'));
  const page = `<!doctype html><meta name="viewport" content="width=device-width">
<style>html, body, #map { height: 100%; margin: 0 }</style><div id="map"></div>
<script type="module">
  import { Map, setRTLTextPlugin, setWorkerUrl } from '/maplibre-gl.mjs';
  setWorkerUrl('/maplibre-gl-worker.mjs');
  const sources = fetch('/sources').then((answer) => answer.json());
  const map = new Map({ container: 'map', style: '/map/style.json', center: ${JSON.stringify(centre)}, zoom: ${zoom} });
  map.on('style.load', async () => {
    ${hasNames ? lettering.script : ''}
    for (const [place, { data, looks }] of (await sources).entries()) {
      const source = 'source ' + place;
      map.addSource(source, { type: 'geojson', data });
      for (const look of looks) map.addLayer({ ...look, id: source + look.type, source });
    }
  });
</script>`;
  const answer = (request: Request) => {
    const { pathname } = new URL(request.url);
    if (pathname === '/') return new Response(page, { headers: { 'Content-Type': 'text/html; charset=utf-8' } });
    if (pathname === '/sources') return Response.json(sources);
    if (lettering.files[pathname]) return new Response(readFileSync(lettering.files[pathname]));
    return fetch(app + pathname);
  };
  const { port, close } = await listen(createSite('node_modules/maplibre-gl/dist', answer), 0);
  return { address: `http://localhost:${port}`, close };
}

/** Opens a map with nothing cached. Once it shows homes, `use` gets the page and the milliseconds that this took. */
export async function openMap<T>(
  browser: Browser,
  address: string,
  use: (page: Page, shownAfter: number) => Promise<T>,
  prepare?: (page: Page) => Promise<unknown>,
): Promise<T> {
  const context = await browser.newContext(phone);
  try {
    const page = await context.newPage();
    await prepare?.(page);
    // The compiler of these files wraps named functions in `__name`, which the page lacks.
    await page.addInitScript('globalThis.__name = (named) => named');
    await page.addInitScript(keepPixels);
    await page.goto(address, { waitUntil: 'commit' });
    const shown = await page.waitForFunction(hasMarkers, undefined, { polling: 100, timeout: 120_000 });
    return await use(page, Number(await shown.jsonValue()));
  } finally {
    await context.close();
  }
}

/** Lets the pixels of a map be read after it has been drawn. */
function keepPixels() {
  const original = HTMLCanvasElement.prototype.getContext as (kind: string, options?: object) => unknown;
  HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, kind: string, options?: object) {
    return original.call(this, kind, { ...options, preserveDrawingBuffer: true });
  } as typeof HTMLCanvasElement.prototype.getContext;
}

type Look = { gl: WebGL2RenderingContext; sync: WebGLSync; time: number };

/**
 * Runs in the page, again and again. Returns 0 until the middle of the map has the violet of homes for sale, and then
 * the time. The pixels are read asynchronously, since waiting for them would slow down the page that is measured.
 */
function hasMarkers() {
  const looks = window as { look?: Look };
  const size = 150;
  const gl = document.querySelector<HTMLCanvasElement>('.maplibregl-canvas')?.getContext('webgl2');
  if (!gl) return 0;
  if (!looks.look) {
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, gl.createBuffer());
    gl.bufferData(gl.PIXEL_PACK_BUFFER, size * size * 4, gl.STREAM_READ);
    const [left, bottom] = [(gl.canvas.width - size) / 2, (gl.canvas.height - size) / 2];
    gl.readPixels(left, bottom, size, size, gl.RGBA, gl.UNSIGNED_BYTE, 0);
    looks.look = { gl, sync: gl.fenceSync(gl.SYNC_GPU_COMMANDS_COMPLETE, 0)!, time: performance.now() };
    gl.flush();
    return 0;
  }
  const { sync, time } = looks.look;
  if (gl.getSyncParameter(sync, gl.SYNC_STATUS) !== gl.SIGNALED) return 0;
  looks.look = undefined;
  const pixels = new Uint8Array(size * size * 4);
  gl.getBufferSubData(gl.PIXEL_PACK_BUFFER, 0, pixels);
  gl.deleteBuffer(gl.getParameter(gl.PIXEL_PACK_BUFFER_BINDING));
  for (let at = 0; at < pixels.length; at += 4) {
    if (pixels[at + 2] > 200 && pixels[at + 2] - pixels[at + 1] > 50) return time;
  }
  return 0;
}

/** Drags the map around for three seconds, and returns how many frames were shown. */
export const pan = (page: Page) =>
  page.evaluate(async () => {
    const map = document.querySelector('.maplibregl-canvas-container')!;
    const send = (type: string, target: EventTarget, x: number, y: number) =>
      target.dispatchEvent(
        new MouseEvent(type, { bubbles: true, cancelable: true, clientX: x, clientY: y, button: 0, buttons: 1 }),
      );
    const nextFrame = () => new Promise(requestAnimationFrame);
    send('mousedown', map, 195, 400);
    const start = performance.now();
    let frames = 0;
    for (let time = 0; time < 3000; time = performance.now() - start) {
      send('mousemove', document, 195 + 150 * Math.sin(time / 400), 400 + 150 * Math.sin(time / 700));
      await nextFrame();
      frames++;
    }
    return frames;
  });
