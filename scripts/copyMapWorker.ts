/** Copies the files that the map loads by URL into `public`. Runs before each build of the page. */
import { copyFileSync, mkdirSync } from 'node:fs';

const files = {
  'maplibre-gl/dist/maplibre-gl-worker.mjs': 'maplibre-gl-worker.mjs',
  '@mapbox/mapbox-gl-rtl-text/dist/mapbox-gl-rtl-text.js': 'map-rtl-text.mjs',
};

mkdirSync('public', { recursive: true });
for (const [source, name] of Object.entries(files)) copyFileSync(`node_modules/${source}`, `public/${name}`);
