/*
 * Lets a Pro customer move money between their own wallets: Pro, spot and futures. Both routes
 * first pass the signed body to proCustomer, which names the account and uses up the request id.
 * The list shows how each coin that isn't upcoming stands and how much of it there is, while the
 * transfer turns a destination into a pair of wallets and hands the amount on, still as text, to
 * transfer.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { type OwnWallet, stateOf, transfer } from '../rules/transfers.ts';
import { assetsOf } from './balances.ts';
import { proCustomer } from './signed.ts';

/**
 * From and to, in that order. PRO_FROM_PERPS is PERPS turned round, the one road here that doesn't
 * start in pro.
 */
const roads: Record<string, [OwnWallet, OwnWallet] | undefined> = {
  RETAIL: ['pro', 'spot'],
  PERPS: ['pro', 'futures'],
  PRO_FROM_PERPS: ['futures', 'pro'],
};

/** Out of the wallets of Pro into another one of the customer's own. */
export function proTransfers(server: FastifyInstance, exchange: Exchange) {
  const answer = (data: object) => ({ data, timestamp: exchange.clock.now() });

  server.post('/v1/fe-api/internal-transfer-assets-list', async (request) => {
    const assets = assetsOf(exchange, proCustomer(exchange, request));
    const coins = exchange.coins.filter((coin) => !exchange.isUpcoming(coin));
    return answer(
      coins.map(({ code }) => {
        // A coin without an entry in assets stays in the list, with '0' for both amounts.
        const { pro, futures } = stateOf(exchange, code);
        return {
          asset: code,
          status: pro,
          futures_status: futures,
          available: assets[code]?.available ?? '0',
          notional: { currency: 'IDR', value: assets[code]?.notional.available ?? '0' },
        };
      }),
    );
  });

  server.post('/v1/fe-api/internal-transfer', async (request: FastifyRequest) => {
    const account = proCustomer(exchange, request);
    type Asked = { params: { amount: string; asset: string; destination: string } };
    const { amount, asset, destination } = (request.body as Asked).params;
    const road = roads[destination];
    if (!road) throw new Refusal(400, 'err_unknown_wallet', { en: 'Choose a wallet.', id: 'Pilih dompetnya.' });
    return answer({ id: transfer(exchange, account, road, asset, amount).id });
  });
}
