/*
 * Grants location access as the device's settings allow and reports its position. The accuracy
 * starts at none and changes only through a request, so asking for a position before that throws.
 */
import { type Fake, permission } from './fake';

/** In degrees of latitude: about a kilometre. */
const APPROXIMATION = 0.01;

export const location: Fake = ({ device, clock }) => {
  let accuracy: 'none' | 'coarse' | 'fine' = 'none';
  const granted = async () => ({ ...permission(accuracy !== 'none'), android: { accuracy } });
  return {
    getForegroundPermissionsAsync: granted,
    requestForegroundPermissionsAsync() {
      if (device.allows.location) accuracy = device.allows.preciseLocation ? 'fine' : 'coarse';
      return granted();
    },
    async getCurrentPositionAsync() {
      if (accuracy === 'none') throw new Error('Not authorized to use location services');
      const latitude = device.position.latitude + (accuracy === 'coarse' ? APPROXIMATION : 0);
      // `latitude` must follow the spread to replace the exact one: with coarse access, 35.70
      // becomes 35.71.
      return { coords: { altitude: 1500, accuracy: 10, ...device.position, latitude }, timestamp: clock.now };
    },
  };
};
