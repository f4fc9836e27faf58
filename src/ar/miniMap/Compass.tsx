import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch } from '../../core/store/store';
import { images } from '../../kit/pictures/images';
import { watchHeading } from '../../platform/sensors/heading';
import { createArCalibration } from '../actions';
import { useAr, useGeneration } from '../generation';

function ConeComponent({ direction }: { direction: number }) {
  return (
    <View style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${direction}deg` }] }]}>
      <Image source={images.ar.compass} style={styles.cone} />
    </View>
  );
}

/** Lets the first readings pass, then reports the compass as calibrated and turns the cone with it. */
export function Compass() {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const { calibrationArrayLength } = useGeneration();
  const isCalibrated = useAr((ar) => ar.status.calibration);
  const [direction, setDirection] = useState<number>();
  const passed = useRef(isCalibrated ? Number.POSITIVE_INFINITY : 0);

  useEffect(() => {
    if (!isOnTop) return;
    return watchHeading((heading) => {
      if (passed.current <= calibrationArrayLength) passed.current += 1;
      else setDirection(heading);
    });
  }, [isOnTop, calibrationArrayLength]);

  const hasDirection = direction !== undefined;
  useEffect(() => {
    if (hasDirection) dispatch(createArCalibration(true));
  }, [hasDirection, dispatch]);

  return hasDirection ? <ConeComponent direction={direction} /> : null;
}

// Its tip lies in the middle of the circle.
const styles = StyleSheet.create({ cone: { top: -20, width: 120, height: 80 } });
