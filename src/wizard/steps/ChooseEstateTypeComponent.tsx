/*
 * Picks one estate type out of those that estateTypesOf allows for the stored kind. A press goes
 * through chooseEstateType, with null for a cleared choice, which disables the button. Going on
 * opens the fourth step and empties the applications, because their list depends on the estate
 * type.
 */
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { ButtonGroupComponent } from '../../kit/fields/choice/ButtonGroupComponent';
import { ChoicePage } from '../../kit/steps/ChoicePage';
import { StepScreen } from '../../kit/steps/StepScreen';
import { createChangeApplicationIdsAction } from '../record/changes';
import { chooseEstateType } from '../record/estateType';
import { AdvertisementWizardTopBarComponent } from './AdvertisementWizardTopBarComponent';
import { estateTypesOf } from './choices';

/** What the estate is, among the types that its kind of advertisement allows. */
export default function ChooseEstateTypeComponent() {
  const dispatch = useAppDispatch();
  const kindId = useAppSelector((state) => state.advertisement.store.advertisement.advertisement_type_id);
  const estateTypeId = useAppSelector((state) => state.advertisement.store.estate.estate_type_id);
  // The applications are emptied even if the type stays the same: with 1 and 4 chosen, going back
  // and confirming again leaves an empty list.
  const goOn = () => {
    dispatch(createNavigate('AddAdvertisementFourthStep'));
    dispatch(createChangeApplicationIdsAction([]));
  };
  return (
    <StepScreen
      bar={<AdvertisementWizardTopBarComponent childTextHeader="نوع ملک" />}
      button={{ isEnable: estateTypeId !== null, onPress: goOn }}
    >
      <ChoicePage prompt="نوع ملک خود را انتخاب نمائید:">
        <ButtonGroupComponent
          filler
          entries={estateTypesOf(kindId)}
          selectedEntryIds={[estateTypeId]}
          onChange={(estateType) => dispatch(chooseEstateType(estateType?.id ?? null))}
        />
      </ChoicePage>
    </StepScreen>
  );
}
