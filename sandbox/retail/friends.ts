/*
 * Works out what customers earn from the trades of people they invited, up to three levels down,
 * and lets them claim it. Earnings are not stored: they are derived from the trade history at each
 * request, and what may be claimed is their sum less the claims found in that same history. The
 * stats, the daily list and the details of one day are different cuts of that one list of
 * earnings. A claim is written to the history as pending and completed later by the exchange's
 * clock.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal, signedIn, v2, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toUnits } from '../rules/amounts.ts';

const PAGE = 10;
const CLAIM = 'referral_commission';
const CLAIM_TAKES_MS = 5000;

/**
 * What a trade costs, and how much of that is given back, in percent: to whoever trades, if a friend invited them, and to
 * the three levels above them.
 */
const FEE = { percent: 2n, of: 1000n };
/**
 * Indexed by level: 0 is the trader's own share, 1 to 3 are the shares of whoever stands that far
 * above the trader. USUALLY must keep the same length and order.
 */
const SHARES = [5n, 20n, 10n, 5n];
const DAY = 86_400_000;

/** Friends of the first level bring more than usual for a while. */
const USUALLY = [5, 15, 10, 5];
/**
 * For a friend of the first level the share is 20, so Pro shows 20% and the retail wallet 20 * 2 /
 * 1000 = 0.04%. Before the promo that was 15% and 0.03%.
 */
const ratesOf = (percentageOf: (share: number) => number) =>
  SHARES.map((share, level) => ({
    level,
    percentage: `${percentageOf(Number(share))}%`,
    percentage_before_promo: `${percentageOf(USUALLY[level]!)}%`,
  }));
/** What a friend's trade brings: a share of its amount in the retail wallet, and of its fee in Pro. */
const rates = {
  retail: ratesOf((share) => (share * Number(FEE.percent)) / Number(FEE.of)),
  pro: ratesOf((share) => share),
};

/** "+07:00" in milliseconds. */
function offsetOf(gmt = '+00:00'): number {
  // "+07:00" gives 420 minutes, or 25,200,000 ms. Text that doesn't fit the pattern counts as no
  // offset.
  const [, sign, hours, minutes] = /([+-])(\d\d):(\d\d)/.exec(gmt) ?? ['', '+', '0', '0'];
  return (sign === '-' ? -1 : 1) * (Number(hours) * 60 + Number(minutes)) * 60_000;
}

/** What one trade has earned a customer, and what staking has added to that. */
type Earning = { time: number; level: number; units: bigint; bonus: bigint };

const sum = (amounts: bigint[]) => amounts.reduce((total, amount) => total + amount, 0n);

/** Who came by a customer's invitation, and by theirs, and what their trades earn the customer. */
export function friends(server: FastifyInstance, exchange: Exchange) {
  // The clock is the exchange's own, so promo dates and the arrival of a claim follow it and not
  // the machine's time.
  const { clock, history } = exchange;

  // A referrer is stored as a username, so levels are found by matching names over the whole list
  // of accounts. No hosts means no friends, which ends the chain quietly.
  const invitedBy = (hosts: Account[]) => {
    const codes = hosts.map(({ username }) => username.username);
    return [...exchange.accounts.values()].filter(({ referrer }) => referrer && codes.includes(referrer));
  };
  // Gives three lists even when some are empty, as callers read the level from the position.
  const levelsOf = (account: Account) => {
    const first = invitedBy([account]);
    const second = invitedBy(first);
    return [first, second, invitedBy(second)];
  };
  /** Those since a friend has invited them. */
  const tradesOf = ({ id, referred_at, created_at }: Account) =>
    history
      .of(id)
      .filter(
        ({ type, status, time }) =>
          type.startsWith('trading') && status === 'success' && time >= Date.parse(referred_at ?? created_at),
      );
  // The customer's own trades take position 0, and an empty list holds that place when nobody
  // invited them. Without it friends of the first level would be paid at the share of level 0.
  const earningsOf = (account: Account): Earning[] =>
    [account.referrer ? [account] : [], ...levelsOf(account)].flatMap((traders, level) =>
      traders.flatMap(tradesOf).map(({ time, paid, received }) => {
        // The amount is the rupiah side, whichever way the trade went. A trade with no rupiah on
        // either side earns nothing.
        const rupiah = [paid, received].find((side) => side?.currency === 'IDR')?.units ?? 0n;
        // Multiplying comes before dividing because bigint division drops the remainder. A trade
        // of 1,000,000 units at level 1 gives 1,000,000 * 2 * 20 / 1000 / 100 = 400.
        const units = (rupiah * FEE.percent * SHARES[level]!) / FEE.of / 100n;
        // The bonus follows the staking of the customer who earns, not of the friend who trades,
        // and as it stood when the trade was made. At 10 percent, 400 units bring 40 more.
        const { referral_commission_bonus_percentage: bonus } = exchange.staking.benefitsOf(account, time);
        return { time, level, units, bonus: (units * BigInt(bonus)) / 100n };
      }),
    );
  // Claims of any status are taken, so a pending one already lowers what is left to claim.
  const claimsOf = (account: Account) => history.of(account.id).filter(({ type }) => type === CLAIM);
  const claimable = (account: Account) =>
    sum(earningsOf(account).map(({ units, bonus }) => units + bonus)) -
    sum(claimsOf(account).map(({ received }) => received!.units));
  const customerOf = (request: FastifyRequest) => signedIn(exchange, request).account;

  server.get('/v3/referral-v2/referee-counts', async (request) =>
    v3({
      counts: levelsOf(customerOf(request)).map((friends, index) => ({ level: index + 1, total: friends.length })),
    }),
  );

  /** The newest friend first. */
  server.get('/v3/referral-v2/referees', async (request) => {
    const { page = '1' } = request.query as { page?: string };
    const all = invitedBy([customerOf(request)]).map((friend) => ({
      username: friend.username.username,
      referred_at: friend.referred_at ?? friend.created_at,
      has_traded: tradesOf(friend).length > 0,
    }));
    // Page 1 starts at 0 and page 2 at 10. Reversing in place is harmless here, as map has just
    // made a new array.
    const start = (Number(page) - 1) * PAGE;
    return v3({ referees: all.reverse().slice(start, start + PAGE) });
  });

  server.get('/v2/referral-v2/rates', async () => {
    // Counted from the present moment, so the promo is under way whenever it is asked for: 10 days
    // gone, 20 to go.
    const dayFromNow = (days: number) => new Date(clock.now() + days * DAY).toISOString();
    const promo = {
      start_promo_at: dayFromNow(-10),
      end_promo_at: dayFromNow(20),
      deeplink: 'dovra://referral/invite-friends',
    };
    return v2({ ...rates, promo });
  });
  server.get('/v2/referral-v2/fee/pro', async () => v2({ spot: '0.1', futures: '0.05' }));

  const summary = (account: Account, earnings: Earning[]) => {
    // Level 0 is the customer, who has no friends there. The empty list keeps the positions equal
    // to the levels.
    const friends = [[], ...levelsOf(account)];
    const earnedAt = (level: number) => sum(earnings.filter((one) => one.level === level).map(({ units }) => units));
    const levels = friends.map(({ length }, level) => ({ level, amount: String(earnedAt(level)), friends: length }));
    // Pro shows the same friends with nothing earned, since the earnings here come from the retail
    // history.
    const none = { total_friend_amount: '0', levels: levels.map((level) => ({ ...level, amount: '0' })) };
    // Includes the customer's own commission, which is why level 0 is taken off again for the
    // friends' amount. The staking bonus stays out of it and has its own field.
    const total = sum(earnings.map(({ units }) => units));
    return {
      total_amount: String(total),
      total_self_commission: levels[0]!.amount,
      bonus_staking_amount: String(sum(earnings.map(({ bonus }) => bonus))),
      retail_spot: { total_friend_amount: String(total - earnedAt(0)), levels },
      pro_spot: none,
      pro_perps: none,
    };
  };
  server.get('/v2/referral-v2/stats', async (request) => {
    const account = customerOf(request);
    return v2(summary(account, earningsOf(account)));
  });

  /** Each day of the customer's own calendar that has earned something, and each claim; the newest first. */
  server.get('/v2/referral-v2/transactions', async (request) => {
    const account = customerOf(request);
    const { gmt, endTimestamp, limit = '10' } = request.query as Record<string, string | undefined>;
    const offset = offsetOf(gmt);
    // Shifts into the customer's time, cuts to midnight and shifts back. At +07:00 a trade at
    // 20:00 UTC falls in the day that began at 17:00 UTC.
    const dayOf = (time: number) => Math.floor((time + offset) / DAY) * DAY - offset;
    const days = new Map<number, Earning[]>();
    for (const earning of earningsOf(account)) {
      const day = dayOf(earning.time);
      days.set(day, [...(days.get(day) ?? []), earning]);
    }
    // A day gives one entry for commission, and a second for staking if the bonus isn't zero. Both
    // carry the start of the day in seconds, which the detail routes below take back as their
    // date.
    const earned = [...days].flatMap(([day, earnings]) => {
      const date = day / 1000;
      const bonus = sum(earnings.map(({ bonus }) => bonus));
      const amount = String(sum(earnings.map(({ units }) => units)));
      return [
        { type: 'commission', amount, date, commission: { total_transaction: earnings.length } },
        ...(bonus ? [{ type: 'staking', amount: String(bonus), date }] : []),
      ];
    });
    const claimed = claimsOf(account).map(({ id, status, time, received }) => ({
      type: 'claimed',
      amount: String(received!.units),
      date: Math.floor(time / 1000),
      claimed: { status, transaction_id: id },
    }));
    // In seconds, and exclusive: an entry at exactly this moment is left out. A missing or
    // unreadable value sets no end.
    const end = Number(endTimestamp) || Number.POSITIVE_INFINITY;
    const entries = [...earned, ...claimed]
      .filter(({ date }) => date < end)
      .sort((one, other) => other.date - one.date);
    // The next page begins before the last entry of this one, so that a day stays whole.
    const last = entries[Math.min(Number(limit), entries.length) - 1];
    // Keeps everything back to the start of the last entry's day, so a page can hold more than the
    // limit. With no entries there is no last one, and the list is empty.
    return v2({ transactions: entries.filter(({ date }) => last && date * 1000 >= dayOf(last.date * 1000)) });
  });
  /** The day begins at the moment that names it. */
  const earningsAt = (account: Account, date: string) => {
    // The end is exclusive, so a trade at the next midnight belongs to the next day alone.
    const from = Number(date) * 1000;
    return earningsOf(account).filter(({ time }) => time >= from && time < from + DAY);
  };
  server.get<{ Params: { date: string } }>('/v2/referral-v2/transactions/commission/:date', async (request) => {
    const account = customerOf(request);
    const { date } = request.params;
    const earnings = earningsAt(account, date);
    // The amounts are of this day, while the numbers of friends are of today.
    return v2({ ...summary(account, earnings), total_transaction: earnings.length, last_updated_at: Number(date) });
  });
  server.get('/v3/staking/benefits/referral', async (request) => {
    const { referral_commission_bonus_percentage: bonus } = exchange.staking.benefitsOf(customerOf(request));
    return v3({ bonus_reward_percentage: String(bonus) });
  });

  server.get('/v2/referral-v2/balance', async (request) => v2({ balance: String(claimable(customerOf(request))) }));

  server.get<{ Params: { date: string } }>('/v2/referral-v2/transactions/bonus_staking/:date', async (request) => {
    const { date } = request.params;
    const bonus_amount = String(sum(earningsAt(customerOf(request), date).map(({ bonus }) => bonus)));
    return v2({ bonus_amount, date: Number(date) });
  });

  /** The rupiah take a few seconds to arrive. */
  server.post('/v2/referral-v2/claim', async (request) => {
    const account = verified(exchange, request);
    const units = toUnits((request.body as { amount?: unknown } | null)?.amount, exchange.coin('IDR').decimals);
    // Checked against a fresh sum, because the page may have been open while another claim was
    // made. Zero and negative amounts are refused as well.
    if (units <= 0n || units > claimable(account)) {
      throw new Refusal(400, 'err_claim_amount', {
        en: 'Your commission has changed. Open the page again.',
        id: 'Komisi kamu sudah berubah. Buka lagi halamannya.',
      });
    }
    const received = { currency: 'IDR', units };
    // Nothing is awaited between the check above and this entry, so two requests can't both pass
    // on the same commission. The pending claim counts against the next one at once.
    const claim = history.begin({ account: account.id, type: CLAIM, status: 'pending', received });
    clock.at(clock.now() + CLAIM_TAKES_MS, () => history.complete(claim));
    return v2({ transaction_id: claim.id });
  });
}
