import { K_STORAGE_PERPS_KYC_STATUS_KEY } from 'modules/futures/kyc/storageKeys';
import { usePerpsKYC } from 'modules/futures/kyc/usePerpsKYC';
import { useLoginPro } from 'modules/pro/core/useLoginPro';
import { useAuth, useKYC } from 'packages/auth';
import { getPin } from 'packages/auth/credentials';
import { defaultKVStore } from 'packages/storage';
import { BrazeAnalytics } from 'packages/tracking';
import { useEffect, useEffectEvent, useRef } from 'react';

const K_BRAZE_PERPS_KYC_STATUS_PROPERTY_KEY = 'perps_kyc_status';

/** Tells the messaging service how far the verification for futures has come, each step once. */
export function useTrackPerpsKYCStatus(): void {
  const status = usePerpsKYC().perpsData?.status;
  useEffect(() => {
    if (!status || status === defaultKVStore.getString(K_STORAGE_PERPS_KYC_STATUS_KEY)) return;
    defaultKVStore.set(K_STORAGE_PERPS_KYC_STATUS_KEY, status);
    void BrazeAnalytics.setBrazeCustomAttribute(K_BRAZE_PERPS_KYC_STATUS_PROPERTY_KEY, status);
  }, [status]);
}

/** Logs in to Pro once, when a verification is approved while the app runs; one that was approved before is no news. */
function useLoginProOnApproval(status: string | undefined): void {
  const { isLoggedIn } = useAuth();
  const { loginPro } = useLoginPro();
  const previous = useRef(status);
  const isDone = useRef(false);

  const onChange = useEffectEvent(() => {
    const before = previous.current;
    previous.current = status;
    if (status !== 'approved' || !before || before === status) return;
    if (isDone.current || !isLoggedIn || !getPin()) return;
    isDone.current = true;
    void loginPro();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new status counts
  useEffect(onChange, [status]);
}

export function useProKYCApprovedListener(): void {
  useLoginProOnApproval(useKYC().status);
  useLoginProOnApproval(usePerpsKYC().perpsData?.status);
}
