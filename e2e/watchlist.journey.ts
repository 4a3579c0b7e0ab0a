/*
 * Checks that changes to a watchlist reach the exchange at the right moment and on top of the
 * right list. The lists are read from the account on the exchange, not from the screen.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari puts her watchlist in order', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer();
  const watched = async () => (await exchange.accountOf(sari.email)).lists.watched;
  await logIn(customer, sari);
  await customer.opensPage('EditMarketWatchlistScreen');
  await customer.sees('Your watchlist');

  await customer.drags('ETH', 'BTC');
  await customer.presses({ en: 'Remove Tether', id: 'Hapus Tether' });
  await customer.types('Search', 'sol');
  await customer.presses({ en: 'Add Solana', id: 'Tambahkan Solana' });
  await customer.types('Search', '');
  await customer.sees('Your watchlist');
  // The editor works on a copy: the exchange still has the old list until she leaves the page.
  expect(await watched(), 'while she edits').toEqual(['BTC', 'ETH', 'USDT', 'DVQ']);

  await customer.goesBack();
  // ETH was dragged before BTC, USDT removed, and SOL added at the end.
  await expect.poll(watched).toEqual(['ETH', 'BTC', 'DVQ', 'SOL']);
});

journey('The star of a coin changes the list that was saved, and no other', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer({ lists: { wallets: [], watched: ['ADA'], pro: [], futures: [] } });
  await customer.opens('/market/SOL');
  await customer.presses('SOL in your watchlist');
  await customer.sees('Log in with email');

  await logIn(customer, sari);
  // Holds the saved list back for three seconds while the star is pressed. SOL must still join ADA
  // instead of replacing it.
  await exchange.plans({ url: '/v2/retail-tools/watchlists', delay: 3000 });
  await customer.opens('/market/SOL');
  await customer.presses('SOL in your watchlist');
  await customer.sees('SOL is in your watchlist');
  await expect.poll(async () => (await exchange.accountOf(sari.email)).lists.watched).toEqual(['ADA', 'SOL']);
});
