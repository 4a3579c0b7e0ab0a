/*
 * Walks one customer through buying, selling, sending and withdrawing in an app that is started
 * once. The tests share that app, its exchange and `sari`, and `cleanup` waits until the end, so
 * they build on each other and must run in this order: the log-in serves what follows, and the
 * bank account added for the first withdrawal is picked again for the second. Where a test begins
 * with `openPage`, the navigation is reset, so it doesn't matter on which page the last one
 * stopped.
 */
import { cleanup, waitFor } from '@testing-library/react-native/pure';
import { NativeModules, Platform } from 'react-native';
import type { Account } from '../sandbox/exchange';
import { logIn, missSoon, press, pullToRefresh, scrollDown, see, type, typeAmount, typeCode, typePin } from './person';
import { openPage, sariAtHome, startApp, tellExchange } from './phone';

let sari: Account;

beforeAll(async () => {
  sari = await sariAtHome();
  // Set before the app starts, so its first answers can already carry these prices; the Bitcoin
  // bought below is worked out from them.
  await tellExchange('prices', { BTC: 1_000_000_000, USDT: 16_000 });
  await startApp();
});
afterAll(cleanup);

test('A guest asks the home for things to read', async () => {
  await press('Skip');
  await press('Learn about crypto first');
  await see('Academy');
});

test('Sari logs in and chooses a PIN', async () => {
  await openPage('LoginScreen', {});
  await logIn(sari);
  // On Android `kits.tsx` sets version 35 and a permission not yet granted, so the app asks about
  // notifications before it goes home.
  if (Platform.OS === 'android') {
    await see('Know it when it happens');
    await press('Not now');
    // The spy has to be there before the press; it lets the call through, so the app still hears
    // 'granted'.
    const request = jest.spyOn(NativeModules.PermissionsAndroid, 'requestPermission');
    await scrollDown();
    await press('turn-on-notif-cta');
    await waitFor(() => expect(request).toHaveBeenCalledWith('android.permission.POST_NOTIFICATIONS'));
  }
  await see('Total asset value');
});

test('Sari buys Bitcoin', async () => {
  await openPage('MarketDetailScreen', { currencyGroup: 'BTC' });
  await press('Buy');
  await typeAmount('100000');
  await press('Continue');
  await see("You're buying");
  await press('Buy now');
  // 100000 / 1000000000 would be 0,0001 Bitcoin; what arrives is 0,33 % less, hence 0,00009967.
  await see('You bought 0,00009967 Bitcoin');
});

test('Sari sells half of her Bitcoin by limit order', async () => {
  await openPage('LimitTradeScreen', { currencyGroup: 'BTC', tradeType: 'sell' });
  await press('Create an order');
  await press('+5%');
  await press('50%');
  await press('Continue');
  await press('Place order');
  await see('Your sell order is placed');
});

test('Sari sends USDT to a friend', async () => {
  await openPage('SendRecipientScreenV2', { currencyGroup: 'USDT' });
  await press('Citra');
  await typeAmount('10');
  await press('Continue');
  await press('btn-send');
  await typeCode();
  await see('USDT 10 sent');
});

test('Sari transfers dollars into her Pro wallet', async () => {
  await openPage('TransferBalanceScreen', { source: 'RETAIL', destination: 'PRO', symbol: 'USDT' });
  await see('To Pro spot');
  await typeAmount('10');
  await press('btn-transfer');
  await see('USDT 10 transferred');
});

test('Sari sends dollars out of her Pro wallet', async () => {
  await openPage('ProSendAssetFormScreen', { symbol: 'USDT' });
  await type('Username or wallet address', '@citra');
  await see('Citra Dewi');
  await type('Amount', '10');
  await press('btn-continue');
  await press('btn-confirm');
  await typeCode();
  await see('USDT 10 is on its way');
  await press('btn-ok');
});

test('Sari adds a bank account and withdraws rupiah', async () => {
  await openPage('WalletDetailScreen', { currencyGroup: 'IDR' });
  await press('Withdraw');
  await press('Withdraw rupiah');
  await press('Got it');
  await press('Add account');
  await press('btn-MANDIRI');
  await type('Account number', '1234567890');
  await press('Save account');
  await press('Got it');
  await missSoon('Account saved');
  // The bank has looked at it.
  await tellExchange('clock', { minutes: 2 });
  // Only the exchange's clock has moved, so the page is made to ask again before the mark is
  // expected to go.
  await pullToRefresh();
  await missSoon('Being checked');
  await press('card-bank-MANDIRI');
  await press('100%');
  await press('btn-confirm-amount');
  await press('btn-withdraw-now');
  await typeCode();
  await see('Your rupiah are on their way');
});

test('Sari withdraws rupiah out of her Pro wallet', async () => {
  await openPage('WithdrawScreenV2', { flow: 'pro' });
  await press('card-bank-MANDIRI');
  await press('50%');
  await press('btn-confirm-amount');
  await press('btn-withdraw-now');
  await typeCode();
  await see('Your rupiah are on their way');
});

test('Sari unlocks the app when the exchange no longer knows her', async () => {
  // Only the exchange is told, so the app has to find out by itself once the next page is open.
  // The PIN is the one chosen at log-in, now typed once.
  await tellExchange('revoke', { email: sari.email });
  await openPage('UserDeviceScreen', {});
  await see('Enter your PIN');
  await typePin();
  await see('Total asset value');
});
