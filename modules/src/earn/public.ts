export type { EarnAssetBalances, EarnProductType } from './api';
export { useQueryEarnBalance, useQueryEarnBalances, useQueryEarnLockedDetail } from './balances';
export { type EarnAssetProduct, useQueryEarnToken, useQueryEarnTokenV3 } from './products';
