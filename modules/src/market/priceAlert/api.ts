import type { FetchConfig } from 'packages/network';

/** A price at which the customer wants to be told. */
export type NewPriceAlert = {
  /** A decimal text. */
  amountIdr: string;
  /** In lower case: "btc". */
  currency: string;
  frequency: 'once' | 'all';
  type: 'greater_than' | 'less_than';
};
export type PriceAlert = NewPriceAlert & { id: string | number };

export type PriceAlertTerms = {
  /** How many alerts a customer can have for one coin. */
  limit: number;
  /** Codes of the coins that can have alerts, in whatever case. */
  currencies: string[];
};

/** Alerts of one coin, or of all. */
export type PriceAlertFilter = { currency?: string };

export const getPriceAlerts = ({
  currency,
}: PriceAlertFilter): FetchConfig<{ payload: { price_alert: PriceAlert[] | null } }> => ({
  url: '/v2/util/price-alert',
  params: { currency: currency?.toLowerCase() },
});

export const getPriceAlertTerms = (): FetchConfig<{ payload: PriceAlertTerms }> => ({
  url: '/v2/util/price-alert/terms',
});

export const createPriceAlert = (alert: NewPriceAlert): FetchConfig => ({
  method: 'POST',
  url: '/v2/util/price-alert/',
  data: { payload: alert },
});

export const deletePriceAlert = ({ id }: Pick<PriceAlert, 'id'>): FetchConfig => ({
  method: 'DELETE',
  url: `/v2/util/price-alert/${encodeURIComponent(id)}`,
});

export const deletePriceAlerts = ({ currency }: PriceAlertFilter): FetchConfig => ({
  method: 'DELETE',
  url: '/v2/util/price-alert',
  data: { payload: { currency: currency?.toLowerCase() } },
});
