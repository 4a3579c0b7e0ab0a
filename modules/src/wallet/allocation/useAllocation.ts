import { useQueryMarketTickers, useQueryWalletBalanceValues } from 'modules/coins/public';
import type { WalletBalanceValue } from 'packages/account/holdings';
import { useAuth } from 'packages/auth/useAuth';
import { combineQueries } from 'packages/network';
import { allocate } from './allocate';

const nothing = { data: [] as WalletBalanceValue[], isError: false };

/** How the customer's wallet is shared out among currencies, at the prices of the moment. */
export function useAllocation() {
  const { isLoggedIn } = useAuth();
  const holdings = useQueryWalletBalanceValues();
  const tickers = useQueryMarketTickers();
  return combineQueries([isLoggedIn ? holdings : nothing, tickers], allocate);
}
