import { useAuth } from 'packages/auth';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { amount, type Formed, maybe, text } from 'packages/network/form';
import { randomUUID } from 'packages/platform/random';
import { type GasFees, gasFees, type getGasFeePayload } from '../fees/fees';
import { useWeb3Fetch, web3Request } from '../session/requests';

/** What the exchange answers to all that a signature is to carry out: nothing has moved yet. */
export const prepared = {
  /** By this id the service that looks after the keys knows what is to be signed. */
  vendor_transaction_id: text,
  /** By this one the exchange tells what has come of it, to pages, events and polls. */
  dovra_transaction_id: text,
};
export type Prepared = Formed<typeof prepared>;

/** Amounts are in whole tokens, as texts. */
type Common = { to: string; amount: string; wallet_id: string };
/** On EVM chains the customer chooses what the transfer may cost. */
export type EvmTransfer = { from: string; network: string; gas: ReturnType<typeof getGasFeePayload> };

export type TokenTransfer = Common & { token_id: string };
export type NftTransfer = Common & { nft_id: string };

const postTransfer = (path: string, transfer: object) =>
  web3Request({
    url: `/v3/web3wallet/transaction/${path}/transfer`,
    method: 'post',
    data: { payload: { ...transfer, idempotency_key: randomUUID() } },
    answer: { data: prepared },
  });

export const postTokenTransferEVM = (transfer: TokenTransfer & EvmTransfer) => postTransfer('ft', transfer);
export const postNftTransferEVM = (transfer: NftTransfer & EvmTransfer) => postTransfer('nft', transfer);
/** `max` is the whole balance, less the fee where that is paid out of it. */
export const postTokenTransferSolana = (transfer: TokenTransfer) => postTransfer('solana/ft', transfer);
export const postNftTransferSolana = (transfer: NftTransfer) => postTransfer('solana/nft', transfer);

/** What a transfer would cost: by `token_id` or `nft_id`. */
type FeeQuestion = {
  amount: string;
  blockchain_id: string;
  fiat_currency: string;
  to: string;
  wallet_id: string;
  token_id?: string;
  nft_id?: string;
};
type EvmFeeQuestion = FeeQuestion & { from: string; token_address?: string };

const solanaFees = {
  /** The whole fee, in SOL. */
  fee: amount,
  /** Rupiah for one SOL. */
  fiat_price: maybe(amount),
};
type SolanaFees = Formed<typeof solanaFees>;

export const postFeesEVM = (payload: EvmFeeQuestion) =>
  web3Request({
    url: '/v3/web3wallet/transaction/fees/evm',
    method: 'post',
    data: { payload },
    answer: { data: gasFees },
  });
const postFeesSolana = (payload: FeeQuestion) =>
  web3Request({
    url: '/v3/web3wallet/transaction/solana/fees/transfer',
    method: 'post',
    data: { payload },
    answer: { data: solanaFees },
  });

/** Each amount, recipient and token has fees of its own. */
export function useQueryTransactionFeesEVM(question: EvmFeeQuestion, { enabled = true } = {}) {
  const { isLoggedIn } = useAuth();
  const fetchFees = useWeb3Fetch(postFeesEVM);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_TRANSACTION_FEES_EVM_QUERY_KEY, question],
    queryFn: async (): Promise<GasFees> => (await fetchFees(question)).data.data,
    enabled: isLoggedIn && enabled,
  });
}

export function useQueryTransactionFeesSolana(question: FeeQuestion, { enabled = true } = {}) {
  const { isLoggedIn } = useAuth();
  const fetchFees = useWeb3Fetch(postFeesSolana);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_TRANSACTION_FEES_SOLANA_QUERY_KEY, question],
    queryFn: async (): Promise<SolanaFees> => (await fetchFees(question)).data.data,
    enabled: isLoggedIn && enabled,
  });
}
