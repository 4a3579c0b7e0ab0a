import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { proCustomer } from './signed.ts';

const OPEN = Object.fromEntries(
  ['status', 'trade', 'onchain_receive', 'offchain_receive', 'onchain_send', 'offchain_send'].map((way) => [
    way,
    'LIVE',
  ]),
);

/** What Pro offers right now; a test or a developer changes it under /sandbox/pro-status. */
export function proStatus(server: FastifyInstance, exchange: Exchange) {
  /** What is listed is open, unless somebody has switched it otherwise. */
  const answer = () => {
    const listed = exchange.coins.filter((coin) => !exchange.isUpcoming(coin));
    const tokens = Object.fromEntries(listed.map(({ code }) => [code, OPEN]));
    const { proStatus } = exchange;
    return { data: { ...proStatus, tokens: { ...tokens, ...proStatus.tokens } }, timestamp: exchange.clock.now() };
  };
  server.get('/v1/public/exchange-status', async () => answer());
  server.post('/v1/fe-api/exchange-status', async (request) => {
    proCustomer(exchange, request);
    return answer();
  });
}
