/*
 * Fakes the sensor modules, which report whether the device has the parts they need but produce no
 * readings of their own.
 */
import type { Device } from '../runtime/device';
import { absent, type Fake } from './fake';

const sensor =
  (...parts: Device['sensors']): Fake =>
  ({ device }) => ({
    // All parts must be present: with an accelerometer but no gyroscope, `ExponentDeviceMotion` is
    // unavailable while `ExponentAccelerometer` is available.
    isAvailableAsync: async () => parts.every((part) => device.sensors.includes(part)),
    setUpdateInterval: async () => {},
    ...absent('Gravity'),
  });

const unused: Fake = () => ({});

/** A test sends their readings itself, with `phone.emit`. */
export const sensorModules: Record<string, Fake> = {
  ExponentAccelerometer: sensor('accelerometer'),
  ExponentMagnetometer: sensor('magnetometer'),
  ExponentDeviceMotion: sensor('accelerometer', 'gyroscope'),
  ExponentGyroscope: unused,
  ExponentMagnetometerUncalibrated: unused,
  ExponentPedometer: unused,
  ExpoBarometer: unused,
  ExpoLightSensor: unused,
};
