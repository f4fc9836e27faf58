import { useIsOnTop } from '../../core/navigation/screen';
import { UserLocation } from '../../platform/map/layers/UserLocation';

/** Placed in a map, it shows where the user is. Under another screen it lets the device's positioning rest. */
export function OwnPositionDot() {
  return useIsOnTop() && <UserLocation />;
}
