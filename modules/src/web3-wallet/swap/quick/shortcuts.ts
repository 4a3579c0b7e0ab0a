import { ChainType, type W3WBlockchain } from 'modules/web3-wallet/core/public';
import { useQueryExperiment } from 'packages/experiments';

const K_SWAP_AMOUNT_TEMPLATE = 'web3-swap-amount-template';
/** Amounts of a chain's own coin, as customers read them. */
const K_SWAP_AMOUNT_TEMPLATE_EVM_DEFAULT = ['0,005', '0,01', '0,5', '1'];
const K_SWAP_AMOUNT_TEMPLATE_SOLANA_DEFAULT = ['0,05', '0,1', '0,5', '1'];

/** As customers read them. In any other form "0.01" would become 1. */
const SHOWN = /^([1-9]\d{0,2}(\.\d{3})+|\d+)(,\d+)?$/;

/** Those that the exchange names for a chain, where all four can be read. */
export function namedShortcuts(payload: unknown, chain: string): string[] | undefined {
  const named = (payload as Record<string, unknown> | undefined)?.[chain];
  const texts = Array.isArray(named) ? named.map(String) : [];
  return texts.length === 4 && texts.every((text) => SHOWN.test(text)) ? texts : undefined;
}

/** Four amounts that are chosen by one press; the sheet opens with the second. */
export function useQuickSwapAmountTemplate({ id, chain_type }: W3WBlockchain): string[] {
  const { data } = useQueryExperiment(K_SWAP_AMOUNT_TEMPLATE);
  const named = namedShortcuts(data?.payload, id);
  if (named) return named;
  return chain_type === ChainType.evm ? K_SWAP_AMOUNT_TEMPLATE_EVM_DEFAULT : K_SWAP_AMOUNT_TEMPLATE_SOLANA_DEFAULT;
}
