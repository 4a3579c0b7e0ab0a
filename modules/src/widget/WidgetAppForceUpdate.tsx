import { getAppVersion } from 'packages/auth/user';
import { navigationService } from 'packages/navigation';
import { useEffect, useRef } from 'react';
import { coerce, satisfies } from 'semver';

/** Holds a version of the app that can no longer be used on the update page, and lets it go when that changes. */
export function WidgetAppForceUpdate({ version: range }: { version?: string }) {
  const isForced = useRef(false);

  useEffect(() => {
    const version = coerce(getAppVersion());
    if (!range || !version) return;
    if (satisfies(version, range)) {
      isForced.current = true;
      void navigationService.reset('AppForceUpdateScreen');
    } else if (isForced.current) {
      isForced.current = false;
      void navigationService.reset('MainStack');
    }
  }, [range]);

  return null;
}
