export { FuturesBottomNavigationLabel } from './tab/FuturesBottomNavigationLabel';
export { FuturesFilledIcon } from './tab/FuturesFilledIcon';
export { MarketOnboardingTooltip } from './tab/MarketOnboardingTooltip';
