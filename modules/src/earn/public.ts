export type { EarnAssetBalances, EarnProductType } from './api';
export { useQueryEarnBalance, useQueryEarnBalances, useQueryEarnLockedDetail } from './balances';
export { EarnTransactionTypeNameText } from './EarnTransactionTypeNameText';
export { type EarnAssetProduct, useCheckEarnStatus, useQueryEarnToken, useQueryEarnTokenV3 } from './products';
