/*
 * Runs the cancel hooks against a sandbox exchange, through a small component that shows the
 * listed orders, the counted ones and the free rupiah as one line of text. Each test starts signed
 * in with 1000000 rupiah, places its orders over HTTP before rendering, then acts and waits for
 * that line to change. As the three figures stand in one text, a test passes only when all of them
 * agree at the same time.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react';
import axios from 'axios';
import { useFollowMoney, useQueryBalanceWallet } from 'modules/coins/public';
import { KYCContext, unknownKYC, useAuthBoundStore } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { SnackbarService, SnackbarServiceComponent } from 'packages/tessel-ui';
import { Text } from 'react-native';
import { signIn } from '../../../../tools/jest/signIn';
import { useMutateCancelAllOpenOrder, useMutateCancelSingleOpenOrder } from './cancel';
import { useQueryLimitOrderHistorySummary, useQueryOpenOrderList } from './queries';

const email = 'orders@dovra.test';
const exchange = process.env.SANDBOX_URL;
const kyc = { status: 'approved', reason: '', data: null };
const plan = (fields: object) => axios.post(`${exchange}/sandbox/plan`, { email, ...fields });

/**
 * A second argument replaces the whole default order, so it must bring both base and target_price.
 * The token is read from the store at each call, so signing in has to come first.
 */
const placeOrder = (amount: string, order = { base: 'BTC', target_price: '1000000' }) =>
  axios.post(
    `${exchange}/retail/v3/limit-order/create`,
    { payload: { side: 'buy', quote: 'IDR', amount, amount_currency: 'IDR', ...order } },
    { headers: { authorization: `Bearer ${useAuthBoundStore.getState().jwt.jwt}` } },
  );

function Orders() {
  const { data: orders } = useQueryOpenOrderList();
  // Asks for BTC alone, so an ATOM order is listed but not counted.
  const { data: summary } = useQueryLimitOrderHistorySummary('BTC');
  const { data: rupiah } = useQueryBalanceWallet({ currencyGroup: 'IDR' });
  const one = useMutateCancelSingleOpenOrder(orders?.[0]?.order_id ?? '');
  const all = useMutateCancelAllOpenOrder({ currency: 'BTC' });
  useFollowMoney();
  return (
    <>
      <Text>{`${orders?.length} listed, ${summary?.open_order_buy_count} counted, Rp ${rupiah?.amount} free`}</Text>
      <Text onPress={() => void one.cancel(orders![0]!)}>Cancel the newest</Text>
      <Text onPress={() => void all.cancel({ currency: 'BTC' })}>Cancel all</Text>
    </>
  );
}

/**
 * A new client for each rendering keeps one test's cached orders out of the next.
 */
const show = () =>
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <KYCContext value={{ ...unknownKYC, ...kyc }}>
        <Orders />
        <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
      </KYCContext>
    </QueryClientProvider>,
  );

beforeAll(ConfigInit);
beforeEach(() => signIn(email, { kyc, balances: { IDR: '1000000' } }));

test('a canceled order is gone everywhere and its money free, also when the answer is lost', async () => {
  // Placed one after another, so that the 50000 order is the newest. Together they hold 650000 of
  // the 1000000, which leaves 350000.
  for (const amount of ['100000', '200000', '300000', '50000']) await placeOrder(amount);
  show();
  await screen.findByText('4 listed, 4 counted, Rp 350000 free');

  // Pressed twice, one order goes.
  fireEvent.click(screen.getByText('Cancel the newest'));
  fireEvent.click(screen.getByText('Cancel the newest'));
  await screen.findByText('3 listed, 3 counted, Rp 400000 free');
  await screen.findByText('Your order to buy BTC is canceled');

  // Must be planned before the press. The 300000 order still goes, so 400000 free becomes 700000.
  await plan({ url: '/v3/limit-order/cancel/', loseAnswer: true });
  fireEvent.click(screen.getByText('Cancel the newest'));
  await screen.findByText('2 listed, 2 counted, Rp 700000 free');
  // Nobody has said that it wasn't filled.
  await screen.findByText(/canceled, or filled just before/);

  fireEvent.click(screen.getByText('Cancel all'));
  await screen.findByText('0 listed, 0 counted, Rp 1000000 free');
});

test('an order that is filled in view leaves the list when the balance moves', async () => {
  await placeOrder('100000', { base: 'ATOM', target_price: '1000' });
  show();
  await screen.findByText('1 listed, 0 counted, Rp 900000 free');
  await axios.post(`${exchange}/sandbox/prices`, { ATOM: 900 });
  // The 100000 was held from the moment the order was placed, so the fill leaves the free rupiah
  // as they were.
  await screen.findByText('0 listed, 0 counted, Rp 900000 free');
});
