import { FailureBoundary } from 'packages/components/states/FailureBoundary';
import type { ComponentType } from 'react';
import { ScreenFailed } from '../screens/ScreenFailed';

/** A screen that can't be drawn gives way to a page that says so, and takes nothing around it along. */
// biome-ignore lint/suspicious/noExplicitAny: a screen takes whatever its navigator hands over
export function withErrorPage(Screen: ComponentType<any>): ComponentType<any> {
  return function ScreenOrErrorPage(props) {
    return (
      <FailureBoundary failed={(retry) => <ScreenFailed onRetry={retry} />}>
        <Screen {...props} />
      </FailureBoundary>
    );
  };
}
