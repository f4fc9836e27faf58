/*
 * Offers a button that centres the map on the place it finds, and shows nothing while
 * `hasSelection` holds.
 */
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { OwnPositionButton } from '../../kit/map/OwnPositionButton';
import { hasSelection } from '../search/selectors';
import { changeMapCenterPoint } from './camera';

export function CurrentLocationButton() {
  const dispatch = useAppDispatch();
  if (useAppSelector(hasSelection)) return null;
  return <OwnPositionButton onFound={(place) => dispatch(changeMapCenterPoint(place))} />;
}
