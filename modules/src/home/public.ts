export { TopUpBottomSheet, WithdrawBottomSheet } from './funding/fundingSheets';
export { TotalAssetValueHeader } from './funding/TotalAssetValueHeader';
