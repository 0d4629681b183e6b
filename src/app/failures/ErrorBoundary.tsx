import {Component, type ReactNode} from 'react';

import {crashReporter} from '@/platform/crashReporter';

interface ErrorBoundaryProps {
  /** Named in the crash report. */
  place: string;
  /** Drawn in place of the children; `retry` mounts them anew. */
  renderFailure: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** Keeps an error that is thrown while drawing to itself: without one React takes the whole app away. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, {hasFailed: boolean}> {
  override state = {hasFailed: false};

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  override componentDidCatch(error: unknown) {
    crashReporter.captureException(error, {place: this.props.place});
  }

  retry = () => this.setState({hasFailed: false});

  override render() {
    return this.state.hasFailed ? this.props.renderFailure(this.retry) : this.props.children;
  }
}
