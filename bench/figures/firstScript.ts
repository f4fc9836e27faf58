/*
 * Adds up the compressed sizes of the scripts that the built page names in its script tags.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Figure } from '../bench';

export const figure: Figure = {
  name: 'scripts that the page starts with, compressed',
  unit: 'KB',
  limit: 220,
  async measure({ build }) {
    const page = readFileSync(join(build, 'index.html'), 'utf8');
    // Finds tags whose first attribute is `src`; a tag with another attribute before it is not
    // counted.
    const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => readFileSync(join(build, path)));
    return { value: scripts.reduce((sum, script) => sum + gzipSync(script).length, 0) / 1000 };
  },
};
