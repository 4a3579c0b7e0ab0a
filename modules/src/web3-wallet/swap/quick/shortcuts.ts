import { ChainType, type W3WBlockchain } from 'modules/web3-wallet/core/public';
import { useQueryExperiment } from 'packages/experiments';

const K_SWAP_AMOUNT_TEMPLATE = 'web3-swap-amount-template';
/** Amounts of a chain's own coin, as customers read them. */
const K_SWAP_AMOUNT_TEMPLATE_EVM_DEFAULT = ['0,005', '0,01', '0,5', '1'];
const K_SWAP_AMOUNT_TEMPLATE_SOLANA_DEFAULT = ['0,05', '0,1', '0,5', '1'];

/** Four amounts that are chosen by one press; the sheet opens with the second. */
export function useQuickSwapAmountTemplate({ id, chain_type }: W3WBlockchain): string[] {
  const { data } = useQueryExperiment(K_SWAP_AMOUNT_TEMPLATE);
  const own = (data?.payload as Record<string, unknown> | undefined)?.[id];
  if (Array.isArray(own) && own.length === 4) return own.map(String);
  return chain_type === ChainType.evm ? K_SWAP_AMOUNT_TEMPLATE_EVM_DEFAULT : K_SWAP_AMOUNT_TEMPLATE_SOLANA_DEFAULT;
}
