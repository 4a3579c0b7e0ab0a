/*
 * Renders WalletBalanceText against a sandbox server: signIn prepares the account, show draws one
 * text for each currency, and the tests look for what those texts read.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react';
import axios from 'axios';
import { KYCContext, unknownKYC } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { signIn } from '../../../../tools/jest/signIn';
import { WalletBalanceText } from './WalletBalanceText';

beforeAll(ConfigInit);

const approved = { ...unknownKYC, data: {}, status: 'approved' };

/**
 * A new QueryClient for each call keeps balances of an earlier test out, and without retries a
 * failed request shows at once.
 */
const show = (...currencies: string[]) =>
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <KYCContext value={approved}>
        {currencies.map((currency) => (
          <WalletBalanceText key={currency} currencyGroup={currency} testID={currency} />
        ))}
      </KYCContext>
    </QueryClientProvider>,
  );

test('a balance is shown in whole units of its currency', async () => {
  // ETH has a ninth decimal, which is cut and not rounded up. USDT is not among the balances given
  // and reads 0.
  await signIn('balance@dovra.test', { balances: { IDR: '12750000', BTC: '0.5', ETH: '1234.123456789' } });
  show('IDR', 'BTC', 'ETH', 'USDT');

  await screen.findByText('Rp 12.750.000');
  screen.getByText('BTC 0,5');
  screen.getByText('ETH 1.234,12345678');
  screen.getByText('USDT 0');
});

test('a balance that cannot be loaded says so', async () => {
  const email = 'no-balance@dovra.test';
  await signIn(email);
  // Has to come before show, which sends the request.
  await axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, { url: '/v3/wallet/balances', email, status: 500 });
  show('BTC');
  await screen.findByText("We couldn't load your balance");
});
