import { readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { gzipSync } from 'node:zlib';
import { filesIn } from './files';

const firstFonts = /\/(Vazirmatn-UI-FD-Regular|varno_v1)\.\w+\.woff2$/;

/** The fonts of the first screen start on their way together with the scripts that use them. */
function preloadFonts(page: string, folder: string) {
  const links = [...filesIn(folder)]
    .filter((file) => firstFonts.test(file))
    .map((file) => `<link rel="preload" as="font" crossorigin href="/${relative(folder, file)}">`);
  return page.replace('</head>', `${links.join('')}</head>`);
}

/** Runs in the page, before the bundler's own code sets the loader that it wraps. */
const loadTogether = (shared: string) => `
  let load;
  const loadBoth = (path) => Promise.all([load('${shared}'), load(path)]);
  Object.defineProperty(window, '__loadBundleAsync', {
    get: () => load && loadBoth,
    set: (loader) => { load = loader; },
  });`;

/**
 * What several screens share is a script of its own, which the bundler puts before the first one although that never
 * needs it. It comes with the first screen instead, so that the start does not grow with the number of screens.
 */
const postponeSharedScript = (page: string) =>
  page.replace(
    /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/,
    (_, path) =>
      `<link rel="preload" as="script" fetchpriority="low" href="${path}"><script>{${loadTogether(path)}}</script>`,
  );

/** Makes an exported page start sooner. */
export function quickenPage(folder: string) {
  const file = join(folder, 'index.html');
  writeFileSync(file, postponeSharedScript(preloadFonts(readFileSync(file, 'utf8'), folder)));
  // Compressed copies lie beside the texts, so that none is compressed while somebody waits for it.
  for (const text of [...filesIn(folder)].filter((name) => /\.(js|mjs|css|html|json|svg)$/.test(name))) {
    writeFileSync(`${text}.gz`, gzipSync(readFileSync(text), { level: 9 }));
  }
}
