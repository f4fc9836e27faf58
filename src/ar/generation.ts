import { createContext, useContext } from 'react';
import type { AdvertisementItem } from '../advertisement/types';
import type { mainLayer } from '../core/http/mainLayer';
import { type StoreState, useAppSelector } from '../core/store/store';
import type { Titled } from '../reference/values';
import type { AugmentedBranch, DevicePosition, PoiPoint, TypeKey } from './types';

/** All that differs between the search tab's camera view and the first generation's. */
export interface ArGeneration {
  branchOf: (state: StoreState) => AugmentedBranch;
  httpLayer: typeof mainLayer;
  /** The field of an advertisement type that the filter stores. */
  filterKey: keyof Titled;
  /** What the button of a type adds to the filter, and takes out of it. */
  keysOfType: (type: Titled) => TypeKey[];
  /** The fields of a home's point beside its picture and its place on the ground. */
  describeHome: (
    home: AdvertisementItem,
    device: DevicePosition,
  ) => Pick<PoiPoint, 'advertisement_type' | 'advertisement_type_id' | 'y'>;
  /** The first readings of the compass, one more than this number, are ignored. The next one ends the calibration. */
  calibrationArrayLength: number;
  /** It hides the status bar and keeps clear of the phone's edges by itself. */
  isFullScreen: boolean;
  iconSizes: { cancel: number; filter: number };
  /** Whether the page before the native view also says that it is loading. */
  saysLoadingBeforeNativeView: boolean;
}

export const GenerationContext = createContext<ArGeneration | null>(null);

export function useGeneration(): ArGeneration {
  const generation = useContext(GenerationContext);
  if (!generation) throw new Error('Only the parts of a camera view have a generation');
  return generation;
}

/** Reads from the branch of the generation on show. */
export function useAr<Value>(select: (branch: AugmentedBranch) => Value): Value {
  const { branchOf } = useGeneration();
  return useAppSelector((state) => select(branchOf(state)));
}
