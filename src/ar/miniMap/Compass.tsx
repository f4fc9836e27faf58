/*
 * Listens to the heading while the screen is on top, and counts its readings to decide when the
 * compass can be relied on. From then on each reading turns the cone through its ref, without a
 * render.
 */
import { type Ref, useEffect, useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch } from '../../core/store/store';
import { images } from '../../kit/pictures/images';
import { type Movable, MovingView } from '../../platform/ar/MovingView';
import { radians } from '../../platform/sensors/attitude';
import { watchHeading } from '../../platform/sensors/heading';
import { createArCalibration } from '../actions';
import { useAr, useGeneration } from '../generation';

function ConeComponent({ ref }: { ref: Ref<Movable> }) {
  return (
    <MovingView ref={ref} style={StyleSheet.absoluteFill}>
      <Image source={images.ar.compass} style={styles.cone} />
    </MovingView>
  );
}

/** Ignores the first readings, then reports the compass as calibrated and turns the cone with it. */
export function Compass() {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  // With a length of 10 this is 12: readings 1 to 11 are ignored, and the 12th ends the
  // calibration.
  const calibratingReading = useGeneration().calibrationArrayLength + 2;
  const isCalibrated = useAr((ar) => ar.status.calibration);
  // When the calibration was done before this mount, the count starts at the limit. The next
  // reading then goes past it, which turns the cone at once and dispatches nothing.
  const readings = useRef(isCalibrated ? calibratingReading : 0);
  const cone = useRef<Movable>(null);

  // What `watchHeading` returns is the clean-up, run when the screen gets covered. The count is in
  // a ref and goes on from where it was.
  useEffect(() => {
    if (!isOnTop) return;
    return watchHeading((heading) => {
      readings.current += 1;
      if (readings.current === calibratingReading) dispatch(createArCalibration(true));
      if (readings.current >= calibratingReading) cone.current?.move({ x: 0, y: 0, roll: radians(heading) });
    });
  }, [isOnTop, calibratingReading, dispatch]);

  return <ConeComponent ref={cone} />;
}

// Its tip lies in the middle of the circle.
const styles = StyleSheet.create({ cone: { top: -20, width: 120, height: 80 } });
