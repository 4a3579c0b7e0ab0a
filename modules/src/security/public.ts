export { useVerifyEmailAddressModal } from './email/VerifyEmailAddressModalProvider';
export { withAuthGuard } from './withAuthGuard';
