import {Component, type ReactNode} from 'react';

import {crashReporter} from '@/platform/crashReporter';

interface ErrorBoundaryProps {
  /** Named in the crash report. */
  place: string;
  /** Rendered instead of the children; `retry` remounts them. */
  renderFailure: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** Catches errors thrown while rendering its children. Without it React would unmount the whole app. */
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
