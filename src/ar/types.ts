import type { AdvertisementItem } from '../advertisement/types';
import type { AgencyItem } from '../agency/types';
import type { StoredPage } from '../core/lists/pages';
import type { Num } from '../reference/values';

export type ArMode = 'advertisements' | 'agencies';

/** `scene` needs the phone's orientation on all axes; `native` needs only a compass. */
export type ArView = 'scene' | 'native';

/** An advertisement type in the filter: its title in the search tab, its id in the first generation. */
export type TypeKey = string | number;

export interface DevicePosition {
  latitude: number;
  longitude: number;
  altitude?: Num;
}

/** The first heading of the compass, in degrees. The native view needs none, and stores an empty record. */
export type InitialDirection = number | Record<string, never>;

/** The picture of a card and its position, in metres from the device. The axes are those of the first heading. */
export interface PoiPoint {
  id: number;
  advertisement_type?: string;
  advertisement_type_id?: number;
  layoutSize: { width: number; height: number };
  uri: string;
  /** To the right. */
  x: number;
  /** Up. */
  y: number;
  /** Behind. */
  z: number;
  /** The turn about the vertical, in degrees, with which the card faces the device. */
  rotation: number;
  distance: number;
}

/** A home or an agency, in the form that the native view takes. */
export interface NativeArPoint {
  id: number;
  type: 'advertisement' | 'agency';
  latitude: number;
  longitude: number;
  altitude: Num;
  advertisementType: string;
  /** The picture of its card. */
  path: string;
}

/** What the camera view found around the device, with the pictures of the cards. */
export type Surroundings<Item> = StoredPage<Item> & {
  captured_data: PoiPoint[];
  isFetching: boolean;
  hasFailed?: boolean;
};

interface ArStatus {
  mode: ArMode;
  is_advertisements_filter_modal_visible: boolean;
  initial_direction: InitialDirection | null;
  initial_position: DevicePosition | null;
  calibration: boolean;
  is_ar_supported: boolean;
}

export interface AugmentedBranch {
  advertisements_filters: { advertisement_type_ids: TypeKey[] };
  advertisements: Surroundings<AdvertisementItem>;
  agencies: Surroundings<AgencyItem>;
  status: ArStatus;
}
