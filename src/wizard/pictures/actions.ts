import { dataAction, defineAction } from '../../core/store/actions';
import type { AdvertisementImageEntry, PickedEntry, PickedImage, PictureOrder } from './types';

const withPayload = <Payload>(type: string) => defineAction(type, (payload: Payload) => ({ payload }));

/** `isInDoubt`: no answer has come, so the server may have handled the call. */
type Doubt = { isInDoubt?: boolean };

export const uploadTypes = {
  request: withPayload<{ image: PickedEntry }>('STORE_ADVERTISEMENT_IMAGES_REQUEST'),
  success: withPayload<{ key: string; id: number }>('STORE_ADVERTISEMENT_IMAGES_SUCCESS'),
  failure: withPayload<{ key: string; waitsForSignIn: boolean } & Doubt>('STORE_ADVERTISEMENT_IMAGES_FAIL'),
};

export const removalTypes = {
  /** With the key of a picture whose upload was not answered: it is removed once it is known whether it was stored. */
  request: withPayload<{ id?: number; key?: string }>('REMOVE_ADVERTISEMENT_IMAGES_REQUEST'),
  success: withPayload<{ id: number }>('REMOVE_ADVERTISEMENT_IMAGES_SUCCESS'),
  failure: withPayload<{ id: number } & Doubt>('REMOVE_ADVERTISEMENT_IMAGES_FAIL'),
};

export const sequenceTypes = {
  request: defineAction('CHANGE_IMAGES_SEQUENCE_REQUEST'),
  success: withPayload<{ array: PictureOrder }>('CHANGE_IMAGES_SEQUENCE_SUCESS'),
  failure: withPayload<Doubt>('CHANGE_IMAGES_SEQUENCE_FAIL'),
};

/** Reads the stored pictures again, to find out which unanswered calls the server has handled. */
export const rereadTypes = {
  request: defineAction('REREAD_ADVERTISEMENT_IMAGES_REQUEST'),
  success: withPayload<{ stored: AdvertisementImageEntry[] }>('REREAD_ADVERTISEMENT_IMAGES_SUCCESS'),
  failure: defineAction('REREAD_ADVERTISEMENT_IMAGES_FAIL'),
};

/** The list may be outdated: another edit of the home, opened above this one, has changed its pictures. */
export const doubtImages = defineAction('DOUBT_ADVERTISEMENT_IMAGES');

/** Removes a picture whose upload failed from the list. The server doesn't have it. */
export const removeAdvertisementImageByKey = defineAction('REMOVE_ADVERTISEMENT_IMAGES_BY_KEY', (key?: string) => ({
  key,
}));

/** Replaces both lists. */
export const setImages = dataAction<{ images: AdvertisementImageEntry[] }>('CREATE_ADVERTISEMENT_SET_IMAGES');

// These change the list of picked pictures, which are identified by their paths.
export const addImages = dataAction<PickedImage[]>('CREATE_ADVERTISEMENT_ADD_IMAGES');
export const chooseAsMainImage = dataAction<string>('CREATE_ADVERTISEMENT_CHOOSE_AS_MAIN_IMAGE');
export const deleteImage = dataAction<string>('CREATE_ADVERTISEMENT_DELETE_IMAGE');
