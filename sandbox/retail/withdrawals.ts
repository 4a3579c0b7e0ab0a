import type { FastifyInstance } from 'fastify';
import { toUnits } from '../amounts.ts';
import { fields, signedIn, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** Rupiah on its way to a bank. */
export function withdrawals(server: FastifyInstance, exchange: Exchange) {
  server.post('/v3/fund/withdraw', async (request) => {
    const { id: account } = signedIn(exchange, request).account;
    const units = toUnits(fields(request).total_amount, exchange.coin('IDR').decimals);
    const { id } = exchange.history.add({ account, type: 'withdraw', paid: { currency: 'IDR', units } });
    return v3({ transaction_id: id });
  });
}
