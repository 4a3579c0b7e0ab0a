import { amount, type Formed, maybe, number, oneOf, text } from 'packages/network/form';

/** A part of a customer's order that was filled, as the exchange names its fields. */
export const spotTrade = {
  trade_id: text,
  symbol: text,
  side: oneOf('BUY', 'SELL'),
  price: amount,
  traded_size: amount,
  fee: amount,
  /** Buyers may pay it in the coin. */
  fee_asset: text,
  /** Whether the order has waited for it, "MAKER", or took what was there, "TAKER". */
  fee_type: maybe(text),
  traded_at: number,
};
export type SpotTrade = Formed<typeof spotTrade>;
