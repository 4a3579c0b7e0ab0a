import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { ownerOf } from '../retail/addresses.ts';
import { boughtFor, toText, toUnits } from './amounts.ts';
import type { Coin, Network } from './coins.ts';
import type { Transaction } from './history.ts';
import type { Wallet } from './ledger.ts';

const JAKARTA_MS = 7 * 3_600_000;
const DAY_MS = 86_400_000;
const ARRIVES_AFTER_MS = 30_000;
/** In hundredths of a rupiah. */
const FEE_WORTH = 1_500_000n;
const DAILY_WORTH = 50_000_000_000n;
/** What it costs to turn rupiah into a token, in per cent. */
const MINTING = 0.5;

type Route = { coin: Coin; network: Network };
export type Recipient = { address: string; memo?: string | null };

const dayOf = (time: number) => Math.floor((time + JAKARTA_MS) / DAY_MS);

/** Coins on their way out of the exchange, and to other customers. */
export class Sends {
  private readonly exchange: Exchange;
  /** Set by tests, in whole coins by token; an empty text is no limit. */
  readonly limits: Record<string, string | undefined> = {};
  /** What happens on its chain when a send arrives there. */
  private readonly arrivals = new Map<Transaction, () => void>();

  constructor(exchange: Exchange) {
    this.exchange = exchange;
  }

  /** What a network takes, the same all day long. */
  feeOf({ code, decimals, basePrice }: Coin): bigint {
    if (code === 'IDR') return 5000n;
    const exact = boughtFor(FEE_WORTH, decimals, basePrice);
    // Nobody charges crumbs: one significant digit is enough.
    const unit = 10n ** BigInt(String(exact).length - 1);
    return (exact / unit) * unit;
  }

  /** The fees of the rupiah token for an amount. */
  extraFees({ code }: Coin, units: bigint) {
    if (code !== 'IDR') return [];
    const amount = (units * BigInt(MINTING * 10)) / 1000n;
    return [
      { id: 'minting', name: 'Minting', crypto_asset: 'IDR', percentage: String(MINTING), amount: String(amount) },
    ];
  }

  /** How much can be sent with that much money, when what it costs to make tokens of it comes on top. */
  mostFor = ({ code }: Coin, units: bigint): bigint =>
    code === 'IDR' ? (units * 1000n) / BigInt(1000 + MINTING * 10) : units;

  dailyLimit({ coin, network }: Route): string {
    const standard = coin.code === 'IDR' ? 500_000_000n : boughtFor(DAILY_WORTH, coin.decimals, coin.basePrice);
    return this.limits[network.tokenSymbol] ?? toText(standard, coin.decimals);
  }

  remainingLimit(account: Account, route: Route): string {
    const daily = this.dailyLimit(route);
    if (daily === '') return '';
    const sent = this.today(account)
      .filter(({ paid }) => paid?.currency === route.coin.code)
      .reduce((sum, { paid }) => sum + paid!.units, 0n);
    const left = toUnits(daily, route.coin.decimals) - sent;
    return toText(left > 0n ? left : 0n, route.coin.decimals);
  }

  /** As many as the staking level grants, unless the customer has a number of their own. */
  freeSendsOf = (account: Account): number =>
    account.freeSends ?? this.exchange.staking.benefitsOf(account).count_send_blockchain_free;

  freeSendsLeft(account: Account): number {
    const used = this.today(account).filter(({ paid }) => paid?.more?.fee_label === 'staking_benefit').length;
    return Math.max(this.freeSendsOf(account) - used, 0);
  }

  private today({ id }: Account): Transaction[] {
    const { clock, history } = this.exchange;
    return history
      .of(id)
      .filter(({ paid }) => paid?.wallet !== 'pro')
      .filter(({ type, status, time }) => type === 'send' && status !== 'failed' && dayOf(time) === dayOf(clock.now()));
  }

  /** To an address: at once where another customer owns it, after a while on its chain otherwise. */
  toAddress(account: Account, route: Route, to: Recipient, units: bigint, isFree: boolean): Transaction {
    const { coin, network } = route;
    this.checkLimit(account, route, units);
    const fee = this.feeOf(coin);
    const additional_fees = this.extraFees(coin, units);
    const extra = additional_fees.reduce((sum, { amount }) => sum + BigInt(amount), 0n);
    return this.carry(account, route, to, units, {
      paid: {
        currency: coin.code,
        units: units + extra + (isFree ? 0n : fee),
        more: {
          currency: network.tokenSymbol,
          transfer_amount: String(units),
          fee_amount: String(fee),
          fee_label: isFree ? 'staking_benefit' : '',
          additional_fees,
        },
      },
    });
  }

  /** Out of the Pro wallet, where the customer names what leaves it: the fees come out of that. */
  fromPro(account: Account, route: Route, to: Recipient, total: bigint, id: string): Transaction {
    const { coin } = route;
    const units = this.mostFor(coin, total - this.feeOf(coin));
    return this.carry(account, route, to, units, {
      id,
      paid: { currency: coin.code, units: total, fee: total - units, wallet: 'pro' },
    });
  }

  /** What nobody can send, whatever wallet it comes from. */
  checkRecipient(account: Account, { network }: Route, { address, memo }: Recipient): Account | undefined {
    const owner = ownerOf(this.exchange, network.name, address, memo);
    if (owner === account) throw ownAccount();
    return owner;
  }

  private carry(
    account: Account,
    route: Route,
    to: Recipient,
    units: bigint,
    how: Pick<Transaction, 'paid'> & { id?: string },
  ): Transaction {
    const { clock, history } = this.exchange;
    const owner = this.checkRecipient(account, route, to);
    const more = {
      correspondent_address: {
        to_address: { address: to.address, memo: to.memo, currency: route.network.tokenSymbol },
      },
    };
    const transaction = history.begin({ ...how, account: account.id, type: 'send', more });
    if (owner) {
      this.receive(owner, route.coin.code, units, more);
      return history.complete(transaction);
    }
    this.arrivals.set(transaction, () => {
      const { coin, network } = route;
      const arrived = this.exchange.web3.receive(network.name, coin.code, to.address, toText(units, coin.decimals));
      // The exchange may end meanwhile.
      arrived.catch(() => {});
    });
    clock.at(clock.now() + ARRIVES_AFTER_MS, () => this.settle(transaction));
    return transaction;
  }

  /** The chain has taken it over, or refused it: then the money comes back. */
  settle(transaction: Transaction, hasArrived = true): void {
    if (transaction.status !== 'inprocess') return;
    if (!hasArrived) {
      this.exchange.history.cancel(transaction, 'failed', {
        en: 'The network refused this transaction.',
        id: 'Jaringan menolak transaksi ini.',
      });
      return;
    }
    const reference_tx_id = `https://explorer.example/tx/${transaction.id}`;
    this.exchange.history.revise(transaction, {
      paid: transaction.paid,
      more: { ...transaction.more, reference_tx_id },
    });
    this.exchange.history.complete(transaction);
    this.arrivals.get(transaction)?.();
    this.arrivals.delete(transaction);
  }

  toCustomer(
    from: Account,
    to: Account,
    route: Route,
    units: bigint,
    { message = '', card = {}, wallet, id }: Gift = {},
  ): Transaction {
    if (from === to) throw ownAccount();
    const currency = route.coin.code;
    const token = currency === 'IDR' ? currency : route.network.tokenSymbol;
    const more = {
      message,
      correspondent_address: {
        // Each of the two reads the card beside the other's name.
        from_address: { username: from.username.username, currency: token, ...card },
        to_address: { username: to.username.username, currency: token, ...card },
      },
    };
    const sent = this.exchange.history.add({
      ...(id && { id }),
      account: from.id,
      type: 'send',
      paid: { currency, units, wallet },
      more,
    });
    this.receive(to, currency, units, more);
    return sent;
  }

  private receive({ id, receivesInPro }: Account, currency: string, units: bigint, more: object): void {
    const wallet = receivesInPro ? ('pro' as const) : undefined;
    this.exchange.history.add({
      account: id,
      type: 'receive',
      received: { currency, units, wallet },
      more: { ...more },
    });
  }

  private checkLimit(account: Account, route: Route, units: bigint): void {
    const left = this.remainingLimit(account, route);
    if (left === '' || units <= toUnits(left, route.coin.decimals)) return;
    throw new Refusal(400, 'err_send_limit', {
      en: 'This is more than you can send today.',
      id: 'Jumlah ini melebihi limit kirim hari ini.',
    });
  }
}

const ownAccount = () => new Refusal(400, 'err_own_username', { en: 'This is you.', id: 'Ini akun kamu sendiri.' });

type Gift = {
  /** Out of which it comes: the retail one, if nothing is said. */
  wallet?: Wallet;
  id?: string;
  message?: string;
  card?: { themeImage?: string; themeImageTitle?: string };
};
