import { navigationService } from 'packages/navigation';
import { useEffect, useRef } from 'react';
import { isRunningVersionIn } from './isRunningVersionIn';

/** Holds a version of the app that can no longer be used on the update page, and lets it go when that changes. */
export function WidgetAppForceUpdate({ version: range }: { version?: string }) {
  const isForced = useRef(false);

  useEffect(() => {
    if (isRunningVersionIn(range)) {
      isForced.current = true;
      void navigationService.reset('AppForceUpdateScreen');
    } else if (range && isForced.current) {
      isForced.current = false;
      void navigationService.reset('MainStack');
    }
  }, [range]);

  return null;
}
