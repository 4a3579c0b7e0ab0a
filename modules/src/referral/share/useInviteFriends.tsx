/*
 * Returns a handler that checks for a login first and a verified email second. A failed check
 * opens its own prompt and ends the call, so the event is logged only when the sheet is about to
 * open.
 */
import { showAuthBlocker, useVerifyEmailAddressPopup } from 'modules/identity/public';
import { useAuth } from 'packages/auth';
import { BottomSheetService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_REFERRAL_COMMISSION_DETAILS_CLICK_INVITE } from 'packages/tracking/events';
import { ReferralShareBottomSheet } from './ReferralShareBottomSheet';

/** Opens the invitation, or what a customer has to do before they can send one. */
export function useInviteFriends() {
  const { isLoggedIn, user } = useAuth();
  const { show: askToVerifyEmail } = useVerifyEmailAddressPopup();
  const { logEvent } = useTracking();
  return async () => {
    if (!isLoggedIn) return showAuthBlocker();
    // A missing user counts as unverified too.
    if (!user?.email_verified) return askToVerifyEmail();
    logEvent(K_TRACKING_DOVRA_REFERRAL_COMMISSION_DETAILS_CLICK_INVITE);
    await BottomSheetService.show({ renderContent: () => <ReferralShareBottomSheet /> });
  };
}
