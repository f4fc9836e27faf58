import { createNavigateToTab } from '../../../core/navigation/actions';
import { useAppDispatch } from '../../../core/store/store';
import { ConfirmModalComponent } from '../ConfirmModalComponent';
import { registerTexts } from './registerTexts';

interface RegisterModalProps {
  registerModalVisibility: boolean;
  onHide?: () => void;
}

/** Asks a visitor to sign up first, and leads to the profile tab. */
export function RegisterModalComponent({ registerModalVisibility, onHide }: RegisterModalProps) {
  const dispatch = useAppDispatch();
  return (
    <ConfirmModalComponent
      {...registerTexts}
      isVisible={registerModalVisibility}
      onPressYes={() => {
        // The parent hears of it before its screen is left, and once more when the dialog is done.
        onHide?.();
        dispatch(createNavigateToTab('Profile'));
      }}
      onHide={onHide}
    />
  );
}
