import {
  ChainType,
  decimalizeBalance,
  K_W3W_TRANSACTION_TRANSFER_GAS_FEE_LEVEL_MEDIUM,
  sendWeb3,
  useW3WStore,
  type W3WBlockchain,
  type W3WToken,
} from 'modules/web3-wallet/core/public';
import { bn } from 'packages/utils/bn';
import {
  type EvmSwapQuote,
  getSwapQuoteSolana,
  getTokenPermissions,
  postApprovalQuote,
  postSwapFeeSolana,
  postSwapQuoteEVM,
  type SolanaSwapQuote,
  type SwapApprovalQuote,
  type SwapTokenPermission,
} from './api';
import { getCombinedTotalSwapGasFee, type SwapFeeTotal } from './fees';

/** What a swap needs to know of a chain and of a token. */
export type SwapChain = Pick<W3WBlockchain, 'id' | 'chain_type'>;
export type SwapToken = Pick<W3WToken, 'id' | 'symbol' | 'name'> & { blockchain: SwapChain };
export type SpentToken = SwapToken & Pick<W3WToken, 'is_native_token' | 'decimal'>;

export type SwapQuoteRequest = {
  blockchain: SwapChain;
  inToken: SpentToken;
  outToken: SwapToken;
  /** Decimal text in whole tokens. */
  amount: string;
  /** How much of the token swaps are to be permitted; the amount, unless the customer has chosen another. */
  approvalAmount?: string;
  /** In per cent. */
  slippage: string;
  isManualSlippage?: boolean;
};

type EvmSwapQuotes = {
  type: 'evm';
  swap: EvmSwapQuote;
  /** Absent when the swap needs no permission, or has it. */
  approval?: SwapApprovalQuote;
  tokenPermission?: SwapTokenPermission;
};
type SolanaSwapQuotes = { type: 'solana'; swap: SolanaSwapQuote };
export type SwapQuotes = EvmSwapQuotes | SolanaSwapQuotes;

const currentWallet = () => useW3WStore.getState().W3WID.walletID;

/** Tokens are swapped on one chain only. */
export const isOnChain = ({ id }: SwapChain, ...tokens: SwapToken[]): boolean =>
  tokens.every(({ blockchain }) => blockchain.id === id);

async function quoteEVM(request: SwapQuoteRequest, wallet: string): Promise<EvmSwapQuotes> {
  const { blockchain, inToken, outToken, amount, approvalAmount = amount, slippage } = request;
  let tokenPermission: SwapTokenPermission | undefined;
  if (!inToken.is_native_token) {
    const { permissions } = (await sendWeb3(() => getTokenPermissions(wallet, inToken.id))).data.data;
    tokenPermission = permissions[0];
  }
  const isPermitted =
    inToken.is_native_token ||
    (tokenPermission?.token.id === inToken.id &&
      (tokenPermission.is_infinite || bn(tokenPermission.amount).gte(approvalAmount)));
  const pair = { in_token_id: inToken.id, out_token_id: outToken.id, slippage, wallet_id: wallet };
  const [swap, approval] = await Promise.all([
    sendWeb3(() => postSwapQuoteEVM({ ...pair, amount, blockchain_id: blockchain.id, currency: 'IDR' })),
    isPermitted
      ? undefined
      : sendWeb3(() => postApprovalQuote(wallet, { amount: approvalAmount, token_id: inToken.id })),
  ]);
  return { type: 'evm', swap: swap.data.data, approval: approval?.data.data, tokenPermission };
}

/** As finely as the token can be divided. */
export const spentAmount = (amount: string, { decimal }: SpentToken) => decimalizeBalance(amount, decimal);

async function quoteSolana(request: SwapQuoteRequest, wallet_id: string): Promise<SolanaSwapQuotes> {
  const { inToken, outToken, amount, slippage, isManualSlippage = false } = request;
  const question = {
    in_amount: spentAmount(amount, inToken),
    in_token_id: inToken.id,
    is_manual_slippage: isManualSlippage,
    out_token_id: outToken.id,
    slippage,
    wallet_id,
  };
  return { type: 'solana', swap: (await sendWeb3(() => getSwapQuoteSolana(question))).data.data };
}

/** What a swap would give at this moment, and what it needs; nothing for tokens of another chain. */
export async function quoteSwap(request: SwapQuoteRequest, wallet = currentWallet()): Promise<SwapQuotes | undefined> {
  const { blockchain, inToken, outToken } = request;
  if (!isOnChain(blockchain, inToken, outToken)) return undefined;
  const quote = inToken.blockchain.chain_type === ChainType.evm ? quoteEVM : quoteSolana;
  return quote(request, wallet);
}

/** What the network takes for it, at medium speed. */
export async function getSwapFee(quotes: SwapQuotes, wallet = currentWallet()): Promise<SwapFeeTotal> {
  if (quotes.type === 'evm') {
    return getCombinedTotalSwapGasFee({
      level: K_W3W_TRANSACTION_TRANSFER_GAS_FEE_LEVEL_MEDIUM,
      firstFees: quotes.swap.suggested_fees,
      secondFees: quotes.approval?.suggested_fees,
    });
  }
  const { base_64_transaction } = quotes.swap;
  const { fee = '0', fiat_price } = (await sendWeb3(() => postSwapFeeSolana(base_64_transaction, wallet))).data.data;
  return { totalGasFee: bn(fee), fiatPrice: bn(fee).times(fiat_price ?? Number.NaN) };
}
