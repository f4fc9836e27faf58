import type { RecordOnShow } from '../../core/navigation/recordOnShow';
import { shownAdvertisement } from '../reducer';
import type { Advertisement } from '../types';
import { showAgain } from './requests';

/** Used by both the visitor's and the owner's page. */
export const advertisementOnShow: RecordOnShow<Advertisement> = { read: shownAdvertisement, putBack: showAgain };
