import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { gzipSync } from 'node:zlib';
import { filesIn } from './files';

const firstFonts = /\/(Vazirmatn-UI-FD-(Regular|Bold)|varno_v1)\.\w+\.woff2$/;

/** The fonts of the first screen start on their way together with the scripts that use them. */
function preloadFonts(page: string, folder: string) {
  const links = [...filesIn(folder)]
    .filter((file) => firstFonts.test(file))
    .map((file) => `<link rel="preload" as="font" crossorigin href="/${relative(folder, file)}">`);
  return page.replace('</head>', `${links.join('')}</head>`);
}

/**
 * Runs in the page, before the bundler's own code sets the loader that it wraps. That happens when the first script
 * begins: fetched earlier, the shared one would only keep the browser from reading the first.
 */
const loadTogether = (shared: string) => `
  let load;
  const loadBoth = (path) => Promise.all([load('${shared}'), load(path)]);
  Object.defineProperty(window, '__loadBundleAsync', {
    get: () => load && loadBoth,
    set: (loader) => {
      load = loader;
      document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: '${shared}' }));
    },
  });`;

/**
 * What several screens share is a script of its own, which the bundler puts before the first one although that never
 * needs it. It comes with the first screen instead, so that the start does not grow with the number of screens.
 */
const postponeSharedScript = (page: string) =>
  page.replace(
    /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/,
    (_, path) => `<script>{${loadTogether(path)}}</script>`,
  );

/** Cuts the first script between two modules, near its middle: the browser fetches and reads both halves at once. */
function halveFirstScript(page: string, folder: string) {
  return page.replace(/<script src="([^"]*\/index-[^"]*)" defer><\/script>/, (_, path) => {
    const script = readFileSync(join(folder, path), 'utf8');
    const middle = script.indexOf('\n__d(', script.length / 2);
    const halves = [script.slice(0, middle), script.slice(middle)];
    rmSync(join(folder, path));
    return halves
      .map((half, number) => {
        const name = path.replace('/index-', `/index-${number}-`);
        writeFileSync(join(folder, name), half);
        return `<script src="${name}" defer></script>`;
      })
      .join('');
  });
}

/** Makes an exported page start sooner. */
export function quickenPage(folder: string) {
  const file = join(folder, 'index.html');
  const page = halveFirstScript(readFileSync(file, 'utf8'), folder);
  writeFileSync(file, postponeSharedScript(preloadFonts(page, folder)));
  // Compressed copies lie beside the texts, so that none is compressed while somebody waits for it.
  for (const text of [...filesIn(folder)].filter((name) => /\.(js|mjs|css|html|json|svg)$/.test(name))) {
    writeFileSync(`${text}.gz`, gzipSync(readFileSync(text), { level: 9 }));
  }
}
