import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { logFailure } from '../../core/http/send';

interface ErrorBoundaryProps {
  /** Rendered instead of children that have thrown. `renderAgain` renders the children again. Nothing by default. */
  fallback?: (renderAgain: () => void) => ReactNode;
  onError?: () => void;
  /** The data that the children show. When it changes, they are rendered again. */
  data?: unknown;
}

interface State {
  hasFailed: boolean;
  data?: unknown;
}

/** If its children throw while rendering, only they are left out. */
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
