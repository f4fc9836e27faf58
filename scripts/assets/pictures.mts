/**
 * Makes the app's pictures: every drawing of `assets/pictures` and every entry of `variants.mts`, as PNG for three
 * screen densities in `assets/png`, and `src/kit/pictures/drawings.ts`, which names them for the code.
 * A new picture is an SVG whose width and height are its size in points; run `npm run assets` and import its name.
 */
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { fill } from './fill.mts';
import { shapeFile } from './shape.mts';
import { shapes, variants } from './variants.mts';

const sources = 'assets/pictures';
const made = 'assets/png';
const fonts = 'node_modules/vazirmatn/misc/UI-Farsi-Digits/fonts/ttf';

function collect(): Map<string, string> {
  const pictures = new Map<string, string>();
  for (const file of readdirSync(sources).filter((name) => name.endsWith('.svg'))) {
    const name = file.slice(0, -'.svg'.length);
    const svg = readFileSync(`${sources}/${file}`, 'utf8');
    if (!variants[name]) pictures.set(name, fill(svg));
    for (const [variant, values] of Object.entries(variants[name] ?? {})) {
      pictures.set(`${name}-${variant}`, fill(svg, values));
    }
  }
  for (const [name, [shape, size, colour]] of Object.entries(shapes)) {
    const svg = readFileSync(shapeFile(shape), 'utf8');
    pictures.set(name, svg.replace('<svg', `<svg width="${size}" height="${size}" fill="${colour}"`));
  }
  return new Map([...pictures].sort(([a], [b]) => (a < b ? -1 : 1)));
}

/** What the phone and the browser show outside the app: `assets/app/NAME.svg`, made beside it at this width. */
const outside = { icon: 1024, 'icon-foreground': 1024, splash: 864, favicon: 64, notification: 96 };

async function draw(svg: string, density: number): Promise<Buffer> {
  const picture = new Resvg(svg, {
    fitTo: { mode: 'zoom', value: density },
    font: { fontDirs: [fonts], loadSystemFonts: false, defaultFontFamily: 'Vazirmatn UI FD' },
  });
  return sharp(picture.render().asPng()).png({ palette: true, quality: 90, effort: 10, dither: 0.6 }).toBuffer();
}

const camelCase = (name: string) => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());

const pictures = collect();
const stale = new Set(readdirSync(made));

const bytes = [0, 0, 0];
await Promise.all(
  [...pictures].flatMap(([name, svg]) =>
    [1, 2, 3].map(async (density) => {
      const png = await draw(svg, density);
      bytes[density - 1] += png.length;
      const file = `${name}${density === 1 ? '' : `@${density}x`}.png`;
      writeFileSync(`${made}/${file}`, png);
      stale.delete(file);
    }),
  ),
);
for (const file of stale) rmSync(`${made}/${file}`);

for (const [name, width] of Object.entries(outside)) {
  const icon = new Resvg(readFileSync(`assets/app/${name}.svg`, 'utf8'), { fitTo: { mode: 'width', value: width } });
  await sharp(icon.render().asPng()).png({ palette: true }).toFile(`assets/app/${name}.png`);
}

/** The module that names the files of some pictures to the app. */
function writeNames(file: string, names: string[]) {
  const lines = [
    '// Written by `npm run assets`.',
    ...names.map((name) => `import ${camelCase(name)}File from '../../../assets/png/${name}.png';`),
    "import { forScreen } from '../../platform/media/density';",
    '',
    ...names.map((name) => `export const ${camelCase(name)} = forScreen(${camelCase(name)}File);`),
    '',
  ];
  writeFileSync(file, lines.join('\n'));
}

// The first script names only these: the pictures of the tab bar, and that of the screen for a lost connection.
const isFirst = (name: string) => name.startsWith('tab-') || name === 'no-wifi';
const names = [...pictures.keys()];
writeNames(
  'src/kit/pictures/firstDrawings.ts',
  names.filter((name) => isFirst(name)),
);
writeNames(
  'src/kit/pictures/drawings.ts',
  names.filter((name) => !isFirst(name)),
);
console.log(`${pictures.size} pictures, ${bytes.map((sum) => `${Math.round(sum / 1024)} KB`).join(', ')}`);
