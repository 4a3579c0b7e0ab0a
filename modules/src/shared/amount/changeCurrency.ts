import { bn, type Decimal } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { toEntry } from './entryForm';

/** An amount as it stands on a trade or send screen. */
export type TradeAmount = {
  /** In entry form. */
  entry: string;
  isRupiah: boolean;
  /** The same amount in the other currency, as it stood there: the way back must not lose a digit. */
  other?: string;
};

type Terms = {
  /** Which side is spent: rupiah to buy, coins to sell or send. */
  type: 'buy' | 'sell';
  /** Rupiah for one coin. */
  price: string;
  /** How many decimals the currency has that is changed to. */
  decimals: number;
  /** What the customer can spend, in rupiah to buy and in coins to sell. */
  balance?: string;
};

/** The amount in the other currency: rounded up, but never from what the customer has to more than that. */
export function changeCurrency({ entry, isRupiah, other }: TradeAmount, terms: Terms): TradeAmount {
  const changed = other ?? toEntry(convert(readTypedAmount(entry), isRupiah, terms).toFixed(), terms.decimals);
  return { entry: changed, isRupiah: !isRupiah, other: entry };
}

function convert(amount: Decimal, isRupiah: boolean, { type, price, decimals, balance }: Terms): Decimal {
  const exact = isRupiah ? amount.div(price) : amount.times(price);
  const rounded = exact.dp(decimals, bn.ROUND_UP);
  const isSpent = isRupiah === (type === 'sell');
  const [before, after] = isSpent ? [exact, rounded] : [amount, isRupiah ? rounded.times(price) : rounded.div(price)];
  const isTooMuch = balance !== undefined && before.lte(balance) && after.gt(balance);
  return isTooMuch ? exact.dp(decimals) : rounded;
}
