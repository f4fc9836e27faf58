const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const GLYPHS = 'assets/glyphs';

/** One font without a glyph. */
const EMPTY_RANGE = Buffer.from([0x0a, 0x00]);

const rangeFile = (start) => `${start}-${start + 255}.pbf`;

/**
 * Puts the map's letters among the Android app's assets, where `useNativeStyle` names them. Every range gets a file:
 * one that is missing would cost its whole tile, for a single foreign letter in a name.
 */
function copyGlyphs(project, androidProject) {
  const target = join(androidProject, 'app/src/main/assets/glyphs');
  mkdirSync(target, { recursive: true });
  for (let start = 0; start <= 0xffff; start += 256) {
    const drawn = join(project, GLYPHS, rangeFile(start));
    writeFileSync(join(target, rangeFile(start)), existsSync(drawn) ? readFileSync(drawn) : EMPTY_RANGE);
  }
}

module.exports = { GLYPHS, copyGlyphs };
