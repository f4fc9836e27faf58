import { ActivityIndicator } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Button } from '../../kit/buttons/Button';
import { useOwnPosition } from '../../kit/map/useOwnPosition';
import { Icon } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { createChangeCenterPointAction } from '../actions';
import { useHasSelection } from './selection';

/** Takes the map to where the user is. */
export function CurrentLocationFAB() {
  const dispatch = useAppDispatch();
  const { isFinding, find } = useOwnPosition(
    ({ latitude, longitude }) => dispatch(createChangeCenterPointAction({ latitude, longitude }, true)),
    20_000,
  );
  if (useHasSelection()) return null;
  return (
    <Button.FAB
      aria-label="موقعیت فعلی من"
      right={15}
      bottom={15}
      activeOpacity={0.1}
      disabled={isFinding}
      onPress={find}
    >
      {isFinding ? <ActivityIndicator color={colors.blue} /> : <Icon.FAB name="location" color={colors.blue} />}
    </Button.FAB>
  );
}
