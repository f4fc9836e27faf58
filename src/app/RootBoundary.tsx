import type { PropsWithChildren } from 'react';
import { useAppDispatch } from '../core/store/store';
import { ErrorBoundary } from '../kit/loading/ErrorBoundary';
import { FailedScreen } from '../kit/loading/FailedScreen';
import { hideSplash } from '../platform/shell/splash';
import { startAnew } from './reducer';

/**
 * Catches the errors that no other boundary has caught. The saved state may have caused them, and would do so at every
 * start, so the retry begins without it.
 */
export function RootBoundary({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const fallback = (renderAgain: () => void) => {
    const retry = () => {
      dispatch(startAnew());
      renderAgain();
    };
    return <FailedScreen onRetry={retry} />;
  };
  return (
    <ErrorBoundary onError={hideSplash} fallback={fallback}>
      {children}
    </ErrorBoundary>
  );
}
