import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { logFailure } from '../../core/http/send';

interface ErrorBoundaryProps {
  /** Stands in the place of children that have thrown; `renderAgain` gives them another try. Nothing by default. */
  fallback?: (renderAgain: () => void) => ReactNode;
  onError?: () => void;
  /** What the children show. When it changes, they get another try. */
  data?: unknown;
}

interface State {
  hasFailed: boolean;
  data?: unknown;
}

/** What fails to render inside fails alone. */
export class ErrorBoundary extends Component<PropsWithChildren<ErrorBoundaryProps>, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromProps = ({ data }: ErrorBoundaryProps, last: State) =>
    data === last.data ? null : { hasFailed: false, data };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    logFailure(error);
    this.props.onError?.();
  }

  override render() {
    return this.state.hasFailed
      ? this.props.fallback?.(() => this.setState({ hasFailed: false }))
      : this.props.children;
  }
}
