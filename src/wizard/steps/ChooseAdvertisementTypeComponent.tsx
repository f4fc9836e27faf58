/*
 * Picks the kind of advertisement and keeps it in the store, so the choice outlives the screen. A
 * press on a kind dispatches the change at once, and the button is enabled only when a kind is
 * set. For a presale the button opens a warning, and goOn runs from its dismissal; for the other
 * kinds goOn runs directly.
 */
import { useState } from 'react';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';
import { KindButtons } from '../../kit/steps/KindButtons';
import { KindPage } from '../../kit/steps/KindPage';
import { StepScreen } from '../../kit/steps/StepScreen';
import { colors } from '../../kit/theme/colors';
import { InterfaceDictionary } from '../../reference/dictionary';
import { AdvertisementTypeList } from '../../reference/estates/advertisementTypes';
import { createChangeAdvertisementTypeIdAction } from '../record/changes';
import { AdvertisementWizardTopBarComponent } from './AdvertisementWizardTopBarComponent';
import { dropUnfitEstateType } from './choices';
import { introduction } from './introduction';

const PRESALE = 3;
const kindColors: Record<number, string> = { 1: colors.purple, 2: colors.blue, 3: colors.green, 4: colors.red };
/**
 * Built once when the module loads. A visible kind without an entry in kindColors gets an
 * undefined color.
 */
const kinds = AdvertisementTypeList.filter(({ is_visible }) => is_visible).map(({ id, dictionary }) => ({
  id,
  label: dictionary.fa,
  color: kindColors[id],
}));

/** Whether the home is sold, let, sold before it is built, or land to build on together. */
export default function ChooseAdvertisementTypeComponent() {
  const dispatch = useAppDispatch();
  const kindId = useAppSelector((state) => state.advertisement.store.advertisement.advertisement_type_id);
  const [isWarning, setIsWarning] = useState(false);
  // The unfit estate type is dropped before the next step opens, so that step doesn't start with a
  // choice it has no button for. Land chosen for a sale, for example, becomes null once the kind
  // is presale.
  const goOn = () => {
    dispatch(dropUnfitEstateType());
    dispatch(createNavigate('AddAdvertisementThirdStep'));
  };
  return (
    <StepScreen
      bar={<AdvertisementWizardTopBarComponent childTextHeader="ثبت آگهی جدید" />}
      button={{ isEnable: kindId !== null, onPress: kindId === PRESALE ? () => setIsWarning(true) : goOn }}
    >
      <KindPage introduction={introduction} prompt="نوع آگهی خود را انتخاب نمائید:">
        <KindButtons
          kinds={kinds}
          chosenId={kindId}
          onChoose={(id) => dispatch(createChangeAdvertisementTypeIdAction(id))}
        />
      </KindPage>
      <InfoModalComponent
        visibility={isWarning}
        titleText="هشدار"
        text={InterfaceDictionary.pre_sale_alert_warning.fa}
        onDismiss={goOn}
        onHide={() => setIsWarning(false)}
      />
    </StepScreen>
  );
}
