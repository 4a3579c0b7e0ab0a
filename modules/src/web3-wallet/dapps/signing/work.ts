import {
  askQuietly,
  getFixedGasPrice,
  getGasFeePayload,
  getTransactionDetail,
  sendWeb3,
  useW3WStore,
} from 'modules/web3-wallet/core/public';
import { bn, type Decimal } from 'packages/utils/bn';
import { fromBase64, fromHex, toHex, toText } from '../bytes';
import { inFields } from '../solana/fields';
import { couldBeTransaction, readSolanaTransaction } from '../solana/transaction';
import { type Dapp, safeIcon } from '../who/dapp';
import type { DappSigning } from './dappSignature';
import {
  type ContractCall,
  getMessageSignatureEVM,
  postCallEVM,
  postCallFeesEVM,
  postCallFeesSolana,
  postCallSolana,
} from './requests';

/** As a dapp wants it carried out. Quantities are hexadecimal, as they came. */
export type EvmTransaction = { from: string; to?: string; data?: string; value?: string; gas?: string };

/** What a dapp can ask for. Messages and transactions of Solana come in Base64. */
export type Wanted =
  | { kind: 'messageSolana'; message: string }
  | { kind: 'transactionSolana'; transaction: string }
  /** `network` is the number of the chain, `method` how the message is signed: "personal_sign". */
  | { kind: 'messageEVM'; message: string; network: string; method: string }
  | { kind: 'transactionEVM'; transaction: EvmTransaction; network: string };

export type Preview = {
  call: ContractCall;
  /** At the most, in the chain's coin and in rupiah; no numbers where nobody knows. */
  fee: { symbol: string; amount: Decimal; rupiah: Decimal; isMedium: boolean };
};

/** `signed` is what its bytes say as far as they are text, also where the message is shown as digits or in Base64. */
type MessageWork = { message: string; signed: string };

/** What a customer reads of a request, and what is signed once they have agreed. */
export type Work = { signing: (preview?: Preview) => DappSigning } & (
  | MessageWork
  | { prepare: () => Promise<Preview> }
);

const detailOf = async (id: string) => (await askQuietly(getTransactionDetail(id))).data.data;

/** Empty as long as there is none. */
const signatureReaders: Record<Wanted['kind'], (id: string) => Promise<string>> = {
  messageSolana: async (id) => (await detailOf(id)).chain_sol?.sol_message?.signature_value ?? '',
  transactionSolana: async (id) => (await detailOf(id)).chain_sol?.sol_sc?.signature_value ?? '',
  messageEVM: async (id) => {
    const { signature } = (await askQuietly(getMessageSignatureEVM(id))).data.data;
    const bytes = fromBase64(signature);
    return bytes?.length ? toHex(bytes) : '';
  },
  transactionEVM: async (id) => (await detailOf(id)).tx_hash ?? '',
};

/**
 * Where the signature of something signed is read, by its id at the exchange: a hash for transactions on EVM chains,
 * hexadecimal digits for messages there, and Base64 on Solana. Empty as long as there is none.
 */
export const readSignature = (kind: Wanted['kind'], id: string): Promise<string> => signatureReaders[kind](id);

const MOST_GAS = 1e9;
/** In letters. Nobody reads more, and a page could bring the app to a stop with it. */
const LONGEST_MESSAGE = 200_000;

function quantity(text?: string): bigint | undefined {
  try {
    return text ? BigInt(text) : undefined;
  } catch {
    throw new Error('No quantity');
  }
}

/** Undefined for what nobody may sign, as it isn't what it is called, or can't be read. */
export function workFor(dapp: Dapp, wanted: Wanted): Work | undefined {
  if ('message' in wanted && wanted.message.length > LONGEST_MESSAGE) return undefined;
  const wallet_id = useW3WStore.getState().W3WID.walletID;
  const common = { wallet_id, logo_url: safeIcon(dapp.icon), url: dapp.url };
  const { host } = dapp;
  const transaction = (preview?: Preview): DappSigning => {
    const { vendor_transaction_id, dovra_transaction_id } = preview!.call;
    return { host, kind: 'transaction', made: { vendor_transaction_id, dovra_transaction_id } };
  };

  if (wanted.kind === 'messageSolana') {
    const bytes = fromBase64(wanted.message);
    if (!bytes?.length || couldBeTransaction(bytes)) return undefined;
    const message = { ...common, data: wanted.message };
    return {
      message: toText(bytes) ?? wanted.message,
      signed: new TextDecoder().decode(bytes),
      signing: () => ({ host, kind: 'messageSolana', message }),
    };
  }

  if (wanted.kind === 'messageEVM') {
    const { message: data, network, method } = wanted;
    const message = { ...common, data, network, signing_type: method };
    const bytes = fromHex(data);
    const signed = bytes ? new TextDecoder().decode(bytes) : data;
    return { message: data, signed, signing: () => ({ host, kind: 'messageEVM', message }) };
  }

  if (wanted.kind === 'transactionSolana') {
    const bytes = fromBase64(wanted.transaction);
    const described = bytes && readSolanaTransaction(bytes);
    if (!described) return undefined;
    const data = { ...inFields(described), transaction: wanted.transaction };
    return {
      async prepare() {
        const fees = (await sendWeb3(() => postCallFeesSolana({ wallet_id, data }))).data.data;
        const call = (await sendWeb3(() => postCallSolana({ ...common, data }))).data.data;
        const amount = bn(fees.fee);
        const rupiah = amount.times(fees.fiat_price ?? Number.NaN);
        return { call, fee: { symbol: fees.native_token?.symbol ?? '', amount, rupiah, isMedium: false } };
      },
      signing: transaction,
    };
  }

  const { transaction: asked, network } = wanted;
  const { from, to, data } = asked;
  return {
    async prepare() {
      const value = quantity(asked.value)?.toString() ?? '';
      const question = { wallet_id, from, to, data, amount_in_wei: value, blockchain_id: network };
      const fees = (await sendWeb3(() => postCallFeesEVM(question))).data.data;
      const gas_limit = Math.min(Number(quantity(asked.gas) ?? fees.gas_limit), MOST_GAS);
      const gas = getGasFeePayload({ level: 'medium', transactionFees: { ...fees, gas_limit } });
      const asCall = { ...common, from, contract_address: to, data, value, network, gas };
      const call = (await sendWeb3(() => postCallEVM(asCall))).data.data;
      const { gasFeePrice: amount, gasFeeFiatPrice: rupiah } = getFixedGasPrice(fees, gas_limit);
      return { call, fee: { symbol: fees.native_token?.symbol ?? '', amount, rupiah, isMedium: true } };
    },
    signing: transaction,
  };
}
