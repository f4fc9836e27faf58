/*
 * Serves the style of the map and the vector tiles it points to, both open to public caches.
 */
import { Hono } from 'hono';
import type { Env } from '../http';
import { createStyle, LAST_ZOOM } from './style';

export const mapRoutes = new Hono<Env>();

mapRoutes.get('/map/style.json', (call) => {
  const { origin } = new URL(call.req.url);
  return call.json(createStyle(`${origin}/map/tiles/{z}/{x}/{y}.pbf`), 200, {
    'Cache-Control': 'public, max-age=300',
  });
});

mapRoutes.get('/map/tiles/:zoom{[0-9]+}/:x{[0-9]+}/:y{[0-9]+\\.pbf}', async (call) => {
  // The last part still ends in ".pbf"; parseInt stops at the dot, so "12.pbf" gives 12.
  const [zoom, x, y] = [call.req.param('zoom'), call.req.param('x'), Number.parseInt(call.req.param('y'), 10)].map(
    Number,
  );
  // Valid columns and rows run from 0 to across - 1.
  const across = 2 ** zoom;
  if (zoom > LAST_ZOOM || x >= across || y >= across) return call.notFound();
  // It holds the whole country, so it is loaded only when a map is drawn.
  const { drawTile } = await import('./tiles');
  return call.body(drawTile(zoom, x, y), 200, {
    'Content-Type': 'application/vnd.mapbox-vector-tile',
    'Cache-Control': 'public, max-age=86400',
  });
});
