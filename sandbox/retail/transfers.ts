/*
 * Lists the coins a customer can move out of the retail wallet and carries out transfers between
 * that wallet and the Pro and futures ones. The list needs only a session, the transfers need
 * verified. All three transfer routes are the same handler with a different pair of wallets.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, signedIn, v3, verified } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import { type OwnWallet, stateOf, transfer } from '../rules/transfers.ts';
import { pictureOf } from './catalogue.ts';

/** Between the retail wallet and those of Pro. "Withdraw" and "deposit" are seen from the retail wallet. */
export function transfers(server: FastifyInstance, exchange: Exchange) {
  server.get('/v3/wallet/pro/withdraw/assets', async (request) => {
    const balances = exchange.ledger.balances(signedIn(exchange, request).account.id, ['spot']);
    // Upcoming coins are left out; the others are listed even when the customer holds none, with a
    // balance of zero.
    const coins = exchange.coins.filter((coin) => !exchange.isUpcoming(coin));
    return v3(
      coins.map(({ id, code, name, color, decimals }) => ({
        id,
        short_name: code,
        name,
        color,
        logo: pictureOf(request, `coins/${code}`),
        is_enable_transfer: stateOf(exchange, code).isRetailOpen,
        spot_balance: toText(balances.get(code) ?? 0n, decimals),
        exchange_rate: String(exchange.market.price(code)),
      })),
    );
  });

  // Called once per route while the server is set up, it returns the handler with its direction
  // fixed. The direction thus comes from the path and not from the request body.
  const move = (from: OwnWallet, to: OwnWallet) => async (request: FastifyRequest) => {
    const account = verified(exchange, request);
    const { amount, currency } = payload(request) as { amount: string; currency: string };
    return v3({ transaction_id: transfer(exchange, account, [from, to], currency, amount).id });
  };
  server.post('/v3/wallet/pro/withdraw', move('spot', 'pro'));
  server.post('/v3/wallet/perps/withdraw', move('spot', 'futures'));
  server.post('/v3/wallet/perps/deposit', move('futures', 'spot'));
}
