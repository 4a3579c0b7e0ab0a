/*
 * Serves the staking screens: levels, balances, lists of unstakes, the cost of an unstake, and
 * staking, unstaking and cancelling themselves. Amounts are bigint units in the ledger and the
 * history, and become text only in the answer, with the decimals of the coin concerned. Personal
 * figures need signedIn and moving tokens needs verified, while levels, durations and the
 * calculation ask for neither. The unstaking balance, both lists and the cancel route share one
 * test, isOnItsWay, for what is still open.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { fields, Refusal, signedIn, tokenOf, v2, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import type { Transaction } from '../rules/history.ts';
import { unstakeDurations } from '../rules/staking.ts';

/**
 * Length of one page in both lists of unstakes.
 */
const PAGE = 20;
type Params = { code: string; id: string; kind: string };
const paramsOf = (request: FastifyRequest) => request.params as Params;

/** What customers stake of the exchange's own token, what that brings, and how they get it back. */
export function staking(server: FastifyInstance, exchange: Exchange) {
  const { staking, ledger, history } = exchange;
  const coinOf = (request: FastifyRequest) => exchange.coin(paramsOf(request).code);
  // Searches the history of this account alone, so the id of somebody else's transaction gives the
  // same 404 as an unknown one.
  const find = (account: Account, matches: (transaction: Transaction) => boolean) => {
    const found = history.of(account.id).find(matches);
    if (found) return found;
    throw new Refusal(404, 'err_not_found', {
      en: "We couldn't find this transaction.",
      id: 'Transaksi tidak ditemukan.',
    });
  };
  const isOnItsWay = ({ type, status }: Transaction) => type === 'unstake' && status === 'pending';
  // Starting from 0n keeps the sum a bigint and makes an empty list zero. The caller must name a
  // side that each of the transactions has, since the "!" skips the check.
  const sum = (transactions: Transaction[], side: 'paid' | 'received') =>
    transactions.reduce((total, one) => total + one[side]!.units, 0n);

  /** Guests read the levels as well. */
  server.get('/v2/staking/DVQ/benefits', async (request) =>
    v2({
      current_user_level: exchange.earn.levelOf(exchange.sessions.get(tokenOf(request))?.account),
      benefits: staking.levels(),
    }),
  );

  const staked = async (request: FastifyRequest) => {
    const { account } = signedIn(exchange, request);
    const { code, decimals } = coinOf(request);
    return v2({ balance: toText(ledger.balance(account.id, code, 'staking'), decimals) });
  };
  server.get('/v2/staking/:code/balance', staked);
  server.get('/v2/staking/:code/balance-settled', staked);

  server.get('/v2/staking/:code/interest-summary', async (request) => {
    const { account } = signedIn(exchange, request);
    const interests = history.of(account.id).filter(({ type }) => type === 'staking_interest');
    return v2({ total: toText(sum(interests, 'received'), coinOf(request).decimals) });
  });

  server.get('/v2/staking/:code/unstake/balance', async (request) => {
    const unstakes = staking.movesOf(signedIn(exchange, request).account).filter(isOnItsWay);
    return v2({ balance: toText(sum(unstakes, 'paid'), coinOf(request).decimals) });
  });

  // One body for two lists that complement each other: true gives the pending unstakes, false
  // gives whatever else movesOf returns.
  const listOf = (request: FastifyRequest, isPending: boolean) => {
    const { account } = signedIn(exchange, request);
    // Without a cursor, Infinity lets every move through. A cursor arrives as text and is the time
    // of the last move already shown; the comparison below is strict, so that move isn't repeated.
    const { cursor = Infinity } = request.query as { cursor?: string };
    const { decimals } = coinOf(request);
    const moves = staking
      .movesOf(account)
      .filter((move) => isOnItsWay(move) === isPending && move.time < Number(cursor));
    // Paging relies on movesOf giving the newest first. With 45 moves at different times the pages
    // hold 20, 20 and 5; the first two carry the time of their last move as cursor, the third an
    // empty one.
    const page = moves.slice(0, PAGE);
    return v2({
      staking_transactions: page.map(({ id, type, status, time, paid, more }) => ({
        transaction_id: id,
        type,
        status,
        amount: toText(paid!.units, decimals),
        date: new Date(time).toISOString(),
        unstake_metadata: isPending ? { end_unstake_date: more?.end } : undefined,
      })),
      cursor: moves.length > PAGE ? String(page.at(-1)!.time) : '',
    });
  };
  server.get('/v2/staking/:code/pending-unstake-transactions', async (request) => listOf(request, true));
  server.get('/v2/staking/:code/non-pending-unstake-transactions', async (request) => listOf(request, false));

  server.get('/v2/staking/:code/unstake/durations', async () => v2({ durations: unstakeDurations }));
  server.get('/v2/staking/:code/unstake/calculation', async (request) => {
    const { amount, duration } = request.query as Record<string, string>;
    const { code } = coinOf(request);
    // The amount is read in units of the coin first. The duration in the answer is the one costOf
    // settled on, not the text of the query.
    const { texts, duration_in_days } = staking.costOf(code, staking.read(code, amount), duration);
    return v2({ ...texts, duration: duration_in_days });
  });

  server.post('/v2/staking/:code/stake', async (request) => {
    const { id } = staking.stake(verified(exchange, request), coinOf(request).code, fields(request).amount);
    return v2({ transaction_id: id });
  });
  server.post('/v2/staking/:code/unstake', async (request) => {
    const { amount, duration } = fields(request);
    const { code } = coinOf(request);
    const { id } = staking.unstake(verified(exchange, request), { code, amount, days: duration });
    return v2({ transaction_id: id });
  });
  server.put('/v2/staking/unstake/:id/cancel', async (request) => {
    const unstake = find(verified(exchange, request), ({ id }) => id === paramsOf(request).id);
    // This also refuses transactions of another type, since the search above goes by id alone.
    if (!isOnItsWay(unstake)) {
      throw new Refusal(400, 'err_unstake_over', {
        en: 'This unstake is already over.',
        id: 'Unstake ini sudah selesai.',
      });
    }
    history.cancel(unstake);
    return v2({});
  });

  server.get('/v2/staking/transactions/:kind/:id', async (request) => {
    const { account } = signedIn(exchange, request);
    const { kind, id } = paramsOf(request);
    // Interest is looked up by the transaction it refers to, other kinds by their own id. If
    // several match, the first in the history wins.
    const { time, status, paid, received, more } = find(account, (one) =>
      kind === 'interest' ? one.more?.reference_tx_id === id : one.id === id,
    );
    const date = new Date(time).toISOString();
    // Kinds other than unstake are answered without amounts. Where the transaction carries no tier
    // or percentage, 1 and 3 stand in.
    if (kind !== 'unstake') {
      return v2({ status, date, created_at: date, tier: more?.tier ?? 1, percentage: more?.percentage ?? 3 });
    }
    // From here on the transaction must have both a paid and a received side. A missing fee counts
    // as zero, and all three amounts use the decimals of the paid coin.
    const { decimals } = exchange.coin(paid!.currency);
    return v2({
      amount: toText(paid!.units, decimals),
      fee_amount: toText(paid!.fee ?? 0n, decimals),
      final_amount: toText(received!.units, decimals),
      fee_percentage: more?.fee_percentage ?? 0,
      asset_name: paid!.currency,
      status,
      end_unstake_date_time: more?.end,
    });
  });
}
