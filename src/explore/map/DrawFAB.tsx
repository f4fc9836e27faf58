/*
 * Draws the button that switches the drawing mode on and off, and hides it while there is a
 * selection.
 */
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { DrawnButton } from '../../kit/map/DrawnButton';
import { createChangeDrawCoordinatesAction, createToggleIsDrawModeAction } from '../actions';
import { drawnOutline } from './drawnOutline';
import { useHasSelection } from './selection';

/** Lets a finger draw the area to search in. */
export function DrawFAB() {
  const dispatch = useAppDispatch();
  const { is_draw_mode: isDrawMode, draw_coordinates } = useAppSelector(({ r }) => r.map);
  // Selects a boolean, so a new shape renders the button again only if it changes the answer.
  const isDrawn = useAppSelector(({ r }) => drawnOutline(r.advertisement.filters.data.shape) !== null);
  if (useHasSelection()) return null;
  const toggle = () => {
    dispatch(createToggleIsDrawModeAction());
    dispatch(createChangeDrawCoordinatesAction());
  };
  // The hint needs both to be missing: an outline in the applied filters and points of a drawing.
  return <DrawnButton isDrawMode={isDrawMode} hasHint={!isDrawn && draw_coordinates.length === 0} onPress={toggle} />;
}
