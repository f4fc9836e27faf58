/*
 * Connects the region picker to the part of the store that the agent's form uses. The picker
 * changes selectedRegions through regionActions, and the limit is worked out again from the user
 * and that list. Confirming leaves the screen and copies the list into selectedRegionsMaster,
 * which the form shows and sends.
 */
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useRoute } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { RegionPicker } from '../../kit/regionPicker/RegionPicker';
import { StepBar } from '../../kit/steps/StepBar';
import { StepScreen } from '../../kit/steps/StepScreen';
import { getMaximumSelectableRegions } from '../rights';
import { createSetSelectedRegionsMaster, regionActions } from './actions';

/** Chooses the regions that an agent serves. Only confirming hands them to the form: going back drops them. */
export default function SelectRegionsTab() {
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  const picker = useAppSelector((state) => state.agent.create);
  const maximum = useAppSelector(({ auth }) => getMaximumSelectableRegions(auth.user, picker.selectedRegions));
  const goBack = () => dispatch(createNavigationGoBack(key));
  const confirm = () => {
    goBack();
    // The list was read when the screen was last drawn, so leaving first doesn't change what is
    // handed over.
    dispatch(createSetSelectedRegionsMaster(picker.selectedRegions));
  };
  return (
    <StepScreen bar={<StepBar title="انتخاب محدوده" onBack={goBack} />}>
      <RegionPicker
        actions={regionActions}
        state={picker}
        maximumSelectableRegions={maximum}
        placeHolder="در کدام محله یا منطقه فعالیت می کنید؟"
        onConfirm={confirm}
      />
    </StepScreen>
  );
}
