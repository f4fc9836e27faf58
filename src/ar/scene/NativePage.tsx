/*
 * Waits behind the calibration overlay until the position is known, both searches have ended and
 * no card is pending, then swaps to the camera with homes and agencies together. The waiting
 * branch renders the pending cards, and their pictures reach the store, from which nativePoints
 * builds the list for the camera.
 */
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch } from '../../core/store/store';
import { Cards, usePendingCards } from '../cards/Cards';
import { cardLabel } from '../cards/texts';
import { useAr, useGeneration } from '../generation';
import { CalibrationComponent } from '../overlays/CalibrationComponent';
import { ControlLayer } from '../overlays/ControlLayer';
import { CornerButton } from '../overlays/CornerButton';
import { FailedSearchNotice } from '../overlays/FailedSearchNotice';
import { openCard } from '../requests';
import { isReady } from '../surroundings';
import type { NativeArPoint } from '../types';
import { NativeAR } from './NativeAR';
import { nativePoints } from './nativePoints';
import type { PageProps } from './types';

const modeOf = ({ type }: NativeArPoint) => (type === 'advertisement' ? 'advertisements' : 'agencies');

/** The plain camera view, for phones with only a compass: homes and agencies together, once all cards are captured. */
export function NativePage({ onBack, onRetry, onCameraFailure }: PageProps) {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const { saysLoadingBeforeNativeView } = useGeneration();
  const branch = useAr((ar) => ar);
  const pending = usePendingCards();
  const device = branch.status.initial_position;

  // A failed search counts as ended, and an empty result leaves nothing pending, so neither holds
  // the camera back. isReady already rules out a null position; testing the device as well narrows
  // its type for the code below.
  if (!device || !isReady(branch) || pending.advertisements.length || pending.agencies.length) {
    return (
      <>
        <Cards pending={pending} />
        <CalibrationComponent saysLoading={saysLoadingBeforeNativeView} onBack={onBack} />
      </>
    );
  }

  // The record is sure to be found, because nativePoints builds its points from this same branch.
  const labelOf = (point: NativeArPoint, distance: number) =>
    cardLabel(branch[modeOf(point)].data.find(({ id }) => id === point.id)!, distance);
  // Leaves the camera view first, so that going back from the opened page does not return to it.
  const open = (point: NativeArPoint) => {
    onBack();
    dispatch(openCard(modeOf(point), point.id));
  };
  return (
    <>
      {isOnTop && (
        <NativeAR
          points={nativePoints(branch)}
          device={device}
          labelOf={labelOf}
          onCardClicked={open}
          onCameraFailure={onCameraFailure}
        />
      )}
      <ControlLayer>
        <CornerButton icon="cancel" onPress={onBack} />
        <FailedSearchNotice onRetry={onRetry} />
      </ControlLayer>
    </>
  );
}
