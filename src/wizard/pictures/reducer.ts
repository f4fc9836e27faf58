import { createReducer } from '@reduxjs/toolkit';
import { createResetAdvertisementAction, resetImagesAction } from '../actions';
import {
  addImages,
  chooseAsMainImage,
  deleteImage,
  doubtImages,
  removalTypes,
  removeAdvertisementImageByKey,
  rereadTypes,
  sequenceTypes,
  setImages,
  uploadTypes,
} from './actions';
import type { AdvertisementImageEntry as Entry, PickedImage } from './types';

const noPictures = {
  images: [] as Entry[],
  /** The ids in the server's order. After the main picture, it may differ from the order of `images`. Null: unknown. */
  storedOrder: [] as number[] | null,
  imageSequenceIsFetching: false,
  /** The server may have other pictures than `images`, or another order: after an unanswered call, for example. */
  isInDoubt: false,
};

const change = (entry: Entry | undefined, fields: Partial<Entry>) => void (entry && Object.assign(entry, fields));
const withKey = (entries: Entry[], key: string) => entries.find((entry) => entry.key === key);
const withId = (entries: Entry[], id?: number) => entries.find((entry) => entry.id === id);
const idsIn = (entries: Entry[]) => entries.flatMap(({ id }) => id ?? []);

/**
 * The list after the server's pictures were read again. All stay in their places, except those that the server no longer
 * has. If only some of several unanswered uploads were stored, it is unknown which. Then all of them count as failed, and
 * the server's new pictures are added at the end.
 */
function afterReread(images: Entry[], stored: Entry[]): Entry[] {
  const unanswered = images.filter(({ mayBeStored }) => mayBeStored);
  const arrived = stored.filter(({ id }) => !withId(images, id));
  const haveAllArrived = arrived.length >= unanswered.length;
  // The user has removed all that can have arrived, so the server's copies are still to be removed.
  if (arrived.length <= unanswered.length && unanswered.every(({ status }) => status === 'remove'))
    for (const [place, entry] of arrived.entries()) arrived[place] = { ...entry, status: 'remove' };
  const places = images.flatMap((entry): Entry[] => {
    if (entry.id) return withId(stored, entry.id) ? [entry] : [];
    if (!entry.mayBeStored) return [entry];
    if (haveAllArrived) return arrived.splice(0, 1);
    if (entry.status === 'remove') return [];
    // A slow server may store it later, so it stays in doubt. But an upload that a sign-out has stopped was refused.
    const waitsForSignIn = entry.waitsForSignIn && !arrived.length;
    return [{ ...entry, status: 'fail', waitsForSignIn, mayBeStored: !waitsForSignIn }];
  });
  return [...places, ...arrived];
}

/** Puts the stored pictures of the list into the server's order. The others stay in their places. */
function inOrder(images: Entry[], order: number[]): Entry[] {
  const next = order.values();
  return images.map((entry) => (entry.id ? withId(images, next.next().value)! : entry));
}

/** The pictures of the pictures step, the main one first. Resetting the record doesn't reset them. */
export const newImagesReducer = createReducer(noPictures, (on) => {
  on.addCase(uploadTypes.request, ({ images }, { payload: { image } }) => {
    const place = images.findIndex(({ key }) => key === image.key);
    const sent: Entry = { ...image, status: 'upload', waitsForSignIn: false, mayBeStored: false };
    images.splice(place < 0 ? images.length : place, 1, sent);
  })
    .addCase(uploadTypes.success, (state, { payload: { key, id } }) => {
      const { images, storedOrder } = state;
      const entry = withKey(images, key);
      if (!entry) return;
      change(entry, { status: 'done', id });
      // Parallel uploads may be stored in another order than they are answered.
      if (images.some(({ status }) => status === 'upload')) state.storedOrder = null;
      else storedOrder?.push(id);
    })
    .addCase(uploadTypes.failure, (state, { payload: { key, waitsForSignIn, isInDoubt } }) => {
      const status = isInDoubt && !waitsForSignIn ? 'upload' : 'fail';
      change(withKey(state.images, key), { status, waitsForSignIn, mayBeStored: isInDoubt });
      if (isInDoubt) state.isInDoubt = true;
    })
    .addCase(removalTypes.request, ({ images }, { payload: { id, key } }) =>
      change(id ? withId(images, id) : withKey(images, key!), { status: 'remove' }),
    )
    .addCase(removalTypes.failure, (state, { payload: { id, isInDoubt } }) => {
      change(withId(state.images, id), { status: 'done' });
      if (isInDoubt) state.isInDoubt = true;
    })
    .addCase(removalTypes.success, (state, { payload }) => {
      state.images = state.images.filter(({ id }) => id !== payload.id);
      state.storedOrder = state.storedOrder?.filter((id) => id !== payload.id) ?? null;
    })
    .addCase(removeAdvertisementImageByKey, (state, action) => {
      state.images = state.images.filter(({ key }) => !key || key !== action.key);
    })
    .addCase(sequenceTypes.request, (state) => {
      state.imageSequenceIsFetching = true;
    })
    .addCase(sequenceTypes.success, (state, { payload: { array } }) => {
      const main = array[0] && withId(state.images, array[0].id);
      if (main) state.images = [main, ...state.images.filter((entry) => entry !== main)];
      const order = [...new Set([...array.map(({ id }) => id), ...(state.storedOrder ?? [])])];
      // Parallel uploads may have been stored since the order was sent.
      state.storedOrder = idsIn(state.images).every((id) => order.includes(id)) ? order : null;
      state.imageSequenceIsFetching = false;
    })
    .addCase(sequenceTypes.failure, (state, { payload: { isInDoubt } }) => {
      state.imageSequenceIsFetching = false;
      if (isInDoubt) state.isInDoubt = true;
    })
    .addCase(doubtImages, (state) => {
      state.isInDoubt = true;
    })
    .addCase(rereadTypes.request, ({ images }) => {
      for (const entry of images) if (entry.mayBeStored && entry.status === 'fail') entry.status = 'upload';
    })
    .addCase(rereadTypes.failure, ({ images }) => {
      for (const entry of images) if (entry.mayBeStored) entry.status = 'fail';
    })
    .addCase(rereadTypes.success, (state, { payload: { stored } }) => {
      const order = idsIn(stored);
      const images = afterReread(state.images, stored);
      // After parallel uploads the order is the user's, and stays unknown until the server has it too.
      if (state.storedOrder || String(idsIn(images)) === String(order)) state.storedOrder = order;
      state.images = state.storedOrder ? inOrder(images, order) : images;
      state.isInDoubt = state.images.some(({ mayBeStored }) => mayBeStored);
    })
    .addCase(setImages, (_, { data }) => ({ ...noPictures, ...data, storedOrder: idsIn(data.images) }))
    .addCase(resetImagesAction, () => noPictures);
});

const nonePicked = { images: [] as (PickedImage | Entry)[] };

const placeOf = (images: typeof nonePicked.images, path: string) =>
  images.findIndex((image) => 'path' in image && image.path === path);

/** The record's own list of pictures, which is reset with it. */
export const imagesReducer = createReducer(nonePicked, (on) => {
  on.addCase(addImages, ({ images }, { data }) => {
    images.push(...data);
  })
    .addCase(chooseAsMainImage, ({ images }, { data }) => {
      const place = placeOf(images, data);
      if (place > 0) [images[0], images[place]] = [images[place], images[0]];
    })
    .addCase(deleteImage, ({ images }, { data }) => {
      const place = placeOf(images, data);
      if (place >= 0) images.splice(place, 1);
    })
    .addCase(setImages, (_, { data }) => ({ ...data }))
    .addCase(createResetAdvertisementAction, () => nonePicked);
});
