/*
 * Keeps one zustand state for the unified wallet, wrapped by customerStore.
 */
import { customerStore } from 'packages/storage';
import { bn, type Decimal } from 'packages/utils/bn';
import { create } from 'zustand';

/**
 * The amounts start as decimals, not plain numbers, so a reader can calculate with them before
 * anything has been loaded.
 */
const start = {
  isLoading: false,
  isError: false,
  unifiedWalletAssets: [] as object[],
  usdtIdrConversionPrice: bn(0) as Decimal,
  perpsWalletSummary: {
    asset: '',
    marginRatio: 0,
    availableMargin: bn(0),
    maintenanceMargin: bn(0),
    marginBalance: bn(0),
    orderMargin: bn(0),
    unrealizedPnL: bn(0),
    walletBalance: bn(0),
    withdrawableMargin: bn(0),
  },
};

/** What the customer holds across all wallets of the exchange. */
export const useUnifiedWalletStore = customerStore(create(() => start));
