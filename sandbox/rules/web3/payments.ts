import { createHash, randomUUID } from 'node:crypto';
import { secp256k1 } from '@noble/curves/secp256k1.js';
import { Refusal } from '../../answers.ts';
import type { Account } from '../../exchange.ts';
import type { Call } from '../chains/evmChain.ts';
import { digestOf, signed, type Transaction } from '../chains/transactions.ts';
import type { Deed, Fee, Prices } from './chains.ts';
import { blockchains, type EvmBlockchain } from './tokens.ts';
import type { Web3 } from './web3.ts';

/** Something that a customer has had prepared. Nothing happens until it is signed. */
export type Payment = {
  id: string;
  account: Account;
  deed: Deed;
  fee: Fee;
  /** By which the service that looks after the keys knows it. */
  vendorId: string;
  /** When it was signed, and how its chain calls it since. */
  time: number;
  hash?: string;
  nonce?: number;
  /** Its signature, where a dapp waits for that: in Base64. */
  signature?: string;
  /** The empty transaction that is to take its place. */
  replacedBy?: string;
};

type Status = 'INITIATED' | 'PENDING' | 'CANCELLING' | 'CANCELLED' | 'COMPLETED' | 'FAILED';

/** An entry of a wallet's history. `id` is the exchange's own for what its customer has sent from here. */
export type Entry = Deed & {
  id: string;
  time: number;
  fee: Fee;
  hash?: string;
  signature?: string;
  status: Status;
  isIncoming: boolean;
};

/** What a chain says, in the words of the service that looks after the keys. */
const reasons: [heard: string, said: string][] = [
  ['nonce too low', 'node_rejected_transaction_invalid_nonce'],
  ['underpriced', 'node_rejected_transaction_underpriced'],
  ['less than block base fee', 'node_rejected_transaction_fee_too_low'],
  ['nsufficient funds', 'node_rejected_transaction_insufficient_funds'],
];

const EMPTY_GAS = 21_000n;
/** By which a chain lets one transaction take the place of another: a tenth, and a bit. */
const raised = (price: bigint) => (price * 1125n) / 1000n + 1n;

const more = (prices: Prices): Prices =>
  'gasPrice' in prices
    ? { gasPrice: raised(prices.gasPrice) }
    : {
        maxFeePerGas: raised(prices.maxFeePerGas),
        maxPriorityFeePerGas: raised(prices.maxPriorityFeePerGas),
      };

const states = { waits: 'PENDING', done: 'COMPLETED', failed: 'FAILED' } as const;

/** What customers have had prepared, and what has come of it. */
export class Payments {
  private readonly web3: Web3;
  private readonly now: () => number;
  private readonly all = new Map<string, Payment>();

  constructor(web3: Web3, now: () => number) {
    this.web3 = web3;
    this.now = now;
  }

  private begin(account: Account, deed: Deed, fee: Fee): Payment {
    const payment: Payment = { id: randomUUID(), account, deed, fee, vendorId: '', time: this.now() };
    this.all.set(payment.id, payment);
    return payment;
  }

  /** Leaves an EVM transaction to be signed. It takes its place among the customer's others only then. */
  private askForTransaction(
    account: Account,
    { chain }: Deed,
    call: Omit<Transaction, 'chainId' | 'nonce'>,
    nonceOf: () => Promise<number>,
    onSent: (hash: string, nonce: number) => void,
  ): string {
    const evm = this.web3.chains.evm[chain as EvmBlockchain];
    const { chainId } = blockchains[chain as EvmBlockchain];
    let transaction: Transaction | undefined;
    return this.web3.custody.ask({
      account: account.id,
      kind: 'ecdsa',
      bytesToSign: async () => {
        transaction = { ...call, chainId, nonce: await nonceOf() };
        return digestOf(transaction);
      },
      onSigned: async (signature) => {
        const { r, s, recovery } = secp256k1.Signature.fromBytes(Buffer.from(signature, 'hex'), 'recovered');
        const raw = signed(transaction!, { r, s, recovery: recovery! });
        const hash = await evm.rpc<string>('eth_sendRawTransaction', raw).catch(({ message }: Error) => {
          throw new Error(reasons.find(([heard]) => message.includes(heard))?.[1] ?? message);
        });
        onSent(hash, transaction!.nonce);
      },
    });
  }

  /** On an EVM chain the customer has chosen what it may cost. */
  prepare(account: Account, deed: Deed, call: Call, limit: bigint, prices: Prices): Payment {
    const payment = this.begin(account, deed, { limit, prices });
    const evm = this.web3.chains.evm[deed.chain as EvmBlockchain];
    payment.vendorId = this.askForTransaction(
      account,
      deed,
      { ...call, gas: limit, fees: prices },
      () => evm.nextNonce(deed.from),
      (hash, nonce) => Object.assign(payment, { hash, nonce, time: this.now() }),
    );
    return payment;
  }

  /** Some are prepared for a while only. */
  prepareOnSolana(account: Account, deed: Deed, fee: bigint, until = Number.POSITIVE_INFINITY): Payment {
    const payment = this.begin(account, deed, { paid: fee });
    payment.vendorId = this.web3.custody.ask({
      account: account.id,
      kind: 'eddsa',
      bytesToSign: async () => createHash('sha256').update(payment.id).digest('hex'),
      onSigned: async () => {
        if (this.now() > until) throw new Error('node_rejected_transaction_expired');
        Object.assign(payment, { hash: this.web3.chains.sendOnSolana(deed, fee), time: this.now() });
      },
    });
    return payment;
  }

  /** Made by a dapp: its very bytes are signed. */
  prepareBytesOnSolana(account: Account, deed: Deed, fee: bigint, bytes: string): Payment {
    const payment = this.begin(account, deed, { paid: fee });
    payment.vendorId = this.web3.custody.ask({
      account: account.id,
      kind: 'eddsa',
      bytesToSign: async () => bytes,
      onSigned: async (digits) => {
        const signature = Buffer.from(digits, 'hex').toString('base64');
        Object.assign(payment, { signature, hash: this.web3.chains.sendOnSolana(deed, fee), time: this.now() });
      },
    });
    return payment;
  }

  /** An empty transaction in the place of one that waits: its fee has to be higher, or the chain refuses it. */
  cancel(payment: Payment): { vendorId: string; limit: bigint; prices: Prices } {
    const { deed, fee, account, hash, nonce, replacedBy } = payment;
    if (!hash || nonce === undefined || replacedBy || this.web3.chains.find(hash)) {
      throw new Refusal(400, 'err_cannot_cancel', {
        en: "This transaction can't be canceled any more.",
        id: 'Transaksi ini sudah tidak bisa dibatalkan.',
      });
    }
    const prices = more(fee.prices!);
    const empty = { to: deed.from, value: 0n, data: '0x', gas: EMPTY_GAS, fees: prices };
    const vendorId = this.askForTransaction(
      account,
      deed,
      empty,
      async () => nonce,
      (hash) => {
        payment.replacedBy = hash;
      },
    );
    return { vendorId, limit: EMPTY_GAS, prices };
  }

  private statusOf({ hash, replacedBy }: Payment): Status {
    if (!hash) return 'INITIATED';
    const own = this.web3.chains.find(hash);
    if (own) return states[own.state];
    if (!replacedBy) return 'PENDING';
    return this.web3.chains.find(replacedBy) ? 'CANCELLED' : 'CANCELLING';
  }

  private entryOf(payment: Payment): Entry {
    const { id, deed, time, hash, signature, replacedBy } = payment;
    const { chains } = this.web3;
    const found = chains.find(hash ?? '') ?? chains.find(replacedBy ?? '');
    // Where another transaction has taken its place, only the fee was real.
    const done = found?.id === hash ? found : undefined;
    const fee = { ...payment.fee, paid: found?.fee.paid };
    // What a dapp has asked for stays a call, with all that its trial before the signature has told.
    const isCall = deed.kind === 'call';
    return {
      ...deed,
      ...(isCall ? done?.state === 'failed' && { changes: [] } : done),
      id,
      time,
      fee,
      signature,
      hash: found?.id,
      status: this.statusOf(payment),
      isIncoming: false,
    };
  }

  private own = (account: Account) => [...this.all.values()].filter((payment) => payment.account === account);

  /** For requests about one of the customer's own. */
  find(account: Account, id: unknown): Payment | undefined {
    const payment = this.all.get(String(id));
    return payment?.account === account ? payment : undefined;
  }

  /** All that has happened to a wallet, the latest first. What was never signed isn't part of it. */
  async history(account: Account): Promise<Entry[]> {
    const signed = this.own(account).filter(({ hash }) => hash);
    const known = new Set(signed.flatMap(({ hash, replacedBy }) => [hash, replacedBy]));
    const others = (await this.web3.movements(account)).filter(({ id }) => !known.has(id));
    const entries = others.map(({ state, ...each }): Entry => ({ ...each, hash: each.id, status: states[state] }));
    const all = [...signed.map((payment) => this.entryOf(payment)), ...entries];
    // Blocks may be some seconds ahead of the clock, so what waits for one comes first.
    const rank = ({ hash, time }: Entry) => (this.web3.chains.find(hash ?? '') ? time : Number.POSITIVE_INFINITY);
    return all.sort((one, other) => (rank(one) === rank(other) ? other.time - one.time : rank(other) - rank(one)));
  }

  /** One of them, or one that waits for its signature. */
  async entry(account: Account, id: string): Promise<Entry | undefined> {
    const payment = this.find(account, id);
    return payment ? this.entryOf(payment) : (await this.history(account)).find((each) => each.id === id);
  }
}
