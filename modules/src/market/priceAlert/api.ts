import { type FetchConfig, request } from 'packages/network';
import { amount, type Formed, maybe, number, oneOf, text } from 'packages/network/form';

/** A price at which the customer wants to be told. */
const newPriceAlert = {
  amountIdr: amount,
  /** In lower case: "btc". */
  currency: text,
  frequency: oneOf('once', 'all'),
  type: oneOf('greater_than', 'less_than'),
};
export type NewPriceAlert = Formed<typeof newPriceAlert>;
const priceAlert = { ...newPriceAlert, id: text };
export type PriceAlert = Formed<typeof priceAlert>;

const priceAlertTerms = {
  /** How many alerts a customer can have for one coin. */
  limit: number,
  /** Codes of the coins that can have alerts, in whatever case. */
  currencies: [text],
};
export type PriceAlertTerms = Formed<typeof priceAlertTerms>;

/** Alerts of one coin, or of all. */
export type PriceAlertFilter = { currency?: string };

export const getPriceAlerts = ({ currency }: PriceAlertFilter) =>
  request({
    url: '/v2/util/price-alert',
    params: { currency: currency?.toLowerCase() },
    answer: { payload: { price_alert: maybe([priceAlert]) } },
  });

export const getPriceAlertTerms = () =>
  request({
    url: '/v2/util/price-alert/terms',
    answer: { payload: priceAlertTerms },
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
