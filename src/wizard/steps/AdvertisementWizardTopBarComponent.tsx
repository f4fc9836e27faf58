import { createNavigationGoBack, goBackToTabs } from '../../core/navigation/actions';
import type { RouteName } from '../../core/navigation/routes';
import { useRoute } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { StepBar } from '../../kit/steps/StepBar';
import { cancel } from './leave';

interface TopBarProps {
  childTextHeader: string;
  /** In place of going back one screen. */
  onBackPress?: () => void;
  /** An existing advertisement is being edited. */
  shouldUpdate?: boolean;
}

// Behind the first step is only the landing page, and the details behind the pictures would publish a second home.
const withoutBack: RouteName[] = ['AddAdvertisementSecondStep', 'AdvertisementSeventhStep'];
const ofRequests: RouteName[] = ['RequestThirdStep', 'RequestFourthStep'];

/** The bar of the wizard's steps. On a request's steps its cross asks nothing and leaves the advertisement alone. */
export function AdvertisementWizardTopBarComponent({
  childTextHeader,
  onBackPress,
  shouldUpdate = false,
}: TopBarProps) {
  const dispatch = useAppDispatch();
  const { routeName } = useRoute();
  const isRequest = ofRequests.includes(routeName);
  const canShowModal = useAppSelector(({ advertisement }) => advertisement.store.estate.application_ids.length > 0);
  const goBack = onBackPress ?? (() => dispatch(createNavigationGoBack()));
  return (
    <StepBar
      title={childTextHeader}
      isFloating={routeName === 'AddAdvertisementSecondStep'}
      onBack={withoutBack.includes(routeName) ? undefined : goBack}
      onClose={() => dispatch(isRequest ? goBackToTabs() : cancel(shouldUpdate))}
      closeQuestion={canShowModal && !isRequest ? 'برای خروج از فرایند ثبت آگهی اطمینان دارید؟' : undefined}
    />
  );
}
