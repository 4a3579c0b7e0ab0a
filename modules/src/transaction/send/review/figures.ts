import { getFilteredIDRTFees, type TransactionAdditionalFee } from 'modules/records/public';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText, readSmallestUnits } from 'packages/utils/readAmount';
import type { FeeQuote } from '../fees/api';

/** All in whole units of the coin. */
export type SendFigures = {
  /** What reaches the recipient. */
  amount: Decimal;
  /** What the network takes; waived in a free send. */
  fee: Decimal;
  /** Only the rupiah token has them, each with its amount. */
  extraFees: (Omit<TransactionAdditionalFee, 'amount'> & { amount: Decimal })[];
  /** What leaves the balance. */
  total: Decimal;
};

type Terms = { decimals: number; amount?: string; isFree: boolean };

/** What a quote means for the customer. Whoever sends everything gives what is left after the fees. */
export function figuresOf(quote: FeeQuote, { decimals, amount, isFree }: Terms): SendFigures {
  const read = (units: string) => {
    const value = readSmallestUnits(units, decimals);
    if (!value) throw new Error('A fee is no number');
    return value;
  };
  const [fee, total] = [read(quote.feeAmount), read(quote.totalAmount)];
  const extraFees = getFilteredIDRTFees(quote.additional_fees).map((extra) => ({
    ...extra,
    amount: read(extra.amount),
  }));
  const costs = extraFees.reduce((sum, extra) => sum.plus(extra.amount), isFree ? bn(0) : fee);
  return { amount: readDecimalText(amount) ?? total.minus(costs), fee, extraFees, total };
}
