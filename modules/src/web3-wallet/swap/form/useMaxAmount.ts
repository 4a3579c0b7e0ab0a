import { useEffect, useEffectEvent, useState } from 'react';
import { getMaxAmount } from '../engine/maxAmount';
import type { SwapQuoteRequest } from '../engine/quotes';
import type { W3WSwapToken } from '../tokens/swapTokens';

type Pair = Omit<SwapQuoteRequest, 'amount' | 'inToken'> & { inToken: W3WSwapToken };

/**
 * Finds out how much can be spent once the customer wants to spend all. The fee depends on both tokens: it waits for the
 * second one, and begins anew with another. Whoever types meanwhile wants something else.
 */
export function useMaxAmount(pair: Pair | undefined, onFound: (amount: string) => void) {
  const [isWanted, setIsWanted] = useState(false);
  const found = useEffectEvent((amount: string) => {
    setIsWanted(false);
    onFound(amount);
  });
  const ask = useEffectEvent(async () =>
    pair ? getMaxAmount({ ...pair, balance: pair.inToken.balance ?? '0' }) : '0',
  );
  const inputs = pair && [pair.inToken.id, pair.outToken.id, pair.slippage, pair.isManualSlippage].join();
  useEffect(() => {
    if (!isWanted || !inputs) return;
    let isOver = false;
    void ask().then((amount) => !isOver && found(amount));
    return () => {
      isOver = true;
    };
  }, [isWanted, inputs]);
  return { isWanted, want: () => setIsWanted(true), forget: () => setIsWanted(false) };
}
