import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path/posix';
import { gzipSync } from 'node:zlib';
import { filesIn } from './files';
import { Complaint } from './run';

const firstFonts = ['Vazirmatn-UI-FD-Regular', 'Vazirmatn-UI-FD-Bold', 'varno_v1'];

/** Another version of the bundler may write its output differently. Then the build must fail, not the page. */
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

/** Makes the browser load the fonts of the first screen together with the scripts that use them. */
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
 * Code for the page that wraps the bundler's loader, so that every later script loads together with the shared one. It
 * runs before the bundler sets that loader, at the start of the first script. Only then the shared script is preloaded:
 * earlier, it would delay the first one. Both are fetched at once, but the later one runs only after the shared one:
 * the bundler takes a script that has run for complete, and would not load the shared one at the next try.
 */
const loadTogether = (shared: string) => `
  let load;
  const preload = (href) =>
    document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));
  const loadBoth = (path) => {
    preload(path);
    return load('${shared}').then(() => load(path));
  };
  Object.defineProperty(window, '__loadBundleAsync', {
    get: () => load && loadBoth,
    set: (loader) => {
      load = loader;
      preload('${shared}');
    },
  });`;

/**
 * The bundler puts the modules that several screens share into one script, and loads it before the first script, which
 * never needs it. Here it is loaded with the first screen instead, so that more screens don't slow down the start.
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
  // Text files are compressed now, and not at each request.
  for (const text of [...filesIn(folder)].filter((name) => /\.(js|mjs|css|html|json|svg)$/.test(name))) {
    writeFileSync(`${text}.gz`, gzipSync(readFileSync(text), { level: 9 }));
  }
}
