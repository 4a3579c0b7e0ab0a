/*
 * Builds a fixed calendar of events once, when the routes are registered, and serves it in pages
 * or one by one. Event dates hang on the clock at that moment, while whether an event is still to
 * come is judged anew on each request. Reminders are shared by the routes in one in-memory set,
 * keyed by account and event, and are gone after a restart.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal, signedIn, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

const DAY = 86_400_000;
const EVENTS = 25;

const kinds = [
  {
    sentiment: 'bullish',
    en: ['network upgrade', 'The network becomes faster. Fees should fall by half.'],
    id: ['pembaruan jaringan', 'Jaringan jadi lebih cepat. Biayanya diperkirakan turun separuh.'],
  },
  {
    sentiment: 'bearish',
    en: ['token unlock', 'Early investors may sell from this day on. That is 4 % of all tokens.'],
    id: ['pembukaan token', 'Investor awal boleh menjual mulai hari ini. Jumlahnya 4 % dari semua token.'],
  },
  {
    sentiment: 'neutral',
    en: ['community vote', 'Holders decide on the next steps. The vote takes a week.'],
    id: ['pemungutan suara komunitas', 'Pemilik token menentukan langkah berikutnya. Berlangsung seminggu.'],
  },
] as const;

/** The market's calendar, around the exchange's own day, and the reminders that customers set. */
export function marketEvents(server: FastifyInstance, exchange: Exchange) {
  // Read once, so the dates stay put while the clock moves on.
  const start = exchange.clock.now();
  const coins = exchange.coins.filter(({ code }) => code !== 'IDR');
  const events = Array.from({ length: EVENTS }, (_, place) => {
    const { sentiment, en, id } = kinds[place % kinds.length]!;
    // Steps of three spread the events over the coins, and the remainder wraps round when the list
    // is shorter.
    const coin = coins[(place * 3) % coins.length]!;
    // The dates lie 2.3 days apart and begin in the past: place 0 is 4.6 days before the start,
    // place 2 falls on it, and place 24 is 50.6 days after it. Related tokens vary from none to
    // four, so place 3 gets all four and place 4 gets none. The neutral events, at places 2, 5, 8
    // and so on, have no call to action.
    return {
      id: place + 1,
      name: { en: `${coin.name}: ${en[0]}`, id: `${coin.name}: ${id[0]}` },
      description: { en: en[1], id: id[1] },
      sentiment,
      start_date: new Date(start + (place - 2) * 2.3 * DAY).toISOString(),
      related_tokens: place % 5 === 4 ? [] : [coin.code, 'BTC', 'OLD', 'ETH'].slice(0, 1 + (place % 4)),
      call_to_actions: place % 3 === 2 ? [] : [coin.code],
    };
  });
  const reminders = new Set<string>();

  const eventOf = (request: FastifyRequest) => {
    const { id } = request.query as { id?: string };
    // The query gives text, so the number is compared as text; a missing id matches nothing and is
    // refused.
    const event = events.find((event) => String(event.id) === id);
    if (!event) throw new Refusal(404, 'err_not_found', { en: 'There is no such event.', id: 'Event ini tidak ada.' });
    return event;
  };
  // Needs a signed-in customer and an existing event, and refuses before a reminder is touched if
  // either is lacking.
  const keyOf = (request: FastifyRequest) => `${signedIn(exchange, request).account.id} ${eventOf(request).id}`;
  const isToCome = ({ start_date }: (typeof events)[number]) => Date.parse(start_date) > exchange.clock.now();

  server.get('/v3/marketing/crypto-event/list', async (request) => {
    const { limit = '10', page = '1' } = request.query as Record<string, string | undefined>;
    // Pages count from 1: page 3 with a limit of 10 starts at 20 and holds the last five events.
    const first = (Number(page) - 1) * Number(limit);
    return v3({ crypto_events: events.slice(first, first + Number(limit)) });
  });
  server.get('/v3/marketing/crypto-event/guest', async (request) => {
    const event = eventOf(request);
    return v3({ crypto_event: event, reminder: { active: false, visible: isToCome(event) } });
  });
  server.get('/v3/marketing/crypto-event', async (request) => {
    const event = eventOf(request);
    return v3({ crypto_event: event, reminder: { active: reminders.has(keyOf(request)), visible: isToCome(event) } });
  });
  server.post('/v3/marketing/crypto-event/reminder', async (request) => {
    // A set ignores a second add, so repeating the request changes nothing. Deleting a reminder
    // that isn't there is just as harmless.
    reminders.add(keyOf(request));
    return v3({});
  });
  server.delete('/v3/marketing/crypto-event/reminder', async (request) => {
    reminders.delete(keyOf(request));
    return v3({});
  });
}
