import type { FastifyInstance } from 'fastify';
import { toText } from '../amounts.ts';
import { Refusal, signedIn, v2, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import type { Transaction } from '../history.ts';

const DAY = 86_400_000;
/** How long an unstake takes at most, and what a shorter one costs in percent. */
const durations = [
  { duration_in_days: 14, fee_percentage: 0 },
  { duration_in_days: 0, fee_percentage: 5 },
];

/** Coins on their way back from staking, which can still be called off. */
export function beginUnstake(
  exchange: Exchange,
  account: Account,
  { currency, units, days = 14, time }: { currency: string; units: bigint; days?: number; time?: number },
): Transaction {
  const { clock, history } = exchange;
  const unstake = history.begin({
    account: account.id,
    type: 'unstake',
    status: 'pending',
    time,
    paid: { currency, units, wallet: 'staking' },
    received: { currency, units },
  });
  clock.at(unstake.time + days * DAY, () => unstake.status === 'pending' && history.complete(unstake));
  return Object.assign(unstake, { more: { ...unstake.more, days } });
}

/** What the records of staking and of locked deposits refer to. */
export function staking(server: FastifyInstance, exchange: Exchange) {
  const find = (account: Account, matches: (transaction: Transaction) => boolean) => {
    const found = exchange.history.of(account.id).find(matches);
    if (found) return found;
    throw new Refusal(404, 'err_not_found', {
      en: "We couldn't find this transaction.",
      id: 'Transaksi tidak ditemukan.',
    });
  };
  type WithId = { id: string };

  server.get('/v2/staking/:code/unstake/durations', async () => v2({ durations }));

  server.get('/v2/staking/transactions/:kind/:id', async (request) => {
    const { account } = signedIn(exchange, request);
    const { kind, id } = request.params as WithId & { kind: string };
    const { time, status, paid, more } = find(account, (one) =>
      kind === 'interest' ? one.more?.reference_tx_id === id : one.id === id,
    );
    const date = new Date(time).toISOString();
    if (kind !== 'unstake') return v2({ status, date, created_at: date, tier: 1, percentage: 3 });
    const amount = toText(paid!.units, exchange.coin(paid!.currency).decimals);
    return v2({
      amount,
      fee_amount: '0',
      final_amount: amount,
      fee_percentage: 0,
      asset_name: paid!.currency,
      status,
      end_unstake_date_time: new Date(time + Number(more?.days) * DAY).toISOString(),
    });
  });

  server.put('/v2/staking/unstake/:id/cancel', async (request) => {
    const unstake = find(verified(exchange, request), ({ id }) => id === (request.params as WithId).id);
    if (unstake.type !== 'unstake' || unstake.status !== 'pending') {
      throw new Refusal(400, 'err_unstake_over', {
        en: 'This unstake is already over.',
        id: 'Unstake ini sudah selesai.',
      });
    }
    exchange.history.cancel(unstake);
    return v2({});
  });
}
