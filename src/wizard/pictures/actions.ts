import { dataAction, defineAction } from '../../core/store/actions';
import type { AdvertisementImageEntry, PickedImage, PictureOrder } from './types';

const withPayload = <Payload>(type: string) => defineAction(type, (payload: Payload) => ({ payload }));

export const uploadTypes = {
  request: withPayload<{ image: Omit<AdvertisementImageEntry, 'status'> }>('STORE_ADVERTISEMENT_IMAGES_REQUEST'),
  success: withPayload<{ key: string; id: number }>('STORE_ADVERTISEMENT_IMAGES_SUCCESS'),
  failure: withPayload<{ key: string }>('STORE_ADVERTISEMENT_IMAGES_FAIL'),
};

export const removalTypes = {
  request: withPayload<{ id: number }>('REMOVE_ADVERTISEMENT_IMAGES_REQUEST'),
  success: withPayload<{ id: number }>('REMOVE_ADVERTISEMENT_IMAGES_SUCCESS'),
  failure: withPayload<{ id: number }>('REMOVE_ADVERTISEMENT_IMAGES_FAIL'),
};

export const sequenceTypes = {
  request: defineAction('CHANGE_IMAGES_SEQUENCE_REQUEST'),
  success: withPayload<{ array: PictureOrder }>('CHANGE_IMAGES_SEQUENCE_SUCESS'),
  failure: defineAction('CHANGE_IMAGES_SEQUENCE_FAIL'),
};

/** Drops a picture whose upload failed: the server knows nothing of it. */
export const removeAdvertisementImageByKey = defineAction('REMOVE_ADVERTISEMENT_IMAGES_BY_KEY', (key?: string) => ({
  key,
}));

/** Replaces both lists. */
export const setImages = dataAction<{ images: AdvertisementImageEntry[] }>('CREATE_ADVERTISEMENT_SET_IMAGES');

// These change the list of picked pictures, which know each other by their paths.
export const addImages = dataAction<PickedImage[]>('CREATE_ADVERTISEMENT_ADD_IMAGES');
export const chooseAsMainImage = dataAction<string>('CREATE_ADVERTISEMENT_CHOOSE_AS_MAIN_IMAGE');
export const deleteImage = dataAction<string>('CREATE_ADVERTISEMENT_DELETE_IMAGE');
