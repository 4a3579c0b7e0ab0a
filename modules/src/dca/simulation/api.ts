import type { FetchConfig } from 'packages/network';

type Amount = string | number;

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

export type SimulationTotals = {
  totalAssetPurchased: Amount;
  totalFiatInvested: Amount;
};

export type SimulatedPurchase = {
  /** Whole seconds. */
  timestamp: number;
  /** Rupiah for one coin. */
  assetPrice: Amount;
  amountPurchased: string;
  /** Held after it. */
  accumulatedAmount: string;
};

export type ExchangeRate = {
  /** Rupiah for one coin. */
  close: Amount;
  /** Whole seconds. */
  block?: number;
};

type V2<Payload> = FetchConfig<{ payload?: Payload }>;

const simulation = (kind: 'summary' | 'detail', { currencyGroup, interval, ...params }: DCASimulationParams) => ({
  url: `/v2/util/dca/${kind}/${interval}/${encodeURIComponent(currencyGroup)}`,
  params,
  showSnackbarOnError: false,
});
export const getSimulatedTotals = (params: DCASimulationParams): V2<SimulationTotals> => simulation('summary', params);
export const getSimulatedPurchases = (
  params: DCASimulationParams,
): V2<{ purchases: SimulatedPurchase[]; summary: SimulationTotals }> => simulation('detail', params);

export const fetchPrice = (currencyGroup: string): V2<{ price?: ExchangeRate }> => ({
  url: `/v2/trade/exchange-rate/${encodeURIComponent(currencyGroup.toLowerCase())}`,
  showSnackbarOnError: false,
});
