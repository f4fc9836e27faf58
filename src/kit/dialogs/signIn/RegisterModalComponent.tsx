import { createNavigateToTab } from '../../../core/navigation/actions';
import { useAppDispatch } from '../../../core/store/store';
import { ConfirmModalComponent } from '../ConfirmModalComponent';
import { registerTexts } from './registerTexts';

interface RegisterModalProps {
  registerModalVisibility: boolean;
  onHide?: () => void;
}

/** Asks a visitor to sign up first, and opens the profile tab for that. */
export function RegisterModalComponent({ registerModalVisibility, onHide }: RegisterModalProps) {
  const dispatch = useAppDispatch();
  return (
    <ConfirmModalComponent
      {...registerTexts}
      isVisible={registerModalVisibility}
      onPressYes={() => {
        // Called before the screen is left, and again when the dialog has closed.
        onHide?.();
        dispatch(createNavigateToTab('Profile'));
      }}
      onHide={onHide}
    />
  );
}
