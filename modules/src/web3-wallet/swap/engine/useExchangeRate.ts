import { w3wFormatCryptoAmount } from 'modules/web3-wallet/core/public';
import { bn } from 'packages/utils/bn';
import { useState } from 'react';
import type { SwapSides } from './api';

/** What one token costs in the other: "ETH 1" and "USDC 3.000". A press on it turns it round. */
export function useExchangeRate({ in_token, out_token }: SwapSides = {}) {
  const [isTurned, setIsTurned] = useState(false);
  const [one, other] = isTurned ? [in_token, out_token] : [out_token, in_token];
  const rate = bn(other?.balance ?? 0).div(one?.balance ?? 0);
  return {
    one: `${one?.symbol ?? ''} 1`,
    other: rate.isFinite() && rate.gt(0) ? w3wFormatCryptoAmount(rate.toFixed(), other?.symbol) : undefined,
    turn: () => setIsTurned(!isTurned),
  };
}
