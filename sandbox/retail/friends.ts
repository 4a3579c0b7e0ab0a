import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal, signedIn, v2, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';

const PAGE = 10;
const CLAIM = 'referral_commission';

/** What a trade of a friend costs them, and how much of that the three levels above them get, in percent. */
const FEE = { percent: 2n, of: 1000n };
const SHARES = [20n, 10n, 5n];
const rates = [0n, ...SHARES].map((share, level) => ({
  level,
  percentage: `${share}%`,
  percentage_before_promo: null,
}));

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
  const tradesOf = ({ id }: Account) =>
    history.of(id).filter(({ type, status }) => type.startsWith('trading') && status === 'success');
  const earnedFrom = (friend: Account, share: bigint) =>
    tradesOf(friend).reduce((sum, { paid, received }) => {
      const rupiah = [paid, received].find((side) => side?.currency === 'IDR')?.units ?? 0n;
      return sum + (rupiah * FEE.percent * share) / FEE.of / 100n;
    }, 0n);
  const earnings = (account: Account) =>
    levelsOf(account).map((friends, index) => ({
      friends: friends.length,
      amount: friends.reduce((sum, friend) => sum + earnedFrom(friend, SHARES[index]!), 0n),
    }));
  const total = (account: Account) => earnings(account).reduce((sum, { amount }) => sum + amount, 0n);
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

  server.get('/v2/referral-v2/rates', async () => v2({ retail: rates, pro: rates, promo: null }));

  server.get('/v2/referral-v2/stats', async (request) => {
    const account = customerOf(request);
    const own = { level: 0, amount: '0', friends: 0 };
    const levels = earnings(account).map(({ amount, friends }, index) => ({
      level: index + 1,
      amount: String(amount),
      friends,
    }));
    const none = { levels: [own, ...levels.map((level) => ({ ...level, amount: '0' }))] };
    return v2({
      total_amount: String(total(account)),
      bonus_staking_amount: '0',
      retail_spot: { levels: [own, ...levels] },
      pro_spot: none,
      pro_perps: none,
    });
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
