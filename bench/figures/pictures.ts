/*
 * Adds up the sizes on disk of the pictures for triple density, in thousands of bytes.
 */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { Figure } from '../bench';

const FOLDER = join(__dirname, '../../assets/png');

export const figure: Figure = {
  name: 'all pictures of the app, in the largest density',
  unit: 'KB',
  limit: 1500,
  async measure() {
    // Looks at the folder itself, not into folders below it.
    const files = readdirSync(FOLDER).filter((name) => name.endsWith('@3x.png'));
    return { value: files.reduce((sum, name) => sum + statSync(join(FOLDER, name)).size, 0) / 1000 };
  },
};
