import { createNavigationGoBack } from '../../core/navigation/actions';
import type { RouteName } from '../../core/navigation/routes';
import { useRoute } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { StepBar } from '../../kit/steps/StepBar';
import { cancel } from './leave';

interface TopBarProps {
  childTextHeader: string;
  /** Replaces the default, which goes back one screen. */
  onBackPress?: () => void;
  /** An existing advertisement is being edited. */
  shouldUpdate?: boolean;
}

// The first step has only the landing page before it, and the pictures step the details of a home that is published.
const withoutBack: RouteName[] = ['AddAdvertisementSecondStep', 'AdvertisementSeventhStep'];

/** The bar of the wizard's steps. Its cross ends the wizard, and asks first once there is something to lose. */
export function AdvertisementWizardTopBarComponent({
  childTextHeader,
  onBackPress,
  shouldUpdate = false,
}: TopBarProps) {
  const dispatch = useAppDispatch();
  const { routeName } = useRoute();
  const canShowModal = useAppSelector(({ advertisement }) => advertisement.store.estate.application_ids.length > 0);
  const goBack = onBackPress ?? (() => dispatch(createNavigationGoBack()));
  return (
    <StepBar
      title={childTextHeader}
      isFloating={routeName === 'AddAdvertisementSecondStep'}
      onBack={withoutBack.includes(routeName) ? undefined : goBack}
      onClose={() => dispatch(cancel(shouldUpdate))}
      closeQuestion={canShowModal ? 'برای خروج از فرایند ثبت آگهی اطمینان دارید؟' : undefined}
    />
  );
}
