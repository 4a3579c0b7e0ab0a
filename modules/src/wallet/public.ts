export { TopUpBottomSheet, WithdrawBottomSheet } from './funding/fundingSheets';
export { MoneyWays } from './funding/MoneyWays';
export { useAssetValueInfoPopup } from './tab/useAssetValueInfoPopup';
