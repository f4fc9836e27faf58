/*
 * Joins the floating button to `useOwnPosition`: a press runs `find`, and `isFinding` disables the
 * button and shows a spinner until that search has ended, whether or not it succeeded.
 */
import { ActivityIndicator } from 'react-native';
import type { MapPoint } from '../../reference/places/geo';
import { Button } from '../buttons/Button';
import { Icon } from '../pictures/icons';
import { colors } from '../theme/colors';
import { useOwnPosition } from './useOwnPosition';

interface OwnPositionButtonProps {
  onFound: (place: MapPoint) => void;
  timeout?: number;
}

/** Floats in the lower right corner of a map, and finds out where the user is. */
export function OwnPositionButton({ onFound, timeout = 20_000 }: OwnPositionButtonProps) {
  // Hands over just the two coordinates, so other fields of the found position don't reach the
  // parent.
  const { isFinding, find } = useOwnPosition(({ latitude, longitude }) => onFound({ latitude, longitude }), timeout);
  return (
    <Button.FAB aria-label="موقعیت فعلی من" right={15} bottom={15} disabled={isFinding} onPress={find}>
      {isFinding ? <ActivityIndicator color={colors.blue} /> : <Icon.FAB name="location" color={colors.blue} />}
    </Button.FAB>
  );
}
