import { randomInt, randomUUID } from 'node:crypto';
import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toUnits } from './amounts.ts';

/** A deposit that the exchange waits for. */
export type OpenDeposit = {
  id: string;
  account: Account;
  /** "bca", "qris" or an e-wallet. */
  channel: string;
  /** What the customer has to pay, and what arrives, in whole rupiah. */
  amount: number;
  credit: number;
  expires: number;
  /** Under which name the e-wallet knows the customer. */
  identifier?: string;
};

const MINUTE = 60_000;
const ARRIVES_AFTER_MS = 10_000;
/** Who pays coins in at the till. */
const SOMEBODY = '0x52ab88f1c3d94e6fa0b7c1d2e3f4a5b691fe7710';
export const BCA_WINDOW_MS = 15 * MINUTE;

/** Rupiah on their way to customers: what they are expected to pay, and what they do pay. */
export class Deposits {
  private readonly exchange: Exchange;
  private open: OpenDeposit[] = [];
  /** Transfers that nobody knows whom to credit with. */
  readonly unmatched: { account: string; channel: string; amount: number }[] = [];

  constructor(exchange: Exchange) {
    this.exchange = exchange;
  }

  /** Absent once it has been paid or called off, or when its time is over. */
  find(account: Account, channel: string): OpenDeposit | undefined {
    const now = this.exchange.clock.now();
    return this.open.find(
      (deposit) => deposit.account === account && deposit.channel === channel && deposit.expires > now,
    );
  }

  byId(id: string | undefined): OpenDeposit | undefined {
    return this.open.find((deposit) => deposit.id === id && deposit.expires > this.exchange.clock.now());
  }

  expect(fields: Omit<OpenDeposit, 'id'>): OpenDeposit {
    const deposit = { id: randomUUID(), ...fields };
    this.open.push(deposit);
    return deposit;
  }

  /** The typed amount and a free code of three digits, by which the transfer is recognised. */
  uniqueAmount(amount: number): number {
    let unique = 0;
    do unique = amount + randomInt(1, 999);
    while (this.open.some((deposit) => deposit.amount === unique));
    return unique;
  }

  drop(deposit: OpenDeposit): void {
    this.open = this.open.filter((other) => other !== deposit);
  }

  /** Money arrives for an open deposit. */
  settle(deposit: OpenDeposit, method: string): void {
    this.drop(deposit);
    this.credit(deposit.account, deposit.credit, method);
  }

  /** Where a customer's rupiah arrive is theirs to choose. */
  credit(account: Account, rupiah: number, method: string): void {
    this.exchange.history.add({
      account: account.id,
      type: 'deposit',
      received: { currency: 'IDR', units: BigInt(rupiah), wallet: account.receivesInPro ? 'pro' : undefined },
      more: { transaction_method: method },
    });
  }

  /** Coins on their way from a chain. They arrive after a while, in the wallet that the customer has chosen. */
  receive(account: Account, currency: string, amount: string): void {
    const { clock, history } = this.exchange;
    const { code, decimals, networks } = this.exchange.coin(currency);
    const token = networks[0]!.tokenSymbol;
    const transaction = history.begin({
      account: account.id,
      type: 'receive',
      received: { currency: code, units: toUnits(amount, decimals), wallet: account.receivesInPro ? 'pro' : undefined },
      more: {
        reference_tx_id: 'https://explorer.example/tx/52ab88f1c3d94e6f',
        correspondent_address: { from_address: { address: SOMEBODY, currency: token } },
      },
    });
    clock.at(clock.now() + ARRIVES_AFTER_MS, () => history.complete(transaction));
  }

  /** What a customer pays at the till: into their own number at a bank, or for an open deposit. */
  pay(account: Account, channel: string, amount?: number): void {
    const deposit = this.find(account, channel.toLowerCase());
    if (channel.toLowerCase() === 'bca') {
      if (deposit && (amount ?? deposit.amount) === deposit.amount) this.settle(deposit, 'BCA');
      else this.unmatched.push({ account: account.email, channel, amount: amount ?? 0 });
    } else if (deposit) {
      this.settle(deposit, channel);
    } else if (amount && channel === channel.toUpperCase()) {
      this.credit(account, amount, `Virtual account ${channel}`);
    } else {
      throw new Refusal(404, 'err_no_deposit', { en: 'Nobody waits for this.', id: 'Tidak ada yang menunggu ini.' });
    }
  }
}
