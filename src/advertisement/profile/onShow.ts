import type { RecordOnShow } from '../../core/navigation/recordOnShow';
import { shownAdvertisement } from '../reducer';
import type { Advertisement } from '../types';
import { showAgain } from './requests';

/** For the pages of visitors and owners alike. */
export const advertisementOnShow: RecordOnShow<Advertisement> = { read: shownAdvertisement, putBack: showAgain };
