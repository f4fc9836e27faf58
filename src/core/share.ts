import { shareText } from '../platform/sharing/share';
import { AppConfig } from './settings';
import { showModal, somethingFailed } from './store/message';
import type { Thunk } from './store/store';

export const SHARE_TITLE = 'varno | وارنو';

/** The address of a page of the marketplace's web site. */
export const onWebSite = (path: string) => AppConfig.web_site_url.replace(/\/$/, '') + path;

/** Offers a text to the device's other apps. */
export const share =
  (message: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    if ((await shareText(SHARE_TITLE, message)) === 'failed') dispatch(showModal({ text: somethingFailed }));
  };
