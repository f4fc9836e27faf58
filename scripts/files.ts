import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path/posix';

/** A file, or all files below a folder, always in one order and with slashes. Nothing if the path doesn't exist. */
export function* filesIn(path: string): Generator<string> {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) return yield path;
  for (const name of readdirSync(path).sort()) yield* filesIn(join(path, name));
}
