export type { EarnAssetBalances, EarnProductType } from './api';
export { useQueryEarnBalance, useQueryEarnBalances, useQueryEarnLockedDetail } from './balances';
export { EarnTransactionTypeNameText } from './EarnTransactionTypeNameText';
export { useCheckEarnStatus, useQueryEarnToken, useQueryEarnTokenV3 } from './products';
