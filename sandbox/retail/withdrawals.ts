import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { toUnits } from '../amounts.ts';
import { fields, signedIn, v2, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

const REASON = 'withdraw';

/** Rupiah on its way to a bank, and the history that tells of it. */
export function withdrawals(server: FastifyInstance, exchange: Exchange) {
  server.post('/v3/fund/withdraw', async (request) => {
    const { id: account } = signedIn(exchange, request).account;
    const transaction_id = randomUUID();
    const units = toUnits(fields(request).total_amount, exchange.coin('IDR').decimals);
    exchange.ledger.post(REASON, transaction_id, [{ account, currency: 'IDR', units: -units }]);
    return v3({ transaction_id });
  });

  server.get('/v1/wallet/history/list', async (request) => {
    const entries = exchange.ledger.entriesOf(signedIn(exchange, request).account.id);
    const own = entries.filter(({ reason }) => reason === REASON).reverse();
    return v2(own.map(({ record }) => ({ transaction_id: record, transaction_type: REASON })));
  });
}
