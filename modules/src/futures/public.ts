export { useIntroVideoId } from './introVideo';
export { K_STORAGE_PERPS_DEMO_COMPLETED, K_STORAGE_PERPS_KYC_STATUS_KEY } from './kyc/storageKeys';
export { usePerpsKYC } from './kyc/usePerpsKYC';
export { FuturesBottomNavigationLabel } from './tab/FuturesBottomNavigationLabel';
export { FuturesFilledIcon } from './tab/FuturesFilledIcon';
