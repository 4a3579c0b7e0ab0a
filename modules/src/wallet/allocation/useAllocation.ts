import { useAuth } from 'packages/auth/useAuth';
import { combineQueries } from 'packages/network';
import type { WalletBalanceValue } from '../balances/api';
import { useQueryWalletBalanceValues } from '../balances/queries';
import { useQueryMarketTickers } from '../balances/tickers';
import { allocate } from './allocate';

const nothing = { data: [] as WalletBalanceValue[], isError: false };

/** How the customer's wallet is shared out among currencies, at the prices of the moment. */
export function useAllocation() {
  const { isLoggedIn } = useAuth();
  const holdings = useQueryWalletBalanceValues();
  const tickers = useQueryMarketTickers();
  return combineQueries([isLoggedIn ? holdings : nothing, tickers], allocate);
}
