import type { FastifyInstance } from 'fastify';

type Batch = { events?: { event_type: string; event_properties?: Record<string, unknown> }[] };

/** Stands in for product analytics: keeps what the app reports, so that a test can see what leaves the device. */
export function analytics(server: FastifyInstance) {
  const events: Batch['events'] = [];
  server.post('/analytics', async (request) => {
    const batch = (request.body as Batch).events ?? [];
    events.push(...batch);
    return { code: 200, events_ingested: batch.length };
  });
  server.get('/analytics', async () => events);
}
