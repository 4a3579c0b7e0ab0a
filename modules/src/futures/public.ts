export { clearPerpsKYCStorageData } from './clearPerpsKYCStorageData';
export { FuturesBottomNavigationLabel } from './tab/FuturesBottomNavigationLabel';
export { FuturesFilledIcon } from './tab/FuturesFilledIcon';
export { MarketOnboardingTooltip } from './tab/MarketOnboardingTooltip';

/** The guided trial trade was finished. */
export const K_STORAGE_PERPS_DEMO_COMPLETED = 'K_STORAGE_DEMO_COMPLETED';
