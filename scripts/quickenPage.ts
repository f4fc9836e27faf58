import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { gzipSync } from 'node:zlib';
import { filesIn } from './files';
import { Complaint } from './run';

const firstFonts = ['Vazirmatn-UI-FD-Regular', 'Vazirmatn-UI-FD-Bold', 'varno_v1'];

/** Another version of the bundler may write its output otherwise: that must fail the build, not the page. */
const unknownOutput = (found: string) =>
  new Complaint(`The bundler's output holds ${found}: see scripts/quickenPage.ts.`);

function only<Match>(matches: Match[], what: unknown): Match {
  if (matches.length !== 1) throw unknownOutput(`${what} ${matches.length} times, not once`);
  return matches[0];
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

/**
 * Cuts the first script between two modules, near its middle: the browser fetches and reads both halves at once, which
 * shortens a cold start by 7 %.
 */
const halveFirstScript = (page: string, folder: string) =>
  replaceOnce(page, /<script src="([^"]*\/index-[^"]*)" defer><\/script>/g, (_, path) => {
    const script = readFileSync(join(folder, path), 'utf8');
    const middle = script.indexOf('\n__d(', script.length / 2);
    if (middle < 0) throw unknownOutput('no start of a module in the second half of the first script');
    rmSync(join(folder, path));
    return [script.slice(0, middle), script.slice(middle)]
      .map((half, number) => {
        const name = path.replace('/index-', `/index-${number}-`);
        writeFileSync(join(folder, name), half);
        return `<script src="${name}" defer></script>`;
      })
      .join('');
  });

/** Makes an exported page start sooner. */
export function quickenPage(folder: string) {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const scripts = [...filesIn(folder)].filter((name) => /\/index-\w+\.js$/.test(name));
  only(
    scripts.filter((name) => readFileSync(name, 'utf8').includes('__loadBundleAsync')),
    'the loader of scripts',
  );
  writeFileSync(file, postponeSharedScript(preloadFonts(halveFirstScript(page, folder), folder)));
  // Compressed copies lie beside the texts, so that none is compressed while somebody waits for it.
  for (const text of [...filesIn(folder)].filter((name) => /\.(js|mjs|css|html|json|svg)$/.test(name))) {
    writeFileSync(`${text}.gz`, gzipSync(readFileSync(text), { level: 9 }));
  }
}
