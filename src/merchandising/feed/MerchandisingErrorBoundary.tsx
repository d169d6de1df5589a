import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';

interface State {
  hasError: boolean;
}

/** Takes a feed off the screen when a part of it can't be drawn, and leaves the screen around it as it is. */
export class MerchandisingErrorBoundary extends Component<PropsWithChildren, State> {
  state: State = { hasError: false };

  static getDerivedStateFromError(): State {
    return { hasError: true };
  }

  componentDidCatch(_error: Error, errorInfo: ErrorInfo) {
    analyticsTracker.trackError(JSON.stringify(errorInfo));
  }

  render() {
    return this.state.hasError ? null : this.props.children;
  }
}
