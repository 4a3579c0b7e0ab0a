import { navigationService } from 'packages/navigation';
import { useEffect } from 'react';
import { isRunningVersionIn } from './isRunningVersionIn';

/** Holds a version of the app that can no longer be used on the update page, and lets it go when that changes. */
export function WidgetAppForceUpdate({ version: range }: { version?: string }) {
  const isForced = isRunningVersionIn(range);

  useEffect(() => {
    if (!isForced) return;
    void navigationService.reset('AppForceUpdateScreen');
    // This runs, too, when the exchange names no versions any more, and nobody draws this.
    return () => void navigationService.reset('MainStack');
  }, [isForced]);

  return null;
}
