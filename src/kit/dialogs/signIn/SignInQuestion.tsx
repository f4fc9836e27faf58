import { createNavigateToTab } from '../../../core/navigation/actions';
import { useAppDispatch } from '../../../core/store/store';
import { ConfirmModalComponent, type ConfirmModalProps } from '../ConfirmModalComponent';

/** Tells a guest why they need an account, and opens the profile tab to sign in. */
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
