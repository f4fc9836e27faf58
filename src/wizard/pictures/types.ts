/** A picture of the home: being uploaded, stored on the server, or being removed. */
export interface AdvertisementImageEntry {
  /** The picked file, or the image server's address of a stored one. */
  uri: string;
  status: 'upload' | 'done' | 'fail' | 'remove';
  /** The server's, once it is stored. */
  id?: number;
  /** The name of its part in the upload. This and the rest belong to picked pictures only. */
  key?: string;
  name?: string;
  type?: string;
  size?: number;
  /** Its upload was not answered: the server may have it. */
  mayBeStored?: boolean;
  /** It is sent again after the next sign-in. */
  waitsForSignIn?: boolean;
}

/** The entry of a picture that is yet to be stored. */
export type PickedEntry = Omit<AdvertisementImageEntry, 'status' | 'id'> & { key: string; name: string; type: string };

/** A picked picture, as the picker returns it. */
export interface PickedImage {
  path: string;
  size: number;
}

/** Stored pictures, the main one first; `sequence` counts from 0. */
export type PictureOrder = { id: number; sequence: number }[];
