/*
 * Builds the requests for a simulation's totals, its single purchases and the price of a coin. The
 * objects that describe the answers are also the source of the exported types, so a field changed
 * there changes the type with it.
 */
import { request } from 'packages/network';
import { amount, type Formed, maybe, number } from 'packages/network/form';

export type DCASimulationInterval = 'week' | 'month';

export type DCASimulationParams = {
  /** Rupiah of each purchase, digits only. */
  amount: string;
  currencyGroup: string;
  interval: DCASimulationInterval;
  /** Whole seconds. */
  startTimestamp: number;
  endTimestamp: number;
};

const totals = { totalAssetPurchased: amount, totalFiatInvested: amount };
export type SimulationTotals = Formed<typeof totals>;

const purchase = {
  /** Whole seconds. */
  timestamp: number,
  /** Rupiah for one coin. */
  assetPrice: amount,
  amountPurchased: amount,
  /** Held after it. */
  accumulatedAmount: amount,
};
export type SimulatedPurchase = Formed<typeof purchase>;

const exchangeRate = {
  /** Rupiah for one coin. */
  close: amount,
  /** Whole seconds. */
  block: maybe(number),
};
export type ExchangeRate = Formed<typeof exchangeRate>;

/**
 * Coin and interval go into the path and are left out of params, where the amount and both
 * timestamps remain. A summary for 'week' and 'BTC' asks /v2/util/dca/summary/week/BTC.
 */
const simulation = (kind: 'summary' | 'detail', { currencyGroup, interval, ...params }: DCASimulationParams) => ({
  url: `/v2/util/dca/${kind}/${interval}/${encodeURIComponent(currencyGroup)}`,
  params,
  showSnackbarOnError: false,
});
export const getSimulatedTotals = (params: DCASimulationParams) =>
  request({ ...simulation('summary', params), answer: { payload: totals } });
/**
 * The answer brings the totals along with the purchases, so a caller that has it needs no
 * getSimulatedTotals.
 */
export const getSimulatedPurchases = (params: DCASimulationParams) =>
  request({ ...simulation('detail', params), answer: { payload: { purchases: [purchase], summary: totals } } });

/**
 * This path takes the code in lower case, while the simulation paths keep it as given.
 */
export const fetchPrice = (currencyGroup: string) =>
  request({
    url: `/v2/trade/exchange-rate/${encodeURIComponent(currencyGroup.toLowerCase())}`,
    showSnackbarOnError: false,
    answer: { payload: { price: exchangeRate } },
  });
