import { createNavigateToTab } from '../../../core/navigation/actions';
import { useAppDispatch } from '../../../core/store/store';
import { YesNoModal } from '../YesNoModal';
import { registerTexts } from './registerTexts';

/** Asks a visitor to sign up first, on the explore screens. */
export function Login({ isVisible, onHide }: { isVisible?: boolean; onHide?: () => void }) {
  const dispatch = useAppDispatch();
  return (
    <YesNoModal
      {...registerTexts}
      isVisible={isVisible}
      onPressYes={() => dispatch(createNavigateToTab('Profile'))}
      onHide={onHide}
    />
  );
}
