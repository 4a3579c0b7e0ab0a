import type { FastifyInstance } from 'fastify';
import { signedIn, v2, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** The currencies that customers can hold, and how much each customer holds. */
export function wallet(server: FastifyInstance, exchange: Exchange) {
  server.get('/v2/wallet/supportedCurrencies', async () => v2(currencies));

  server.get('/v3/wallet/balances', async (request) => {
    const { balances } = signedIn(exchange, request).account;
    const { hide_zero_balances } = request.query as { hide_zero_balances?: string };
    return v3({
      wallet_balances: currencies
        .map(({ currencyGroup, decimal_point }) => ({
          currency: currencyGroup,
          amount: inSmallestUnits(balances[currencyGroup] ?? '0', decimal_point),
          decimal_point,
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
  decimal_point = 8,
  currencySymbol = currencyGroup,
) => ({ currency_id, currencyGroup, name, color, decimal_point, currencySymbol, logo: '', is_upcoming: false });

const currencies = [
  currency(1, 'IDR', 'Rupiah', '#27379E', 0, 'Rp'),
  currency(2, 'BTC', 'Bitcoin', '#C2640F'),
  currency(3, 'ETH', 'Ethereum', '#5566B8'),
  currency(4, 'USDT', 'Tether', '#1F8A6B', 6),
  currency(5, 'DVQ', 'Dovra Token', '#3043BC'),
];
