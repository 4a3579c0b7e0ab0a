import type { FastifyInstance } from 'fastify';
import { toRupiahText, toText } from '../amounts.ts';
import { TRADE_LIMITS } from '../deals.ts';
import type { Exchange } from '../exchange.ts';
import { decimalsOf } from '../market.ts';
import { networks } from '../networks.ts';
import { futuresCustomer, proCustomer } from './signed.ts';

/** What customers hold in the professional area, and the rules of its pairs. */
export function proBalances(server: FastifyInstance, exchange: Exchange) {
  const answer = (data: object) => ({ data, timestamp: exchange.clock.now() });

  server.post('/v1/private/get-account-information', async (request) => {
    const balances = exchange.ledger.balances(proCustomer(exchange, request).id, ['pro']);
    const assets = [...balances].map(([code, units]) => {
      const balance = toText(units, exchange.coin(code).decimals);
      const value = toRupiahText(exchange.worth(code, units));
      return [code, { balance, available: balance, order: '0', notional: { available: value, total: value } }];
    });
    return answer({ assets: Object.fromEntries(assets) });
  });

  /** How an asset comes in and goes out. */
  server.get('/v1/public/get-network-reference', async (request) => {
    const coin = exchange.coin((request.query as { asset?: string }).asset);
    return answer({ networks: coin.networks.map(({ name }) => ({ name: networks[name].blockchain })) });
  });
  server.post('/v1/fe-api/withdrawal-assets-list', async (request) => {
    proCustomer(exchange, request);
    return answer(exchange.coins.filter((coin) => !exchange.isUpcoming(coin)).map(({ code }) => ({ asset: code })));
  });

  server.get('/v1/public/get-symbols-reference', async () => {
    const coins = exchange.coins.filter((coin) => coin.code !== 'IDR' && !exchange.isUpcoming(coin));
    const symbols = coins.map(({ code, decimals, basePrice, listedAt }) => ({
      symbol: `${code}-IDR`,
      base_asset: code,
      quote_asset: 'IDR',
      min_price: toText(1n, decimalsOf(basePrice)),
      max_price: String(Math.round(basePrice * 100)),
      min_size: toText(1n, decimals),
      max_size: '1000000000',
      min_value: String(TRADE_LIMITS.min),
      max_value: String(TRADE_LIMITS.max),
      price_tick_size: toText(1n, decimalsOf(basePrice)),
      quantity_tick_size: toText(1n, decimals),
      price_decimals: decimalsOf(basePrice),
      size_decimals: decimals,
      last_updated_at: Date.parse(listedAt),
    }));
    return answer({ symbols });
  });
}

/** What customers have put up for their positions. Nobody has any yet, so all of it is free. */
export function futuresBalances(server: FastifyInstance, exchange: Exchange) {
  server.post('/v1/private/get-margins', async (request) => {
    const balances = exchange.ledger.balances(futuresCustomer(exchange, request).id, ['futures']);
    const margins = [...balances].map(([asset, units]) => {
      const balance = toText(units, exchange.coin(asset).decimals);
      return {
        asset,
        wallet_balance: balance,
        margin_balance: balance,
        available_margin: balance,
        withdrawable_margin: balance,
        order_margin: '0',
        maintenance_margin: '0',
        unrealized_pnl: '0',
        margin_ratio: '0',
      };
    });
    return { data: { margins }, timestamp: exchange.clock.now() };
  });
}
