/*
 * Drives the order form for BTC-IDR against the sandbox exchange, with the live feeds and a
 * counter of open orders mounted beside it. Setup fixes the language, balances and BTC price
 * before it signs in. The single test is one continuous story, in which each step starts from the
 * money and orders that the one before has left, so steps can't be reordered without working out
 * the figures again.
 */
import { NavigationContainer } from '@react-navigation/native';
import { cleanup, configure, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ProFeeds } from 'modules/pro/core/live/public';
import ProPopupServiceComponent from 'modules/pro/core/popup/ProPopupServiceComponent';
import { useProStore } from 'modules/pro/core/public';
import { OrderForm } from 'modules/pro/trade/orderForm/OrderForm';
import { useOpenOrders, useOpenOrdersFeed } from 'modules/pro/trade/orders/useOpenOrders';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { queryClient } from 'packages/network/query/queryClient';
import { Text } from 'react-native';
import { signIn } from '../tools/jest/signIn';
import { UtilityComponents } from './root/UtilityComponents';
import { startUp } from './startup/startUp';

configure({ asyncUtilTimeout: 15_000 });

const email = 'sari@dovra.test';
const control = (name: string, body: object) => axios.post(`${process.env.SANDBOX_URL}/sandbox/${name}`, body);
/**
 * Counts the place-order requests in the whole log, refused ones included, so the expected 1, 2
 * and 3 are running totals.
 */
const ordersSent = async () => {
  const { data } = await axios.get(`${process.env.SANDBOX_URL}/sandbox/log`);
  return data.filter(({ url }: { url: string }) => url.includes('place-order')).length;
};

function OpenOrders() {
  useOpenOrdersFeed();
  // Until the list has loaded this reads "undefined open", so "0 open" proves that an empty list
  // has arrived.
  return <Text>{`${useOpenOrders().data?.length} open`}</Text>;
}

const nothing = () => {};
const show = () =>
  render(
    <ThemeProvider>
      <NavigationContainer>
        <UtilityComponents>
          <ProFeeds />
          <OrderForm symbol="BTC-IDR" wish={{ side: 'buy' }} onTypeChanged={nothing} />
          <OpenOrders />
          <ProPopupServiceComponent />
        </UtilityComponents>
      </NavigationContainer>
    </ThemeProvider>,
  );

const field = (id: string) => screen.getByTestId(`et-trade-${id}`) as HTMLInputElement;
/**
 * Values follow the form's notation, with a comma before the decimals; the form itself puts dots
 * between thousands.
 */
const type = (id: string, value: string) => fireEvent.change(field(id), { target: { value } });
const press = (id: string) => fireEvent.click(screen.getByTestId(id));

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  startUp();
  await control('sari', {});
  await control('accounts', { email, preference_language: 'en' });
  await control('pro-money', { email, balances: { IDR: '100000000', BTC: '0.5' } });
  await control('prices', { BTC: 1_000_000_000 });
  await signIn(email);
});

afterEach(cleanup);

test('one press is one order, whatever becomes of the answer, and a refusal leaves the form as it was', async () => {
  show();
  await screen.findByText('0 open');
  await screen.findByText('Rp 100.000.000');
  type('price', '900000000');
  // A quarter of 100,000,000 is 25,000,000, which at 900,000,000 buys 0.027777777…, cut to
  // 0.02777777. The total is then worked out from the cut amount: 24,999,993.
  press('btn-amount-25');
  expect([field('amount').value, field('total').value]).toEqual(['0,02777777', '24.999.993']);

  press('btn-place-order');
  // Nothing is awaited between the two presses, so the second falls while the first order is under
  // way.
  press('btn-place-order');
  await screen.findByText('Order placed');
  await screen.findByText('1 open');
  // 100,000,000 - 24,999,993. The price is below the market's 1,000,000,000, so the order stays
  // open and its money stays tied up.
  await screen.findByText('Rp 75.000.007');
  expect([field('price').value, field('amount').value, field('total').value]).toEqual(['900.000.000', '', '']);
  expect(await ordersSent()).toBe(1);

  // The order is booked though its answer is lost, and the form must clear as after a success. At
  // the kept price, 1,000,000 buys 0.00111111, worth 999,999.
  await control('plan', { url: 'place-order', email, loseAnswer: true });
  type('total', '1000000');
  press('btn-place-order');
  await screen.findByText('2 open');
  await waitFor(() => expect(field('total').value).toBe(''));
  expect(await ordersSent()).toBe(2);

  // The exchange refuses with status 200: a post-only order that would be filled at once.
  type('price', '1100000000');
  type('amount', '0,001');
  press('rb-postonly');
  press('btn-place-order');
  await screen.findByText('A post-only order would be filled at once.');
  expect([field('amount').value, field('total').value]).toEqual(['0,001', '1.100.000']);

  // What can't be paid is never sent.
  type('total', '99000000');
  // Two open orders leave 74,000,008, so 99,000,000 is stopped in the form. The count of 3
  // includes the refused post-only order.
  press('btn-place-order');
  await screen.findByText('Your balance is too low.');
  expect(await ordersSent()).toBe(3);
  // What the two open orders tie up: 24,999,993 + 999,999.
  expect(useProStore.getState().assets.assets?.get('IDR')?.order.toFixed()).toBe('25999992');
  // An answer that finds the test gone would break the whole run.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
});
