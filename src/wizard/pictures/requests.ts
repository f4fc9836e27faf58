import type { Advertisement } from '../../advertisement/types';
import { httpRequest } from '../../core/http/mainLayer';
import { readHome, recordWith } from '../../core/http/readers';
import { addSave } from '../../core/http/saveOnNewest';
import type { Answer } from '../../core/http/send';
import type { ChainFailure } from '../../core/http/types';
import { createNavigate } from '../../core/navigation/actions';
import type { Action } from '../../core/store/actions';
import type { StoreState, Thunk } from '../../core/store/store';
import { appendPicture, type Picture } from '../../platform/media/pictures';
import { removalTypes, removeAdvertisementImageByKey, rereadTypes, sequenceTypes, uploadTypes } from './actions';
import { picturesPath, storedEntries } from './refill';
import type { AdvertisementImageEntry, PickedEntry, PictureOrder } from './types';

type Call = Thunk<Promise<unknown>>;
type Attached = { latest_attached_files: { id: number }[] };

const listOf = (state: StoreState) => state.advertisement.store.newImages;
const entriesOf = (state: StoreState) => listOf(state).images;
const keyOf = (number: number) => `images[${number}]`;

/** The home with this estate, or null if the list has the pictures of another home by now. */
function listedHome({ advertisement: { store } }: StoreState, estateId: number) {
  return store.storedHome?.estate.id === estateId ? store.storedHome : null;
}

function freeNumber(entries: AdvertisementImageEntry[]): number {
  let number = entries.length + 1;
  while (entries.some(({ key }) => key === keyOf(number))) number += 1;
  return number;
}

/** The order of the stored pictures after the one at `place` is swapped with the first. */
export function orderWithMain(entries: AdvertisementImageEntry[], place: number): PictureOrder {
  const order = [...entries];
  [order[0], order[place]] = [order[place], order[0]];
  return order.filter(({ status }) => status === 'done').map(({ id }, sequence) => ({ id: id!, sequence }));
}

/**
 * After an unanswered call, reads the home's pictures again; false if that fails. It does nothing while pictures are
 * being sent, since these could be confused with the unanswered ones. The end of each upload calls it again.
 */
export const rereadPictures =
  (estateId: number, { isQuiet = false } = {}): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const home = listedHome(getState(), estateId);
    const isSending = entriesOf(getState()).some(({ status, mayBeStored }) => status === 'upload' && !mayBeStored);
    if (!listOf(getState()).isInDoubt || isSending) return true;
    if (!home || !getState().auth.user) {
      dispatch(rereadTypes.failure());
      return false;
    }
    dispatch(rereadTypes.request());
    const asked = entriesOf(getState());
    // True if pictures were sent or removed after this request was sent.
    let isOutdated = false;
    const callbacks = {
      success: (newest: Advertisement) => {
        isOutdated = entriesOf(getState()) !== asked;
        return isOutdated ? undefined : rereadTypes.success({ stored: storedEntries(newest) });
      },
      failure: () => rereadTypes.failure(),
    };
    const options = { read: readHome, staysOnScreen: true, isQuiet };
    const outcome = await dispatch(httpRequest(`/api/advertisement/${home.id}`, 'get', callbacks, undefined, options));
    if (isOutdated) return dispatch(rereadPictures(estateId, { isQuiet }));
    // Pictures that the user had removed before it was known that the server has them.
    const unwanted = entriesOf(getState()).filter(
      ({ id, status }) => status === 'remove' && !asked.some((entry) => entry.id === id),
    );
    await Promise.all(unwanted.map(({ id }) => dispatch(removeAdvertisementImagesRequest(estateId, id!))));
    return outcome === 'done';
  };

/** Whether the server may have carried out a failed change: also after a lost connection, since the retry may fail. */
const mayBeDone = (error: Answer | null) => !error || error.status >= 500;

export const changeImagesSequence =
  (estateId: number, array: PictureOrder): Call =>
  async (dispatch) => {
    dispatch(sequenceTypes.request());
    const callbacks = {
      success: () => sequenceTypes.success({ array }),
      failure: (error: Answer | null) => sequenceTypes.failure({ isInDoubt: mayBeDone(error) }),
    };
    const path = `/api/estate/${estateId}/file/update-sequence`;
    await dispatch(httpRequest(path, 'put', callbacks, { body: { images: array } }, { staysOnScreen: true }));
    await dispatch(rereadPictures(estateId, { isQuiet: true }));
  };

/**
 * Does nothing while a picture is being sent. Otherwise reads the pictures again after an unanswered call, sends those
 * that waited for a sign-in, and makes the first one of the list the server's main picture.
 */
export const settlePictures =
  (estateId: number): Call =>
  async (dispatch, getState) => {
    await dispatch(rereadPictures(estateId, { isQuiet: true }));
    const { images, storedOrder } = listOf(getState());
    const isOver = !getState().auth.user || !listedHome(getState(), estateId);
    if (isOver || images.some(({ status }) => status === 'upload')) return;
    const waiting = images.filter(({ waitsForSignIn, mayBeStored }) => waitsForSignIn && !mayBeStored);
    if (waiting.length) {
      await Promise.all(waiting.map((entry) => dispatch(upload(estateId, entry as PickedEntry))));
      return;
    }
    const main = images.find(({ status }) => status !== 'fail');
    if (main?.status === 'done' && main.id !== storedOrder?.[0]) {
      await dispatch(changeImagesSequence(estateId, orderWithMain(images, 0)));
    }
  };

export const removeAdvertisementImagesRequest =
  (estateId: number, id: number): Call =>
  async (dispatch) => {
    dispatch(removalTypes.request({ id }));
    let settling: Promise<unknown> | undefined;
    const end = (action: Action) => () => {
      dispatch(action);
      settling = dispatch(settlePictures(estateId));
    };
    const callbacks = {
      success: () => end(removalTypes.success({ id })),
      failure: (error: Answer | null) => end(removalTypes.failure({ id, isInDoubt: mayBeDone(error) })),
    };
    const path = `/api/estate/${estateId}/file/remove`;
    await dispatch(httpRequest(path, 'post', callbacks, { body: { images: [id] } }, { staysOnScreen: true }));
    await settling;
  };

/**
 * Sends one picture, and returns whether that has succeeded. Several are sent in parallel, so a failure is shown only in
 * the picture's own tile.
 */
const upload =
  (estateId: number, image: PickedEntry): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { key, uri, type, name } = image;
    const body = new FormData();
    appendPicture(body, key, { path: uri, mime: type }, name);
    dispatch(uploadTypes.request({ image }));
    if (!getState().auth.user) {
      dispatch(uploadTypes.failure({ key, waitsForSignIn: true }));
      return false;
    }

    // When the answer comes, the list may have the pictures of another home, with the same keys.
    const isListed = () => entriesOf(getState()).some((entry) => entry.key === key && entry.uri === uri);
    const callbacks = {
      success: ({ latest_attached_files: [{ id }] }: Attached) =>
        isListed() ? uploadTypes.success({ key, id }) : undefined,
      failure: (error: Answer | null, failure: ChainFailure) =>
        isListed()
          ? uploadTypes.failure({
              key,
              waitsForSignIn: error?.status === 401 || failure.reason === 'cancelled',
              isInDoubt: mayBeDone(error),
            })
          : undefined,
    };
    const options = { isQuiet: true, read: recordWith<Attached>('latest_attached_files.0.id') };
    const path = `/api/estate/${estateId}/file/attach`;
    const outcome = await dispatch(httpRequest(path, 'post', callbacks, { body }, options));
    if (isListed()) await dispatch(settlePictures(estateId));
    return outcome === 'done';
  };

/** Adds a picture to the list, and sends it. */
export const storeAdvertisementImagesRequest =
  (
    estateId: number,
    { path: uri, size, mime: type }: Pick<Picture, 'path' | 'size' | 'mime'>,
  ): Thunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const number = freeNumber(entriesOf(getState()));
    // The browser's paths have no extension.
    const name = `image_${number}.${/\.(\w+)$/.exec(uri)?.[1] ?? 'jpg'}`;
    return dispatch(upload(estateId, { size, key: keyOf(number), uri, type, name }));
  };

/** Removes a picture whose upload failed. If the server has it all the same, it is removed there too. */
export const dropFailedPicture =
  (key?: string): Call =>
  async (dispatch, getState) => {
    const { storedHome } = getState().advertisement.store;
    const isInDoubt = entriesOf(getState()).some((entry) => entry.key === key && entry.mayBeStored);
    if (!storedHome || !isInDoubt) return dispatch(removeAdvertisementImageByKey(key));
    if (!getState().auth.user) return dispatch(createNavigate('QuickLogin'));
    dispatch(removalTypes.request({ key }));
    await addSave(picturesPath(storedHome.id), dispatch(rereadPictures(storedHome.estate.id)));
  };
