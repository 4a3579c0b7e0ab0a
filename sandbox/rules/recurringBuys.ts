/*
 * Lets customers buy crypto on a timetable out of their rupiah balance. What the app sends becomes
 * checked terms in read; create and change then hold these against the clock and the customer's
 * quota before they store them. From there a plan drives itself: one purchase waits on the
 * exchange's clock, and once it comes due it is made, recorded and followed by the next wait,
 * until the end passes or the plan is paused or removed. Plans are kept in memory, and changing or
 * dropping one means calling off its waiting purchase first.
 */
import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toUnits } from './amounts.ts';
import type { Coin } from './coins.ts';
import { checkTrading, type Deal, dealOf, sidesOf } from './deals.ts';
import { firstPurchase, nextPurchase, readTimetable, type Timetable } from './schedules.ts';

/** What a purchase has to bring each asset at least, and what it may cost in all, in rupiah. */
const LEAST_SHARE = 11_000;
const MOST = 1_000_000_000;

export type Share = { id: number; allocation: number };
type Outcome = 'all_success' | 'partial_success' | 'insufficient_balance' | 'unsupported_asset';
/**
 * The time is the planned one. The amount is what was spent, or the plan's whole amount when
 * nothing was bought; count and failed are numbers of assets.
 */
type PlanOrder = { time: number; amount: bigint; status: Outcome; count: number; failed: number };
export type PlanTerms = { title: string; amount: bigint; shares: Share[]; timetable: Timetable };
export type BuyPlan = PlanTerms & {
  id: string;
  account: string;
  /**
   * Set by the customer, or by waitFor once the next purchase would fall after the end.
   */
  isPaused: boolean;
  /** Newest first. */
  orders: PlanOrder[];
  /** What it has spent on each asset and got for it, by the asset's id. */
  bought: Map<number, { rupiah: bigint; coins: bigint }>;
  /**
   * Cancels the purchase that waits on the clock. Each new wait replaces it, so it has to be
   * called before the plan is scheduled anew.
   */
  callOff: () => void;
};

/**
 * For refusals with status 400; find makes its own because it answers 404.
 */
const refuse = (code: string, en: string, id: string) => new Refusal(400, code, { en, id });

/** Whole rupiah that add up to the total: what rounding leaves goes to the first ones. */
export function shareOut(total: bigint, shares: Share[]): bigint[] {
  const parts = shares.map(({ allocation }) => (total * BigInt(allocation)) / 100n);
  // Each part loses less than one rupiah by rounding down, so with shares that make 100% the rest
  // is smaller than their number. 100001 at 50, 30 and 20 leaves 1, and the first part becomes
  // 50001.
  const rest = total - parts.reduce((sum, part) => sum + part, 0n);
  return parts.map((part, place) => (BigInt(place) < rest ? part + 1n : part));
}

/** Plans that buy crypto by themselves, each time for the same amount and at the price of the moment. */
export class RecurringBuys {
  private readonly exchange: Exchange;
  private plans: BuyPlan[] = [];
  private count = 0;

  constructor(exchange: Exchange) {
    this.exchange = exchange;
  }

  /** A customer's plans, oldest first. */
  of = ({ id }: Account): BuyPlan[] => this.plans.filter(({ account }) => account === id);

  /**
   * Looks only among the customer's own plans, so another customer's id is answered like one that
   * doesn't exist.
   */
  find(account: Account, id: string): BuyPlan {
    const plan = this.of(account).find((own) => own.id === id);
    if (plan) return plan;
    throw new Refusal(404, 'err_not_found', {
      en: "We couldn't find this plan.",
      id: 'Beli rutin ini tidak ditemukan.',
    });
  }

  quotaOf = ({ recurringBuyQuota = 20 }: Account): number => recurringBuyQuota;

  /**
   * Counts assets, not plans, and those of paused plans too: a plan with three assets takes three
   * of the usual 20.
   */
  quotaLeft = (account: Account): number =>
    this.quotaOf(account) - this.of(account).reduce((sum, { shares }) => sum + shares.length, 0);

  /**
   * checkTrading says no by throwing. Here that becomes an answer, so one shut coin doesn't stop
   * the purchase of the others.
   */
  isOpen(coin: Coin): boolean {
    try {
      checkTrading(this.exchange, coin, 'IDR');
      return true;
    } catch {
      return false;
    }
  }

  coinOf(id: number): Coin {
    const coin = this.exchange.coins.find((known) => known.id === id);
    if (coin) return coin;
    throw refuse('err_dca_asset', "One of these assets can't be bought.", 'Salah satu aset ini tidak bisa dibeli.');
  }

  /** Not always whole rupiah: the smallest share decides. */
  limitsOf(shares: Share[]): { min: number; max: number } {
    // The smallest share has to be worth 11000: at 20% the plan needs 55000, at 30% 36666.67,
    // which makes 36667 the least whole amount.
    const smallest = Math.min(...shares.map(({ allocation }) => allocation));
    return { min: (LEAST_SHARE * 100) / smallest, max: MOST };
  }

  /** What the app sends, checked as far as it doesn't depend on the customer's other plans. */
  read(sent: Record<string, unknown>, offset: number): PlanTerms {
    const shares = (sent.assets as Share[]).map(({ id, allocation }) => ({ id, allocation }));
    const amount = toUnits(sent.amount, 0);
    const title = String(sent.title ?? '').trim();
    // An unknown asset throws here. Since a set keeps each code once, a coin named twice makes it
    // smaller than the list, which is refused below.
    const ids = new Set(shares.map(({ id }) => this.coinOf(id).code));
    const isWhole = shares.every(({ allocation }) => Number.isInteger(allocation) && allocation > 0);
    // An empty list is refused here as well, since its sum is 0; limitsOf relies on at least one
    // share.
    if (!isWhole || ids.size < shares.length || shares.reduce((sum, { allocation }) => sum + allocation, 0) !== 100) {
      throw refuse('err_dca_allocation', 'The shares have to make 100%.', 'Total alokasinya harus 100%.');
    }
    const { min, max } = this.limitsOf(shares);
    if (Number(amount) < min || Number(amount) > max) {
      throw refuse(
        'err_dca_amount',
        "This amount is outside your plan's limits.",
        'Jumlahnya di luar limit beli rutin.',
      );
    }
    if (shares.length > 1 && !title) throw refuse('err_dca_title', 'Give the plan a name.', 'Beri nama beli rutinnya.');
    if (sent.payment_method !== 'IDRT') {
      throw refuse('err_dca_payment', 'Choose how to pay.', 'Pilih metode pembayarannya.');
    }
    return { title, amount, shares, timetable: readTimetable(sent.schedule, offset) };
  }

  /**
   * An end exactly at the first purchase is accepted, as waitFor still buys at that moment.
   */
  checkEnd({ timetable }: PlanTerms): void {
    const first = firstPurchase(timetable, this.exchange.clock.now());
    if (first <= (timetable.end ?? Infinity)) return;
    throw refuse(
      'err_dca_end',
      'The plan would end before it buys.',
      'Beli rutinnya berakhir sebelum pembelian pertama.',
    );
  }

  /**
   * What the plan already holds is passed as held, because quotaLeft has counted it. With a quota
   * of 4 and a plan of three, one is left: a change to four assets needs 4 - 3 = 1 and fits.
   */
  checkRoom(account: Account, { shares }: PlanTerms, held = 0): void {
    if (shares.length - held <= this.quotaLeft(account)) return;
    throw refuse('2300-0006', 'You have as many plans as you can.', 'Jumlah beli rutin kamu sudah maksimal.');
  }

  create(account: Account, terms: PlanTerms): BuyPlan {
    this.checkEnd(terms);
    this.checkRoom(account, terms);
    // Never goes down, so the id of a removed plan isn't given out again.
    this.count += 1;
    const plan: BuyPlan = {
      ...terms,
      id: `plan-${this.count}`,
      account: account.id,
      isPaused: false,
      orders: [],
      bought: new Map(),
      callOff: () => {},
    };
    this.plans.push(plan);
    this.waitFor(plan, firstPurchase(plan.timetable, this.exchange.clock.now()));
    return plan;
  }

  /** A plan that has ended can still be paused; to go on it needs another end. */
  change(account: Account, id: string, terms: PlanTerms, isPaused: boolean): BuyPlan {
    const plan = this.find(account, id);
    if (!isPaused) this.checkEnd(terms);
    this.checkRoom(account, terms, plan.shares.length);
    // Comes after the checks, so a refused change leaves the old plan waiting as before. Without
    // it, the old purchase would come due beside the new one.
    plan.callOff();
    // The object stays the same, so its id, orders and totals outlive the change.
    Object.assign(plan, terms, { isPaused });
    if (!isPaused) this.waitFor(plan, firstPurchase(plan.timetable, this.exchange.clock.now()));
    return plan;
  }

  remove(account: Account, id: string): void {
    const plan = this.find(account, id);
    // The waiting purchase holds on to the plan itself; taking the plan off the list alone
    // wouldn't stop it.
    plan.callOff();
    this.plans = this.plans.filter((other) => other !== plan);
  }

  private waitFor(plan: BuyPlan, time: number): void {
    const { end = Infinity } = plan.timetable;
    if (time > end) {
      plan.isPaused = true;
      return;
    }
    plan.callOff = this.exchange.clock.at(time, () => {
      plan.orders.unshift(this.buy(plan, time));
      // Counts from the planned time, and nextPurchase looks strictly after it, so the same moment
      // isn't bought twice.
      this.waitFor(plan, nextPurchase(plan.timetable, time));
    });
  }

  /** What each asset would cost right now. */
  dealsOf({ amount, shares }: Pick<PlanTerms, 'amount' | 'shares'>): Deal[] {
    // The parts keep the order of the shares, so the place links the two. Shut coins are priced as
    // well; buy sorts them out.
    const parts = shareOut(amount, shares);
    return shares.map(({ id }, place) => {
      const coin = this.coinOf(id);
      const price = this.exchange.market.buyPrice(coin.code);
      return dealOf({ side: 'buy', coin, price, units: parts[place]!, isRupiah: true, language: 'id' });
    });
  }

  private buy(plan: BuyPlan, time: number): PlanOrder {
    const { ledger, history } = this.exchange;
    const deals = this.dealsOf(plan);
    const open = deals.filter(({ coin }) => this.isOpen(coin));
    // Only open assets have to be paid for, and the share of a shut one isn't spread over the
    // rest: with 30% of 100000 shut, 70000 is enough.
    const cost = open.reduce((sum, { rupiah }) => sum + rupiah, 0n);
    const failed = { time, amount: plan.amount, count: deals.length, failed: deals.length };
    // Comes before the look at the balance, so a plan with nothing to buy isn't put down to
    // missing money.
    if (!open.length) return { ...failed, status: 'unsupported_asset' };
    // The open assets are bought together or not at all; a balance of exactly the cost is enough.
    if (ledger.balance(plan.account, 'IDR') < cost) return { ...failed, status: 'insufficient_balance' };
    for (const deal of open) {
      const more = { final_price: String(deal.price), dca: { title: plan.title } };
      // One entry for each asset, which is what takes the rupiah and brings the coins.
      history.add({ account: plan.account, type: 'trading', more, ...sidesOf(deal) });
      const { rupiah, coins } = plan.bought.get(deal.coin.id) ?? { rupiah: 0n, coins: 0n };
      plan.bought.set(deal.coin.id, { rupiah: rupiah + deal.rupiah, coins: coins + deal.coins });
    }
    const isAll = open.length === deals.length;
    const status = isAll ? 'all_success' : 'partial_success';
    return { time, amount: cost, status, count: deals.length, failed: deals.length - open.length };
  }
}
