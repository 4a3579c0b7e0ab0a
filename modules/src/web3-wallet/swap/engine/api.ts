import { gasFees, prepared, web3Request } from 'modules/web3-wallet/core/public';
import { pathPart } from 'packages/network';
import { amount, type Formed, flag, maybe, text } from 'packages/network/form';

/** `balance` is what is spent or received, in whole tokens; `price` is in rupiah. */
const side = { balance: maybe(amount), price: maybe(amount), symbol: maybe(text) };
const common = {
  in_token: maybe(side),
  out_token: maybe(side),
  /** How far the swap is from the market's price: "-1.5", or "-1.5%". */
  price_impact_percentage: maybe(text),
  price_impact: maybe(text),
};
export type SwapSides = Formed<typeof common>;

/** What something costs that a customer signs on an EVM chain. */
const fees = { suggested_fees: gasFees };
const evmQuote = { ...common, ...fees };
export type EvmSwapQuote = Formed<typeof evmQuote>;
export type SwapApprovalQuote = Formed<typeof fees>;

/** On Solana the quote brings the whole transaction, and just that is signed. */
const solanaQuote = {
  ...common,
  base_64_transaction: text,
  raw_quote_id: text,
  optimized_slippage: maybe(amount),
};
export type SolanaSwapQuote = Formed<typeof solanaQuote>;

const permission = { token: { id: text }, amount, is_infinite: flag };
export type SwapTokenPermission = Formed<typeof permission>;

/** How much of a token the exchange's swaps may take. */
export const getTokenPermissions = (wallet: string, token_id: string) =>
  web3Request({
    url: `/v3/web3wallet/swap/evm/${pathPart(wallet)}/permissions`,
    params: { token_id },
    showSnackbarOnError: false,
    answer: { data: { permissions: [permission] } },
  });

type Pair = { in_token_id: string; out_token_id: string; slippage: string; wallet_id: string };

export const postSwapQuoteEVM = (payload: Pair & { amount: string; blockchain_id: string; currency: string }) =>
  web3Request({
    url: '/v3/web3wallet/swap/evm/quote',
    method: 'post',
    data: { payload },
    showSnackbarOnError: false,
    answer: { data: evmQuote },
  });

export const postApprovalQuote = (wallet: string, payload: { amount: string; token_id: string }) =>
  web3Request({
    url: `/v3/web3wallet/swap/evm/${pathPart(wallet)}/approve/quote`,
    method: 'post',
    data: { payload },
    showSnackbarOnError: false,
    answer: { data: fees },
  });

export const getSwapQuoteSolana = (params: Pair & { in_amount: string; is_manual_slippage: boolean }) =>
  web3Request({
    url: '/v3/web3wallet/swap/solana/quote',
    params,
    showSnackbarOnError: false,
    answer: { data: solanaQuote },
  });

export const postSwapFeeSolana = (base_64_transaction: string, wallet_id: string) =>
  web3Request({
    url: '/v3/web3wallet/transaction/solana/fees/swap',
    method: 'post',
    data: { payload: { data: { base_64_transaction }, fiat_currency: 'IDR', wallet_id } },
    answer: { data: { fee: maybe(amount), fiat_price: maybe(amount) } },
  });

/** In whole coins of the chain for a unit of gas; an empty text where the chain has no such price. */
export type SwapPrices = { max_fee_per_gas: string; max_priority_fee_per_gas: string; price: string };

export type Approval = { amount: string; gas: SwapPrices; gas_limit: number; token_id: string; wallet_id: string };
export type EvmSwap = Pair & {
  amount: string;
  blockchain_id: string;
  chain_type: string;
  gas_fee: SwapPrices;
  gas_level: string;
  gas_limit: number;
};
export type SolanaSwap = Pair & { base_64_transaction: string; in_amount: string; raw_quote_id: string };

const postMove = (path: string, payload: object) =>
  web3Request({
    url: `/v3/web3wallet/transaction/${path}`,
    method: 'post',
    data: { payload },
    answer: { data: prepared },
  });
export const postApproval = (payload: Approval) => postMove('evm/swap/approve', payload);
export const postSwapEVM = (payload: EvmSwap) => postMove('evm/swap', payload);
export const postSwapSolana = (payload: SolanaSwap) => postMove('solana/swap', payload);
