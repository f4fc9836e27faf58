/*
 * Shows the last fields of the wizard and sends the record. FieldTable reads the fields from the
 * stored record, and `canContinue` judges that same record to enable the button. A press
 * dispatches one of two requests, and while `isFetching` is set the button stays disabled, so a
 * second press cannot send the record twice.
 */
import { Keyboard } from 'react-native';
import { useRoute } from '../../core/navigation/screen';
import { type StoreState, useAppDispatch, useAppSelector } from '../../core/store/store';
import { FieldTable } from '../../kit/fieldTable/FieldTable';
import { StepScreen } from '../../kit/steps/StepScreen';
import { InterfaceDictionary as texts } from '../../reference/dictionary';
import type { Parts } from '../record/parts';
import { requestUpdateAdvertisement, storeAdvertisementDataRequest } from '../record/requests';
import { AdvertisementWizardTopBarComponent } from '../steps/AdvertisementWizardTopBarComponent';
import { canContinue } from './canContinue';
import { fieldsArray } from './fields';

/**
 * Shared by the button's check and the table, so both look at the same record. Defined outside the
 * component, it stays the same function on every render.
 */
const wizardRecord = ({ advertisement }: StoreState): Parts => advertisement.store;

/** All fields that apply to the home. The button publishes a new advertisement, or saves the one being edited. */
export default function AdvertisementDetailsComponent() {
  const dispatch = useAppDispatch();
  const shouldUpdate = useRoute<'AddAdvertisementSixthStep'>().params?.shouldUpdate;
  // A rental with an area of 80, a deposit of 100 and a rent of 0 is complete. With a deposit of 0
  // it is not, and the button then asks for the starred fields instead.
  const isComplete = useAppSelector((state) => canContinue(wizardRecord(state)));
  const isFetching = useAppSelector(({ advertisement }) => advertisement.store.isFetching);

  const onContinuePressed = () => {
    // Text that is typed while the request runs would not be sent.
    Keyboard.dismiss();
    // Without the param `shouldUpdate` is undefined, which counts as a new advertisement.
    dispatch(shouldUpdate ? requestUpdateAdvertisement() : storeAdvertisementDataRequest());
  };

  return (
    <StepScreen
      bar={
        <AdvertisementWizardTopBarComponent
          childTextHeader={texts.advertisement_general_information.fa}
          shouldUpdate={shouldUpdate}
        />
      }
      button={{
        text: isComplete ? texts.store_and_continue.fa : 'موارد ستاره دار را پر کنید',
        isEnable: isComplete && !isFetching,
        onPress: onContinuePressed,
      }}
      isBusy={isFetching}
    >
      <FieldTable look="stack" fields={fieldsArray} select={wizardRecord} />
    </StepScreen>
  );
}
