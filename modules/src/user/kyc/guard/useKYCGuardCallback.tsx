import { BottomSheetAuthGuardContent, useVerifyEmailAddressPopup } from 'modules/security/public';
import { useAuth, useKYC } from 'packages/auth';
import { PopupLoadingService } from 'packages/components';
import { useFetch } from 'packages/network';
import { BottomSheetService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_VIEW_GUARD_KYC_PENDING, K_TRACKING_VIEW_GUARD_KYC_REJECTED } from 'packages/tracking/events';
import { fetchKYC } from '../api';

type Options = {
  /** Runs when the customer's identity is verified. */
  callback?: () => void;
  /** Whether a guest is asked to sign in; if not, the callback runs for guests too. */
  enableAuthBlocker?: boolean;
};

const ignore = () => {};

/** The customer waits for this answer, so a failure is told. */
const fetchKYCAloud = () => ({ ...fetchKYC(), showSnackbarOnError: true });

/** Lets verified customers through, and shows all others their next step. */
export function useKYCGuardCallback() {
  const { isLoggedIn, user } = useAuth();
  const { data, status, statusReason } = useKYC();
  const { show: askToVerifyEmail } = useVerifyEmailAddressPopup();
  const { logEvent } = useTracking();
  const request = useFetch(fetchKYCAloud);

  /** A state that never arrived is asked for again: taken for "no record", it would send a verified customer back. */
  const latest = async () => {
    if (data !== undefined) return { kyc_data: data, status, reason: statusReason };
    await PopupLoadingService.show().catch(ignore);
    try {
      return (await request()).data.payload ?? { kyc_data: null, status: '', reason: '' };
    } finally {
      await PopupLoadingService.hide().catch(ignore);
    }
  };

  const validateKYC = async ({ callback, enableAuthBlocker = true }: Options = {}) => {
    if (!isLoggedIn) {
      if (!enableAuthBlocker) return callback?.();
      return BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetAuthGuardContent close={close} /> });
    }
    if (!user?.email_verified) return askToVerifyEmail();

    const answer = await latest().catch(ignore);
    if (!answer) return;
    if (answer.kyc_data && answer.status === 'approved') return callback?.();

    // Few customers ever see these, so nobody loads them at start-up.
    const { showKYCPending, showKYCRejected, showVerifyID } = await import('./prompts');
    if (!answer.kyc_data) return showVerifyID();
    if (answer.status === 'pending') {
      logEvent(K_TRACKING_VIEW_GUARD_KYC_PENDING);
      return showKYCPending();
    }
    if (answer.status === 'rejected') {
      logEvent(K_TRACKING_VIEW_GUARD_KYC_REJECTED);
      return showKYCRejected(answer.reason);
    }
  };

  return { validateKYC: (options?: Options) => void validateKYC(options) };
}
