import { useIsFocused } from '@react-navigation/native';
import { useAuth } from 'packages/auth';
import { navigationService } from 'packages/navigation';
import { useEffect } from 'react';

const pages = { on: 'GoogleAuthDisableScreen', off: 'GoogleAuthActivateScreen' } as const;

/** A link may lead to the page that switches the authenticator off while it is off, or the other way round. */
export function useFittingPage(state: keyof typeof pages): void {
  const { user } = useAuth();
  const isFocused = useIsFocused();
  const isEnabled = user?.gauth?.enabled;
  const fitting = isEnabled === undefined ? state : isEnabled ? 'on' : 'off';
  useEffect(() => {
    if (isFocused && fitting !== state) void navigationService.replace(pages[fitting]);
  }, [isFocused, fitting, state]);
}
