import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';

/** Small pieces of screens that the content service fills: a name, and the values of its settings. */
export function widgets(server: FastifyInstance, exchange: Exchange) {
  server.get('/widgets', async (request) => {
    const { name = '', 'language.name': language } = request.query as Record<string, string | undefined>;
    const settings = exchange.widgets[name];
    if (!settings) return [];
    const widgetprops = Object.entries(settings).map(([key, value]) => ({
      name: key,
      value: typeof value === 'string' ? value : value[language === 'EN' ? 'en' : 'id'],
      ValueRichText: '',
    }));
    return [{ type: { name }, widgetprops }];
  });
}
