/*
 * Links a stored transaction id to a dialog: `openGateway` stores the id when its page doesn't
 * open, "yes" passes it to `openGateway` again, and hiding the dialog sets it back to null.
 */
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import { useMaySpeak } from '../../kit/forms/ScreenMessage';
import { setUnopenedTransaction } from '../actions';
import { openGateway } from './requests';

/** Says that the payment page has not opened, and offers it again. */
export function UnopenedPageQuestion() {
  const dispatch = useAppDispatch();
  // Null alone means that there is nothing to ask.
  const id = useAppSelector((state) => state.payment.unopenedTransactionId);
  const maySpeak = useMaySpeak();
  return (
    <ConfirmModalComponent
      isVisible={id !== null && maySpeak}
      text="صفحه پرداخت باز نشد. دوباره تلاش می کنید؟"
      yesText="تلاش مجدد"
      noText="انصراف"
      onPressYes={() => id !== null && dispatch(openGateway(id))}
      onHide={() => dispatch(setUnopenedTransaction(null))}
    />
  );
}
