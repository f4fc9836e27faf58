/*
 * Puts the full camera view together in layers: the scene at the back, the controls over it, and
 * the calibration on top until it is done. Until the searches have ended and the position and
 * first heading are stored, a loader stands in for all of it.
 */
import { Image, StyleSheet } from 'react-native';
import { useIsOnTop } from '../../core/navigation/screen';
import { images } from '../../kit/pictures/images';
import { Cards, usePendingCards } from '../cards/Cards';
import { useAr } from '../generation';
import { ArMiniMapComponent } from '../miniMap/ArMiniMapComponent';
import { AdvertisementsFilterModalComponent } from '../overlays/AdvertisementsFilterModalComponent';
import { ArLoaderComponent } from '../overlays/ArLoaderComponent';
import { ArTopBarComponent } from '../overlays/ArTopBarComponent';
import { CalibrationComponent } from '../overlays/CalibrationComponent';
import { ControlLayer } from '../overlays/ControlLayer';
import { FailedSearchNotice } from '../overlays/FailedSearchNotice';
import { isReady } from '../surroundings';
import { ArSceneComponent } from './ArSceneComponent';
import type { PageProps } from './types';

/** The whole camera view, for phones that can measure their orientation on all axes. */
export function ScenePage({ onBack, onRetry, onCameraFailure }: PageProps) {
  const isOnTop = useIsOnTop();
  const isCalibrated = useAr((ar) => ar.status.calibration);
  const pending = usePendingCards();
  // Hooks must stay above this return, or their order would change between renders. A repeated
  // search brings the loader back, since isReady is false while either search runs.
  if (!useAr(isReady)) return <ArLoaderComponent onBack={onBack} />;
  // Cards are pictured during the calibration too. The scene is mounted only while this screen is
  // on top, which frees the camera when another page covers it.
  return (
    <>
      <Cards pending={pending} />
      {isOnTop && <ArSceneComponent onCameraFailure={onCameraFailure} />}
      <ControlLayer>
        {isCalibrated && <ArTopBarComponent onBack={onBack} />}
        {isCalibrated && <FailedSearchNotice onRetry={onRetry} />}
        <Image source={images.ar.logo} resizeMode="contain" style={styles.logo} />
        <ArMiniMapComponent />
      </ControlLayer>
      <AdvertisementsFilterModalComponent />
      {!isCalibrated && <CalibrationComponent onBack={onBack} />}
    </>
  );
}

const styles = StyleSheet.create({ logo: { position: 'absolute', bottom: 20, left: 20, width: 63, height: 30 } });
