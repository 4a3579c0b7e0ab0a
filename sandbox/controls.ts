import type { FastifyInstance } from 'fastify';
import type { Account, Exchange, Plan } from './exchange.ts';

/** What a developer reads and a test switches, under /sandbox/. */
export function controls(server: FastifyInstance, exchange: Exchange) {
  server.get('/sandbox/outbox', async () => exchange.outbox);
  server.get('/sandbox/tickets', async () => exchange.tickets);
  server.get('/sandbox/log', async () => exchange.log);
  server.get('/sandbox/accounts', async () => [...exchange.accounts.values()]);

  server.post('/sandbox/accounts', async (request) => {
    const fields = request.body as Partial<Account> & Pick<Account, 'email' | 'password'>;
    const known = exchange.account(fields.email);
    return known ? Object.assign(known, fields) : exchange.addAccount(fields);
  });
  server.post('/sandbox/revoke', async (request) => {
    exchange.revoke((request.body as { email?: string } | null)?.email);
    return {};
  });
  server.post('/sandbox/clock', async (request) => {
    exchange.clockAheadMinutes = (request.body as { aheadMinutes: number }).aheadMinutes;
    return {};
  });
  /** The next `times` requests whose address contains `url` are delayed, failed, dropped or answered as given. */
  server.post('/sandbox/plan', async (request) => {
    const plan = request.body as Partial<Plan> & Pick<Plan, 'url'>;
    exchange.plans.push({ times: 1, ...plan });
    return {};
  });
  server.delete('/sandbox/plan', async () => {
    exchange.plans.length = 0;
    return {};
  });
  server.post('/sandbox/maintenance', async (request) => {
    exchange.maintenance = request.body as string[];
    return {};
  });
  server.post('/sandbox/widgets', async (request) => {
    Object.assign(exchange.widgets, request.body);
    return {};
  });
}
