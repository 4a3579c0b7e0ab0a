import { randomUUID } from 'node:crypto';
import type { Account, Exchange } from '../../exchange.ts';
import { toText, toUnits } from '../amounts.ts';
import { seedOf } from '../market.ts';
import type { Side } from '../orderBook.ts';
import { FUNDING_MS, type Pair } from '../proMarkets.ts';
import { dollars, type Fill } from './orders.ts';
import { DOLLAR_DECIMALS, type Position, sizeOf, trade } from './positions.ts';

const DAY = 86_400_000;
/** The fund that pays when the margin of a position was not enough. */
const INSURANCE = 'insurance-fund';

type Trade = {
  contract: Pair;
  side: Side;
  units: bigint;
  value: bigint;
  /** What the exchange and the bourse take. */
  fees?: [bigint, bigint];
  /** In the past, for who brings one along. */
  time?: number;
} & Pick<Fill, 'trade_type'> &
  Partial<Pick<Fill, 'order_id' | 'fee_type' | 'stop_price'>>;

const text = (amount: bigint) => toText(amount, DOLLAR_DECIMALS);

/** What customers hold of futures, and everything that has made it so. */
export class Holdings {
  private readonly exchange: Exchange;
  private readonly onChange: (account: Account) => void;
  private readonly positions = new Map<Account, Map<string, Position>>();
  /** Trades and funding payments, newest first. */
  readonly fills: Fill[] = [];
  private nextFunding = 0;

  constructor(exchange: Exchange, onChange: (account: Account) => void) {
    this.exchange = exchange;
    this.onChange = onChange;
  }

  /** One for each market on which the customer has ever traded. */
  of = (account: Account): Position[] => [...(this.positions.get(account)?.values() ?? [])];
  open = (account: Account): Position[] => this.of(account).filter(({ units }) => units);
  /** Below zero for a short position. */
  unitsOf = (account: Account, symbol: string): bigint => this.positions.get(account)?.get(symbol)?.units ?? 0n;

  /** Whoever has asked for it, or nobody. */
  add(account: Account, { contract, side, units, value, fees = [0n, 0n], time, ...fill }: Trade): void {
    const own = this.positions.get(account) ?? new Map<string, Position>();
    this.positions.set(account, own);
    const now = time ?? this.moment();
    const position = own.get(contract.symbol) ?? { contract, units: 0n, cost: 0n, realised: 0n, updated: now };
    own.set(contract.symbol, position);
    if (!position.units) position.realised = 0n;
    const sign = side === 'BUY' ? 1n : -1n;
    const [broker, bourse] = fees;
    const earned = trade(position, units * sign, value * sign) - broker - bourse;
    position.realised += earned;
    position.updated = now;
    this.pay(account, earned, fill.order_id ?? fill.trade_type, time);
    const size = toText(units, contract.coin.decimals);
    this.tell({
      account,
      symbol: contract.symbol,
      side,
      price: (Number(text(value)) / Number(size)).toFixed(this.exchange.proMarkets.decimals(contract)),
      traded_size: size,
      traded_at: now,
      realised_pnl: text(earned),
      broker_fee: text(broker),
      cfx_fee: text(bourse),
      fee: text(broker + bourse),
      fee_type: 'Taker',
      ...fill,
    });
    this.awaitFunding();
  }

  private pay({ id }: Account, units: bigint, record = '', time?: number): void {
    const movement = { account: id, wallet: 'futures', currency: 'USDT', units } as const;
    this.exchange.ledger.post('futures', record, [movement], time);
  }

  /** No two trades share a moment: lists are read on from the moment of their last entry. */
  private moment = () => Math.max(this.exchange.clock.now(), (this.fills[0]?.traded_at ?? 0) + 1);

  private tell(fill: Omit<Fill, 'trade_id'>): void {
    const place = this.fills.findIndex((other) => other.traded_at <= fill.traded_at);
    this.fills.splice(place < 0 ? this.fills.length : place, 0, { trade_id: randomUUID(), ...fill });
  }

  /** Takes a part of a position from a customer at a price that nobody has asked for. */
  end(
    account: Account,
    { contract, units }: Position,
    price: number | bigint,
    fill: Pick<Trade, 'trade_type' | 'stop_price'>,
    share = 1,
  ): void {
    const part = (sizeOf(units) * BigInt(Math.round(share * 1000))) / 1000n;
    const lot = toUnits(this.exchange.proMarkets.terms(contract).quantity_tick_size, contract.coin.decimals);
    const ended = part > lot ? part - (part % lot) : lot;
    const value = typeof price === 'bigint' ? price : dollars(contract, ended, price);
    this.add(account, { contract, side: units > 0n ? 'SELL' : 'BUY', units: ended, value, ...fill });
  }

  /** Every eight hours longs pay shorts, or the other way round. */
  private awaitFunding(): void {
    const { clock } = this.exchange;
    if (this.nextFunding > clock.now()) return;
    this.nextFunding = (Math.floor(clock.now() / FUNDING_MS) + 1) * FUNDING_MS;
    clock.at(this.nextFunding, () => {
      const holders = [...this.positions.keys()].filter((account) => this.open(account).length);
      for (const account of holders) {
        for (const position of this.open(account)) this.fund(account, position);
        this.onChange(account);
      }
      if (holders.length) this.awaitFunding();
    });
  }

  fund(account: Account, { contract, units }: Pick<Position, 'contract' | 'units'>, time?: number): void {
    const { proMarkets, clock } = this.exchange;
    const price = time === undefined ? proMarkets.markPrice(contract) : proMarkets.price(contract, time);
    const rate = toMillionths(proMarkets.fundingRate(contract.symbol, (time ?? clock.now()) - 1));
    const fee = (dollars(contract, units, price) * rate) / 1_000_000n;
    this.pay(account, -fee, 'funding', time);
    this.tell({
      account,
      symbol: contract.symbol,
      side: units > 0n ? 'BUY' : 'SELL',
      price: String(price),
      traded_size: toText(sizeOf(units), contract.coin.decimals),
      traded_at: time ?? this.moment(),
      fee: text(fee),
      fee_type: 'Funding',
    });
  }

  /**
   * The insurance fund takes all positions over with what is left of their margin, and bears what is missing. Nothing is left
   * in the wallet then.
   */
  takeOver(account: Account, margin: bigint): void {
    const { ledger, proMarkets } = this.exchange;
    const open = this.open(account);
    const marks = open.map(({ contract, units }) => dollars(contract, sizeOf(units), proMarkets.markPrice(contract)));
    const all = marks.reduce((sum, value) => sum + value, 0n);
    open.forEach((position, place) => {
      const { contract, units, cost } = position;
      const sign = units > 0n ? 1n : -1n;
      const isLast = place === open.length - 1;
      const value = isLast
        ? sign * (cost - ledger.balance(account.id, 'USDT', 'futures'))
        : marks[place]! - (sign * margin * marks[place]!) / all;
      const stop_price = String(proMarkets.markPrice(contract));
      this.end(account, position, value, { trade_type: 'Liquidation', stop_price });
    });
    ledger.post('liquidation', '', [{ account: INSURANCE, wallet: 'futures', currency: 'USDT', units: margin }]);
  }

  /** What the insurance fund holds now, and held at the end of each of the last days. */
  insurances() {
    const { clock, ledger } = this.exchange;
    const today = Math.floor(clock.now() / DAY);
    return Array.from({ length: 60 }, (_, back) => {
      const timestamp = back ? (today - back + 1) * DAY : clock.now();
      const usual = 4_200_000 + (today - back) * 7 + ((seedOf(`insurance ${today - back}`) >>> 0) % 9000);
      const own = ledger.balance(INSURANCE, 'USDT', 'futures', timestamp);
      return { timestamp, balance: text(BigInt(usual) * 1_000_000n + own) };
    });
  }
}

const toMillionths = (rate: string) => BigInt(Math.round(Number(rate) * 1e6));
