import { request } from 'packages/network';
import { amount, type Formed, mapOf, maybe, text } from 'packages/network/form';

/** What customers of the exchange did with a coin lately, as shares of 1. */
const activity = { trading_buy_tx_percentage: maybe(amount), trading_sell_tx_percentage: maybe(amount) };

export const getTradingActivity = (currency: string) =>
  request({
    url: '/v3/transaction/market-activities',
    answer: { data: activity },
    params: { currency },
    showSnackbarOnError: false,
  });

/** Figures of a coin all over the world, in rupiah and in units of it. 0 stands for one that nobody knows. */
export const coinFigures = {
  marketCap: maybe(amount),
  fullyDilutedValuation: maybe(amount),
  circulatingSupply: maybe(amount),
  maxSupply: maybe(amount),
  tradingVolume24h: maybe(amount),
  totalValueLock: maybe(amount),
  /** Only their proportion counts. */
  activityBuy: maybe(amount),
  activitySell: maybe(amount),
};
export type CoinFigures = Formed<typeof coinFigures>;

export const getCoinMetrics = (currency: string) =>
  request({
    url: '/v2/util/coin-metrics',
    answer: { payload: coinFigures },
    params: { currency: currency.toLowerCase() },
    showSnackbarOnError: false,
  });

const assetInfo = {
  /** Markdown, by language. */
  description: maybe(mapOf(text)),
  communities: maybe([{ icon: maybe(text), label: text, url: text }]),
};
export type AssetInfo = Formed<typeof assetInfo>;

export const getAssetInfo = (currencyId: number) =>
  request({
    url: `/v3/wallet/assets/${currencyId}/info`,
    answer: { data: assetInfo },
  });
