import type { Advertisement } from '../../advertisement/types';
import { AppConfig } from '../../core/settings';
import { setImages } from './actions';
import type { AdvertisementImageEntry } from './types';

/** The stored pictures of a home. Nothing is downloaded: the tiles show the server's addresses. */
export const storedEntries = ({ estate }: Advertisement): AdvertisementImageEntry[] =>
  (estate.files ?? []).map(({ id, path }) => ({ uri: AppConfig.file_server_base_url + path, id, status: 'done' }));

/** Puts them into the wizard's list. */
export const refillPictures = (home: Advertisement) => setImages({ images: storedEntries(home) });

/** Their key among the running saves. It is not the home's own, so that an edit of the details never waits for uploads. */
export const picturesPath = (homeId: number) => `/api/advertisement/${homeId}/pictures`;
