/**
 * Draws the app's font as the phone's map takes it, into `assets/glyphs`: `npm run glyphs`. A file holds a range of 256
 * characters; only the ranges in which the font has any are kept.
 */
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { promisify } from 'node:util';
import { GLYPHS, rangeFile } from '../androidProject/glyphs.js';

// An optional package: it comes ready built for Linux and macOS only.
const fontnik = createRequire(import.meta.url)('fontnik');
const font = readFileSync('node_modules/vazirmatn/misc/UI-Farsi-Digits/fonts/ttf/Vazirmatn-UI-FD-Regular.ttf');

const [{ points }]: { points: number[] }[] = await promisify(fontnik.load)(font);
const starts = new Set(points.filter((point) => point <= 0xffff).map((point) => point - (point % 256)));

rmSync(GLYPHS, { recursive: true, force: true });
mkdirSync(GLYPHS);
for (const start of starts) {
  writeFileSync(`${GLYPHS}/${rangeFile(start)}`, await promisify(fontnik.range)({ font, start, end: start + 255 }));
}
console.log(`${starts.size} ranges`);
