/*
 * Lets the user pick regions or draw an area, and keeps the two from being mixed. Picks live in
 * the region picker's own state and reach the draft's `region_ids` on confirmation, while a drawn
 * area goes into the draft at once. Confirming then saves an edit or leads a new request on to the
 * next step.
 */
import { createNavigate } from '../../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { RegionPicker } from '../../../kit/regionPicker/RegionPicker';
import { StepScreen } from '../../../kit/steps/StepScreen';
import * as form from '../actions';
import { RequestStepHeaderComponent } from './RequestStepHeaderComponent';
import { useSubmit } from './useSubmit';

/** Asks where the home is to be: in up to five neighbourhoods, or in an area drawn by hand. */
export default function RequestFifthStep() {
  const dispatch = useAppDispatch();
  const { shouldUpdate, submit, isSaving } = useSubmit();
  const state = useAppSelector(({ request }) => request.store);
  const { isDrawMode, selectedRegions } = state;
  const area = state.request.drawn_polygon;

  const onToggleDrawState = () => {
    // `isDrawMode` is still the mode being left: leaving drawing drops the area, entering it drops
    // the picked regions.
    dispatch(isDrawMode ? form.createChangeShapeAction(null) : form.createSetSelectedRegions([]));
    dispatch(form.createToggleDrawStateAction());
  };
  const nextStep = () => {
    // Regions with the ids 4 and 9 are stored as [4, 9]. With an area, old `region_ids` may stay
    // in the draft, since `extractData` sends null for them beside a polygon.
    dispatch(area ? form.resetSelectedRegions() : form.changeSelectedRegions(selectedRegions.map(({ id }) => id)));
    // Comes after the dispatch above because the update reads the form from the store.
    if (shouldUpdate) submit();
    else dispatch(createNavigate('RequestSixthStep'));
  };

  return (
    <StepScreen bar={<RequestStepHeaderComponent title="انتخاب محلههای مطلوب" />} isBusy={isSaving}>
      <RegionPicker
        actions={form.regionActions}
        state={state}
        maximumSelectableRegions={5}
        placeHolder="محله های مورد نظر خود را انتخاب نمائید"
        drawing={{
          isDrawMode,
          area,
          onToggle: onToggleDrawState,
          onDrawn: (drawn) => dispatch(form.createChangeShapeAction(drawn)),
        }}
        onConfirm={nextStep}
      />
    </StepScreen>
  );
}
