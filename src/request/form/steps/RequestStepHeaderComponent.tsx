import { createNavigationGoBack } from '../../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { StepBar } from '../../../kit/steps/StepBar';

/** The home tabs and the three choice steps. Up to there, closing needs no question: only three choices are lost. */
const ROUTES_LEFT_UNASKED = 4;

export function RequestStepHeaderComponent({ title, updating = false }: { title: string; updating?: boolean }) {
  const dispatch = useAppDispatch();
  const routes = useAppSelector(({ nav }) => nav.routes);
  return (
    <StepBar
      title={title}
      onBack={() => dispatch(createNavigationGoBack())}
      onClose={() => dispatch(createNavigationGoBack(updating ? null : routes[1].key))}
      closeQuestion={routes.length > ROUTES_LEFT_UNASKED ? 'برای خروج از فرایند ثبت درخواست اطمینان دارید؟' : undefined}
    />
  );
}
