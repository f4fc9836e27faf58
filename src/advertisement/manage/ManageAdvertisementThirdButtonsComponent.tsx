/*
 * Deletes a home after a question. The press stores the home in `useConfirmation`, `question`
 * opens the dialog, and a yes sends the request for the stored home.
 */
import { useAppDispatch } from '../../core/store/store';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import { colors } from '../../kit/theme/colors';
import type { SectionProps } from '../profile/sections/sections';
import { ButtonPair } from './ButtonPair';
import { deleteAdvertisementRequest } from './requests';
import { useConfirmation } from './useConfirmation';

export function ManageAdvertisementThirdButtonsComponent({ advertisement }: SectionProps) {
  const dispatch = useAppDispatch();
  // Nothing is closed here after the yes, since the request itself leads home once it has
  // succeeded.
  const { ask, question } = useConfirmation(advertisement, (asked) => dispatch(deleteAdvertisementRequest(asked)));
  return (
    <>
      <ButtonPair
        right={{ text: 'حذف آگهی', color: colors.darkRed, onPress: ask }}
        left={{ text: 'گزارشات کاربران' }}
      />
      <ConfirmModalComponent text="آیا از حذف این آگهی مطمئن هستید؟" {...question} />
    </>
  );
}
