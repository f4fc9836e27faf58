/*
 * Settings that fit the shared AR screens to this search: its branch of the state, its HTTP layer
 * and the way a home is described.
 */
import type { ArGeneration } from '../../ar/generation';
import { mainLayer } from '../../core/http/mainLayer';

const SALE = 1;
const PRESALE = 3;

export const firstGeneration: ArGeneration = {
  branchOf: (state) => state.augmented,
  httpLayer: mainLayer,
  filterKey: 'id',
  // Sale also covers presale: id 1 gives [1, 3], while id 2 gives [2].
  keysOfType: ({ id }) => (id === SALE ? [SALE, PRESALE] : [id]),
  describeHome: ({ advertisement_type, estate: { elevation } }, { altitude }) => ({
    advertisement_type_id: advertisement_type.id,
    // Android reports an altitude that it does not know as 0.
    y: elevation && altitude ? elevation - altitude : 0,
  }),
  calibrationArrayLength: 40,
  isFullScreen: true,
  iconSizes: { cancel: 20, filter: 25 },
  saysLoadingBeforeNativeView: true,
};
