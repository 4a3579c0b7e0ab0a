export { MailIllustration } from './email/MailIllustration';
export { openInbox } from './email/openInbox';
export { useMutateResendEmail, useMutateVerifyEmail } from './email/queries';
export { useVerifyEmailAddressPopup } from './email/VerifyEmailAddressModalProvider';
export { VerifyEmailTouchableGuard } from './email/VerifyEmailTouchableGuard';
export { AuthBlockerBottomSheet, showAuthBlocker } from './guard/AuthBlockerBottomSheet';
export { BottomSheetAuthGuardContent } from './guard/BottomSheetAuthGuardContent';
export { BottomSheetKYCGuard } from './guard/BottomSheetKYCGuard';
export { GuardedTouchable } from './guard/GuardedTouchable';
export { useAuthKYCW3W, useKYCActions, useKYCGuard } from './guard/useKYCGuard';
export { useKYCGuardCallback } from './guard/useKYCGuardCallback';
export { useProAuthGuardCallback } from './guard/useProAuthGuardCallback';
export { KYCIcon, KYCInProgressIllustration, KYCSuccessIcon, VerifyIDReject } from './illustrations/identityCards';
export { KTPIllustration } from './illustrations/KTPIllustration';
export { leaveVerificationButton } from './leaving/leaveVerification';
export { ChannelCards } from './phone/ChannelCards';
export {
  K_KYC_RENEWAL_PERMISSION_SEND,
  K_KYC_RENEWAL_PERMISSION_TRADE,
  K_KYC_RENEWAL_PERMISSION_WITHDRAW,
} from './renewal/renewalRule';
export { showEKYCRenewalBottomSheet } from './renewal/showEKYCRenewalBottomSheet';
export { useEKYCRenewal } from './renewal/useEKYCRenewal';
export { useEKYCRenewalPrompt } from './renewal/useEKYCRenewalPrompt';
export { useReVerifyKYC } from './reverification/useReVerifyKYC';
export { NextStepStrip } from './strips/NextStepStrip';
