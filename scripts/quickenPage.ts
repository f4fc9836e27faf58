import { readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { gzipSync } from 'node:zlib';
import { filesIn } from './files';
import { Complaint } from './run';

const firstFonts = ['Vazirmatn-UI-FD-Regular', 'Vazirmatn-UI-FD-Bold', 'varno_v1'];

/** Another version of the bundler may write its output otherwise: that must fail the build, not the page. */
function only<Match>(matches: Match[], what: unknown): Match {
  if (matches.length === 1) return matches[0];
  throw new Complaint(
    `The bundler's output holds ${what} ${matches.length} times, not once: see scripts/quickenPage.ts.`,
  );
}

function replaceOnce(page: string, pattern: RegExp, replace: (match: string, group: string) => string) {
  only([...page.matchAll(pattern)], pattern);
  return page.replace(pattern, replace);
}

/** The fonts of the first screen start on their way together with the scripts that use them. */
function preloadFonts(page: string, folder: string) {
  const files = [...filesIn(folder)];
  const links = firstFonts
    .map((font) =>
      only(
        files.filter((file) => file.includes(`/${font}.`) && file.endsWith('.woff2')),
        font,
      ),
    )
    .map((file) => `<link rel="preload" as="font" crossorigin href="/${relative(folder, file)}">`);
  return replaceOnce(page, /<\/head>/g, () => `${links.join('')}</head>`);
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
  replaceOnce(
    page,
    /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/g,
    (_, path) => `<script>{${loadTogether(path)}}</script>`,
  );

/** Makes an exported page start sooner. */
export function quickenPage(folder: string) {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const scripts = [...filesIn(folder)].filter((name) => /\/index-\w+\.js$/.test(name));
  only(
    scripts.filter((name) => readFileSync(name, 'utf8').includes('__loadBundleAsync')),
    'the loader of scripts',
  );
  writeFileSync(file, postponeSharedScript(preloadFonts(page, folder)));
  // Compressed copies lie beside the texts, so that none is compressed while somebody waits for it.
  for (const text of [...filesIn(folder)].filter((name) => /\.(js|mjs|css|html|json|svg)$/.test(name))) {
    writeFileSync(`${text}.gz`, gzipSync(readFileSync(text), { level: 9 }));
  }
}
