import type { HttpRequestSpec } from '../../core/http/types';
import { uploadOf } from '../../kit/pictureChoice/formPicture';
import type { AgencyPayload, PictureField, StoredAgency } from './types';

const fields: PictureField[] = ['logo', 'cover_photo', 'license', 'affiliate_card'];

const urlOf = (field: PictureField) => `/api/agency/{0}/upload/${field.replace('_', '-')}`;

/** The uploads and deletions that make the server's pictures match the form's. The form can't remove papers. */
export const pictureRequests = (form: AgencyPayload, { pictures }: StoredAgency) =>
  fields.flatMap((field): HttpRequestSpec[] => {
    const picture = form[field];
    if (!picture) return pictures[field] ? [{ url: urlOf(field), method: 'delete' }] : [];
    return picture.path === pictures[field] ? [] : uploadOf(picture, urlOf(field), field, `${field}.jpeg`);
  });

/** The paths of these pictures in the form. */
export const pathsIn = (form: AgencyPayload, names = fields): StoredAgency['pictures'] =>
  Object.fromEntries(names.map((field) => [field, form[field]?.path ?? null]));

/** The server's pictures once some of those requests are done. */
export function picturesAfter(done: HttpRequestSpec[], form: AgencyPayload, { pictures }: StoredAgency) {
  const sent = fields.filter((field) => done.some(({ url }) => url === urlOf(field)));
  return { ...pictures, ...pathsIn(form, sent) };
}
