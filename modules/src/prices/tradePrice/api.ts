import type { FetchConfig } from 'packages/network';

type Price = string | number | undefined;

/** As the realtime document "price-estimations/BTC-IDR" has it. */
export type PriceDocument = { buyPrice?: Price; sellPrice?: Price };

export const getTradingPrice = (
  currencyGroup: string,
): FetchConfig<{ data: { price?: { buy?: Price; sell?: Price }; refresh_rate_seconds?: number } }> => ({
  // Links bring any text.
  url: `/v3/trade/price/${encodeURIComponent(currencyGroup)}`,
  showSnackbarOnError: false,
});
