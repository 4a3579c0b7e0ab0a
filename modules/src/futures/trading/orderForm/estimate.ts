import { type OrderbookSnapshot, roundDownByTickSize } from 'modules/pro/core/public';
import { bn, type Decimal } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { isMarketPriced, type PerpsEntry, type Rules } from './entry';

/** The best prices that others offer; 0 where nobody does. */
export type BestPrices = { ask: number; bid: number };

/** Between the best offers; 0 where there are none. */
function middleOf({ ask, bid }: BestPrices): Decimal {
  return ask > 0 && bid > 0 ? bn(ask).plus(bid).div(2) : bn(ask || bid);
}

/** What the typed size comes to at a price. */
export function sizeAt({ size: typed, sizeIn }: Pick<PerpsEntry, 'size' | 'sizeIn'>, price: Decimal, rules: Rules) {
  const size = readTypedAmount(typed);
  const isInBase = sizeIn === 'base';
  const wantedBase = isInBase ? size : price.gt(0) ? size.div(price).dp(rules.sizeDecimals) : bn(0);
  const sizeBase = roundDownByTickSize(wantedBase, rules.sizeTick);
  return {
    /** What is ordered: whole steps of the coin, and what they are worth. */
    sizeBase,
    sizeQuote: sizeBase.times(price),
    /** What was asked for, which may be a little more. */
    wantedBase,
    wantedQuote: isInBase ? size.dp(rules.sizeDecimals).times(price) : size,
  };
}

/** The order in decimals. All that is shown of it, checked and sent comes from here. */
export function estimateOrder(entry: PerpsEntry, best: BestPrices, rules: Rules) {
  const price = isMarketPriced(entry) ? middleOf(best) : readTypedAmount(entry.price);
  return { price, ...sizeAt(entry, price, rules) };
}
export type Estimate = ReturnType<typeof estimateOrder>;

export const bestOf = (book: OrderbookSnapshot | undefined): BestPrices => ({
  ask: book?.bestAsks?.price ?? 0,
  bid: book?.bestBids?.price ?? 0,
});
