import { ChainType } from 'modules/web3-wallet/core/public';
import { K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE, K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE_SOLANA } from 'packages/config/constants';
import { useQueryExperiment } from 'packages/experiments';
import { customerKey, defaultKVStore } from 'packages/storage';
import { bn } from 'packages/utils/bn';
import { useState } from 'react';

const K_STORAGE_WEB3_SWAP_SOLANA_SLIPPAGE_TYPE = customerKey('WEB3_SWAP_SOLANA_SLIPPAGE_TYPE');
const SlippageType = { auto: 'auto', manual: 'manual' } as const;

/** How much less than promised a swap may give, in per cent. Only on Solana the exchange can choose that by itself. */
export type Slippage = { slippage: string; isManualSlippage: boolean };

const USUAL = '0.5';
const USUAL_AUTO = '3';

/** Who takes nothing less waits for ever, and who takes all there is would swap for nothing. */
export const isUsableSlippage = (slippage: string): boolean => bn(slippage).gt(0) && bn(slippage).lt(100);

/** Swaps may fail below the first of these, and cost more than they have to from the second one on. */
const NARROW = 0.1;
const WIDE = 5;
export function readSlippage(slippage: string): 'narrow' | 'wide' | undefined {
  if (bn(slippage).lte(NARROW)) return 'narrow';
  return bn(slippage).gte(WIDE) ? 'wide' : undefined;
}

function lastSlippage(chainType: string): Slippage {
  const stored = (key: string) => {
    const text = defaultKVStore.getString(key) ?? '';
    return isUsableSlippage(text) ? text : undefined;
  };
  const onEvm = stored(K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE);
  if (chainType !== ChainType.solana) return { slippage: onEvm ?? USUAL, isManualSlippage: true };
  const usual = onEvm && bn(onEvm).gt(USUAL) ? onEvm : USUAL;
  return {
    slippage: stored(K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE_SOLANA) ?? usual,
    isManualSlippage: defaultKVStore.getString(K_STORAGE_WEB3_SWAP_SOLANA_SLIPPAGE_TYPE) === SlippageType.manual,
  };
}

function remember(chainType: string, { slippage, isManualSlippage }: Slippage): void {
  if (chainType === ChainType.solana) {
    defaultKVStore.set(K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE_SOLANA, slippage);
    const type = isManualSlippage ? SlippageType.manual : SlippageType.auto;
    defaultKVStore.set(K_STORAGE_WEB3_SWAP_SOLANA_SLIPPAGE_TYPE, type);
  } else {
    defaultKVStore.set(K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE, slippage);
  }
}

/** The slippage of a form: `start`, or what this customer has chosen last for the same kind of chain. */
export function useSlippage(chainType = '', start?: Slippage) {
  const { data } = useQueryExperiment('web3-slippage-solana');
  const { auto = USUAL_AUTO } = (data?.payload ?? {}) as { auto?: string };
  const [own, setOwn] = useState(() => ({ chainType, ...(start ?? lastSlippage(chainType)) }));
  if (own.chainType !== chainType) setOwn({ chainType, ...lastSlippage(chainType) });
  const { slippage, isManualSlippage } = own;
  return {
    slippage: isManualSlippage ? slippage : auto,
    isManualSlippage,
    auto,
    choose(next: Slippage) {
      remember(chainType, next);
      setOwn({ chainType, ...next });
    },
  };
}
