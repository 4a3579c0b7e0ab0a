import { type SupportedCurrency, useQueryBalanceWallet } from 'modules/coins/public';
import { useQueryEstimationTradingPrice } from 'modules/prices/public';
import { changeCurrency, type TradeAmount } from 'modules/shared/amount/changeCurrency';
import { toEntry } from 'modules/shared/amount/entryForm';
import { toPriceEntry } from 'modules/shared/amount/priceEntry';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { bn } from 'packages/utils/bn';
import { readDecimalText, readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import type { LimitOrderSide } from '../api';
import { useQueryLimitOrderAvailableBalance } from '../queries';

export type EditedOrder = {
  orderId: string;
  targetPrice: string;
  /** Rupiah with tax where the customer buys, coins where they sell. */
  amount: string;
};

/** A little better than today's price. */
const FIRST_TARGET = { buy: 0.99, sell: 1.01 };

const entryOf = (amount: string, isRupiah: boolean) =>
  toEntry((readDecimalText(amount) ?? bn(0)).dp(isRupiah ? 0 : K_MAX_DP_WALLET).toFixed());

/** What the customer has put into the form, in entry form, beside what they have and what the coin costs now. */
export function useLimitOrder(side: LimitOrderSide, coin: SupportedCurrency, edited?: EditedOrder) {
  const { currencyGroup } = coin;
  const { data: prices } = useQueryEstimationTradingPrice({ currencyGroup });
  const currentPrice = side === 'buy' ? prices?.buyPrice : prices?.sellPrice;

  const ownPrice = readDecimalText(edited?.targetPrice);
  const [target, setTarget] = useState(ownPrice && toPriceEntry(ownPrice));
  // The first price that comes fills a field that nobody has touched.
  if (target === undefined && currentPrice) setTarget(toPriceEntry(bn(currentPrice).times(FIRST_TARGET[side])));

  const [amount, setAmount] = useState<Partial<TradeAmount> & { isRupiah: boolean }>(() => ({
    entry: edited ? entryOf(edited.amount, side === 'buy') : undefined,
    isRupiah: side === 'buy',
  }));

  const wallet = useQueryBalanceWallet({ currencyGroup: side === 'buy' ? 'IDR' : currencyGroup });
  const ofEdited = useQueryLimitOrderAvailableBalance({ orderId: edited?.orderId });
  const balance = edited ? ofEdited : { ...wallet, data: wallet.data?.amount };

  const price = readTypedAmount(target);
  const isSpent = amount.isRupiah === (side === 'buy');
  return {
    target,
    setTarget: (entry: string) => {
      setTarget(entry);
      // What the amount was in the other currency held for the old price.
      setAmount({ ...amount, other: undefined });
    },
    price,
    currentPrice,
    balance,
    amount,
    order: { side, price, amount: readTypedAmount(amount.entry), isRupiah: amount.isRupiah },
    /** What the customer has chosen to spend before the form showed it in the other currency. */
    chosen: amount.other === undefined || isSpent ? undefined : readTypedAmount(amount.other),
    /** Whether the amount counts what leaves the customer's wallet. */
    isSpent,
    enter: (entry: string) => setAmount({ entry, isRupiah: amount.isRupiah }),
    enterRupiah: (rupiah: string) => setAmount({ entry: entryOf(rupiah, true), isRupiah: true }),
    /** The same order in the other currency, at its own price. */
    changeCurrency: () => {
      const { entry, isRupiah } = amount;
      const decimals = isRupiah ? K_MAX_DP_WALLET : 0;
      const terms = { type: side, price: price.toFixed(), decimals, balance: balance.data };
      const isKnown = entry !== undefined && readTypedAmount(entry).gt(0) && price.gt(0);
      setAmount(isKnown ? changeCurrency({ ...amount, entry }, terms) : { entry, isRupiah: !isRupiah });
    },
  };
}

export type LimitOrderEntry = ReturnType<typeof useLimitOrder>;
