/*
 * Offers the renewal of an expired home, with a question before the request is sent.
 */
import { useAppDispatch } from '../../core/store/store';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import type { SectionProps } from '../profile/sections/sections';
import { renewAdvertisementRequest } from './requests';
import { useConfirmation } from './useConfirmation';
import { WideButton } from './WideButton';

const RENEW = 'تمدید آکهی';

export function RenewAdvertisementButtonComponent({ advertisement }: SectionProps) {
  const dispatch = useAppDispatch();
  const { ask, question } = useConfirmation(advertisement, (asked) => dispatch(renewAdvertisementRequest(asked)));
  // This return must stay below the hooks, which React needs in the same order at each render.
  // Once the renewed record arrives, it removes the button and the dialog together.
  if (advertisement.status !== 'EXPIRED') return null;
  return (
    <>
      <WideButton text={RENEW} onPress={ask} />
      <ConfirmModalComponent titleText={RENEW} text="آیا برای تمدید آکهی مطمئن هستید؟" {...question} />
    </>
  );
}
