export { useKYCGuardCallback } from './guard/useKYCGuardCallback';
export { KYCIcon, KYCProcessedIcon, VerifyIDReject } from './illustrations/identityCards';
export { KTPIllustration } from './illustrations/KTPIllustration';
export { showEKYCRenewalBottomSheet } from './renewal/showEKYCRenewalBottomSheet';
export { useEKYCRenewal } from './renewal/useEKYCRenewal';
export { useQueryHasSeenKYCReverification } from './reverification';
