/*
 * Lets the user choose the use of the home from fixed entries, keeps the chosen ids in the stored
 * request, and goes on to the fourth step.
 */
import { createNavigate } from '../../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { ApplicationEstateTypes } from '../../../reference/estates/typeRelations';
import { createChangeApplicationTypeIdAction, createChangeEstateTypeIdAction } from '../actions';
import { ChoiceStep } from './ChoiceStep';

/** Asks what the home is to be used for. */
export default function RequestThirdStep() {
  const dispatch = useAppDispatch();
  const applicationIds = useAppSelector(({ request }) => request.store.request.application_ids);
  return (
    <ChoiceStep
      title="نوع کاربری ملک"
      prompt="ملک مورد نظر شما از کدام نوع زیر باشد؟"
      entries={ApplicationEstateTypes}
      chosenIds={applicationIds}
      onChange={(ids) => dispatch(createChangeApplicationTypeIdAction(ids))}
      onContinue={() => {
        // Any estate types chosen before are dropped here, even if the use stayed the same, so the
        // fourth step opens with none chosen.
        dispatch(createChangeEstateTypeIdAction([]));
        dispatch(createNavigate('RequestFourthStep'));
      }}
    />
  );
}
