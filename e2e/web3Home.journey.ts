/*
 * Follows the total and the rows of a wallet through a payment under way, a new price, servers
 * that fail and a feature that is switched off. Prices are fixed before the login, so that each
 * sum in rupiah can be worked out by hand. Changes stay for the steps after them: the 25 USDC and
 * the dearer SOL are both part of the last total.
 */
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

journey('Sari sees what her own wallet holds, and is told when nobody knows', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await exchange.setsPrices({ ETH: 60_000_000, SOL: 3_000_000, USDC: 16_000, USDT: 16_000 });
  await logIn(customer, sari);
  await setsUpWallet(customer);

  // 0.75 ETH, 500 USDC and 2 SOL.
  await customer.sees('Rp 59.000.000');
  // 0.75 x 60.000.000 is 45.000.000 for ETH; with 500 x 16.000 for USDC and 2 x 3.000.000 for SOL
  // that makes 59.000.000. The ETH row opens into 30.000.000 and 15.000.000, which is 0.5 and 0.25
  // ETH.
  await customer.sees('Rp 45.000.000');
  await customer.presses('2 networks');
  await customer.sees('Rp 30.000.000');
  await customer.sees('Rp 15.000.000');

  await customer.presses({ en: 'Optimism network • Maintenance', id: 'Jaringan Optimism • Maintenance' });
  await customer.sees('This token is under maintenance. Your balance is safe.');

  // Whoever hides their balances here has hidden them on the exchange as well.
  await customer.presses('Hide balances');
  await customer.doesNotSee('Rp 45.000.000');
  await customer.presses('Exchange');
  await customer.presses('Show balances');
  await customer.presses('Web3');
  await customer.sees('Rp 59.000.000');

  await exchange.holdsBlocks(true);
  // 25 x 16.000 is 400.000, and it may count only once blocks go on: the total stays at 59.000.000
  // until then, and reads 59.400.000 after.
  await exchange.paysOnChain(sari, { network: 'ethereum', currency: 'USDC', amount: '25' });
  await customer.pullsToRefresh();
  await customer.sees('Transactions in progress');
  await customer.sees('Rp 59.000.000');
  await exchange.holdsBlocks(false);
  await customer.pullsToRefresh();
  await customer.sees('Rp 59.400.000');
  await customer.doesNotSee('Transactions in progress');

  // A new price changes the row as well as the total.
  await exchange.setsPrices({ SOL: 4_000_000 });
  await customer.pullsToRefresh();
  await customer.sees('Rp 61.400.000');
  // 2 SOL at 4.000.000. USDC can't be mistaken for it, as its 525 are worth 8.400.000 by now.
  await customer.sees('Rp 8.000.000');

  // Which tokens rest is only a note beside them.
  await exchange.plans({ url: '/maintenance-modes', status: 503, times: 100 });
  await customer.reloads();
  await customer.sees('Rp 61.400.000');
  await customer.sees('Rp 8.000.000');
  await exchange.plans({ url: '/tokens', isWhole: true, status: 503, times: 100 });
  await customer.reloads();
  await customer.sees("We couldn't load this");
  // A wallet that couldn't be loaded must not look like an empty one.
  await customer.doesNotSee('Rp 0');
  await exchange.recovers();
  await customer.presses('Try again');
  await customer.sees('Rp 61.400.000');

  await exchange.tries({ 'web3wallet-feature': 'off' });
  await customer.reloads();
  await customer.isOnTab('Exchange');
});
