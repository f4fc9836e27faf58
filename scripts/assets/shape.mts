import { existsSync } from 'node:fs';

/** The file of a single-coloured shape: our own drawing in `assets/icons`, else that of @mdi/svg. */
export function shapeFile(shape: string): string {
  const own = `assets/icons/${shape}.svg`;
  return existsSync(own) ? own : `node_modules/@mdi/svg/svg/${shape}.svg`;
}
