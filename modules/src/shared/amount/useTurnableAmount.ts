import { useState } from 'react';
import { changeCurrency, type TradeAmount } from './changeCurrency';
import { toEntry } from './entryForm';
import { useKeypad } from './useKeypad';

type Terms = {
  /** Rupiah for one coin; without it there is only the coin. */
  price?: string;
  /** How many decimals the coin has. */
  decimals: number;
  /** What the customer can send, in coins. */
  balance?: string;
};

/**
 * An amount of coins to send that the customer can type in rupiah as well. Only what was typed is remembered: the other side
 * follows the price, whichever of them stands in front.
 */
export function useTurnableAmount({ price, decimals: coinDecimals, balance }: Terms) {
  const [input, setInput] = useState({ typed: { entry: '0', isRupiah: false }, isTurned: false });
  const sidesOf = ({ typed, isTurned }: typeof input): [TradeAmount, TradeAmount?] => {
    if (price === undefined) return [typed];
    const terms = { price, decimals: typed.isRupiah ? coinDecimals : 0, balance };
    const changed = changeCurrency(typed, { type: 'sell', ...terms });
    return isTurned ? [changed, typed] : [typed, changed];
  };
  const [amount, other] = sidesOf(input);
  const decimals = amount.isRupiah ? 0 : coinDecimals;
  const enter = (change: (entry: string) => string) =>
    setInput((before) => {
      const [{ entry, isRupiah }] = sidesOf(before);
      return { typed: { entry: change(entry), isRupiah }, isTurned: false };
    });
  return {
    amount,
    /** The same in the other currency. */
    other,
    /** Unknown while rupiah were typed and nobody knows the price any more. */
    inCoins: amount.isRupiah ? other : amount,
    decimals,
    ...useKeypad(amount.entry, decimals, enter),
    /** Brings the other currency to the front. */
    turn: () => setInput(({ typed, isTurned }) => ({ typed, isTurned: !isTurned })),
    setCoins: (coins: string) =>
      setInput({ typed: { entry: toEntry(coins, coinDecimals), isRupiah: false }, isTurned: false }),
  };
}
