/*
 * Checks that a picture added by `appendPicture` becomes a correct multipart body in Expo's own
 * converter. The fake `File` returns bytes that name its address, so the body shows which file was
 * read.
 */
import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { expect, test, vi } from 'vitest';
import { appendPicture } from './pictures.ts';

vi.mock('expo-image-manipulator', () => ({}));
vi.mock('expo-image-picker', () => ({}));
vi.mock('expo-file-system', () => ({
  File: class {
    constructor(readonly uri: string) {}
    bytesSync = () => new TextEncoder().encode(`what ${this.uri} holds`);
  },
}));

test('a picture of the phone is sent with its name, its type and its bytes', async () => {
  const form = new FormData();
  // On a phone, a form keeps its parts as they are.
  const parts: unknown[] = [];
  // A standard `FormData` would turn the part, a plain object with a `bytes` function, into a
  // string. The converter reads the collected parts back through `entries`.
  form.append = (...part: unknown[]) => parts.push(part);
  form.entries = () => parts.values() as ReturnType<FormData['entries']>;
  appendPicture(form, 'display_picture', { path: 'file:///cache/1.jpg', mime: 'image/jpeg' }, 'display.jpeg');
  const { body } = await convertFormDataAsync(form, 'edge');
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--edge',
    'content-disposition: form-data; name="display_picture"; filename="display.jpeg"',
    'content-type: image/jpeg',
    '',
    'what file:///cache/1.jpg holds',
    '--edge--',
    '',
  ]);
});
