/*
 * Runs the hooks for placing, listing and canceling orders together against a sandbox exchange,
 * through one small component. Each test begins signed in, with money and an empty list of orders,
 * and presses texts as a customer would. What the popups say is gathered in `said`, while
 * snackbars are drawn on the screen and found there.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ProPopupService, useProStore } from 'modules/pro/core/public';
import { KYCContext, unknownKYC } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { networkInit } from 'packages/network/networkInit';
import { instance } from 'packages/network/outsideClient';
import { SnackbarService, SnackbarServiceComponent } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { Text } from 'react-native';
import { signIn } from '../../../../../tools/jest/signIn';
import { emptyOrder, readOrder, takePrice, typeAmount } from '../orderForm/entry';
import { usePlaceOrder } from '../orderForm/placing';
import { useMutateCancelOrder } from './cancel';
import { useOpenOrders } from './useOpenOrders';

const exchange = process.env.SANDBOX_URL;
const email = 'pro-orders@dovra.test';
/**
 * Tells the sandbox how to answer a coming request. `fields` is spread last, so a test may
 * override the status of 200.
 */
const plan = (fields: object) => axios.post(`${exchange}/sandbox/plan`, { email, status: 200, ...fields });

const rules = { priceTickSize: bn(1), quantityTickSize: bn('0.0001'), quoteDecimals: 0 };
/**
 * Buys 0.01 at 100,000,000, which comes to 1,000,000 and is well within the balance given below.
 */
const bid = typeAmount(takePrice(emptyOrder(), 100_000_000, rules), '0,01', rules);

function Orders() {
  const { data, isError } = useOpenOrders();
  const { place } = usePlaceOrder({ symbol: 'BTC-IDR', onMoved: () => {} });
  // The hook has to be called on every draw, even before there is an order, so it gets an empty
  // one until then.
  const { cancel } = useMutateCancelOrder(data?.[0] ?? { order_id: '', symbol: '' });
  return (
    <>
      <Text>{isError ? 'Nobody knows' : `${data?.length} open`}</Text>
      <Text onPress={() => void place(readOrder(bid, rules), bid)}>Buy</Text>
      <Text onPress={() => void cancel(data![0]!)}>Cancel</Text>
    </>
  );
}

const press = (name: string) => fireEvent.click(screen.getByText(name));

const said: (string | undefined)[] = [];

beforeAll(() => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
});
beforeEach(async () => {
  // Emptied in place, as the array is shared by all tests here.
  said.length = 0;
  ProPopupService.setProPopup({ show: ({ text }) => said.push(text), closePopup: () => {}, closeComponent: () => {} });
  await signIn(email, { kyc: { status: 'approved' } });
  await axios.post(`${exchange}/sandbox/pro-money`, { email, balances: { IDR: '100000000' } });
  // Has to be planned before the render, which asks for the orders at once. `null` in place of a
  // list is expected to count as no orders.
  await plan({ url: 'get-open-orders', body: { data: { orders: null } } });
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <KYCContext value={{ ...unknownKYC, status: 'approved', data: null }}>
        <Orders />
        <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
      </KYCContext>
    </QueryClientProvider>,
  );
  // Waits for the first answer, so that a press doesn't come before login and list are ready.
  await screen.findByText('0 open');
  expect(useProStore.getState().auth.isLoggedInPro).toBe(true);
});

test('an order that could not be canceled is still open', async () => {
  press('Buy');
  await screen.findByText('1 open');
  await plan({ url: 'cancel-order', body: { data: {}, message: 'REJECTED', reason: 'Already filled.' } });
  press('Cancel');
  await screen.findByText('Already filled.');
  screen.getByText('1 open');
  // The refusal came as a snackbar; the popup is still the one from placing, and no success was
  // claimed for the cancel.
  expect(said).toEqual(['Order placed']);
});

test('an order whose answer was lost, and which the market has refused, is not placed', async () => {
  type Orders = { data: { orders?: { status: string }[] } };
  // Rewrites answers on their way in: the list of open orders is emptied, and orders in other
  // answers become rejected. It stays on the shared `instance`, so tests that need unchanged
  // answers belong above this one.
  instance.interceptors.response.use((answer) => {
    const { data } = answer.data as Orders;
    if (answer.config.url?.includes('open-orders')) data.orders = [];
    for (const order of data.orders ?? []) order.status = 'REJECTED';
    return answer;
  });
  // `undefined` replaces the default of 200, and JSON leaves such a field out, so no status is
  // sent.
  await plan({ url: 'place-order', status: undefined, loseAnswer: true });
  press('Buy');
  await waitFor(() => expect(said).toEqual(['Order Rejected']));
});
