/**
 * Makes the icon font from `IconGlyphMap`: `npm run icons`. A glyph has the shape named here, else that of its own
 * name, from `assets/icons` or @mdi/svg.
 */
import { copyFileSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import svgtofont from 'svgtofont';
import { ICON_FONT, IconGlyphMap, type IconName } from '../../src/kit/pictures/glyphs.ts';
import { shapeFile } from './shape.mts';

/**
 * Only a glyph whose shape has another name needs an entry. The value is the name of an SVG file
 * without its ending.
 */
const shapes: Partial<Record<IconName, string>> = {
  location: 'crosshairs-gps',
  ar: 'augmented-reality',
  pin: 'map-marker',
  cancel: 'close',
  'agent-profile': 'account-tie-outline',
  profile: 'account-outline',
  advice: 'lightbulb-on-outline',
  biliard: 'billiards',
  filter: 'tune-variant',
  listing: 'format-list-bulleted',
  draw: 'gesture',
  messages: 'forum-outline',
  tick: 'check-bold',
  save: 'bookmark-outline',
  'star-fill': 'star',
  'star-line': 'star-outline',
  'my-estates': 'home-city-outline',
  barbecue: 'grill',
  'arrow-down': 'chevron-down',
  'arrow-up': 'chevron-up',
  calendar: 'calendar-month-outline',
  chart: 'chart-bar',
  gym: 'dumbbell',
  lobby: 'sofa',
  'location-pin': 'map-marker-outline',
  message: 'message-text-outline',
  pedestrian: 'walk',
  'profile-1': 'account-circle-outline',
  'public-transport': 'bus',
  security: 'shield-check',
  share: 'share-variant',
  'smart-home': 'home-automation',
  smartphone: 'cellphone',
  add: 'plus-circle-outline',
  matching: 'home-heart-outline',
  'add-active': 'plus-circle',
  'matching-active': 'home-heart',
  'profile-active': 'account',
  search: 'magnify',
  oval: 'circle',
  'pencil-edit': 'pencil',
  'angle-double-left': 'chevron-double-left',
  'angle-double-right': 'chevron-double-right',
  'angle-left': 'chevron-left',
  'angle-right': 'chevron-right',
  'navigation-arrow': 'navigation',
  jacuzzi: 'hot-tub',
  'square-feet': 'texture-box',
  swimming: 'swim',
};

/**
 * svgtofont reads a whole folder, so the chosen shapes are gathered in one that holds nothing
 * else.
 */
const sources = mkdtempSync(join(tmpdir(), 'icons-'));
const dist = mkdtempSync(join(tmpdir(), 'font-'));
const names = Object.keys(IconGlyphMap) as IconName[];
for (const name of names) {
  // The copy bears the glyph's name, since svgtofont names a glyph after its file: the shape
  // `augmented-reality.svg` is copied as `ar.svg`. A shape that doesn't exist makes the copy
  // throw, before the font in `assets/fonts` is touched.
  copyFileSync(shapeFile(shapes[name] ?? name), join(sources, `${name}.svg`));
}

await svgtofont({
  src: sources,
  dist,
  fontName: ICON_FONT,
  css: false,
  log: false,
  excludeFormat: ['eot', 'woff', 'svg', 'symbol.svg'],
  // Without the time of its making a font is the same each time.
  svg2ttf: { ts: 0 },
  svgicons2svgfont: { fontHeight: 1000, normalize: true },
  // Receives the file's name, which the copying made a key of `IconGlyphMap`, so each glyph lands
  // on the code point that the map lists for it. A number changed in the map therefore needs the
  // font to be made again.
  getIconUnicode: (name) => [String.fromCodePoint(IconGlyphMap[name as IconName]), 0],
});
// The app's own fonts are replaced only here, once svgtofont has finished.
for (const type of ['ttf', 'woff2'])
  copyFileSync(join(dist, `${ICON_FONT}.${type}`), `assets/fonts/${ICON_FONT}.${type}`);
rmSync(sources, { recursive: true });
rmSync(dist, { recursive: true });
console.log(`${names.length} glyphs`);
