import type { MarketTicker } from 'modules/coins/public';
import { useQueryMarketTickers, useQueryWallets } from 'modules/coins/public';
import {
  aggregatePerpsWalletBalances,
  useQueryAssets,
  useQueryGetMargins,
  useQuerySymbolsReference,
} from 'modules/pro/core/public';
import { useVerified } from 'packages/account/useVerified';
import { combineQueries, hasNoAnswer, type QueryState, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { getUnifiedBalances, type UnifiedBalances } from './api';
import { joinWallets, readProSpot, readRetail, type Source, type UnifiedWallet } from './joinWallets';

const nothing: UnifiedBalances = { wallet_balances: [] };

/** What the customer holds in the retail wallets: free, in earn and staked. */
function useQueryUnifiedBalances() {
  const fetch = useFetch(getUnifiedBalances);
  const { isVerified, state } = useVerified(nothing);
  const query = useQuery({
    queryKey: [RetailQueryKeys.K_UNIFIED_BALANCES_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data,
    enabled: isVerified,
    staleTime: 0,
  });
  return isVerified ? query : state;
}

/** What the customer has put up for futures. Its value follows the price of the currency that futures are settled in. */
function useFutures(): QueryState<Source> {
  const margins = useQueryGetMargins();
  const { asset, marginBalance } = aggregatePerpsWalletBalances(margins.data ?? []).total;
  const isEmpty = !marginBalance.gt(0);
  const tickers = useQueryMarketTickers({ currencyGroup: 'USDT', enabled: !isEmpty });
  return combineQueries([margins, isEmpty ? noPrices : tickers], (_, [ticker]) => {
    const balanceInRupiah = marginBalance.times(ticker?.latestPrice ?? 0);
    return isEmpty ? {} : { [asset]: { PRO_FUTURES: { balance: marginBalance, balanceInRupiah } } };
  });
}

const noPrices: QueryState<MarketTicker[]> = { data: [], isError: false };

/**
 * Everything that the customer holds across all wallets of the exchange. Without the currencies or the Pro wallet there is
 * nothing to show; another wallet that can't be loaded leaves a gap, and totals that say so.
 */
export function useUnifiedWallet(): QueryState<UnifiedWallet> {
  const currencies = useQueryWallets(true);
  const proSpot = useQueryAssets();
  const retail = useQueryUnifiedBalances();
  const futures = useFutures();
  const { data: symbols } = useQuerySymbolsReference();

  const needed = combineQueries([currencies, proSpot], (list, assets) => ({
    currencies: list,
    proSpot: readProSpot(assets),
  }));
  const isWaiting = [retail, futures].some((wallet) => wallet.data === undefined && !hasNoAnswer(wallet));
  return {
    data:
      needed.data && !isWaiting
        ? joinWallets({
            ...needed.data,
            retail: retail.data && readRetail(retail.data),
            futures: futures.data,
            symbols,
          })
        : undefined,
    isError: needed.isError,
    refetch: combineQueries<unknown[], unknown>([currencies, proSpot, retail, futures], () => true).refetch,
  };
}
