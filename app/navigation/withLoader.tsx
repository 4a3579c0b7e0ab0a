/*
 * Wraps a screen so that a loading circle shows while it suspends and ScreenFailed replaces it
 * when it throws.
 */
import { LoadingCircle } from 'packages/components/loaders';
import { Box } from 'packages/tessel-ui';
import { type ComponentType, Suspense } from 'react';
import { FailureBoundary } from '../screens/FailureBoundary';
import { ScreenFailed } from '../screens/ScreenFailed';

const Loading = () => (
  <Box flex={1} alignItems="center" justifyContent="center">
    <LoadingCircle />
  </Box>
);

// biome-ignore lint/suspicious/noExplicitAny: a screen takes whatever its navigator hands over
export function withLoader(Screen: ComponentType<any>): ComponentType<any> {
  return function LoadedScreen(props) {
    // The boundary stands outside Suspense, so a lazy screen whose import is rejected also ends at
    // ScreenFailed.
    return (
      <FailureBoundary Failed={ScreenFailed}>
        <Suspense fallback={<Loading />}>
          <Screen {...props} />
        </Suspense>
      </FailureBoundary>
    );
  };
}
