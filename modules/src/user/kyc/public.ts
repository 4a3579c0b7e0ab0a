export { showEKYCRenewalBottomSheet } from './renewal/showEKYCRenewalBottomSheet';

/** When the customer last put off the renewal of their identity data. */
export const K_STORAGE_KYC_RENEWAL_TIMESTAMP = 'kyc_renewal_timestamp';
