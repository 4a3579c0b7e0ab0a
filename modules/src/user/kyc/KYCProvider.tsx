/*
 * Loads the signed-in customer's verification record, polls it while it may still change, and
 * shares it through a context. The query is keyed by the user id, and its answer becomes one
 * memoised value that tells an unknown record from an absent one. The status also goes to the
 * analytics hook, which reports the user again when it changes.
 */
import { KYCContext, useAuth, useAuthBoundStore } from 'packages/auth';
import { getAppVersion } from 'packages/auth/user';
import { RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { BrazeAnalytics, useTracking } from 'packages/tracking';
import {
  EMAIL_VERIFIED_PROPERTY_KEY,
  FULLNAME_PEROPERTY_KEY,
  GAUTH_ENABLED_PROPERTY_KEY,
  KYC_STATUS_PROPERTY_KEY,
  MFA_ENABLED_PROPERTY_KEY,
} from 'packages/tracking/events';
import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { fetchKYC } from './api';

const POLL_MS = 10_000;

/** How far the signed-in customer's identity verification has come, for every screen. */
export function KYCProvider({ children }: { children: ReactNode }) {
  const { isLoggedIn, user } = useAuth();
  const request = useFetch(fetchKYC);
  const { data, isLoading, refetch } = useQuery({
    queryKey: [RetailQueryKeys.KYC_QUERY_KEY, user?.user_id],
    queryFn: async () => {
      const { data } = await request();
      // A query function must not resolve to undefined, which the library treats as a failure;
      // null is stored as a real answer.
      return data.payload ?? null;
    },
    enabled: isLoggedIn,
    // Any record that isn't approved is asked for every 10 seconds, a rejected one included.
    // Polling stops on approval, and doesn't start without a record.
    refetchInterval: ({ state }) => (state.data?.kyc_data && state.data.status !== 'approved' ? POLL_MS : false),
  });

  // Disabling a query doesn't clear the data it holds, so the status is blanked here after a
  // sign-out.
  const status = isLoggedIn ? (data?.status ?? '') : '';
  const latest = useRef(status);
  // Written on each render, so that getKYCStatus gives the newest status even when it is called
  // from an older closure.
  latest.current = status;
  useIdentifyUser(status);

  const value = useMemo(() => {
    // Absent means not known yet; null means that there is no record.
    const record = isLoggedIn && data !== undefined ? (data?.kyc_data ?? null) : undefined;
    return {
      data: record,
      hasKYC: Boolean(record && Object.keys(record).length > 0),
      isLoading,
      refetch,
      status,
      statusReason: isLoggedIn ? (data?.reason ?? '') : '',
      getKYCStatus: () => latest.current,
    };
  }, [data, isLoading, isLoggedIn, refetch, status]);

  return <KYCContext value={value}>{children}</KYCContext>;
}

/** Tells the analytics who is here, and once after a sign-up hands over the new customer's profile. */
function useIdentifyUser(kycStatus: string) {
  const { isLoggedIn, user } = useAuth();
  const isNew = useAuthBoundStore((state) => state.auth.justFinishRegister);
  const tracking = useTracking();

  useEffect(() => {
    if (!isLoggedIn || !user) return tracking.setUser(undefined);
    tracking.setUser({ ...user, appVersion: getAppVersion(), kycStatus }, () => {
      if (!isNew) return;
      BrazeAnalytics.setBrazeEmail(user.email);
      BrazeAnalytics.setBrazePhoneNumber(user.phone_number ?? '');
      BrazeAnalytics.setBrazeLanguage(user.preference_language || 'en');
      BrazeAnalytics.setBrazeCustomAttribute(FULLNAME_PEROPERTY_KEY, user.fullname ?? '');
      BrazeAnalytics.setBrazeCustomAttribute(KYC_STATUS_PROPERTY_KEY, 'pending');
      BrazeAnalytics.setBrazeCustomAttribute(EMAIL_VERIFIED_PROPERTY_KEY, false);
      BrazeAnalytics.setBrazeCustomAttribute(GAUTH_ENABLED_PROPERTY_KEY, user.gauth?.enabled ?? false);
      BrazeAnalytics.setBrazeCustomAttribute(MFA_ENABLED_PROPERTY_KEY, user.setting?.mfa?.enabled ?? false);
      // Clearing the flag makes the effect run once more, but isNew is false by then, so the
      // profile isn't sent twice.
      useAuthBoundStore.getState().auth.setJustFinishRegister(false);
    });
  }, [isLoggedIn, user, kycStatus, isNew, tracking]);
}
