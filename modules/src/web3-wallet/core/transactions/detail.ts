/*
 * Defines the form of the answer for one transaction, sends the request for it and offers it to
 * pages as a query. Small forms for tokens, swaps, approvals and effects are put together into
 * `transactionDetail`, from which both the type and the `answer` of the request are taken.
 * `signedMove` uses the same request, outside the query, to learn from `status` whether money has
 * moved, so a change to the form reaches further than the page.
 */
import { useAuth } from 'packages/auth';
import { pathPart, RetailQueryKeys, useQuery } from 'packages/network';
import { amount, type Formed, maybe, number, text } from 'packages/network/form';
import { evmGas, solanaFee } from '../fees/paidFees';
import { nft } from '../records';
import { useWeb3Fetch, web3Request } from '../session/requests';

// One transaction with all that is known of it. What isn't known yet is left out: right after the signature it has no hash.

const moved = { name: maybe(text), symbol: maybe(text), image: maybe(text), price: maybe(amount) };
/**
 * Already wrapped in `maybe`, like `dapp` and `effects`, so these three are used bare below, while
 * `moved`, `swapped` and the transfers are wrapped where they are used.
 */
const chain = maybe({ name: maybe(text), image_url: maybe(text) });
const swapped = {
  symbol: maybe(text),
  name: maybe(text),
  /** Spent or received. */
  amount: maybe(amount),
  price: maybe(amount),
  image_url: maybe(text),
  blockchain: chain,
};

const tokenTransfer = { amount: maybe(amount), enriched_token: maybe(moved), from: maybe(text), to: maybe(text) };
/**
 * `name`, `media_status` and `medias` come from `nft` in the records, here and in `effects`, so a
 * change there alters both.
 */
const nftTransfer = {
  amount: maybe(number),
  from: maybe(text),
  to: maybe(text),
  nft_token: maybe({
    id: maybe(text),
    token_id: maybe(text),
    name: nft.name,
    description: maybe(text),
    media_status: nft.media_status,
    medias: nft.medias,
    collection: maybe({
      id: maybe(text),
      name: maybe(text),
      symbol: maybe(text),
      contract_address: maybe(text),
      contract_type: maybe(text),
      description: maybe(text),
    }),
  }),
};
/** `slippage` is in percent. */
const swap = { in_token: maybe(swapped), out_token: maybe(swapped), slippage: maybe(amount) };
const approval = {
  amount: maybe(amount),
  token: maybe({
    symbol: maybe(text),
    decimal: maybe(number),
    price: maybe(amount),
    image_url: maybe(text),
    blockchain: chain,
  }),
};
const dapp = maybe({ name: maybe(text), logo_url: maybe(text) });
const effects = maybe({
  balance_changes: maybe([
    {
      /** Below zero for what has gone. */
      diff: maybe(amount),
      token: maybe({ ...moved, decimal: maybe(number), contract_address: maybe(text) }),
      nft: maybe({
        token_id: maybe(text),
        name: nft.name,
        media_status: nft.media_status,
        medias: nft.medias,
      }),
    },
  ]),
});

/**
 * Just `transaction_id` and `chain_type` are required. `status` may be missing, and `signedMove`
 * then throws rather than take it for unsigned. The two chains differ in shape: `evm_swap` is a
 * list where `sol_swap` is a single swap, and Solana has its `effects` one level deeper, under
 * `metadata`.
 */
export const transactionDetail = {
  transaction_id: text,
  status: maybe(text),
  chain_type: text,
  tx_hash: maybe(text),
  created_at: maybe(text),
  blockchain: maybe({ name: maybe(text), image: maybe(text) }),
  blockchain_explorer_url: maybe(text),
  chain_evm: maybe({
    transaction_type: maybe(text),
    gas: maybe(evmGas),
    evm_ft: maybe([tokenTransfer]),
    evm_nft: maybe(nftTransfer),
    evm_swap: maybe([swap]),
    evm_approve: maybe([approval]),
    evm_sc: maybe({ contract_address: maybe(text), dapp, effects }),
  }),
  chain_sol: maybe({
    transaction_type: maybe(text),
    fee: maybe(solanaFee),
    sol_ft: maybe([tokenTransfer]),
    sol_nft: maybe(nftTransfer),
    sol_swap: maybe(swap),
    sol_sc: maybe({ dapp, metadata: maybe({ effects }), signature_value: maybe(text) }),
    sol_message: maybe({ signature_value: maybe(text) }),
  }),
};
export type W3WTransactionDetail = Formed<typeof transactionDetail>;

/**
 * `signedMove` passes `dovra_transaction_id` here; the `vendor_transaction_id` of the same
 * transaction is what goes to the signing kit.
 */
export const getTransactionDetail = (id: string) =>
  web3Request({ url: `/v3/web3wallet/transaction/detail/${pathPart(id)}`, answer: { data: transactionDetail } });

/** Nobody polls it: a pull on the page reads it again, and so does all that moves money. */
export function useQueryTransactionDetail(id = '') {
  const { isLoggedIn } = useAuth();
  const fetchDetail = useWeb3Fetch(getTransactionDetail);
  // Without an id the default '' keeps the query idle, so a page may call the hook before it knows
  // which transaction it shows.
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_TRANSACTION_DETAIL_QUERY_KEY, id],
    queryFn: async () => (await fetchDetail(id)).data.data,
    enabled: isLoggedIn && id !== '',
  });
}
