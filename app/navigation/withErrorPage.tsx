import type { ComponentType } from 'react';
import { FailureBoundary } from '../screens/FailureBoundary';
import { ScreenFailed } from '../screens/ScreenFailed';

/** A screen that can't be drawn gives way to a page that says so, and takes nothing around it along. */
// biome-ignore lint/suspicious/noExplicitAny: a screen takes whatever its navigator hands over
export function withErrorPage(Screen: ComponentType<any>): ComponentType<any> {
  return function ScreenOrErrorPage(props) {
    return (
      <FailureBoundary Failed={ScreenFailed}>
        <Screen {...props} />
      </FailureBoundary>
    );
  };
}
