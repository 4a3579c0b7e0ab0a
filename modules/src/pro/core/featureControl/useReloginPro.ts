import { useAuth, useKYC } from 'packages/auth';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { useEffect, useRef } from 'react';
import { useProStore } from '../stores/useProStore';
import { useLoginPro } from '../useLoginPro';
import { useExchangeStatus } from './useCheckFeatureControl';

/** Logs in whoever came during a maintenance, when nobody could be logged in, as soon as it has ended. */
export function useReloginPro(isWanted: boolean): void {
  const { loginPro } = useLoginPro();
  const { isLoggedIn } = useAuth();
  const { status, wasApproved } = useKYC();
  const { data } = useExchangeStatus();
  const isLoggedInPro = useProStore(({ auth }) => auth.isLoggedInPro);
  const isDone = useRef(false);
  const isDue =
    isWanted &&
    isLoggedIn &&
    !isLoggedInPro &&
    (status === 'approved' || wasApproved) &&
    data === FeatureFlagStatus.LIVE;

  useEffect(() => {
    if (!isDue || isDone.current) return;
    isDone.current = true;
    void loginPro();
  }, [isDue, loginPro]);
}
