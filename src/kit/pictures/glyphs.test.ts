import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { ICON_FONT, IconGlyphMap } from './glyphs';

test('the icon font holds every glyph of the table: if not, run `npm run icons`', () => {
  const font = readFileSync(`assets/fonts/${ICON_FONT}.ttf`, 'latin1');
  // A font keeps its glyphs' names, each after its length.
  const missing = Object.keys(IconGlyphMap).filter((name) => !font.includes(String.fromCharCode(name.length) + name));
  expect(missing).toEqual([]);
});
