/*
 * Draws a button that, once the user's position is found, makes it the centre of the map; it is
 * hidden while there is a selection.
 */
import { useAppDispatch } from '../../core/store/store';
import { OwnPositionButton } from '../../kit/map/OwnPositionButton';
import { createChangeCenterPointAction } from '../actions';
import { useHasSelection } from './selection';

/** Takes the map to where the user is. */
export function CurrentLocationFAB() {
  const dispatch = useAppDispatch();
  if (useHasSelection()) return null;
  return <OwnPositionButton onFound={(place) => dispatch(createChangeCenterPointAction(place, true))} />;
}
