import { useIsOnTop } from '../../core/navigation/screen';
import { UserLocation } from '../../platform/map/layers/UserLocation';

/** Shows the user's position on the map around it. While another screen covers it, positioning is switched off. */
export function OwnPositionDot() {
  return useIsOnTop() && <UserLocation />;
}
