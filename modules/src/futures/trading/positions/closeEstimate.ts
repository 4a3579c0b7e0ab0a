import type { OrderbookLevel, OrderbookSnapshot, PerpsInstrument } from 'modules/pro/core/public';
import { bn, type Decimal } from 'packages/utils/bn';

type Holding = {
  /** Above zero for a long position, below it for a short one. */
  size: number;
  entryPrice: number;
};
type Fees = Pick<PerpsInstrument, 'broker_maker_fee' | 'broker_taker_fee' | 'cfx_maker_fee' | 'cfx_taker_fee'>;

/** Those who would take a position over, the best price first. */
const takersOf = ({ size }: Holding, book: OrderbookSnapshot | undefined): OrderbookLevel[] =>
  size > 0 ? (book?.bids ?? []) : [...(book?.asks ?? [])].reverse();

/**
 * What closing a position at a price would bring: profit or loss, what is taken off it, and what is left. Where a figure is
 * missing, all that hangs on it is no number.
 */
function resultAt(holding: Holding, price: Decimal, isTaker: boolean, fees: Partial<Fees>) {
  const size = bn(holding.size).abs();
  const value = price.times(size);
  const feeAt = (rate: string | undefined) => value.times(rate ?? Number.NaN);
  const exchangeFee = feeAt(isTaker ? fees.cfx_taker_fee : fees.cfx_maker_fee);
  const ownFee = feeAt(isTaker ? fees.broker_taker_fee : fees.broker_maker_fee);
  const gross = price.minus(holding.entryPrice).times(holding.size);
  const totalFees = exchangeFee.plus(ownFee);
  return { price, isTaker, gross, exchangeFee, ownFee, totalFees, net: gross.minus(totalFees) };
}
export type CloseEstimate = ReturnType<typeof resultAt>;

/** At a price of the customer's own. It waits in the book, unless somebody there pays as much already. */
export function estimateLimitClose(
  holding: Holding,
  price: Decimal | undefined,
  book: OrderbookSnapshot | undefined,
  fees: Partial<Fees>,
): CloseEstimate {
  const best = takersOf(holding, book)[0]?.price;
  const isTaker =
    best !== undefined && Boolean(price?.gt(0)) && (holding.size > 0 ? price!.lte(best) : price!.gte(best));
  return resultAt(holding, price ?? bn(Number.NaN), isTaker, fees);
}

/** At the price of the last offer that it takes to close all of it; at the mark price where there aren't enough. */
export function estimateMarketClose(
  holding: Holding & { markPrice: number },
  book: OrderbookSnapshot | undefined,
  fees: Partial<Fees>,
): CloseEstimate {
  let left = bn(holding.size).abs();
  const last = takersOf(holding, book).find(({ amountBase }) => {
    left = left.minus(amountBase);
    return left.lte(0);
  });
  return resultAt(holding, bn(last?.price ?? holding.markPrice), true, fees);
}
