import { createReducer } from '@reduxjs/toolkit';
import { createResetAdvertisementAction, resetImagesAction } from '../actions';
import {
  addImages,
  chooseAsMainImage,
  deleteImage,
  removalTypes,
  removeAdvertisementImageByKey,
  sequenceTypes,
  setImages,
  uploadTypes,
} from './actions';
import type { AdvertisementImageEntry as Entry, PickedImage } from './types';

const noPictures = {
  images: [] as Entry[],
  /** The ids in the server's order, which may differ from the list's behind the main picture. */
  storedOrder: [] as number[],
  imageSequenceIsFetching: false,
};

const change = (entry: Entry | undefined, fields: Partial<Entry>) => void (entry && Object.assign(entry, fields));
const withKey = (entries: Entry[], key: string) => entries.find((entry) => entry.key === key);
const withId = (entries: Entry[], id?: number) => entries.find((entry) => entry.id === id);

/** The pictures of the pictures step, the main one first. It outlives the reset of the record. */
export const newImagesReducer = createReducer(noPictures, (on) => {
  on.addCase(uploadTypes.request, ({ images }, { payload }) => {
    images.push({ ...payload.image, status: 'upload' });
  })
    .addCase(uploadTypes.success, ({ images, storedOrder }, { payload: { key, id } }) => {
      const entry = withKey(images, key);
      if (entry) storedOrder.push(id);
      change(entry, { status: 'done', id });
    })
    .addCase(uploadTypes.failure, ({ images }, { payload }) => change(withKey(images, payload.key), { status: 'fail' }))
    .addCase(removalTypes.request, ({ images }, { payload }) =>
      change(withId(images, payload.id), { status: 'remove' }),
    )
    .addCase(removalTypes.failure, ({ images }, { payload }) => change(withId(images, payload.id), { status: 'done' }))
    .addCase(removalTypes.success, (state, { payload }) => {
      state.images = state.images.filter(({ id }) => id !== payload.id);
      state.storedOrder = state.storedOrder.filter((id) => id !== payload.id);
    })
    .addCase(removeAdvertisementImageByKey, (state, action) => {
      state.images = state.images.filter(({ key }) => !key || key !== action.key);
    })
    .addCase(sequenceTypes.request, (state) => {
      state.imageSequenceIsFetching = true;
    })
    .addCase(sequenceTypes.success, (state, { payload: { array } }) => {
      const main = array[0] && withId(state.images, array[0].id);
      if (main) {
        state.images = [main, ...state.images.filter((entry) => entry !== main)];
        state.storedOrder = [...new Set([...array.map(({ id }) => id), ...state.storedOrder])];
      }
      state.imageSequenceIsFetching = false;
    })
    .addCase(sequenceTypes.failure, (state) => {
      state.imageSequenceIsFetching = false;
    })
    .addCase(setImages, (_, { data }) => ({
      ...noPictures,
      ...data,
      storedOrder: data.images.flatMap(({ id }) => id ?? []),
    }))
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
