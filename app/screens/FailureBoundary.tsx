import { errorMonitor } from 'packages/platform/errorMonitor';
import { Component, type ComponentType, type ReactNode } from 'react';

type Props = { Failed: ComponentType<{ onRetry: () => void }>; children: ReactNode };

/** Whatever fails in it takes only itself down: the customer reads something, and can try again. */
export class FailureBoundary extends Component<Props> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    errorMonitor.captureException(error);
  }

  override render() {
    const { Failed, children } = this.props;
    return this.state.hasFailed ? <Failed onRetry={() => this.setState({ hasFailed: false })} /> : children;
  }
}
