import { type KYCAnswer, KYCContext, useAuth, useAuthBoundStore } from 'packages/auth';
import { getAppVersion } from 'packages/auth/user';
import i18n from 'packages/i18n';
import { hasNoAnswer, RetailQueryKeys, useAsk, useFetch, usePoll, useQuery } from 'packages/network';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { customerKey, defaultKVStore, whenCustomerLeaves } from 'packages/storage';
import { BrazeAnalytics, useTracking } from 'packages/tracking';
import {
  EMAIL_VERIFIED_PROPERTY_KEY,
  FULLNAME_PEROPERTY_KEY,
  GAUTH_ENABLED_PROPERTY_KEY,
  KYC_STATUS_PROPERTY_KEY,
  MFA_ENABLED_PROPERTY_KEY,
} from 'packages/tracking/startEvents';
import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { fetchKYC } from './api';

/** Whoever loses the approval later keeps what they own. */
const K_STORAGE_KYC_WAS_APPROVED = customerKey('kyc_was_approved');

const POLL_MS = 10_000;
const LONGEST_WAIT_MS = 30_000;

/** The signed-in customer's verification. Money waits for it, so the app asks until it has an answer. */
function useQueryKYC() {
  const { isLoggedIn, user } = useAuth();
  const request = useFetch(fetchKYC);
  const query = useQuery({
    queryKey: [RetailQueryKeys.KYC_QUERY_KEY, user?.user_id],
    queryFn: async (): Promise<KYCAnswer> => {
      const { kyc_data, status, reason } = (await request()).data.payload ?? {};
      // Whoever has never sent any data may have a record without fields, which is none.
      return {
        kyc_data: kyc_data && Object.keys(kyc_data).length > 0 ? kyc_data : null,
        status: status ?? '',
        reason: reason ?? '',
      };
    },
    enabled: isLoggedIn,
    staleTime: 0,
  });

  const { data, isError, errorUpdateCount, refetch } = query;
  const isUnderReview = !!data?.kyc_data && data.status !== 'approved';
  const wait = isError ? Math.min(1000 * 2 ** errorUpdateCount, LONGEST_WAIT_MS) : isUnderReview && POLL_MS;
  usePoll(() => refetch({ cancelRefetch: false }), wait);

  return { ...query, data: isLoggedIn ? data : undefined };
}

/** How far the signed-in customer's identity verification has come, for every screen. */
export function KYCProvider({ children }: { children: ReactNode }) {
  const { isLoggedIn } = useAuth();
  const query = useQueryKYC();
  const { data, refetch } = query;
  const isError = hasNoAnswer(query);

  const latest = useRef(data);
  latest.current = data;
  if (data?.status === 'approved') defaultKVStore.set(K_STORAGE_KYC_WAS_APPROVED, true);
  useIdentifyUser(data?.status);

  const ask = useAsk(query, () => i18n.t('kyc.unknown.snackbar'));

  const value = useMemo(
    () => ({
      data: data?.kyc_data,
      hasKYC: !!data?.kyc_data,
      isLoading: isLoggedIn && data === undefined && !isError,
      isError,
      // Pages that guests see ask anew as well, and a refusal would end a log-in that nobody has.
      refetch: isLoggedIn ? refetch : () => undefined,
      status: data?.status ?? '',
      wasApproved: defaultKVStore.getBoolean(K_STORAGE_KYC_WAS_APPROVED) ?? false,
      statusReason: data?.reason ?? '',
      getKYCStatus: () => latest.current?.status ?? '',
      ask,
    }),
    [data, isLoggedIn, isError, refetch, ask],
  );
  return <KYCContext value={value}>{children}</KYCContext>;
}

// Errors that happen after a customer has left must not be reported under their id.
whenCustomerLeaves(() => errorMonitor.setUser(null));

/** Tells the outside services who is here, and once after a sign-up hands over the new customer's profile. */
function useIdentifyUser(kycStatus: string | undefined) {
  const { isLoggedIn, user } = useAuth();
  const isNew = useAuthBoundStore((state) => state.auth.justFinishRegister);
  const tracking = useTracking();

  useEffect(() => {
    if (!isLoggedIn || !user) return tracking.setUser(undefined);
    errorMonitor.setUser({ email: user.email });
    tracking.setUser({ ...user, appVersion: getAppVersion(), kycStatus }, () => {
      if (!isNew) return;
      BrazeAnalytics.setBrazeEmail(user.email);
      BrazeAnalytics.setBrazePhoneNumber(user.phone_number ?? '');
      BrazeAnalytics.setBrazeCustomAttribute(FULLNAME_PEROPERTY_KEY, user.fullname ?? '');
      BrazeAnalytics.setBrazeCustomAttribute(KYC_STATUS_PROPERTY_KEY, 'pending');
      BrazeAnalytics.setBrazeCustomAttribute(EMAIL_VERIFIED_PROPERTY_KEY, false);
      BrazeAnalytics.setBrazeLanguage(user.preference_language || 'en');
      BrazeAnalytics.setBrazeCustomAttribute(GAUTH_ENABLED_PROPERTY_KEY, user.gauth?.enabled ?? false);
      BrazeAnalytics.setBrazeCustomAttribute(MFA_ENABLED_PROPERTY_KEY, user.setting?.mfa?.enabled ?? false);
      useAuthBoundStore.getState().auth.setJustFinishRegister(false);
    });
    if (!kycStatus || kycStatus === defaultKVStore.getString(KYC_STATUS_PROPERTY_KEY)) return;
    BrazeAnalytics.setBrazeCustomAttribute(KYC_STATUS_PROPERTY_KEY, kycStatus);
    BrazeAnalytics.setBrazePhoneNumber(user.phone_number ?? '');
    BrazeAnalytics.setBrazeCustomAttribute(FULLNAME_PEROPERTY_KEY, user.fullname ?? '');
    defaultKVStore.set(KYC_STATUS_PROPERTY_KEY, kycStatus);
  }, [isLoggedIn, user, kycStatus, isNew, tracking]);
}
