import { gasFees, type getGasFeePayload, nft, prepared, web3Request } from 'modules/web3-wallet/core/public';
import { pathPart } from 'packages/network';
import { allOf, amount, type Form, type Formed, maybe, type Reader, readerOf, text } from 'packages/network/form';
import { randomUUID } from 'packages/platform/random';

/** The exchange leaves out what is empty. What it tells and nobody can read must never look like that. */
function orNone<const F extends Form>(form: F, none: NoInfer<Formed<F>>): Reader<Formed<F>> {
  const read = readerOf(form);
  return (value) => (value === undefined || value === null ? none : read(value));
}

const chain = maybe({ name: maybe(text), image_url: maybe(text) });

const change = {
  /** Below zero for what would leave the wallet. */
  diff: amount,
  token: maybe({
    id: maybe(text),
    name: maybe(text),
    symbol: maybe(text),
    decimal: maybe(amount),
    image_url: maybe(text),
    blockchain: chain,
  }),
  /** Rupiah for one. */
  prices: maybe({ price: maybe(amount) }),
  nft: maybe({
    id: maybe(text),
    token_id: maybe(text),
    name: nft.name,
    media_status: nft.media_status,
    medias: nft.medias,
    collection: maybe({ name: maybe(text), blockchain: chain }),
  }),
};
export type BalanceChange = Formed<typeof change>;

const readChange = readerOf(change);
const knownChange: Reader<BalanceChange> = (value) => {
  const read = readChange(value);
  return read?.token?.id || read?.nft?.id ? read : undefined;
};

const summary = {
  effects: orNone({ balance_changes: orNone(allOf(knownChange), []) }, { balance_changes: [] }),
  firewall: maybe({ risks: maybe([{ severity: maybe(text), title: maybe(text), description: maybe(text) }]) }),
  /** How the transaction went when it was only tried; left out where nobody tried it. */
  simulation: maybe({ status: maybe(text) }),
};

/** What a dapp wants done, made ready to be signed, with what it would do. */
const contractCall = { ...prepared, summary: orNone(summary, { effects: { balance_changes: [] } }) };
export type ContractCall = Formed<typeof contractCall>;

export const K_WEB_CONTRACT_SIMULATION_REVERTED = 'REVERTED';
export const K_WEB_CONTRACT_SIMULATION_SUCCESS = 'SUCCESS';

const solanaFee = { fee: amount, fiat_price: maybe(amount), native_token: maybe({ symbol: maybe(text) }) };

/** Whose wallet signs, and for which dapp. */
type Common = { wallet_id: string; logo_url: string; url: string };

const post = <const F extends Form>(path: string, payload: object, answer: F) =>
  web3Request({
    url: `/v3/web3wallet/transaction/${path}`,
    method: 'post',
    data: { payload },
    answer: { data: answer },
  });
/** A new key for each request, so that a dapp can ask for the same thing twice. */
const anew = <Payload extends object>(payload: Payload) => ({ ...payload, idempotency_key: randomUUID() });

/** `data` is the message in Base64. */
export type SolanaMessage = Common & { data: string };
export const postMessageSolana = (message: SolanaMessage) => post('solana/sign-message', anew(message), prepared);

/** `transaction` is in Base64. */
type SolanaCall = { wallet_id: string; data: { transaction: string } };
export const postCallFeesSolana = (call: SolanaCall) =>
  post('solana/fees/contract-call', { ...call, fiat_currency: 'IDR' }, solanaFee);
export const postCallSolana = (call: SolanaCall & Common) => post('solana/contract-call', anew(call), contractCall);

/** `network` is the number of the chain, `signing_type` the method by which the dapp has asked. */
export type EvmMessage = Common & { data: string; network: string; signing_type: string };
export const postMessageEVM = (message: EvmMessage) => post('sign-message', anew(message), prepared);

type EvmCall = { wallet_id: string; from: string; data?: string };
export const postCallFeesEVM = (call: EvmCall & { amount_in_wei: string; blockchain_id: string; to?: string }) =>
  post('contract-call/fees/evm', { ...call, fiat_currency: 'IDR' }, gasFees);
export const postCallEVM = (
  call: EvmCall &
    Common & {
      contract_address?: string;
      value: string;
      network: string;
      gas: ReturnType<typeof getGasFeePayload>;
    },
) => post('contract-call', anew(call), contractCall);

/** The signature of a message, in Base64. */
export const getMessageSignatureEVM = (id: string) =>
  web3Request({
    url: `/v3/web3wallet/transaction/sign-message/signed-value/${pathPart(id)}`,
    answer: { data: { signature: text } },
  });
