/*
 * Keeps one socket per app connection and pushes a customer's orders, positions and margin over
 * it. A client logs in by rpc, gets a private id, and subscribes to channels named after that id.
 * From then on news has two causes, a change of an order and a tick each second, and both run the
 * functions in `heard`. The account, the subscriptions and the ping state belong to the one
 * connection, while `futures.listeners` is shared and has to be cleaned up on close.
 */
import { randomBytes } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { Account, Exchange } from '../exchange.ts';
import { type SignedText, whoSignedText } from '../pro/signed.ts';
import { type Channel, listener } from '../streams.ts';

/**
 * A ping left unanswered until the next one ends the connection, so a silent client is gone after
 * about 30 seconds.
 */
const PING_SECONDS = 15;

/** What the app sends: one thing at a time, each with a number for its reply. */
type Command = {
  id?: number;
  connect?: object;
  rpc?: { method: string; data: SignedText };
  subscribe?: { channel: string };
  unsubscribe?: { channel: string };
};

/**
 * Gives a function that reads the current state, not the state itself, so each later call sees
 * what is new. Unknown names give undefined, which `subscribe` turns into a refusal.
 */
function channelOf(exchange: Exchange, account: Account, name: string): Channel | undefined {
  const { futures } = exchange;
  const channels: Record<string, Channel | undefined> = {
    // Orders tell their news themselves.
    'user.orders': () => ({}),
    'user.open-position': () => ({ all: { positions: futures.positionsOf(account, { isOpen: true }) } }),
    'user.position': () => ({ all: { positions: futures.positionsOf(account) } }),
    'user.margin': () => ({ all: { margins: futures.marginsOf(account) } }),
  };
  return channels[name];
}

const denied = { code: 103, message: 'permission denied' };

/**
 * The customer's own news of futures, at /perps/stream. It speaks the Centrifuge protocol in JSON, one message a line. Who
 * is logged in by the call "private/auth" learns their private id, and may hear the channels that begin with it.
 */
export function futuresStream(server: FastifyInstance, exchange: Exchange) {
  const { clock, futures, streams } = exchange;

  server.get('/stream', { websocket: true }, (socket) => {
    streams.add(socket, 'perps');
    // By full channel name, the function that tells its news; subscribing again replaces it.
    const heard = new Map<string, () => void>();
    // Made anew for each connection, so a channel name from an earlier one is denied here.
    const privateId = randomBytes(9).toString('hex');
    let account: Account | undefined;
    let isAnswered = true;
    const send = (message: object) => socket.send(JSON.stringify(message));

    const tellNews = () => {
      for (const tell of heard.values()) tell();
    };
    // Positions can change with prices alone, without any order, so they are looked at each second
    // too; the clock catches up first.
    const news = setInterval(() => {
      clock.catchUp();
      tellNews();
    }, 1000);
    const ping = setInterval(() => {
      if (!isAnswered) return socket.terminate();
      isAnswered = false;
      send({});
    }, PING_SECONDS * 1000);
    // Without this the timers would go on sending to a closed socket, and the shared set would
    // keep it alive.
    socket.on('close', () => {
      clearInterval(news);
      clearInterval(ping);
      futures.listeners.delete(hearChange);
    });
    const tell = (channel: string, data: unknown) =>
      send({ push: { channel, pub: { data: { data, timestamp: clock.now() } } } });

    /** Each change of an order is told at once, and what it does to positions and margin. */
    const hearChange = (owner: Account, order?: object) => {
      // Changes of all customers arrive here. Before the log-in `account` is undefined, so nothing
      // passes.
      if (owner !== account) return;
      const orders = `${privateId}:user.orders`;
      if (order && heard.has(orders)) tell(orders, { orders: [order] });
      tellNews();
    };
    futures.listeners.add(hearChange);

    const logIn = (data: SignedText) => {
      try {
        // Thrown only to land in the catch below, so a planned refusal looks just like a bad
        // signature. `account` is set only if the check succeeds, so a failed second try leaves
        // the first log-in as it was.
        if (streams.refusing.has('perps')) throw new Error('Log-ins are refused');
        account = whoSignedText(exchange, data);
        return { message: 'ok', data: { private_id: privateId } };
      } catch {
        return { message: 'unauthorized' };
      }
    };
    const subscribe = (channel: string) => {
      // "ab12:user.margin" gives the id "ab12" and the name "user.margin". The subscription fails
      // before a log-in, with a foreign id or with an unknown name.
      const [id, name = ''] = channel.split(':');
      const source = account && id === privateId && channelOf(exchange, account, name);
      if (!source) return false;
      heard.set(
        channel,
        listener(source, (data) => tell(channel, data)),
      );
      return true;
    };

    const take = ({ id, ...command }: Command) => {
      if (command.connect) {
        send({
          id,
          connect: { client: randomBytes(8).toString('hex'), version: 'sandbox', ping: PING_SECONDS, pong: true },
        });
      } else if (command.rpc) {
        if (command.rpc.method === 'private/auth') send({ id, rpc: { data: logIn(command.rpc.data) } });
        else send({ id, error: { code: 104, message: 'method not found' } });
      } else if (command.subscribe) {
        const { channel } = command.subscribe;
        if (!subscribe(channel)) return send({ id, error: denied });
        send({ id, subscribe: {} });
        // The first news follows the reply, so the client knows of its subscription before
        // anything is pushed on it.
        heard.get(channel)?.();
      } else if (command.unsubscribe) {
        heard.delete(command.unsubscribe.channel);
        send({ id, unsubscribe: {} });
      } else isAnswered = true;
    };
    socket.on('message', (message: unknown) => {
      clock.catchUp();
      // One message may carry several commands, one a line; they are taken in order and blank
      // lines are skipped.
      for (const line of String(message).split('\n').filter(Boolean)) take(JSON.parse(line) as Command);
    });
  });
}
