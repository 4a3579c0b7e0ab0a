import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import type { LimitOrderSide } from '../limitOrder/api';
import type { TradeQuote } from '../routes';

/** The two sides of a quote by what they count. */
export const sidesOf = ({ debit, credit }: TradeQuote, type: LimitOrderSide) =>
  type === 'buy' ? { coins: credit, rupiah: debit } : { coins: debit, rupiah: credit };

/** What the coins themselves cost or bring: a buyer pays tax and fee on top, a seller gets so much less. */
export function tradedValue(quote: TradeQuote, type: LimitOrderSide): Decimal {
  const { totalAmountDecimal, taxAmount, bourseFee } = sidesOf(quote, type).rupiah;
  const off = bn(taxAmount || 0)
    .abs()
    .plus(bn(bourseFee?.amount || 0).abs());
  return type === 'buy' ? bn(totalAmountDecimal).minus(off) : bn(totalAmountDecimal).plus(off);
}

/** Nobody confirms a trade of which a figure is missing. */
export const isWhole = ({ finalPrice, debit, credit }: TradeQuote) =>
  [finalPrice, debit?.totalAmountDecimal, credit?.totalAmountDecimal].every((figure) => readDecimalText(figure)?.gt(0));
