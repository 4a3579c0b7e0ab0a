/*
 * Serves the margins and positions of a customer's futures wallet over three POST routes. Each one
 * first finds the customer from the request through futuresCustomer, then asks the exchange's
 * futures for the figures and wraps them with the exchange clock's time.
 */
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
  server.post('/v1/private/get-positions', async (request) =>
    answer({ positions: futures.positionsOf(futuresCustomer(exchange, request)) }),
  );
  server.post('/v1/private/get-open-positions', async (request) =>
    answer({ positions: futures.positionsOf(futuresCustomer(exchange, request), { isOpen: true }) }),
  );
}
