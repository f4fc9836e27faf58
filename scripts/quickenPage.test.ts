/*
 * Runs `quickenPage` on tiny made-up exports in temporary folders. One is accepted; the others
 * each change or add a single file, and the build must then fail with a message that names the
 * mismatch.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { quickenPage } from './quickenPage';

/**
 * Just enough to be accepted: `index-1.js` has 23 characters, and its module starts at position
 * 17, in the second half, where the cut is looked for.
 */
const exported = {
  'index.html': '<head></head><script src="/__common-1.js" defer></script><script src="/index-1.js" defer></script>',
  'index-1.js': '__loadBundleAsync\n__d()',
  'Vazirmatn-UI-FD-Regular.1.woff2': '',
  'Vazirmatn-UI-FD-Bold.1.woff2': '',
  'varno_v1.1.woff2': '',
};

function quicken(changes: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'varno-page-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  // A known name replaces that file and a new one adds to the folder, so `varno_v1.2.woff2`
  // becomes a second match for the font `varno_v1`.
  for (const [name, text] of Object.entries({ ...exported, ...changes })) writeFileSync(join(folder, name), text);
  quickenPage(folder);
}

test('the build fails when the bundler writes its output differently', () => {
  expect(() => quicken({})).not.toThrow();
  expect(() => quicken({ 'index.html': exported['index.html'].replace('__common', 'shared') })).toThrow('__common');
  expect(() => quicken({ 'index-1.js': 'anotherLoader' })).toThrow('loader');
  expect(() => quicken({ 'index-1.js': '__loadBundleAsync;define()' })).toThrow('start of a module');
  expect(() => quicken({ 'varno_v1.2.woff2': '' })).toThrow('varno_v1');
});
