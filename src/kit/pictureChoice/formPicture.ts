import type { HttpRequestSpec } from '../../core/http/types';
import { AppConfig } from '../../core/settings';
import { appendPicture } from '../../platform/media/pictures';
import type { Str } from '../../reference/values';

/** A picture of a form: a file on the device or, without a `mime`, one that is already on the image server. */
export interface FormPicture {
  path: string;
  mime: Str;
}

export const storedPicture = (path: Str | undefined): FormPicture | null => (path ? { path, mime: null } : null);

export const addressOf = ({ path, mime }: FormPicture) => (mime ? path : AppConfig.file_server_base_url + path);

/** The request that uploads a picture as the named part of a form. None if it is already on the server. */
export function uploadOf(
  picture: FormPicture | null | undefined,
  url: string,
  part: string,
  fileName = 'display.jpeg',
): HttpRequestSpec[] {
  if (!picture?.mime) return [];
  const body = new FormData();
  appendPicture(body, part, { path: picture.path, mime: picture.mime }, fileName);
  return [{ url, method: 'post', data: { body } }];
}
