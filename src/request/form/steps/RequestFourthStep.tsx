/*
 * Offers the estate types that belong to the chosen application and keeps the choice in the draft.
 * Leading on clears the answers of the later steps, since which fields a request has depends on
 * its estate type.
 */
import { createNavigate } from '../../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { ApplicationEstateTypes } from '../../../reference/estates/typeRelations';
import {
  createChangeEstateTypeIdAction,
  createResetRequestFifthStepAction,
  createResetRequestSixthStepAction,
} from '../actions';
import { ChoiceStep } from './ChoiceStep';

/** Asks for one of the estate types that the chosen application admits. */
export default function RequestFourthStep() {
  const dispatch = useAppDispatch();
  const applicationIds = useAppSelector(({ request }) => request.store.request.application_ids);
  const estateTypeIds = useAppSelector(({ request }) => request.store.request.estate_type_ids);
  // Without a chosen application the list is empty. Below, the Set drops an estate type that
  // several applications share, provided they hold the same object.
  const applications = ApplicationEstateTypes.filter(({ id }) => applicationIds.includes(id));
  return (
    <ChoiceStep
      title="نوع ملک"
      prompt="نوع ملک مطلوب خود را انتخاب کنید:"
      entries={[...new Set(applications.flatMap(({ estate_types }) => estate_types))]}
      chosenIds={estateTypeIds}
      onChange={(ids) => dispatch(createChangeEstateTypeIdAction(ids))}
      onContinue={() => {
        dispatch(createResetRequestFifthStepAction());
        // Puts the wishes, the description and the visibility back to their defaults, even if the
        // estate type is the same as before. The type, application, estate type, `region_ids` and
        // drawn area are kept.
        dispatch(createResetRequestSixthStepAction());
        dispatch(createNavigate('RequestFifthStep'));
      }}
    />
  );
}
