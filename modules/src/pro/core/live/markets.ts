/*
 * Describes the fields of a spot ticker, and turns the tickers of both exchanges' feeds into the
 * shape that the stores keep. Optional figures that are missing become 0, so a zero in the store
 * can also mean that nothing was told.
 */
import { type Formed, maybe, number, text } from 'packages/network/form';
import { bn } from 'packages/utils/bn';
import type { PerpsTickerRow } from '../futures/api';
import type { PerpsTicker } from '../stores/usePerpsStore';
import type { ProMarketTicker } from '../stores/useProStore';

/** What a spot market does, as the exchange names its fields. */
export const spotTicker = {
  symbol: text,
  /** The last price, and how far it has moved within a day: 0.05 is five per cent. */
  c: number,
  change: maybe(number),
  o: maybe(number),
  h: maybe(number),
  l: maybe(number),
  v: maybe(number),
  v_quote: maybe(number),
  from: maybe(number),
  to: maybe(number),
};

export const readSpotTicker = (row: Formed<typeof spotTicker>): ProMarketTicker => ({
  symbol: row.symbol,
  price: row.c,
  changes: row.change ?? 0,
  open: row.o ?? 0,
  high: row.h ?? 0,
  low: row.l ?? 0,
  volume: row.v ?? 0,
  volumeQuote: row.v_quote ?? 0,
  from: row.from ?? 0,
  to: row.to ?? 0,
});

export function readPerpsTicker({
  last_price: lastPrice,
  prev_price_24h: prevPrice = 0,
  ...row
}: PerpsTickerRow): PerpsTicker {
  // The change is a fraction of the earlier price: from 100 to 105 it is 5 / 100 = 0.05. An
  // earlier price of 0, also the default when it is missing, gives 0 and skips the division.
  return {
    symbol: row.symbol,
    lastPrice,
    prevPrice,
    changes: prevPrice && bn(lastPrice).minus(prevPrice).div(prevPrice).toNumber(),
    high: row.high_24h ?? 0,
    low: row.low_24h ?? 0,
    volume: row.vol_24h ?? 0,
    markPrice: row.mark_price ?? 0,
    fundingRate: row.funding_rate ?? 0,
    predictedFundingRate: row.predicted_funding_rate ?? 0,
    openInterest: row.open_interest ?? 0,
    lastUpdatedAt: row.last_updated_at,
  };
}
