import type { FastifyInstance } from 'fastify';
import { signedIn, v2, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** The currencies that customers can hold, and how much each customer holds. */
export function wallet(server: FastifyInstance, exchange: Exchange) {
  server.get('/v2/wallet/supportedCurrencies', async () => v2(currencies.map(({ rate, ...currency }) => currency)));

  server.get('/v3/wallet/balances', async (request) => {
    const { balances } = signedIn(exchange, request).account;
    const { hide_zero_balances } = request.query as { hide_zero_balances?: string };
    return v3({
      wallet_balances: currencies
        .map(({ currencyGroup, decimal_point, rate }) => ({
          currency: currencyGroup,
          amount: inSmallestUnits(balances[currencyGroup] ?? '0', decimal_point),
          decimal_point,
          summarized_balance: balances[currencyGroup] ?? '0',
          exchange_rate: rate,
        }))
        .filter(({ amount }) => hide_zero_balances !== 'true' || amount !== '0'),
    });
  });
}

/** "0.5" with 8 decimals is "50000000". */
function inSmallestUnits(amount: string, decimals: number): string {
  const [integer = '', fraction = ''] = amount.split('.');
  return BigInt(integer + fraction.slice(0, decimals).padEnd(decimals, '0')).toString();
}

const currency = (
  currency_id: number,
  currencyGroup: string,
  name: string,
  color: string,
  /** What one of it costs in rupiah. */
  rate: string,
  decimal_point = 8,
  currencySymbol = currencyGroup,
) => ({ currency_id, currencyGroup, name, color, rate, decimal_point, currencySymbol, logo: '', is_upcoming: false });

const currencies = [
  currency(1, 'IDR', 'Rupiah', '#27379E', '1', 0, 'Rp'),
  currency(2, 'BTC', 'Bitcoin', '#C2640F', '1842350000'),
  currency(3, 'ETH', 'Ethereum', '#5566B8', '62415000'),
  currency(4, 'USDT', 'Tether', '#1F8A6B', '16420', 6),
  currency(5, 'DVQ', 'Dovra Token', '#3043BC', '850'),
];
