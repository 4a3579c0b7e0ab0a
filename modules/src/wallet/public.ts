export { TopUpBottomSheet, WithdrawBottomSheet } from './funding/fundingSheets';
