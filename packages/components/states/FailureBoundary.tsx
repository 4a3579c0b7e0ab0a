import { errorMonitor } from 'packages/platform/errorMonitor';
import { Component, type ReactNode } from 'react';

type Props = {
  failed: (retry: () => void) => ReactNode;
  /** What is drawn. When there is something new, it is tried again. */
  of?: unknown;
  children: ReactNode;
};

/** Whatever fails in it takes only itself down: the customer reads something, and can try again. */
export class FailureBoundary extends Component<Props> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    errorMonitor.captureException(error);
  }

  override componentDidUpdate({ of }: Props) {
    if (this.state.hasFailed && of !== this.props.of) this.retry();
  }

  private retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.failed(this.retry) : this.props.children;
  }
}
