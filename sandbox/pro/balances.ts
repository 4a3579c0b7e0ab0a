/*
 * Reports what a customer holds in the professional area, its value over time, and the networks
 * and assets for moving it. The sums come from two ledger pools, pro for what is free and proHeld
 * for what stands in orders. Both the account information and the withdrawal list are built on
 * assetsOf, so they agree on what is available.
 */
import type { FastifyInstance } from 'fastify';
import type { Account, Exchange } from '../exchange.ts';
import { type Interval, intervals } from '../retail/prices.ts';
import { toRupiahText, toText } from '../rules/amounts.ts';
import { networks } from '../rules/networks.ts';
import { valuesOf } from '../rules/pastValues.ts';
import { proCustomer } from './signed.ts';

/** What a customer holds in the professional area, by asset. */
export function assetsOf(exchange: Exchange, { id }: Account) {
  // An asset may stand in one pool only, for instance when all of it is in orders, so the codes of
  // both are joined and the missing side counts as zero. With 3 free and 2 held, the balance is 5,
  // available 3 and order 2.
  const [free, held] = [exchange.ledger.balances(id, ['pro']), exchange.ledger.balances(id, ['proHeld'])];
  const assets = [...new Set([...free.keys(), ...held.keys()])].map((code) => {
    const [available, order] = [free.get(code) ?? 0n, held.get(code) ?? 0n];
    const text = (units: bigint) => toText(units, exchange.coin(code).decimals);
    // The total is valued from the summed units, not from two rounded texts, so it needn't equal
    // what adding the displayed parts would give.
    const worth = (units: bigint) => toRupiahText(exchange.worth(code, units));
    return [
      code,
      {
        balance: text(available + order),
        available: text(available),
        order: text(order),
        notional: { available: worth(available), total: worth(available + order) },
      },
    ];
  });
  return Object.fromEntries(assets);
}

/** The wallet of the professional area, and the ways in and out of it. */
export function proBalances(server: FastifyInstance, exchange: Exchange) {
  const answer = (data: object) => ({ data, timestamp: exchange.clock.now() });

  server.post('/v1/private/get-account-information', async (request) =>
    answer({ assets: assetsOf(exchange, proCustomer(exchange, request)) }),
  );

  server.post('/v1/fe-api/get-account-value-chart', async (request) => {
    const { id } = proCustomer(exchange, request);
    const { interval = 'week' } = (request.body as { params: { interval?: Interval } }).params;
    // Both pools are counted, so placing an order, which only moves money between them, doesn't
    // show as a loss in the chart. Times arrive in milliseconds and leave as whole seconds.
    const values = valuesOf(exchange, id, ['pro', 'proHeld'], intervals[interval]);
    return answer({
      items: values.map(([time, account_value]) => ({ account_value, created_at: Math.floor(time / 1000) })),
    });
  });

  /** How an asset comes in and goes out. */
  server.get('/v1/public/get-network-reference', async (request) => {
    const coin = exchange.coin((request.query as { asset?: string }).asset);
    // The fee belongs to the coin, not the network, so each of its networks is listed with the
    // same one.
    const fee = toText(exchange.sends.feeOf(coin), coin.decimals);
    return answer({ networks: coin.networks.map(({ name }) => ({ name: networks[name].blockchain, fee })) });
  });
  server.post('/v1/fe-api/withdrawal-assets-list', async (request) => {
    const assets = assetsOf(exchange, proCustomer(exchange, request));
    // Coins that are still upcoming are left out. All others are listed even if the customer has
    // none, with "0" for amount and value, and money held in orders isn't counted as it can't be
    // withdrawn.
    const listed = exchange.coins.filter((coin) => !exchange.isUpcoming(coin));
    return answer(
      listed.map(({ code, name }) => ({
        asset: code,
        name,
        status: 'AVAILABLE',
        available: assets[code]?.available ?? '0',
        notional: { value: assets[code]?.notional.available ?? '0' },
      })),
    );
  });
}
