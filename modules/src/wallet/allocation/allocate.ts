import type { MarketTicker } from 'modules/coins/public';
import type { WalletBalanceValue } from 'packages/account/holdings';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';

/** What the customer has of one currency, as a part of the whole. */
export type Share = {
  code: string;
  amount: Decimal;
  /** In rupiah. */
  value: Decimal;
  percentage: Decimal;
};

export type Allocation = {
  /** The largest first. */
  shares: Share[];
  /** Small shares, as soon as there are several. */
  others?: { shares: Share[]; value: Decimal; percentage: Decimal };
};

const SMALL_PERCENTAGE = 1;

const sum = (shares: Share[], field: 'value' | 'percentage') =>
  shares.reduce((total, share) => total.plus(share[field]), bn(0));
/** Equal ones keep the exchange's order. */
const largestBy = (field: 'value' | 'percentage') => (one: Share, other: Share) =>
  other[field].comparedTo(one[field]) ?? 0;

/** Shares out what the customer holds by its worth. A currency that the exchange names no price for is worth nothing. */
export function allocate(holdings: WalletBalanceValue[], tickers: MarketTicker[]): Allocation {
  const prices = new Map(tickers.map(({ pair, latestPrice }) => [pair, latestPrice]));
  const held = holdings.map(({ currencyGroup: code, amount: text }) => {
    const amount = readDecimalText(text) ?? bn(0);
    const price = code === 'IDR' ? 1 : (prices.get(`${code.toLowerCase()}/idr`) ?? 0);
    return { code, amount, value: amount.times(price), percentage: bn(0) };
  });
  const total = sum(held, 'value');
  const shares = held
    .filter(({ amount, value }) => amount.gt(0) && value.dp(K_MAX_DP_WALLET).gt(1))
    .map((share) => ({ ...share, percentage: share.value.div(total).times(100).dp(1, bn.ROUND_HALF_UP) }));

  const small = shares.filter(({ percentage }) => percentage.lt(SMALL_PERCENTAGE));
  if (small.length < 2) return { shares: shares.sort(largestBy('percentage')) };
  return {
    shares: shares.filter((share) => !small.includes(share)).sort(largestBy('percentage')),
    others: {
      shares: small.sort(largestBy('value')),
      value: sum(small, 'value'),
      percentage: sum(small, 'percentage'),
    },
  };
}
