export type { SupportedCurrency, WalletBalance } from './api';
export { useQueryBalanceObfuscated, useQueryBalanceWallet, useQueryUserBalanceTotal, useQueryWallet } from './queries';
export { useUnifiedWalletStore } from './useUnifiedWalletStore';

/** Stands for each hidden character of a balance. */
export const K_UNICODE_BULLET = '•';
