import { ChainType, type FeeLevel, type GasFees, signedMove } from 'modules/web3-wallet/core/public';
import i18n from 'packages/i18n';
import { bn } from 'packages/utils/bn';
import { type EvmSwap, postSwapEVM, postSwapSolana, type SolanaSwap, type SwapPrices } from './api';
import { type SpentToken, type SwapChain, type SwapToken, spentAmount } from './quotes';

/** The prices of one speed, and the gas that goes with them. */
export type SwapGasChoice = { fee: SwapPrices; gasLimit: number };

/** The prices come from the estimate; what a customer has typed is no part of one. */
export function gasChoiceOf(fees: GasFees, level: FeeLevel = 'medium'): SwapGasChoice {
  const prices = fees[level === 'advanced' ? 'medium' : level];
  const { max_fee_per_gas = '', max_priority_fee_per_gas = '', price = '' } = prices ?? {};
  return { fee: { max_fee_per_gas, max_priority_fee_per_gas, price }, gasLimit: fees.gas_limit };
}

/** What the customer has agreed to; amounts are decimal texts in whole tokens. */
export type SwapParams = {
  blockchain: SwapChain;
  inTokenToken: SpentToken;
  outTokenToken: SwapToken;
  inTokenAmount: string;
  /** As the quote has promised it. */
  outTokenAmount: string;
  /** In per cent. */
  slippage: string;
  isManualSlippage?: boolean;
  /** With a fee for it the permission comes first, and the swap once that is through. */
  approvalFee?: SwapGasChoice;
  approvalAmount?: string;
  /** On EVM chains. */
  swapFee?: SwapGasChoice;
  level?: FeeLevel;
  /** On Solana: the transaction that the quote has brought. */
  base64Transaction?: string;
  rawQuoteId?: string;
  optimizedSlippage?: string;
  /** On Solana: what the network takes for it, in its own coin. */
  totalFee?: string;
  /** The network wants more by now than the slowest speed that was chosen: the swap waits until that has passed. */
  isOutbid?: boolean;
};

/** How much less than promised a swap may give, in per cent: where the customer leaves it to the exchange, by its quote. */
export const slippageOf = ({ isManualSlippage, slippage, optimizedSlippage = slippage }: SwapParams): string =>
  isManualSlippage ? slippage : optimizedSlippage;

type About = {
  amount: string;
  inSymbol: string;
  outSymbol: string;
  /** What the customer has read that it gives: the exchange prepares it at the price of the moment. */
  promised: string;
  isOutbid?: boolean;
};
export type Web3Swap = About & ({ kind: 'evm'; swap: EvmSwap } | { kind: 'solana'; swap: SolanaSwap });

const shown = (symbol: string, amount: string) => `${symbol} ${bn(amount).toFormat()}`;
export const history = () => ({ name: 'W3WTransactionHistoryScreen' as const });

export const inProgressText = ({ inSymbol, outSymbol, isOutbid }: Omit<About, 'amount' | 'promised'>) =>
  i18n.t(isOutbid ? 'web3.swap.status.outbid.message' : 'web3.swap.status.swap_in_progress.message', {
    currency_1: inSymbol,
    currency_2: outSymbol,
  });

export const web3Swap = signedMove<Web3Swap>({
  name: 'web3Swap',
  what: ({ inSymbol, amount, outSymbol }) =>
    i18n.t('money.web3_swap.label', { amount: shown(inSymbol, amount), currency: outSymbol }),
  success: (_, swap) => inProgressText(swap),
  deedOf: ({ amount, swap }) => [amount, swap.in_token_id, swap.out_token_id],
  prepare: async (wanted, ask) =>
    (await ask(wanted.kind === 'evm' ? postSwapEVM(wanted.swap) : postSwapSolana(wanted.swap))).data.data,
  list: history,
});

/** Nothing without all that such a swap is signed with. */
export function swapOf(params: SwapParams, wallet_id: string): Web3Swap | undefined {
  const { blockchain, inTokenToken: inToken, outTokenToken: outToken, inTokenAmount: amount, slippage } = params;
  const { outTokenAmount: promised, isOutbid } = params;
  const about = { amount, inSymbol: inToken.symbol, outSymbol: outToken.symbol, promised, isOutbid };
  const pair = { in_token_id: inToken.id, out_token_id: outToken.id, wallet_id };
  if (inToken.blockchain.chain_type === ChainType.evm) {
    const { swapFee, level } = params;
    if (!swapFee || !level) return undefined;
    const { price, max_fee_per_gas, max_priority_fee_per_gas } = swapFee.fee;
    const swap = {
      ...pair,
      amount,
      blockchain_id: blockchain.id,
      chain_type: blockchain.chain_type,
      gas_fee: {
        max_fee_per_gas: max_fee_per_gas || price,
        max_priority_fee_per_gas: max_priority_fee_per_gas || price,
        price,
      },
      gas_level: level,
      gas_limit: swapFee.gasLimit,
      slippage,
    };
    return { ...about, kind: 'evm', swap };
  }
  const { base64Transaction, rawQuoteId } = params;
  if (!base64Transaction || !rawQuoteId) return undefined;
  const swap = {
    ...pair,
    base_64_transaction: base64Transaction,
    in_amount: spentAmount(amount, inToken),
    raw_quote_id: rawQuoteId,
    slippage: slippageOf(params),
  };
  return { ...about, kind: 'solana', swap };
}
