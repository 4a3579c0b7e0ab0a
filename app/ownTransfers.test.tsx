/*
 * Runs transfers between a customer's three wallets through the real transfer screens, against the
 * sandbox exchange. openApp sets up the balances and returns helpers that open a transfer, steer
 * the exchange and count what was sent. The tests tap their way through the page and read its
 * texts, then use the exchange's log to prove how many requests went out.
 */
import { cleanup, configure, fireEvent, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useProStore } from 'modules/pro/core/public';
import TransferAssetSelectionScreen from 'modules/pro/wallet/transfer/TransferAssetSelectionScreen';
import TransferBalanceScreen from 'modules/pro/wallet/transfer/TransferBalanceScreen';
import TransferConfirmationScreen from 'modules/pro/wallet/transfer/TransferConfirmationScreen';
import { navigationService } from 'packages/navigation';
import { queryClient } from 'packages/network/query/queryClient';
import { Text } from 'react-native';
import { startUp } from './startup/startUp';
import { exchange, openAppAs } from './testApp';

configure({ asyncUtilTimeout: 15_000 });

const screens = {
  WalletScreen: () => <Text>Somebody’s wallet</Text>,
  TransferBalanceScreen,
  TransferAssetSelectionScreen,
  TransferConfirmationScreen,
};
type Wallet = 'RETAIL' | 'PRO' | 'PERPS';

/**
 * Pushed screens can leave earlier ones mounted below with the same test ids, so the last match is
 * taken as the one on top.
 */
const last = async (id: string) => (await screen.findAllByTestId(id)).at(-1)!;
const tap = async (id: string) => fireEvent.click(await last(id));
/**
 * Digits are tapped one after another, so '10' is pin_1 and then pin_0.
 */
const typeAmount = async (digits: string) => {
  for (const digit of digits) await tap(`pin_${digit}`);
};
/**
 * The element is looked up again on each try, so one that is replaced while the page loads isn't
 * held on to.
 */
const showsHeld = async (text: string) =>
  waitFor(async () => expect((await last('lbl-balance-tf')).textContent).toBe(text));

/** What a page has kept is shown at once, and read again behind it. */
const hasReadAll = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));

/** A customer with 100 dollars in each wallet. */
async function openApp() {
  const customer = await openAppAs({}, screens, {
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
    balances: { USDT: '100', BTC: '1' },
  });
  // The log-in to Pro brings the keys to futures as well.
  useProStore.getState().auth.setCredentials();
  const { email } = customer;
  const control = (name: string, body: object) => axios.post(`${exchange}/sandbox/${name}`, body);
  await control('pro-money', { email, balances: { USDT: '100' } });
  await control('pro-money', { email, balances: { USDT: '100' }, wallet: 'futures' });
  const open = (source: string, destination: string, symbol = 'usdt') =>
    navigationService.push('TransferBalanceScreen', { source, destination, symbol } as object);
  // Counts this customer's requests whose address ends in one of the three names; whatever else is
  // in the log doesn't add to the number.
  const sent = async () => {
    const { data } = await axios.get<{ url: string; email?: string }[]>(`${exchange}/sandbox/log`);
    return data.filter((each) => each.email === email && /(internal-transfer|withdraw|deposit)$/.test(each.url)).length;
  };
  return { ...customer, control, open, sent };
}

beforeAll(() => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  startUp();
});
afterEach(async () => {
  // An answer that finds the test gone would break the whole run.
  await hasReadAll();
  cleanup();
});

test('money moves on all six ways, and each press books it once', async () => {
  const { open, sent } = await openApp();
  // Source, destination, amount, and what the source holds before the move. From 100 in each
  // wallet, the first row leaves 90 in RETAIL and 110 in PRO, so the second row expects 110. After
  // all six, RETAIL holds 100 - 10 + 5 - 7 + 4 = 92.
  const ways: [Wallet, Wallet, string, string][] = [
    ['RETAIL', 'PRO', '10', 'USDT 100'],
    ['PRO', 'PERPS', '20', 'USDT 110'],
    ['PERPS', 'RETAIL', '5', 'USDT 120'],
    ['RETAIL', 'PERPS', '7', 'USDT 95'],
    ['PERPS', 'PRO', '3', 'USDT 122'],
    ['PRO', 'RETAIL', '4', 'USDT 93'],
  ];
  for (const [source, destination, amount, held] of ways) {
    await open(source, destination);
    await showsHeld(held);
    await typeAmount(amount);
    await tap('btn-transfer');
    // Pressed again before the success text is awaited; if this sent a second transfer, the count
    // after the loop would exceed six.
    await tap('btn-transfer');
    await screen.findByText(`USDT ${amount} transferred`);
    await tap('btn-ok');
    // The old message has to be gone before the next round opens its own transfer.
    await waitFor(() => expect(screen.queryByText(`USDT ${amount} transferred`)).toBeNull());
  }
  expect(await sent()).toBe(ways.length);
  await open('RETAIL', 'PRO');
  await showsHeld('USDT 92');
});

test('what can’t go is never sent, and a lost answer is looked up', async () => {
  const { open, sent, plan, control } = await openApp();
  // Futures hold dollars only, whatever an address names.
  await open('pro', 'perps', 'btc');
  await showsHeld('USDT 100');
  await typeAmount('101');
  await tap('btn-transfer');
  await screen.findByText("You don't have that much USDT in this wallet.");

  await control('transfers', { USDT: { futures: 'MAINTENANCE' } });
  await navigationService.back();
  await open('pro', 'perps');
  await showsHeld('USDT 100');
  // The page may first show data kept from before the maintenance, so the tap waits for the fresh
  // read.
  await hasReadAll();
  // 101 is also more than the wallet holds, yet maintenance is the reason that must be named.
  await typeAmount('101');
  await tap('btn-transfer');
  await screen.findByText('This transfer is under maintenance');
  await control('transfers', { USDT: {} });
  expect(await sent()).toBe(0);

  await navigationService.back();
  await open('pro', 'nowhere');
  await showsHeld('USDT 100');
  await typeAmount('40');
  await tap('btn-transfer');
  await screen.findByText('Choose both wallets first.');
  await tap('lbl-to');
  await tap('btn-wallet-retail');
  // Planned before the tap, since it shapes the answer to the request that the tap sends. That
  // answer is lost, yet the page reports success and the log holds one transfer, so the outcome
  // wasn't found by sending again.
  await plan({ url: 'fe-api/internal-transfer', isWhole: true, loseAnswer: true });
  await tap('btn-transfer');
  await screen.findByText('USDT 40 transferred');
  expect(await sent()).toBe(1);
});
