import type { FetchConfig } from 'packages/network';

type Amount = number | string;

/** What customers of the exchange did with a coin lately, as shares of 1. */
export type TradingActivity = { trading_buy_tx_percentage?: Amount; trading_sell_tx_percentage?: Amount };

export const getTradingActivity = (currency: string): FetchConfig<{ data: TradingActivity }> => ({
  url: '/v3/transaction/market-activities',
  params: { currency },
  showSnackbarOnError: false,
});

/** Figures of a coin all over the world, in rupiah and in units of it. 0 stands for one that nobody knows. */
export type CoinFigures = {
  marketCap?: Amount;
  fullyDilutedValuation?: Amount;
  circulatingSupply?: Amount;
  maxSupply?: Amount;
  tradingVolume24h?: Amount;
  totalValueLock?: Amount;
  /** Only their proportion counts. */
  activityBuy?: Amount;
  activitySell?: Amount;
};

export const getCoinMetrics = (currency: string): FetchConfig<{ payload: CoinFigures }> => ({
  url: '/v2/util/coin-metrics',
  params: { currency: currency.toLowerCase() },
  showSnackbarOnError: false,
});

export type AssetInfo = {
  /** Markdown, by language. */
  description?: Partial<Record<string, string>>;
  communities?: { icon?: string; label: string; url: string }[];
};

export const getAssetInfo = (currencyId: number): FetchConfig<{ data: AssetInfo }> => ({
  url: `/v3/wallet/assets/${currencyId}/info`,
});
