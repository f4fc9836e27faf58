import { Accelerometer, DeviceMotion, Magnetometer } from 'expo-sensors';
import { type Attitude, attitudeFromAngles, attitudeFromCompass, type Vector } from './attitude';

/** `attitude`: a stable rotation, with a gyroscope. `compass`: only the direction of north, which is noisy or late. */
export type OrientationSensors = 'attitude' | 'compass' | 'missing' | 'denied';

type Listener = (attitude: Attitude) => void;

/** In milliseconds: one reading for each frame. */
const INTERVAL = 16;
/** The weight of a new reading in the moving average that smooths the raw sensors. */
const SMOOTHING = 0.12;

/** The orientation sensors of the device. On Android they need no permission. */
export async function askForOrientation(): Promise<OrientationSensors> {
  if (!(await Magnetometer.isAvailableAsync())) return 'missing';
  if (await DeviceMotion.isAvailableAsync()) return 'attitude';
  return (await Accelerometer.isAvailableAsync()) ? 'compass' : 'missing';
}

function readRotation(listener: Listener) {
  DeviceMotion.setUpdateInterval(INTERVAL);
  return [
    DeviceMotion.addListener(({ rotation }) => {
      // The first events may come before the rotation sensor has reported.
      if (rotation) listener(attitudeFromAngles(rotation.alpha, rotation.beta, rotation.gamma));
    }),
  ];
}

function smooth(average: Vector | undefined, { x, y, z }: Record<'x' | 'y' | 'z', number>): Vector {
  if (!average) return [x, y, z];
  const towards = (from: number, to: number) => from + (to - from) * SMOOTHING;
  return [towards(average[0], x), towards(average[1], y), towards(average[2], z)];
}

function readCompass(listener: Listener) {
  let acceleration: Vector | undefined;
  let field: Vector | undefined;
  Accelerometer.setUpdateInterval(INTERVAL);
  Magnetometer.setUpdateInterval(INTERVAL);
  return [
    Accelerometer.addListener((reading) => {
      acceleration = smooth(acceleration, reading);
    }),
    Magnetometer.addListener((reading) => {
      field = smooth(field, reading);
      if (acceleration) listener(attitudeFromCompass(acceleration, field));
    }),
  ];
}

/** Reads the best sensors of the device, until the returned function is called. */
export function readOrientation(listener: Listener): () => void {
  let isStopped = false;
  let subscriptions: { remove: () => void }[] = [];
  askForOrientation()
    .then((sensors) => {
      if (isStopped || sensors === 'missing') return;
      subscriptions = sensors === 'attitude' ? readRotation(listener) : readCompass(listener);
    })
    .catch(console.warn);
  return () => {
    isStopped = true;
    for (const subscription of subscriptions) subscription.remove();
  };
}
