/**
 * Draws the app's font as the phone's map takes it, into `assets/glyphs`: `npm run glyphs`. A file holds a range of 256
 * characters; only the ranges in which the font has any are kept.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, rmSync, statSync } from 'node:fs';
import { GLYPHS } from '../androidProject/glyphs.js';

const FONT = 'node_modules/vazirmatn/misc/UI-Farsi-Digits/fonts/ttf/Vazirmatn-UI-FD-Regular.ttf';
/** In bytes. A file without a glyph still names the font and its range. */
const MOST_WITHOUT_GLYPHS = 99;

mkdirSync(GLYPHS, { recursive: true });
// Nothing else needs this package, which comes ready built for Linux and macOS only.
execFileSync('npx', ['--yes', '--package', 'fontnik@0.7.7', 'build-glyphs', FONT, GLYPHS], { stdio: 'inherit' });
for (const file of readdirSync(GLYPHS)) {
  if (statSync(`${GLYPHS}/${file}`).size <= MOST_WITHOUT_GLYPHS) rmSync(`${GLYPHS}/${file}`);
}
console.log(`${readdirSync(GLYPHS).length} ranges`);
