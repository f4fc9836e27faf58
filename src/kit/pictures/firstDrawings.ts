// Written by `npm run assets`.
import noWifiFile from '../../../assets/png/no-wifi.png';
import tabAddActiveFile from '../../../assets/png/tab-add-active.png';
import tabAddInactiveFile from '../../../assets/png/tab-add-inactive.png';
import tabMatchingActiveFile from '../../../assets/png/tab-matching-active.png';
import tabMatchingInactiveFile from '../../../assets/png/tab-matching-inactive.png';
import tabProfileActiveFile from '../../../assets/png/tab-profile-active.png';
import tabProfileInactiveFile from '../../../assets/png/tab-profile-inactive.png';
import tabSearchActiveFile from '../../../assets/png/tab-search-active.png';
import tabSearchInactiveFile from '../../../assets/png/tab-search-inactive.png';
import { forScreen } from '../../platform/media/density';

/**
 * Runs once, when the module is first loaded, so whoever imports a picture shares the same result
 * of `forScreen`.
 */
export const noWifi = forScreen(noWifiFile);
/**
 * From here on the pictures come in pairs, active and inactive. `tabPictures.ts` reads them by
 * these export names and groups them by tab, and `images.ts` takes them from there, so a renamed
 * export has to be changed in that table as well.
 */
export const tabAddActive = forScreen(tabAddActiveFile);
export const tabAddInactive = forScreen(tabAddInactiveFile);
export const tabMatchingActive = forScreen(tabMatchingActiveFile);
export const tabMatchingInactive = forScreen(tabMatchingInactiveFile);
export const tabProfileActive = forScreen(tabProfileActiveFile);
export const tabProfileInactive = forScreen(tabProfileInactiveFile);
export const tabSearchActive = forScreen(tabSearchActiveFile);
export const tabSearchInactive = forScreen(tabSearchInactiveFile);
