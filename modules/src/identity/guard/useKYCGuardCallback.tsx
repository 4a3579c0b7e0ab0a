import { useAuth, useKYC } from 'packages/auth';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_VIEW_GUARD_KYC_PENDING, K_TRACKING_VIEW_GUARD_KYC_REJECTED } from 'packages/tracking/events';
import { useVerifyEmailAddressPopup } from '../email/VerifyEmailAddressModalProvider';
import { showAuthBlocker } from './AuthBlockerBottomSheet';

type GuardOptions = {
  /** Whether a guest is asked to sign in; if not, the action runs for guests too. */
  enableAuthBlocker?: boolean;
};

type Options = GuardOptions & {
  /** Runs when the customer's identity is verified. */
  callback?: () => void;
};

/** Lets verified customers through, and shows all others their next step. */
export function useKYCGuardCallback() {
  const { isLoggedIn, user } = useAuth();
  const { ask } = useKYC();
  const { show: askToVerifyEmail } = useVerifyEmailAddressPopup();
  const { logEvent } = useTracking();

  const check = async ({ callback, enableAuthBlocker = true }: Options = {}) => {
    if (!isLoggedIn) return enableAuthBlocker ? showAuthBlocker() : callback?.();
    if (!user?.email_verified) return askToVerifyEmail();

    const identity = await ask();
    if (!identity) return;
    if (identity.kyc_data && identity.status === 'approved') return callback?.();

    // Few customers ever see these, so nobody loads them at start-up.
    const { showKYCPending, showKYCRejected, showVerifyID } = await import('./prompts');
    if (!identity.kyc_data) return showVerifyID();
    if (identity.status === 'pending') {
      logEvent(K_TRACKING_VIEW_GUARD_KYC_PENDING);
      return showKYCPending();
    }
    if (identity.status === 'rejected') {
      logEvent(K_TRACKING_VIEW_GUARD_KYC_REJECTED);
      return showKYCRejected(identity.reason);
    }
  };

  const validateKYC = (options?: Options) => void check(options);
  return {
    validateKYC,
    /** Makes a press handler of an action that only verified customers may take. */
    withKYCGuard:
      <Value,>(action: (value: Value) => void, options?: GuardOptions) =>
      (value: Value) =>
        validateKYC({ ...options, callback: () => action(value) }),
  };
}
