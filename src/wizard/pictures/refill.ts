import type { Advertisement } from '../../advertisement/types';
import { AppConfig } from '../../core/settings';
import { setImages } from './actions';

/** Makes the stored pictures of a home the wizard's. Nothing is downloaded: the tiles show the server's addresses. */
export const refillPictures = ({ estate }: Advertisement) =>
  setImages({
    images: (estate.files ?? []).map(({ id, path }) => ({
      uri: AppConfig.file_server_base_url + path,
      id,
      status: 'done',
    })),
  });
