/*
 * Shows the introduction to the wizard, whose button opens a new draft at the step that asks for
 * the request type.
 */
import { useAppDispatch } from '../../../core/store/store';
import { Landing } from '../../../kit/steps/Landing';
import { addNewRequest } from '../open';
import { introduction } from './introduction';

export function RequestFirstStep() {
  const dispatch = useAppDispatch();
  return (
    <Landing
      introduction={introduction}
      buttonText="ثبت درخواست ملک"
      durationText="زمان مورد نیاز: ۳ دقیقه"
      onStart={() => dispatch(addNewRequest())}
    />
  );
}
