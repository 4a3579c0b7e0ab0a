/*
 * Checks the balance hooks against a sandbox server. plan sets what the server answers, appOf
 * wraps a hook in a query cache and an identity, and total or a small component reads out the
 * result. Answers have to be planned before the hook is rendered, as that sends the request.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, renderHook, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { KYCContext, unknownKYC } from 'packages/auth';
import type { KYCStatus } from 'packages/auth/types';
import { ConfigInit } from 'packages/config';
import { memo, type ReactNode } from 'react';
import { Text } from 'react-native';
import { signIn } from '../../../../tools/jest/signIn';
import {
  useQueryBalanceBulkWallet,
  useQueryUserBalanceTotal,
  useQueryWalletBalanceList,
  useVisibleBalanceCurrencies,
  type WalletBalanceListItem,
} from './queries';

/**
 * Tied to one email, which has to be the one that signIn gets below.
 */
const plan = (url: string, body: object) =>
  axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, { url, email: 'owner@dovra.test', status: 200, body });
const answer = (wallet_balances: object, refresh_rate_seconds?: number) =>
  plan('/v3/wallet/balances', { data: { wallet_balances, refresh_rate_seconds } });

/** Who looks, and how far the app knows them. */
const appOf =
  (status: string, identity: Partial<KYCStatus> = { data: {}, isLoading: false }) =>
  ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <KYCContext value={{ ...unknownKYC, status, ...identity }}>{children}</KYCContext>
    </QueryClientProvider>
  );
/**
 * appOf reads this when it renders, not when it is called. A new client for each test keeps
 * earlier answers out, while renders within one test share it.
 */
let client: QueryClient;

const drawn: string[] = [];
/**
 * With memo the body runs again only for a different wallet object, so drawn records which rows
 * were really drawn anew.
 */
const Row = memo(({ wallet }: { wallet: WalletBalanceListItem }) => {
  const text = `${wallet.currencyGroup} ${wallet.summarizedBalance}`;
  drawn.push(text);
  return <Text>{text}</Text>;
});
/**
 * The first hook polls and its result is dropped; the list hook does not poll, and gets the new
 * figures because both use the same query.
 */
const Wallets = () => {
  useQueryBalanceBulkWallet({ enableRefetch: true });
  return useQueryWalletBalanceList().data?.map((wallet) => <Row key={wallet.currencyGroup} wallet={wallet} />);
};

beforeAll(ConfigInit);
beforeEach(() => {
  client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
});

/**
 * Folds the query state into one word or figure. It returns the result object and not its current
 * text, since waitFor has to read that again after each render.
 */
const total = (status: string, identity?: Partial<KYCStatus>) => {
  const { result } = renderHook(
    () => {
      const { data, isError, isLoading } = useQueryUserBalanceTotal();
      return isLoading ? 'loading' : isError ? 'failed' : data?.toFormat();
    },
    { wrapper: appOf(status, identity) },
  );
  return result;
};

// Stands outside the block below, whose beforeAll signs the customer in.
test('a guest owns nothing', () => {
  expect(total('', {}).current).toBe('0');
});

describe('a customer', () => {
  beforeAll(() => signIn('owner@dovra.test'));

  test('reads no zero before it is known who they are', async () => {
    expect(total('', {}).current).toBe('loading');
    expect(total('', { isLoading: false, isError: true }).current).toBe('failed');
    await answer([
      { currency: 'IDR', summarized_balance: '1000000.75' },
      { currency: 'BTC', summarized_balance: '0.5', exchange_rate: '1842350001' },
      { currency: 'ODD', summarized_balance: null, exchange_rate: 'soon' },
    ]);
    const result = total('approved');
    expect(result.current).toBe('loading');
    // 1000000.75 + 0.5 × 1842350001 is 922175001.25, rounded once at the end. ODD has no readable
    // balance and adds 0.
    await waitFor(() => expect(result.current).toBe('922.175.001'));
  });

  test('need not wait for their identity when it was approved on the last visit', async () => {
    await answer([{ currency: 'IDR', summarized_balance: '2500000' }]);
    // This identity replaces the default one of appOf, so wasApproved has to be enough without a
    // status of 'approved'.
    const result = total('', { wasApproved: true });
    await waitFor(() => expect(result.current).toBe('2.500.000'));
  });

  test('keeps what they have when their identity is no longer approved', async () => {
    const nobody = total('pending');
    // Without an approved identity the holdings are asked first, so there is a wait before the 0.
    expect(nobody.current).toBe('loading');
    await waitFor(() => expect(nobody.current).toBe('0'));

    // Drops the empty holdings of the first half, which could otherwise answer for the second.
    // With 2500000 now held, the balances are asked for although the identity is rejected.
    client.clear();
    await plan('/v2/wallet/values', { payload: [{ currencyGroup: 'IDR', amount: '2500000' }] });
    await answer([{ currency: 'IDR', summarized_balance: '2500000' }]);
    const result = total('rejected');
    await waitFor(() => expect(result.current).toBe('2.500.000'));
  });

  test('reads of a failure in place of an odd answer', async () => {
    // An object where a list is expected: the answer arrives with status 200 and still has to
    // count as failed.
    await answer({ BTC: '1' });
    const result = total('approved');
    await waitFor(() => expect(result.current).toBe('failed'));
  });

  test('does not count dust as held', async () => {
    // ONE is worth 0.5 × 2 = 1, and more than 1 is needed; MORE is worth 1.005. CRUMB is worth 36
    // rupiah, but its amount rounds to 0 at the decimals of a wallet. Rupiah counts at a rate of
    // 1.
    await answer([
      { currency: 'ONE', summarized_balance: '0.5', exchange_rate: '2' },
      { currency: 'MORE', summarized_balance: '0.5', exchange_rate: '2.01' },
      { currency: 'CRUMB', summarized_balance: '0.000000004', exchange_rate: '9000000000' },
      { currency: 'IDR', summarized_balance: '2' },
    ]);
    const { result } = renderHook(() => useVisibleBalanceCurrencies().data, { wrapper: appOf('approved') });
    await waitFor(() => expect(result.current).toEqual(['MORE', 'IDR']));
  });

  test('sees one poll serve all rows, and only those with new figures drawn again', async () => {
    const holding = (currency: string, summarized_balance: string) => ({ currency, summarized_balance });
    // Asks for the next poll after 0.1 seconds, which fetches the answer planned below. That one
    // asks for 30, so no third poll falls into the test.
    await answer([holding('BTC', '1'), holding('ETH', '1'), holding('GONE', '3')], 0.1);
    await answer([holding('BTC', '1'), holding('ETH', '2'), holding('GONE', '3')], 30);

    render(<Wallets />, { wrapper: appOf('approved') });
    await screen.findByText('ETH 2');
    // In the catalogue but not in the answer, so it reads 0.
    screen.getByText('DVQ 0');
    // Has left the exchange, and is still theirs.
    screen.getByText('GONE 3');
    // Keeps the rows that read 1 or 2. BTC is there once although two polls came in, because its
    // wallet object stayed the same; ETH was drawn for each of its figures.
    expect(drawn.filter((text) => / [12]$/.test(text)).sort()).toEqual(['BTC 1', 'ETH 1', 'ETH 2']);
  });
});
