import type { ArGeneration } from '../../ar/generation';
import { exploreLayer } from '../../core/http/exploreLayer';
import { values } from '../../rules/limits';

export const exploreGeneration: ArGeneration = {
  branchOf: (state) => state.r.ar,
  httpLayer: exploreLayer,
  filterKey: 'title',
  // Presale has no button: with any type chosen, its homes leave the scene.
  keysOfType: ({ title }) => [title],
  describeHome: ({ advertisement_type }) => ({ advertisement_type: advertisement_type.title, y: 0 }),
  calibrationArrayLength: values.ar.calibrationArrayLength,
  isFullScreen: false,
  iconSizes: { cancel: 21, filter: 21 },
  saysLoadingBeforeNativeView: false,
};
