import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';
import { givingWay } from '@/platform/taps/secondTap';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { httpErrorCodes } from '@/shared/services/httpErrorCodes';
import { ErrorInPlace } from './ErrorInPlace';

interface ErrorBoundaryProps {
  /** In place of the full-screen error view. `retry` draws the failed part anew. */
  renderError?: (retry: () => void) => ReactNode;
}

/** What can't be drawn reads as a fault of ours, not as a lost connection. */
const failure = { response: { status: httpErrorCodes.HTTP_ERROR_INTERNAL_SERVER_ERROR } };

export const showBroken = (retry: () => void) => (
  <ErrorInPlace error={failure} retry={givingWay(retry)} />
);

/** Keeps an error of what it draws from all around it, which would be gone otherwise: the whole root. */
export class ErrorBoundary extends Component<
  PropsWithChildren<ErrorBoundaryProps>,
  { hasFailed: boolean }
> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    analyticsTracker.trackError(`${error}${componentStack}`);
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    const { renderError = showBroken, children } = this.props;
    return this.state.hasFailed ? renderError(this.retry) : children;
  }
}
