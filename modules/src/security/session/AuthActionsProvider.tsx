import { useMutateFetchMe } from 'packages/account';
import { AuthActionsContext, lock, useAuth } from 'packages/auth';
import { defaultKVStore } from 'packages/storage';
import { BrazeAnalytics, USERNAME_PROPERTY_KEY } from 'packages/tracking';
import { useQueryDovraUsernameMe } from 'packages/username';
import { type ReactNode, useEffect, useMemo } from 'react';
import { useLogout } from './useLogout';

/** Gives every screen the actions that end a sign-in, and completes the customer's record after each log-in. */
export function AuthActionsProvider({ children }: { children: ReactNode }) {
  const { isLoggedIn } = useAuth();
  const { mutateAsync: refetch } = useMutateFetchMe();
  const logout = useLogout();
  useIntroduceUsername();

  // A log-in answers with a short record. A load that fails is not repeated before the next log-in.
  useEffect(() => {
    if (isLoggedIn) refetch().catch(() => {});
  }, [isLoggedIn, refetch]);

  const actions = useMemo(() => ({ lock, logout, refetch: () => refetch() }), [logout, refetch]);
  return <AuthActionsContext value={actions}>{children}</AuthActionsContext>;
}

/** Tells the messaging service the customer's username, once for each device. */
function useIntroduceUsername(): void {
  const { isLoggedIn } = useAuth();
  const username = useQueryDovraUsernameMe().data?.data.payload?.username;

  useEffect(() => {
    if (!isLoggedIn || !username || defaultKVStore.getString(USERNAME_PROPERTY_KEY)) return;
    BrazeAnalytics.setBrazeCustomAttribute(USERNAME_PROPERTY_KEY, username);
    defaultKVStore.set(USERNAME_PROPERTY_KEY, username);
  }, [isLoggedIn, username]);
}
