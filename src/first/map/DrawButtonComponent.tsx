/*
 * Switches drawing on the map on and off, and is shown only while `canSearch` holds. The button is
 * disabled during a search.
 */
import { createChangeDrawPolygonAction, createToggleDrawStateAction } from '../../advertisement/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { DrawnButton } from '../../kit/map/DrawnButton';
import { createResetAdvertisementsFilterAction } from '../search/actions';
import { canSearch } from '../search/selectors';

export function DrawButtonComponent() {
  const dispatch = useAppDispatch();
  const { isDrawMode, isDrawPolygonEmpty, isFetching } = useAppSelector(({ advertisement }) => advertisement.view);
  const isVisible = useAppSelector(canSearch);
  if (!isVisible) return null;
  const toggle = () => {
    // Switching off marks the polygon through its action, and switching on resets the filters.
    // Both happen before the mode itself is toggled in the next step.
    dispatch(isDrawMode ? createChangeDrawPolygonAction(true) : createResetAdvertisementsFilterAction());
    dispatch(createToggleDrawStateAction());
  };
  return <DrawnButton isDrawMode={isDrawMode} hasHint={isDrawPolygonEmpty} disabled={isFetching} onPress={toggle} />;
}
