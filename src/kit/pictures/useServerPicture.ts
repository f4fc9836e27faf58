import { useState } from 'react';
import { AppConfig } from '../../core/settings';

/** The loading state of a picture of the image server, and the props of the image that shows it. */
export function useServerPicture(path: string | undefined) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(path ? 'loading' : 'failed');
  const image = {
    source: { uri: AppConfig.file_server_base_url + path },
    onLoad: () => setState('loaded'),
    onError: () => setState('failed'),
  };
  return { state, image };
}
