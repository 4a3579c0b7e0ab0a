import { cleanup } from '@testing-library/react-native/pure';
import axios from 'axios';
import { logIn, press, see, type } from './person';
import { openPage, sariAtHome, startApp } from './phone';

afterAll(cleanup);

test('an order in Pro is placed and canceled', async () => {
  const sari = await sariAtHome();
  const money = { email: sari.email, balances: { IDR: '100000000', BTC: '0.5' } };
  await axios.post(`${process.env.SANDBOX_URL}/sandbox/pro-money`, money);
  await startApp();
  await logIn(sari);
  await openPage('ProTradeScreen', { symbol: 'BTC-IDR' });
  await see('Rp 100.000.000');
  await type('Price (IDR)', '900000000');
  await type('Total (IDR)', '9000000');
  await press('Buy BTC');
  await press('Open orders (1)');
  await press('Cancel the order for BTC/IDR');
  await see('No open orders');
}, 300_000);
