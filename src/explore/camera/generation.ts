import type { ArGeneration } from '../../ar/generation';
import { exploreLayer } from '../../core/http/exploreLayer';
import { values } from '../../rules/limits';

export const exploreGeneration: ArGeneration = {
  branchOf: (state) => state.r.ar,
  httpLayer: exploreLayer,
  filterKey: 'title',
  // No button chooses presale, so its homes are hidden as soon as any type is chosen.
  keysOfType: ({ title }) => [title],
  describeHome: ({ advertisement_type }) => ({ advertisement_type: advertisement_type.title, y: 0 }),
  calibrationArrayLength: values.ar.calibrationArrayLength,
  isFullScreen: false,
  iconSizes: { cancel: 21, filter: 21 },
  saysLoadingBeforeNativeView: false,
};
