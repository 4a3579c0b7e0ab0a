import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { type Interval, intervals, latestCandle } from '../retail/prices.ts';

/** What a document says right now; nothing where there is none. */
function read(exchange: Exchange, path: string): object | undefined {
  const [collection, name = ''] = path.split('/');
  const coin = exchange.coins.find(({ code }) => name === `${code}-IDR`);
  if (!coin || exchange.isUpcoming(coin)) return undefined;
  const { code } = coin;
  if (collection === 'price-estimations') {
    return { buyPrice: exchange.market.buyPrice(code), sellPrice: exchange.market.sellPrice(code) };
  }
  if (collection === 'chart-latest-candles') {
    const names = Object.keys(intervals) as Interval[];
    return Object.fromEntries(names.map((interval) => [interval, latestCandle(exchange, code, interval)]));
  }
  return undefined;
}

/**
 * Documents that follow the market, over one socket at /outside/documents. The app sends
 *   {"follow": "price-estimations/BTC-IDR"}
 * and gets the document at once, and again whenever it has changed, at most each second:
 *   {"path": "price-estimations/BTC-IDR", "data": {"buyPrice": 1846034700, "sellPrice": 1838665300}}
 * `data` is null where there is no such document. {"leave": "price-estimations/BTC-IDR"} ends it. The other collection is
 * "chart-latest-candles", with one candle for each interval of the price charts.
 */
export function documents(server: FastifyInstance, exchange: Exchange) {
  server.get('/documents', { websocket: true }, (socket) => {
    if (exchange.switches.areDocumentsLost) return socket.close();
    const followed = new Map<string, string>();
    const sendNews = () => {
      if (exchange.switches.areDocumentsLost) return socket.close();
      exchange.clock.catchUp();
      for (const [path, last] of followed) {
        const news = JSON.stringify({ path, data: read(exchange, path) ?? null });
        if (news !== last) socket.send(news);
        followed.set(path, news);
      }
    };
    const timer = setInterval(sendNews, 1000);
    socket.on('close', () => clearInterval(timer));
    socket.on('message', (message: unknown) => {
      const { follow, leave } = JSON.parse(String(message)) as { follow?: string; leave?: string };
      if (leave) followed.delete(leave);
      if (follow) followed.set(follow, '');
      sendNews();
    });
  });
}
