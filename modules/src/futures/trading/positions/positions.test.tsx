/*
 * Runs closing and canceling through their real hooks against a sandbox exchange. A tiny screen
 * shows how many positions and orders there are and has texts to press. The tests plan an unusual
 * answer for a url, press, and wait for the counts, for the snackbar's text on the screen, and for
 * the popups, whose texts are collected in an array. Each test has a new customer, so nothing is
 * left over from the one before.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ProPopupService, useLoginPro, useOpenPerpsOrders, useOpenPerpsPositions } from 'modules/pro/core/public';
import { KYCContext, unknownKYC } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { networkInit } from 'packages/network/networkInit';
import { forgetCustomer } from 'packages/storage';
import { SnackbarService, SnackbarServiceComponent } from 'packages/tessel-ui';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { signIn } from '../../../../../tools/jest/signIn';
import { useMutatePerpsCancelAllOrders } from './canceling';
import { useClosePosition } from './closing';

const exchange = `${process.env.SANDBOX_URL}/sandbox`;
const BTC = 'BTCUSDT-PERP';
const ETH = 'ETHUSDT-PERP';
/**
 * Set anew before each test; the helpers below read it when they are called.
 */
let email = '';
/**
 * The fields come last, so they can replace the status. Even an undefined one does: it overwrites
 * the 200 and is then left out of the JSON.
 */
const plan = (fields: object) => axios.post(`${exchange}/plan`, { email, status: 200, ...fields });

function Futures() {
  const { ensureLogin } = useLoginPro();
  const positions = useOpenPerpsPositions();
  const orders = useOpenPerpsOrders();
  const { close } = useClosePosition(BTC);
  // BTC is in here twice, which must not lead to a second request for it.
  const { cancelAll } = useMutatePerpsCancelAllOrders([BTC, ETH, BTC]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => void ensureLogin(() => {}), []);
  const refresh = () => void Promise.all([positions.refetch?.(), orders.refetch?.()]);
  return (
    <>
      <Text>{`${positions.data?.length} held, ${orders.data?.length} open`}</Text>
      <Text onPress={refresh}>Look</Text>
      <Text onPress={() => void close()}>Close</Text>
      <Text onPress={() => void close('9000000')}>Offer</Text>
      <Text onPress={() => void cancelAll()}>Cancel</Text>
    </>
  );
}

/**
 * Without a price it is a market order, which makes a position. With one it is a limit order, and
 * at a price as low as 10 it stays open.
 */
const buy = (symbol: string, price?: string) =>
  axios.post(`${exchange}/futures-order`, {
    email,
    side: 'BUY',
    size: '0.01',
    symbol,
    type: price === undefined ? 'MARKET' : 'LIMIT',
    price,
  });
const press = (name: string) => fireEvent.click(screen.getByText(name));
/**
 * Emptied in place before each test, since the popup stub, set up once, keeps adding to this same
 * array.
 */
const said: (string | undefined)[] = [];

beforeAll(() => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  // Popups are only recorded, while the snackbar is really rendered, so its texts are looked for
  // on the screen.
  ProPopupService.setProPopup({ show: ({ text }) => said.push(text), closePopup: () => {}, closeComponent: () => {} });
});
beforeEach(async () => {
  said.length = 0;
  await forgetCustomer();
  email = `positions-${Date.now()}@dovra.test`;
  await signIn(email, { kyc: { status: 'approved' }, futuresKyc: { status: 'approved' } });
  // The futures wallet needs money before a test can buy.
  await axios.post(`${exchange}/pro-money`, { email, balances: { USDT: '2000' }, wallet: 'futures' });
  // How the exchange may say that there are none.
  await plan({ url: 'get-open-positions', body: { data: { positions: null } } });
  // Both plans have to be there before the render, whose first queries are to meet them.
  await plan({ url: 'get-open-orders', body: { data: { orders: null } } });
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <KYCContext value={{ ...unknownKYC, status: 'approved', data: null }}>
        <Futures />
        <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
      </KYCContext>
    </QueryClientProvider>,
  );
  // Shows that null was read as an empty list: otherwise there would be no length to write.
  await screen.findByText('0 held, 0 open');
});

// The second press comes while the first is still under way, and one popup in all is expected. The
// third finds no position, so it ends in a refusal in the snackbar and adds no popup.
test('a position whose closing got no answer is closed once, and one that is gone is not closed again', async () => {
  await buy(BTC);
  press('Look');
  await screen.findByText('1 held, 0 open');
  // The sandbox closes the position but its answer never arrives, so the hook has to look up what
  // happened.
  await plan({ url: 'close-position', status: undefined, loseAnswer: true });
  press('Close');
  press('Close');
  await waitFor(() => expect(said).toEqual(['Position closed']));
  await screen.findByText('0 held, 0 open');
  press('Close');
  await screen.findByText('Tidak ada posisi yang bisa ditutup.');
  expect(said).toHaveLength(1);
});

test('a position that nobody takes is not called closed', async () => {
  // The request itself succeeds, but the order in it was canceled with nothing filled. This has to
  // be treated as a refusal, not as a closed position.
  const nothing = { status: 'CANCELED', cum_size: '0', type: 'MARKET' };
  await plan({ url: 'close-position', body: { data: nothing, message: 'SUCCESS' } });
  press('Close');
  await screen.findByText(/no price on offer/);
  expect(said).toEqual([]);
});

test('an order that is to close a position is found after a lost answer, and leaves it open', async () => {
  await buy(BTC);
  press('Look');
  await screen.findByText('1 held, 0 open');
  await plan({ url: 'close-position', status: undefined, loseAnswer: true });
  // The price is far above the market, so the order waits. The lookup finds it among the open
  // orders, and waiting shows no popup.
  press('Offer');
  await screen.findByText('1 held, 1 open');
  expect(said).toEqual([]);
});

test('all orders are canceled by one request for each market, and nothing is called done that was refused', async () => {
  await Promise.all([buy(BTC, '10'), buy(ETH, '10')]);
  press('Look');
  await screen.findByText('0 held, 2 open');
  // Meets one of the two requests only. The other market's order is canceled, which leaves 1 open,
  // yet the press as a whole counts as refused.
  await plan({ url: 'cancel-all-orders', body: { data: {}, message: 'REJECTED', reason: 'Try again soon.' } });
  press('Cancel');
  await screen.findByText('Try again soon.');
  await screen.findByText('0 held, 1 open');
  expect(said).toEqual([]);
  // Goes to both markets again, though one has no orders any more, and now ends in a single popup
  // for the two.
  press('Cancel');
  await waitFor(() => expect(said).toEqual(['Orders canceled']));
  await screen.findByText('0 held, 0 open');
});
