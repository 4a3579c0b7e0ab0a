import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal, signedIn, v2, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';

const PAGE = 10;
const CLAIM = 'referral_commission';

/** What a trade of a friend costs them, and how much of that the three levels above them get, in percent. */
const FEE = { percent: 2n, of: 1000n };
const SHARES = [20n, 10n, 5n];
const DAY = 86_400_000;

const ratesOf = (percentageOf: (share: number) => number) =>
  [0n, ...SHARES].map((share, level) => ({
    level,
    percentage: `${percentageOf(Number(share))}%`,
    percentage_before_promo: null,
  }));
/** Of a trade's amount in the retail wallet, and of its fee in Pro. */
const rates = {
  retail: ratesOf((share) => (share * Number(FEE.percent)) / Number(FEE.of)),
  pro: ratesOf((share) => share),
};

/** "+07:00" in milliseconds. */
function offsetOf(gmt = '+00:00'): number {
  const [, sign, hours, minutes] = /([+-])(\d\d):(\d\d)/.exec(gmt) ?? ['', '+', '0', '0'];
  return (sign === '-' ? -1 : 1) * (Number(hours) * 60 + Number(minutes)) * 60_000;
}

/** Trades from one moment up to another; all of them if none is named. */
type Span = { from?: number; to?: number };

/** Who came by a customer's invitation, and by theirs, and what their trades earn the customer. */
export function friends(server: FastifyInstance, exchange: Exchange) {
  const { history } = exchange;

  const invitedBy = (hosts: Account[]) => {
    const codes = hosts.map(({ username }) => username.username);
    return [...exchange.accounts.values()].filter(({ referrer }) => referrer && codes.includes(referrer));
  };
  const levelsOf = (account: Account) => {
    const first = invitedBy([account]);
    const second = invitedBy(first);
    return [first, second, invitedBy(second)];
  };
  const tradesOf = ({ id }: Account, { from = 0, to = Number.POSITIVE_INFINITY }: Span = {}) =>
    history
      .of(id)
      .filter(
        ({ type, status, time }) => type.startsWith('trading') && status === 'success' && time >= from && time < to,
      );
  const earnedFrom = (friend: Account, share: bigint, span?: Span) =>
    tradesOf(friend, span).reduce((sum, { paid, received }) => {
      const rupiah = [paid, received].find((side) => side?.currency === 'IDR')?.units ?? 0n;
      return sum + (rupiah * FEE.percent * share) / FEE.of / 100n;
    }, 0n);
  const earnings = (account: Account, span?: Span) =>
    levelsOf(account).map((friends, index) => ({
      friends: friends.length,
      amount: friends.reduce((sum, friend) => sum + earnedFrom(friend, SHARES[index]!, span), 0n),
    }));
  const total = (account: Account, span?: Span) =>
    earnings(account, span).reduce((sum, { amount }) => sum + amount, 0n);
  const claimable = (account: Account) =>
    history
      .of(account.id)
      .filter(({ type }) => type === CLAIM)
      .reduce((left, { received }) => left - received!.units, total(account));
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
    const start = (Number(page) - 1) * PAGE;
    return v3({ referees: all.reverse().slice(start, start + PAGE) });
  });

  server.get('/v2/referral-v2/rates', async () => v2({ ...rates, promo: null }));
  server.get('/v2/referral-v2/fee/pro', async () => v2({ spot: '0.1', futures: '0.05' }));

  const summary = (account: Account, span?: Span) => {
    const own = { level: 0, amount: '0', friends: 0 };
    const levels = earnings(account, span).map(({ amount, friends }, index) => ({
      level: index + 1,
      amount: String(amount),
      friends,
    }));
    const none = { total_friend_amount: '0', levels: [own, ...levels.map((level) => ({ ...level, amount: '0' }))] };
    const total_amount = String(total(account, span));
    return {
      total_amount,
      total_self_commission: '0',
      bonus_staking_amount: '0',
      retail_spot: { total_friend_amount: total_amount, levels: [own, ...levels] },
      pro_spot: none,
      pro_perps: none,
    };
  };
  server.get('/v2/referral-v2/stats', async (request) => v2(summary(customerOf(request))));

  const friendTrades = (account: Account, span?: Span) =>
    levelsOf(account)
      .flat()
      .flatMap((friend) => tradesOf(friend, span));

  /** Each day of the customer's own calendar on which friends traded, and each claim; the newest first. */
  server.get('/v2/referral-v2/transactions', async (request) => {
    const account = customerOf(request);
    const { gmt, endTimestamp = '0', limit = '10' } = request.query as Record<string, string | undefined>;
    const offset = offsetOf(gmt);
    const dayOf = (time: number) => Math.floor((time + offset) / DAY) * DAY - offset;
    const days = new Set(friendTrades(account).map(({ time }) => dayOf(time)));
    const earned = [...days].map((from) => {
      const span = { from, to: from + DAY };
      return {
        type: 'commission',
        amount: String(total(account, span)),
        date: from / 1000,
        commission: { total_transaction: friendTrades(account, span).length },
      };
    });
    const claimed = history
      .of(account.id)
      .filter(({ type }) => type === CLAIM)
      .map(({ id, status, time, received }) => ({
        type: 'claimed',
        amount: String(received!.units),
        date: Math.floor(time / 1000),
        claimed: { status, transaction_id: id },
      }));
    const end = Number(endTimestamp) || Number.POSITIVE_INFINITY;
    const entries = [...earned, ...claimed]
      .filter(({ date }) => date < end)
      .sort((one, other) => other.date - one.date);
    return v2({ transactions: entries.slice(0, Number(limit)) });
  });
  server.get('/v2/referral-v2/transactions/commission/:date', async (request) => {
    const account = customerOf(request);
    const date = Number((request.params as { date: string }).date);
    const span = { from: date * 1000, to: date * 1000 + DAY };
    const total_transaction = friendTrades(account, span).length;
    return v2({ ...summary(account, span), total_transaction, last_updated_at: date });
  });
  server.get('/v3/staking/benefits/referral', async (request) => {
    const { referral_commission_bonus_percentage: bonus } = exchange.staking.benefitsOf(customerOf(request));
    return v3({ bonus_reward_percentage: String(bonus) });
  });

  server.get('/v2/referral-v2/balance', async (request) => v2({ balance: String(claimable(customerOf(request))) }));

  /** Staking adds nothing here. */
  server.get('/v2/referral-v2/transactions/bonus_staking/:date', async (request) => {
    signedIn(exchange, request);
    return v2({ bonus_amount: '0', date: Number((request.params as { date: string }).date) });
  });

  server.post('/v2/referral-v2/claim', async (request) => {
    const account = verified(exchange, request);
    const { amount } = (request.body ?? {}) as { amount?: string | number };
    const units = claimable(account);
    if (units <= 0n || String(amount) !== String(units)) {
      throw new Refusal(400, 'err_claim_amount', {
        en: 'Your commission has changed. Open the page again.',
        id: 'Komisi kamu sudah berubah. Buka lagi halamannya.',
      });
    }
    const claim = history.add({ account: account.id, type: CLAIM, received: { currency: 'IDR', units } });
    return v2({ transaction_id: claim.id });
  });
}
