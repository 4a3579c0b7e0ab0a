/*
 * Takes one customer through a spot order and a futures order in Pro, each placed in the app and
 * canceled there, with a position opened and closed before the last canceling. Money and the
 * approval for futures are arranged at the exchange before the app starts, so the forms find a
 * balance to spend.
 */
import { cleanup } from '@testing-library/react-native/pure';
import { logIn, press, see, type } from './person';
import { openPage, sariAtHome, startApp, tellExchange, waitForAnswers } from './phone';

afterAll(cleanup);

test('orders in Pro are placed and canceled, one for futures takes its stop loss along, and a position is closed', async () => {
  const sari = await sariAtHome();
  await tellExchange('pro-money', { email: sari.email, balances: { IDR: '100000000', BTC: '0.5' } });
  await tellExchange('pro-money', { email: sari.email, wallet: 'futures', balances: { USDT: '2000' } });
  await tellExchange('accounts', { email: sari.email, futuresKyc: { status: 'approved' } });
  await startApp();
  await openPage('LoginScreen', {});
  await logIn(sari);
  await openPage('ProTradeScreen', { symbol: 'BTC-IDR' });
  await see('Rp 100.000.000');
  await type('Price (IDR)', '900000000');
  // 9000000 at a price of 900000000 makes an order for 0,01 BTC.
  await type('Total (IDR)', '9000000');
  await press('Buy BTC');
  await see('Open orders (1)');
  await openPage('OrderScreen', {});
  await press('Cancel the order for BTC/IDR');
  await see('No open orders');

  await openPage('PerpsTradeScreen', { symbol: 'BTCUSDT-PERP' });
  await see('USDT 2.000,00');
  await type('Price', '100000');
  // 0,01 BTC at 100000 is worth 1000 USDT, half of the futures balance given above.
  await type('Size', '0,01');
  await press('TP/SL');
  await type('Stop loss', '90000');
  await press('btn-long');
  await see('SL trigger price');
  await press('Place order');
  await see('Order placed');

  // This order goes straight to the exchange, past the app; the page must show the position
  // without being opened again.
  await tellExchange('futures-order', {
    email: sari.email,
    symbol: 'BTCUSDT-PERP',
    side: 'BUY',
    type: 'MARKET',
    size: '0.01',
  });
  await see('Positions (1)');
  await press('btn-market-close');
  await press('btn-confirm-close');
  await see('Position closed');
  await see('Positions (0)');
  await press('btn-tab-openorder');
  await press('btn-cancel-all');
  await press('btn-confirm-cancel-all');
  await see('Open orders (0)');
  // An answer that finds the test gone would break the whole run.
  await waitForAnswers();
}, 300_000);
