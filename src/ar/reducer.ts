import type { AdvertisementItem } from '../advertisement/types';
import type { AgencyItem } from '../agency/types';
import type { StoredPage } from '../core/lists/pages';
import type { Num } from '../reference/values';

/** What the camera view found around the device, with the pictures of the cards. */
export type Surroundings<Item> = StoredPage<Item> & { captured_data: unknown[]; isFetching: boolean };

export interface AugmentedBranch {
  advertisements_filters: { advertisement_type_ids: number[] };
  advertisements: Surroundings<AdvertisementItem>;
  agencies: Surroundings<AgencyItem>;
  status: {
    mode: 'advertisements' | 'agencies';
    is_advertisements_filter_modal_visible: boolean;
    /** The first heading of the compass, in degrees. */
    initial_direction: Num;
    initial_position: { latitude: number; longitude: number; altitude?: Num } | null;
    calibration: boolean;
    is_ar_supported: boolean;
  };
}

const initialState: AugmentedBranch = {
  advertisements_filters: { advertisement_type_ids: [] },
  advertisements: { data: [], captured_data: [], isFetching: false },
  agencies: { data: [], captured_data: [], isFetching: false },
  status: {
    mode: 'advertisements',
    is_advertisements_filter_modal_visible: false,
    initial_direction: null,
    initial_position: null,
    calibration: false,
    is_ar_supported: false,
  },
};

/** One visit of the camera view. */
export const augmentedReducer = (branch: AugmentedBranch = initialState): AugmentedBranch => branch;
