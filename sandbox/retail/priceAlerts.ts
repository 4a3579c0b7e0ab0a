/*
 * Keeps price alerts in memory and sends a push notice when the market reaches a customer's
 * target. A POST stores the alert, then waitForPrice registers its target with the market and
 * keeps the returned stop function on the alert. Removal goes through remove, which calls that
 * function before it drops the alert, so a wait doesn't outlive its alert. Reads and deletes go
 * through own, which narrows the shared array to the account of the request.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, Refusal, signedIn, v2 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText, toUnits } from '../rules/amounts.ts';

/** How many alerts a customer can have for one coin. */
const LIMIT = 5;

type Terms = {
  amountIdr: string;
  currency: string;
  frequency: 'once' | 'all';
  type: 'greater_than' | 'less_than';
};
/**
 * stopWaiting belongs to the current wait and is replaced each time the alert starts another one.
 */
type Alert = { id: string; account: Account; terms: Terms; stopWaiting: () => void };

/** Customers are told when a price is where they want it. */
export function priceAlerts(server: FastifyInstance, exchange: Exchange) {
  let alerts: Alert[] = [];

  const remove = (alert: Alert) => {
    alert.stopWaiting();
    alerts = alerts.filter((other) => other !== alert);
  };
  // Without a currency this gives all alerts of the customer. Codes are compared as they are, and
  // alerts store them in lower case.
  const own = (request: FastifyRequest, currency?: unknown) => {
    const { account } = signedIn(exchange, request);
    return alerts.filter((alert) => alert.account === account && (!currency || alert.terms.currency === currency));
  };

  const notify = ({ account, terms }: Alert) => {
    const code = terms.currency.toUpperCase();
    const price = `Rp ${Number(terms.amountIdr).toLocaleString('id-ID', { maximumFractionDigits: 8 })}`;
    const text =
      account.preference_language === 'id' ? `${code} sudah mencapai ${price}.` : `${code} has reached ${price}.`;
    exchange.send({ to: account.email, channel: 'push', text });
  };

  // A repeating alert swings between two waits. With greater_than and a target of 1000, it
  // notifies at 1000, then waits for a fall to 990, and only then waits for 1000 again. With
  // less_than the way back is a rise to 1010.
  const waitForPrice = (alert: Alert) => {
    const { amountIdr, currency, frequency, type } = alert.terms;
    const target = Number(amountIdr);
    const isRise = type === 'greater_than';
    const when = (direction: 'rise' | 'fall', price: number, action: () => void) => {
      alert.stopWaiting = exchange.market.whenReached(currency.toUpperCase(), direction, price, action);
    };
    when(isRise ? 'rise' : 'fall', target, () => {
      notify(alert);
      if (frequency === 'once') return remove(alert);
      // The next notice waits until the price has clearly gone back, or a price that trembles there would send hundreds.
      when(isRise ? 'fall' : 'rise', target * (isRise ? 0.99 : 1.01), () => waitForPrice(alert));
    });
  };

  server.get('/v2/util/price-alert/terms', async () =>
    v2({ limit: LIMIT, currencies: exchange.coins.map(({ code }) => code).filter((code) => code !== 'IDR') }),
  );

  server.get('/v2/util/price-alert', async (request) => {
    const { currency } = request.query as { currency?: string };
    return v2({ price_alert: own(request, currency).map(({ id, terms }) => ({ id, ...terms })) });
  });

  server.post('/v2/util/price-alert/', async (request) => {
    const { amountIdr, frequency, type, ...asked } = payload(request) as Terms;
    const currency = exchange.coin(asked.currency).code.toLowerCase();
    if (own(request, currency).length >= LIMIT) {
      throw new Refusal(400, 'err_price_alert_limit', {
        en: `You can have ${LIMIT} alerts for each coin.`,
        id: `Kamu bisa pasang ${LIMIT} alert untuk tiap koin.`,
      });
    }
    const terms = { amountIdr: toText(toUnits(amountIdr, 8), 8), currency, frequency, type };
    // The empty stopWaiting is a placeholder until waitForPrice sets the real one.
    const alert = { id: randomUUID(), account: signedIn(exchange, request).account, terms, stopWaiting: () => {} };
    alerts.push(alert);
    waitForPrice(alert);
    return v2({ id: alert.id });
  });

  server.delete('/v2/util/price-alert/:id', async (request) => {
    const { id } = request.params as { id: string };
    // An id that is unknown or belongs to another customer matches nothing, and the answer is the
    // same empty one.
    own(request)
      .filter((alert) => alert.id === id)
      .forEach(remove);
    return v2({});
  });
  server.delete('/v2/util/price-alert', async (request) => {
    own(request, payload(request).currency).forEach(remove);
    return v2({});
  });
}
