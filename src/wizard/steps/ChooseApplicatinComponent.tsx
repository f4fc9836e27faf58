/*
 * Picks one or more uses from those that applicationsOf lists for the stored estate type. The
 * store holds whole entries while the buttons take only ids, and a change replaces the complete
 * list. The button needs at least one entry.
 */
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { ButtonGroupComponent } from '../../kit/fields/choice/ButtonGroupComponent';
import { ChoicePage } from '../../kit/steps/ChoicePage';
import { StepScreen } from '../../kit/steps/StepScreen';
import { createChangeApplicationIdsAction } from '../record/changes';
import { AdvertisementWizardTopBarComponent } from './AdvertisementWizardTopBarComponent';
import { applicationsOf } from './choices';

/** What the estate may be used for. */
export default function ChooseApplicatinComponent() {
  const dispatch = useAppDispatch();
  // For a null or unlisted estate type applicationsOf returns an empty list, and the step offers
  // nothing to choose.
  const estateTypeId = useAppSelector((state) => state.advertisement.store.estate.estate_type_id);
  const chosen = useAppSelector((state) => state.advertisement.store.estate.application_ids);
  // The place is searched between this step and the fifth, which is handed over as redirect_to.
  const goOn = () =>
    dispatch(createNavigate('SearchCityAndRegionFirstStep', { redirect_to: 'AddAdvertisementFifthStep' }));
  return (
    <StepScreen
      bar={<AdvertisementWizardTopBarComponent childTextHeader="نوع کاربری ملک" />}
      button={{ isEnable: chosen.length > 0, onPress: goOn }}
    >
      <ChoicePage prompt="نوع کاربری ملک خود را انتخاب نمائید:">
        <ButtonGroupComponent
          filler
          multiSelect
          entries={applicationsOf(estateTypeId)}
          selectedEntryIds={chosen.map(({ id }) => id)}
          onChange={(applications) => dispatch(createChangeApplicationIdsAction(applications))}
        />
      </ChoicePage>
    </StepScreen>
  );
}
