import { request } from 'packages/network';
import { amount, maybe, number } from 'packages/network/form';

type Price = string | number | null;

/** As the realtime document "price-estimations/BTC-IDR" has it. */
export type PriceDocument = { buyPrice?: Price; sellPrice?: Price };

export const getTradingPrice = (currencyGroup: string) =>
  request({
    // Links bring any text.
    url: `/v3/trade/price/${encodeURIComponent(currencyGroup)}`,
    showSnackbarOnError: false,
    answer: { data: { price: { buy: amount, sell: amount }, refresh_rate_seconds: maybe(number) } },
  });
