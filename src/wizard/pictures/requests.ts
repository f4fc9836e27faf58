import { httpRequest } from '../../core/http/mainLayer';
import type { StoreState, Thunk } from '../../core/store/store';
import { appendPicture, type Picture } from '../../platform/media/pictures';
import { removalTypes, sequenceTypes, uploadTypes } from './actions';
import type { AdvertisementImageEntry, PictureOrder } from './types';

type Call = Thunk<Promise<unknown>>;
type Attached = { latest_attached_files: { id: number }[] };

const entriesOf = (state: StoreState) => state.advertisement.store.newImages.images;
const keyOf = (number: number) => `images[${number}]`;

function freeNumber(entries: AdvertisementImageEntry[]): number {
  let number = entries.length + 1;
  while (entries.some(({ key }) => key === keyOf(number))) number += 1;
  return number;
}

/** The stored pictures, numbered after the one at `place` has traded places with the first. */
export function orderWithMain(entries: AdvertisementImageEntry[], place: number): PictureOrder {
  const order = [...entries];
  [order[0], order[place]] = [order[place], order[0]];
  return order.filter(({ status }) => status === 'done').map(({ id }, sequence) => ({ id: id!, sequence }));
}

export const changeImagesSequence =
  (estateId: number, array: PictureOrder, isQuiet = false): Call =>
  (dispatch) => {
    dispatch(sequenceTypes.request());
    const callbacks = { success: () => sequenceTypes.success({ array }), failure: () => sequenceTypes.failure() };
    const path = `/api/estate/${estateId}/file/update-sequence`;
    return dispatch(httpRequest(path, 'put', callbacks, { body: { images: array } }, { staysOnScreen: true, isQuiet }));
  };

export const removeAdvertisementImagesRequest =
  (estateId: number, id: number): Call =>
  (dispatch) => {
    dispatch(removalTypes.request({ id }));
    const callbacks = { success: () => removalTypes.success({ id }), failure: () => removalTypes.failure({ id }) };
    const path = `/api/estate/${estateId}/file/remove`;
    return dispatch(httpRequest(path, 'post', callbacks, { body: { images: [id] } }, { staysOnScreen: true }));
  };

/**
 * The server takes the first picture that reaches it for the main one. So when the upload that has just ended decides
 * which is first here, and others have arrived before it, the server is told the order.
 */
const settleMain =
  (estateId: number, endedPlace: number): Call =>
  async (dispatch, getState) => {
    const entries = entriesOf(getState());
    const mainPlace = entries.findIndex(({ status }) => status !== 'fail');
    const order = orderWithMain(entries, 0);
    if (endedPlace <= mainPlace && entries[mainPlace].status === 'done' && order.length > 1) {
      await dispatch(changeImagesSequence(estateId, order, true));
    }
  };

/** Uploads one picture. Several run side by side, so a failure is shown in its own tile and nowhere else. */
export const storeAdvertisementImagesRequest =
  (estateId: number, picture: Pick<Picture, 'path' | 'size' | 'mime'>): Call =>
  async (dispatch, getState) => {
    const { path: uri, size, mime: type } = picture;
    const number = freeNumber(entriesOf(getState()));
    const key = keyOf(number);
    // The browser's paths have no extension.
    const name = `image_${number}.${/\.(\w+)$/.exec(uri)?.[1] ?? 'jpg'}`;
    const body = new FormData();
    appendPicture(body, key, picture, name);
    dispatch(uploadTypes.request({ image: { size, key, uri, type, name } }));

    // By the time of the answer the list may be another home's, with the same keys.
    const place = () => entriesOf(getState()).findIndex((entry) => entry.key === key && entry.uri === uri);
    const idOf = (answer: unknown) => (answer as Partial<Attached>).latest_attached_files?.[0]?.id;
    const callbacks = {
      success: (answer: Attached) => (place() < 0 ? undefined : uploadTypes.success({ key, id: idOf(answer)! })),
      failure: () => (place() < 0 ? undefined : uploadTypes.failure({ key })),
    };
    const options = { isQuiet: true, isReadable: (answer: unknown) => idOf(answer) != null };
    await dispatch(httpRequest(`/api/estate/${estateId}/file/attach`, 'post', callbacks, { body }, options));
    if (place() >= 0) await dispatch(settleMain(estateId, place()));
  };
