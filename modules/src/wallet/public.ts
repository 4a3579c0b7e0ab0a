export { TopUpBottomSheet, WithdrawBottomSheet } from './funding/fundingSheets';
export { WalletOnboarding } from './onboarding/WalletOnboarding';
