export { showEKYCRenewalBottomSheet } from './renewal/showEKYCRenewalBottomSheet';
