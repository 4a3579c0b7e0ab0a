import type { FastifyInstance } from 'fastify';
import type { Account, Exchange, Plan } from './exchange.ts';

/** One entry a line: a developer reads these lists in a browser. */
const byLine = (answer: unknown) =>
  Array.isArray(answer) ? `[\n${answer.map((entry) => JSON.stringify(entry)).join(',\n')}\n]` : JSON.stringify(answer);

/** What a developer reads and a test switches, under /sandbox/. */
export async function controls(server: FastifyInstance, exchange: Exchange) {
  server.setReplySerializer(byLine);

  server.get('/outbox', async () => exchange.outbox);
  server.get('/tickets', async () => exchange.tickets);
  server.get('/log', async () => exchange.log);
  server.get('/accounts', async () => [...exchange.accounts.values()]);

  server.post('/accounts', async (request) => {
    const fields = request.body as Partial<Account> & Pick<Account, 'email' | 'password'>;
    const known = exchange.account(fields.email);
    return known ? Object.assign(known, fields) : exchange.addAccount(fields);
  });
  server.post('/revoke', async (request) => {
    exchange.revoke((request.body as { email?: string } | null)?.email);
    return {};
  });
  server.post('/clock', async (request) => {
    exchange.clockAheadMinutes = (request.body as { aheadMinutes: number }).aheadMinutes;
    return {};
  });
  /** The next `times` requests whose address contains `url` are delayed, failed, dropped or answered as given. */
  server.post('/plan', async (request) => {
    const plan = request.body as Partial<Plan> & Pick<Plan, 'url'>;
    exchange.plans.push({ times: 1, ...plan });
    return {};
  });
  server.delete('/plan', async () => {
    exchange.plans.length = 0;
    return {};
  });
  server.post('/experiments', async (request) => Object.assign(exchange.experiments, request.body));
  /** `{ "status": "MAINTENANCE" }`, `{ "features": { "trade": "OFF" } }`: the rest stays as it is. */
  server.post('/pro-status', async (request) => Object.assign(exchange.proStatus, request.body));
  server.post('/maintenance', async (request) => {
    exchange.maintenance = request.body as Exchange['maintenance'];
    return {};
  });
}
