/*
 * Takes picture files out of a posted form and keeps them in the state's uploads. `sentPicture`
 * finds the file of one field and passes it to `keepPicture`, which returns the new path; both
 * report bad input under that field's name.
 */
import { randomUUID } from 'node:crypto';
import { type Call, invalid } from '../http';
import type { State } from '../state';

/**
 * Judged by the leading bytes, not by the name or type that the sender gave. WebP has its mark at
 * bytes 8 to 11, after the container's own mark and length. An empty file matches none.
 */
const kinds: [type: string, ending: string, isIt: (bytes: Uint8Array) => boolean][] = [
  ['image/jpeg', 'jpg', (bytes) => bytes[0] === 0xff && bytes[1] === 0xd8],
  ['image/png', 'png', (bytes) => bytes[0] === 0x89 && bytes[1] === 0x50],
  ['image/webp', 'webp', (bytes) => String.fromCharCode(...bytes.slice(8, 12)) === 'WEBP'],
];

/** Keeps a sent picture under a path that nobody can guess. */
export async function keepPicture(state: State, field: string, file: File) {
  const bytes = new Uint8Array(await file.arrayBuffer());
  const kind = kinds.find(([, , isIt]) => isIt(bytes));
  if (!kind) throw invalid({ [field]: 'فرمت تصویر باید JPEG، PNG یا WebP باشد.' });
  const path = `uploads/${randomUUID()}.${kind[1]}`;
  state.uploads.set(path, { type: kind[0], bytes });
  return path;
}

/** The files of a form, in the order of their fields. */
export async function sentFiles(call: Call): Promise<[field: string, file: File][]> {
  // A body that cannot be parsed counts as an empty form, so `sentPicture` reports a missing
  // picture.
  const form = await call.req.parseBody().catch(() => ({}));
  return Object.entries(form).filter((entry): entry is [string, File] => typeof entry[1] !== 'string');
}

export async function sentPicture(call: Call, field: string) {
  const file = (await sentFiles(call)).find(([name]) => name === field)?.[1];
  if (!file) throw invalid({ [field]: 'تصویری انتخاب نشده است.' });
  return keepPicture(call.get('state'), field, file);
}
