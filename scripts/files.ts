import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

/** A file, or all files below a folder, always in the same order. Nothing if the path doesn't exist. */
export function* filesIn(path: string): Generator<string> {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) return yield path;
  for (const name of readdirSync(path).sort()) yield* filesIn(join(path, name));
}
