import { LoadingCircle } from 'packages/components/loaders';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { Box } from 'packages/tessel-ui';
import { Component, type ComponentType, type ReactNode, Suspense } from 'react';
import { ScreenFailed } from '../screens/ScreenFailed';

/** A screen that fails takes only itself down; the customer can try again or go back. */
class ScreenBoundary extends Component<{ children: ReactNode }, { error: unknown }> {
  override state = { error: undefined };

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override componentDidCatch(error: unknown) {
    errorMonitor.captureException(error);
  }

  override render() {
    return this.state.error === undefined ? (
      this.props.children
    ) : (
      <ScreenFailed onRetry={() => this.setState({ error: undefined })} />
    );
  }
}

const Loading = () => (
  <Box flex={1} alignItems="center" justifyContent="center">
    <LoadingCircle />
  </Box>
);

// biome-ignore lint/suspicious/noExplicitAny: a screen takes whatever its navigator hands over
export function withLoader(Screen: ComponentType<any>): ComponentType<any> {
  return function LoadedScreen(props) {
    return (
      <ScreenBoundary>
        <Suspense fallback={<Loading />}>
          <Screen {...props} />
        </Suspense>
      </ScreenBoundary>
    );
  };
}
