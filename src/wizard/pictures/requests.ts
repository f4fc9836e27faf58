import { httpRequest } from '../../core/http/mainLayer';
import { recordWith } from '../../core/http/readers';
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

/**
 * The server's main picture is the first in its own order, which uploads that overtake each other and the choice of a
 * main picture make differ from the list's. Once that would show, the server is told the list's order.
 */
const settleMain =
  (estateId: number): Call =>
  async (dispatch, getState) => {
    const { images, storedOrder } = getState().advertisement.store.newImages;
    const main = images.find(({ status }) => status !== 'fail');
    if (main?.status === 'done' && main.id !== storedOrder[0]) {
      await dispatch(changeImagesSequence(estateId, orderWithMain(images, 0), true));
    }
  };

export const removeAdvertisementImagesRequest =
  (estateId: number, id: number): Call =>
  async (dispatch, getState) => {
    dispatch(removalTypes.request({ id }));
    let settling: Promise<unknown> | undefined;
    const callbacks = {
      success: () => () => {
        // By the time of the answer the list may be another home's.
        const isListed = entriesOf(getState()).some((entry) => entry.id === id);
        dispatch(removalTypes.success({ id }));
        if (isListed) settling = dispatch(settleMain(estateId));
      },
      failure: () => removalTypes.failure({ id }),
    };
    const path = `/api/estate/${estateId}/file/remove`;
    await dispatch(httpRequest(path, 'post', callbacks, { body: { images: [id] } }, { staysOnScreen: true }));
    await settling;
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
    const isListed = () => entriesOf(getState()).some((entry) => entry.key === key && entry.uri === uri);
    const callbacks = {
      success: ({ latest_attached_files: [{ id }] }: Attached) =>
        isListed() ? uploadTypes.success({ key, id }) : undefined,
      failure: () => (isListed() ? uploadTypes.failure({ key }) : undefined),
    };
    const options = { isQuiet: true, read: recordWith<Attached>('latest_attached_files.0.id') };
    await dispatch(httpRequest(`/api/estate/${estateId}/file/attach`, 'post', callbacks, { body }, options));
    if (isListed()) await dispatch(settleMain(estateId));
  };
