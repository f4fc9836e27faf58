/*
 * Shows the table of wished features for the request. A new request goes on to the visibility step
 * and is saved there, whereas an edit is saved from here.
 */
import { createNavigate } from '../../../core/navigation/actions';
import { type StoreState, useAppDispatch } from '../../../core/store/store';
import { FieldTable } from '../../../kit/fieldTable/FieldTable';
import { StepScreen } from '../../../kit/steps/StepScreen';
import { requestFields } from '../fields';
import { RequestStepHeaderComponent } from './RequestStepHeaderComponent';
import { useSubmit } from './useSubmit';

/**
 * Hands over the whole form, not just `request`, because the chosen feature lists lie beside it in
 * `properties`. Defined outside the component, it stays the same function on every render.
 */
const selectForm = ({ request }: StoreState) => request.store;

/** Asks what the home is to be like. */
export default function RequestSixthStep() {
  const dispatch = useAppDispatch();
  const { shouldUpdate, submit, isSaving } = useSubmit();
  return (
    <StepScreen
      bar={<RequestStepHeaderComponent title="مشخصات مطلوب شما" updating={shouldUpdate} />}
      button={{
        text: 'ثبت و ادامه ',
        onPress: shouldUpdate ? submit : () => dispatch(createNavigate('RequestSeventhStep')),
      }}
      isBusy={isSaving}
    >
      <FieldTable look="stack" fields={requestFields} select={selectForm} />
    </StepScreen>
  );
}
