/*
 * Answers what coins earn under two kinds of earning, flexible and locked, from one table of rates
 * in which locked pays twice the flexible rate. The customer's own balance is the one personal
 * part, read from the ledger when the request belongs to a session. The staking answers further
 * down are fixed.
 */
import type { FastifyInstance } from 'fastify';
import { toText } from '../amounts.ts';
import { tokenOf, v2, v3 } from '../answers.ts';
import { earnRates } from '../coins.ts';
import type { Exchange } from '../exchange.ts';

/** What coins earn, as anybody may read it, with what the customer has there. */
export function earnRatesOfCoins(server: FastifyInstance, exchange: Exchange) {
  server.get('/v3/earn/:code/balances', async (request) => {
    const { code, decimals } = exchange.coin((request.params as { code: string }).code);
    // A coin missing from the table earns '0' in both kinds instead of being refused.
    const rate = earnRates[code];
    // Without a session there is no account, and the balance is then zero, so the page opens
    // before logging in too.
    const account = exchange.sessions.get(tokenOf(request))?.account;
    return v3({
      total_balance: toText(account ? exchange.ledger.balance(account.id, code, 'earn') : 0n, decimals),
      data_flexible: { percentage: rate ?? '0' },
      data_locked: { max_percentage: String(Number(rate ?? 0) * 2) },
    });
  });
  // With times at 2, a rate of '4' is offered as '8', the same doubling as max_percentage above.
  const offer = (times: number) =>
    Object.entries(earnRates).map(([asset_name, rate]) => ({
      asset_name,
      percentage: String(Number(rate) * times),
      is_promo: false,
      is_maintenance: false,
      min_acquiring_balance: '0',
      max_allowed_balance: '0',
      precision: 8,
    }));
  server.get('/v3/earn/tokens/:level', async () =>
    v3([
      { type: 'earn', currencies: offer(1) },
      { type: 'locked_earn_30', period: 30, currencies: offer(2) },
    ]),
  );
  server.get('/v2/staking/:code/balance-settled', async () => v2({ balance: '0' }));
  server.get('/v2/staking/DVQ/benefits', async () =>
    v2({
      current_user_level: 0,
      benefits: [3, 5, 8].map((apy, level) => ({ level: level + 1, benefits: { apy: String(apy) } })),
    }),
  );
}
