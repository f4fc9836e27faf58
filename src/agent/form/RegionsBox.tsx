/*
 * Shows the confirmed regions of the agent's form in a box and opens the region picker when the
 * box is pressed. The box reads selectedRegionsMaster, while the picker edits selectedRegions; a
 * press hands the first list to the second and then navigates. Edits in the picker therefore don't
 * show here until they are confirmed.
 */
import { createNavigate } from '../../core/navigation/actions';
import { createChangeMapCenterPointCoordinatesAction } from '../../core/store/public';
import { type Thunk, useAppDispatch, useAppSelector } from '../../core/store/store';
import { SelectionBox } from '../../kit/fields/choice/SelectionBox';
import { FieldFrame } from '../../kit/fields/FieldFrame';
import { currentPosition } from '../../platform/sensors/position';
import { regionNames } from '../../rules/regionNames';
import { createSetSelectedRegions } from './actions';
import { AgentFormDictionary } from './dictionary';

/** Opens the picker on a copy of the form's regions, without waiting for the device's position. */
const navigateToSelectRegion = (): Thunk => (dispatch, getState) => {
  // The answer may move the map's centre after the picker has opened. A failure is only logged.
  currentPosition({ timeout: 20_000 }).then(
    ({ longitude, latitude }) => dispatch(createChangeMapCenterPointCoordinatesAction([longitude, latitude])),
    (error) => console.warn(error),
  );
  // Without this the picker would start from whatever selectedRegions last held, such as a choice
  // that was dropped by going back.
  dispatch(createSetSelectedRegions(getState().agent.create.selectedRegionsMaster));
  dispatch(createNavigate('SelectRegionsTab'));
};

/** The regions that the agent serves, and the way to choose them. */
export function RegionsBox() {
  const dispatch = useAppDispatch();
  const regions = useAppSelector((state) => state.agent.create.selectedRegionsMaster);
  return (
    <FieldFrame look="stack">
      <SelectionBox
        title={AgentFormDictionary.select_regions}
        summary={regionNames(regions, 3)}
        isRaised={regions.length > 0}
        slides={false}
        onPress={() => dispatch(navigateToSelectRegion())}
      />
    </FieldFrame>
  );
}
