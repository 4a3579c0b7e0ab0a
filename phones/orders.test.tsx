import { cleanup } from '@testing-library/react-native/pure';
import { logIn, press, see, type } from './person';
import { openPage, sariAtHome, startApp, tellExchange, waitForAnswers } from './phone';

afterAll(cleanup);

test('an order in Pro is placed and canceled', async () => {
  const sari = await sariAtHome();
  await tellExchange('pro-money', { email: sari.email, balances: { IDR: '100000000', BTC: '0.5' } });
  await startApp();
  await openPage('LoginScreen', {});
  await logIn(sari);
  await openPage('ProTradeScreen', { symbol: 'BTC-IDR' });
  await see('Rp 100.000.000');
  await type('Price (IDR)', '900000000');
  await type('Total (IDR)', '9000000');
  await press('Buy BTC');
  await see('Open orders (1)');
  await openPage('OrderScreen', {});
  await press('Cancel the order for BTC/IDR');
  await see('No open orders');
  // An answer that finds the test gone would break the whole run.
  await waitForAnswers();
}, 300_000);
