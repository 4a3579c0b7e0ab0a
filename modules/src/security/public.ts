export { useMutateRegisterDevice } from './device/queries';
export { VerifyEmailAddressModal } from './email/VerifyEmailAddressModal';
export { useVerifyEmailAddressPopup } from './email/VerifyEmailAddressModalProvider';
export { VerifyEmailTouchableGuard } from './email/VerifyEmailTouchableGuard';
export { useQueryAccountSecurityLevel } from './level/useQueryAccountSecurityLevel';
export { useAfterSignIn } from './session/useAfterSignIn';
export { BottomSheetAuthGuardContent } from './signIn/BottomSheetAuthGuardContent';
export { AuthGuard, withAuthGuard } from './withAuthGuard';
