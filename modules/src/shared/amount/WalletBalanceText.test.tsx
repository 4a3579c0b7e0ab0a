/*
 * Renders the balance text against a sandbox server, with real requests instead of mocks. Each
 * test first creates an account there, then logs in, and only then renders, because the requests
 * need the token and user that logIn puts into the auth store. Each test has its own account, so
 * that balances and planned failures don't mix.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react';
import axios from 'axios';
import { KYCContext } from 'packages/auth';
import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { ConfigInit } from 'packages/config';
import { WalletBalanceText } from './WalletBalanceText';

const sandbox = (path: string, body: object) => axios.post(`${process.env.SANDBOX_URL}${path}`, body);

beforeAll(ConfigInit);

const approved = {
  hasKYC: true,
  isLoading: false,
  refetch: () => undefined,
  status: 'approved',
  statusReason: '',
  getKYCStatus: () => 'approved',
};

/**
 * A new client for each render starts with an empty cache, and without retries a failed request
 * can show its error while findByText still waits.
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

const logIn = async (email: string) => {
  const answer = await sandbox('/retail/v3/user/login/email', { payload: { email, password: 'secret' } });
  // The store takes the bare token, so the scheme in front of it is cut off.
  useAuthBoundStore.getState().jwt.setJwt(answer.headers.authorization.replace('Bearer ', ''));
  useAuthBoundStore.getState().auth.setUser({ id: '1', user_id: '1', email, email_verified: true });
};

// ETH has nine decimals here and shows eight: the last 9 is dropped, not rounded up. USDT is
// missing from the balances and reads 0.
test('a balance is shown in whole units of its currency', async () => {
  const email = 'balance@dovra.test';
  const balances = { IDR: '12750000', BTC: '0.5', ETH: '1234.123456789' };
  await sandbox('/sandbox/accounts', { email, password: 'secret', balances });
  await logIn(email);
  show('IDR', 'BTC', 'ETH', 'USDT');

  await screen.findByText('Rp 12.750.000');
  screen.getByText('BTC 0,5');
  screen.getByText('ETH 1.234,12345678');
  screen.getByText('USDT 0');
});

test('a balance that cannot be loaded says so', async () => {
  const email = 'no-balance@dovra.test';
  await sandbox('/sandbox/accounts', { email, password: 'secret' });
  await logIn(email);
  // The failure must be planned before rendering, as the request goes out at once.
  await sandbox('/sandbox/plan', { url: '/v3/wallet/balances', email, status: 500 });
  show('BTC');
  await screen.findByText("We couldn't load your balance");
});
