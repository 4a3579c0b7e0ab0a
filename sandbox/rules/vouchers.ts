/*
 * Turns a voucher code into a payment to one of the customer's wallets. A redemption passes the
 * limit on wrong codes, the lookup, the check of whom it is for and the check of what is left;
 * then it is paid and noted as used. Unknown codes are kept by account with their times, and too
 * many within the pause bar further tries, right codes included.
 */
import { randomUUID } from 'node:crypto';
import { Refusal } from '../answers.ts';
import type { Bilingual } from '../content/standardWidgets.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toUnits } from './amounts.ts';
import type { Wallet } from './ledger.ts';

export type Voucher = {
  wallet: 'RETAIL' | 'PRO' | 'WEB3';
  asset: string;
  amount: string;
  /** How often it can still be redeemed; each customer can do so once. */
  left: number;
  /**
   * Without it the voucher is for everybody.
   */
  isFor?: (account: Account) => boolean;
  /** What the exchange says of it, in place of the app's own words. */
  header?: Bilingual;
  message?: Bilingual;
};

const wallets: Record<Voucher['wallet'], Wallet> = { RETAIL: 'spot', PRO: 'pro', WEB3: 'web3' };

const MANY = 1_000_000;
const standardVouchers: Record<string, Voucher> = {
  DOVRA25: { wallet: 'RETAIL', asset: 'IDR', amount: '25000', left: MANY },
  DVQ10: { wallet: 'RETAIL', asset: 'DVQ', amount: '10.5', left: MANY },
  PROUSDT: { wallet: 'PRO', asset: 'USDT', amount: '5', left: MANY },
  WEB3SOL: {
    wallet: 'WEB3',
    asset: 'SOL',
    amount: '0.05',
    left: MANY,
    header: { en: 'Hello, web3', id: 'Halo, web3' },
    message: {
      en: '0,05 SOL is on its way to your web3 wallet.',
      id: '0,05 SOL sedang dikirim ke wallet Web3 kamu.',
    },
  },
  TERPAKAI: { wallet: 'RETAIL', asset: 'IDR', amount: '50000', left: 0 },
  UNDANGAN: { wallet: 'RETAIL', asset: 'IDR', amount: '50000', left: MANY, isFor: () => false },
};

const WRONG_TRIES = 5;
const PAUSE = 10 * 60_000;

const refuse = (en: string, id: string, data?: unknown) => new Refusal(400, 'err_voucher', { en, id }, { data });

/** Codes that customers type in for a gift. */
export class Vouchers {
  private readonly exchange: Exchange;
  private readonly known = new Map<string, Voucher>(Object.entries(standardVouchers));
  /**
   * Account id and code, joined by a space.
   */
  private readonly redeemed = new Set<string>();
  private readonly wrong = new Map<string, number[]>();

  constructor(exchange: Exchange) {
    this.exchange = exchange;
  }

  /**
   * A known code gets the new voucher, but whoever has redeemed that code before stays barred from
   * it.
   */
  issue(code: string, voucher: Voucher): void {
    this.known.set(code, voucher);
  }

  /** Pays it out. `terms` is the page that says who may redeem it. */
  redeem(account: Account, code: string, terms: string): Voucher {
    this.checkTries(account);
    const voucher = this.known.get(code);
    if (!voucher) {
      this.wrong.set(account.id, [...this.wrongTriesOf(account), this.exchange.clock.now()]);
      // Checked again with this try counted, so the fifth wrong code within the pause is itself
      // answered with 429.
      this.checkTries(account);
      throw refuse("We don't know this code. Check its letters.", 'Kode ini tidak ditemukan. Cek lagi hurufnya.');
    }
    const entry = `${account.id} ${code}`;
    // This refusal and the next one don't count as wrong tries, since the code exists.
    if (voucher.isFor?.(account) === false) {
      const [en, id] = ['This voucher is for invited customers.', 'Voucher ini untuk pengguna yang diundang.'];
      throw refuse(en, id, { tnc_link: terms });
    }
    if (voucher.left < 1 || this.redeemed.has(entry)) {
      throw refuse('This voucher has been used.', 'Voucher ini sudah dipakai.');
    }
    // Paid before it is counted, so a payment that throws leaves the voucher unused.
    this.pay(account, voucher);
    voucher.left -= 1;
    this.redeemed.add(entry);
    this.wrong.delete(account.id);
    return voucher;
  }

  private pay({ id: account }: Account, { wallet, asset: currency, amount }: Voucher): void {
    const units = toUnits(amount, this.exchange.coin(currency).decimals);
    const received = { currency, units, wallet: wallets[wallet] };
    // A gift to spot is booked through the history; the other wallets get a ledger posting alone,
    // under a fresh id.
    if (wallet === 'RETAIL') this.exchange.history.add({ account, type: 'reward', received });
    else this.exchange.ledger.post('reward', randomUUID(), [{ account, ...received }]);
  }

  /**
   * Tries drop out one by one when they are 10 minutes old. Those refused during the pause are not
   * recorded, so they don't prolong it.
   */
  private wrongTriesOf({ id }: Account): number[] {
    return (this.wrong.get(id) ?? []).filter((time) => time > this.exchange.clock.now() - PAUSE);
  }

  private checkTries(account: Account): void {
    if (this.wrongTriesOf(account).length < WRONG_TRIES) return;
    throw new Refusal(429, '1200-1001', {
      en: "That's a lot of wrong codes. Try again in 10 minutes.",
      id: 'Kodenya sudah beberapa kali salah. Coba lagi dalam 10 menit.',
    });
  }
}
