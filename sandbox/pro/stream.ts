import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { Account, Exchange } from '../exchange.ts';
import type { PublicTrade } from '../rules/orderBook.ts';
import { type Channel, listener } from '../streams.ts';
import { assetsOf } from './balances.ts';
import { type Signed, whoSigned } from './signed.ts';

const HEARTBEAT_MS = 10_000;
const NEWS_MS = 1000;
/** What is only interesting while it is new. */
const isQuick = (channel: string) => /^(aggrbook|trades|perps\.orderbook|perps\.trade)\./.test(channel);

const BALANCES = 'user.balance.snapshot';
const ORDERS = 'user.orders';

type Frame = Partial<Signed> & { method: string; params?: { channels?: string[] } };

/** What anybody may hear. */
function publicChannel(exchange: Exchange, name: string): Channel | undefined {
  const { futures, proMarkets: markets, spotTrading: trading } = exchange;
  if (name === 'market_tickers') {
    return () => Object.fromEntries(markets.pairs().map((pair) => [pair.symbol, markets.ticker(pair)]));
  }
  if (name === 'perps.tickers') {
    return () => ({ all: { tickers: markets.contracts().map((contract) => markets.perpsTicker(contract)) } });
  }
  if (name === 'token_stats_fe') return () => ({ all: markets.stats() });
  const [, isFutures, depth, symbol = ''] =
    /^(perps\.)?(?:(?:aggrbook|orderbook)\.snapshot\.(\d+)|trades?)\.(.+)$/.exec(name) ?? [];
  const pair = isFutures ? markets.contract(symbol) : markets.pair(symbol);
  const market = isFutures ? futures.market : trading;
  if (!pair) return undefined;
  if (!depth) return () => tape(market.tape(pair, 2000));
  let last = market.book(pair, Number(depth));
  return () => {
    if (!exchange.switches.heldBooks.includes(pair.symbol)) last = market.book(pair, Number(depth));
    return { all: last };
  };
}

/** Each trade of the last moments on its own. */
const tape = (trades: PublicTrade[]) =>
  Object.fromEntries(trades.reverse().map((trade) => [JSON.stringify(trade), { trades: [trade] }]));

/** What only the customer may hear. */
function ownChannel(exchange: Exchange, name: string, account: Account): Channel | undefined {
  if (name === BALANCES) return () => ({ all: { assets: assetsOf(exchange, account) } });
  // Orders tell their news themselves.
  if (name === ORDERS || name.startsWith(`${ORDERS}.`)) return () => ({});
  return undefined;
}

/**
 * News of spot and futures over one socket at /pro/stream, as JSON. The app sends
 *   {"method": "subscribe", "params": {"channels": ["market_tickers"]}, …}
 * and hears the present state of each channel, and then each change:
 *   {"channel": "market_tickers", "data": {"symbol": "BTC-IDR", …}, "timestamp": …}
 * A signed "public/auth" opens the customer's own channels. A connection holds a channel once, so one "unsubscribe" ends
 * it. Whoever leaves a "heartbeat-request" unanswered is let go.
 */
export function proStream(server: FastifyInstance, exchange: Exchange) {
  const { clock, spotTrading, streams } = exchange;

  server.get('/stream', { websocket: true }, (socket) => {
    streams.add(socket, 'pro');
    const heard = new Map<string, () => void>();
    let account: Account | undefined;
    let awaited: string | undefined;
    const send = (frame: object) => socket.send(JSON.stringify({ ...frame, timestamp: clock.now() }));

    const tellNews = (isWanted: (channel: string) => boolean) => {
      clock.catchUp();
      for (const [channel, tell] of heard) if (isWanted(channel)) tell();
    };
    const news = setInterval(tellNews, NEWS_MS, (channel: string) => !isQuick(channel));
    const quickNews = setInterval(tellNews, exchange.switches.bookMs, isQuick);
    const heartbeat = setInterval(() => {
      if (awaited) return socket.terminate();
      awaited = randomUUID();
      send({ method: 'heartbeat-request', request_id: awaited });
    }, HEARTBEAT_MS);
    socket.on('close', () => {
      clearInterval(news);
      clearInterval(quickNews);
      spotTrading.listeners.delete(hearOrder);
      clearInterval(heartbeat);
    });

    /** Each change of an order is told at once, also when the next one follows within a millisecond. */
    const hearOrder = (owner: Account, order: { symbol: string }) => {
      if (owner !== account) return;
      for (const channel of [ORDERS, `${ORDERS}.${order.symbol}`]) {
        if (heard.has(channel)) send({ channel, data: { orders: [order] } });
      }
      heard.get(BALANCES)?.();
    };
    spotTrading.listeners.add(hearOrder);

    const subscribe = (name: string) => {
      const channel = publicChannel(exchange, name) ?? (account && ownChannel(exchange, name, account));
      if (!channel || heard.has(name)) return;
      const tell = listener(channel, (data) => send({ channel: name, data }));
      heard.set(name, tell);
      tell();
    };
    const logIn = (frame: Frame) => {
      try {
        if (streams.refusing.has('pro')) throw new Error('Log-ins are refused');
        account = whoSigned(exchange, { ...frame, params: {} } as Signed);
        return 'success';
      } catch {
        return 'unauthorized';
      }
    };

    socket.on('message', (message: unknown) => {
      clock.catchUp();
      const frame = JSON.parse(String(message)) as Frame;
      const { method, request_id, params } = frame;
      if (method === 'heartbeat-response' && request_id === awaited) awaited = undefined;
      if (method === 'public/auth') send({ method, request_id, message: logIn(frame) });
      for (const name of params?.channels ?? []) {
        if (method === 'subscribe') subscribe(name);
        if (method === 'unsubscribe') heard.delete(name);
      }
    });
  });
}
