import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { futuresCustomer } from '../pro/signed.ts';

/** What customers have in their futures wallet. */
export function futuresWallet(server: FastifyInstance, exchange: Exchange) {
  const { clock, futures } = exchange;
  const answer = (data: object) => ({ data, timestamp: clock.now() });

  server.post('/v1/private/get-margins', async (request) =>
    answer({ margins: futures.marginsOf(futuresCustomer(exchange, request)) }),
  );
  server.post('/v1/private/get-open-orders', async (request) =>
    answer({ orders: futures.ordersOf(futuresCustomer(exchange, request)) }),
  );
  for (const url of ['/v1/private/get-positions', '/v1/private/get-open-positions']) {
    server.post(url, async (request) => answer({ positions: futures.positionsOf(futuresCustomer(exchange, request)) }));
  }
}
