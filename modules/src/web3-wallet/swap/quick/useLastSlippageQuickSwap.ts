import { ChainType, type W3WBlockchain } from 'modules/web3-wallet/core/public';
import { customerKey, defaultKVStore } from 'packages/storage';
import { useState } from 'react';

const K_STORAGE_WEB3_QUICK_SWAP_LAST_SLIPPAGE_EVM = customerKey('WEB3_QUICK_SWAP_LAST_SLIPPAGE_EVM');
const K_STORAGE_WEB3_QUICK_SWAP_LAST_SLIPPAGE_SOLANA = customerKey('WEB3_QUICK_SWAP_LAST_SLIPPAGE_SOLANA');

/** In per cent, in whole steps. */
export const SLIPPAGES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
const USUAL = 3;

/** How far the price may move during a swap, as this customer has chosen it last for the same kind of chain. */
export function useLastSlippageQuickSwap({ chain_type }: W3WBlockchain) {
  const key =
    chain_type === ChainType.solana
      ? K_STORAGE_WEB3_QUICK_SWAP_LAST_SLIPPAGE_SOLANA
      : K_STORAGE_WEB3_QUICK_SWAP_LAST_SLIPPAGE_EVM;
  const [slippage, setSlippage] = useState(() => {
    const last = Number(defaultKVStore.getString(key));
    return SLIPPAGES.includes(last) ? last : USUAL;
  });
  const choose = (next: number) => {
    defaultKVStore.set(key, String(next));
    setSlippage(next);
  };
  return [slippage, choose] as const;
}
