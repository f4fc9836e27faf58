import { createNavigateToTab } from '../../../core/navigation/actions';
import { useAppDispatch } from '../../../core/store/store';
import { ConfirmModalComponent, type ConfirmModalProps } from '../ConfirmModalComponent';

/** Tells a guest what they need an account for, and leads to the profile tab. */
export function SignInQuestion(props: Pick<ConfirmModalProps, 'isVisible' | 'text' | 'onHide'>) {
  const dispatch = useAppDispatch();
  return (
    <ConfirmModalComponent
      {...props}
      yesText="ورود یا ثبت نام"
      noText="انصراف"
      onPressYes={() => dispatch(createNavigateToTab('Profile'))}
    />
  );
}
