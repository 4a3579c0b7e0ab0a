/*
 * Checks how markets are found, sorted and followed in Pro, and how the futures list in the retail
 * market leads there. Sorting is judged by comparing the texts on the page with a sorted copy of
 * themselves, so no price has to be known. The watchlist is also read from the account at the
 * exchange. Most reads are polled first, because lists and saves settle a little after the press.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari finds a market in Pro', async ({ customer }) => {
  const { page } = customer;
  await customer.opens('/pro/market');
  await customer.sees('BTC/IDR');
  const changes = async () => {
    const texts = await page
      .getByTestId(/^lbl-market-change-/)
      .filter({ visible: true })
      .allTextContents();
    // Makes '2,5%' the number 2.5, as Number doesn't understand a decimal comma.
    return texts.map((text) => Number(text.replace('%', '').replace(',', '.')));
  };
  const names = () =>
    page
      .getByTestId(/^lbl-market-[A-Z]+-/)
      .filter({ visible: true })
      .allTextContents();

  // In Indonesian the tab below has the same name as the column.
  const name = page.getByTestId('btn-sort-name').filter({ visible: true });
  await name.click();
  // The first press sorts from Z down. Waiting for the top row makes sure that the list has been
  // sorted before it is read whole.
  await expect.poll(async () => (await names())[0]).toBe('ZEC/IDR');
  const fromZ = await names();
  // Sorts a copy, because sort and reverse change the array they are called on.
  expect(fromZ).toEqual([...fromZ].sort().reverse());
  await customer.presses('Gainers');
  await expect.poll(async () => (await changes()).every((change) => change > 0)).toBe(true);
  const gains = await changes();
  expect(gains).toEqual([...gains].sort((one, other) => other - one));
  // Gainers has its own order, so the column can't be sorted there. Back under All, the earlier
  // order has to return.
  await expect(name).toBeDisabled();
  await customer.presses('All');
  await expect.poll(names).toEqual(fromZ);

  await customer.presses('Search by code');
  await customer.sees('Try a code, such as BTC');
  await customer.types('Search by code', 'eth');
  await customer.presses('ETHUSDT-PERP');
  const market = page.getByTestId('lbl-market').filter({ visible: true });
  await expect(market).toHaveText('ETHUSDT-PERP');

  await customer.presses('Choose another market');
  // The list opens on the tab of the market that was on show, here a future.
  await customer.isOnTab('Futures');
  await expect(page.getByTestId('navbar-trade')).toBeHidden();
  await page.getByRole('tab', { name: 'Spot' }).click();
  await customer.presses('SOL/IDR');
  await expect(market).toHaveText('SOL/IDR');
  await customer.isOnTab('Trade');
  // The search is over: back leads out of Pro's tabs, not into it.
  await customer.takePicture('end');
});

journey('Sari follows a market in Pro, and puts her markets in order', async ({ customer, exchange }) => {
  // Two known markets to start with, so that the saved list can be compared exactly.
  const sari = await exchange.hasCustomer({
    lists: { wallets: [], watched: [], pro: ['BTC-IDR', 'ETH-IDR'], futures: [] },
  });
  const saved = async () => (await exchange.accountOf(sari.email)).lists.pro;
  await customer.opens('/pro/trade');
  await customer.presses('Choose another market');
  // Without a login, the star asks for one. The same press is repeated below once she is logged
  // in.
  await customer.presses('SOL-IDR in your watchlist');
  await customer.sees('Log in');

  await logIn(customer, sari);
  await customer.opens('/pro/trade');
  await customer.presses('Choose another market');
  await customer.presses('SOL-IDR in your watchlist');
  await customer.sees('SOL-IDR is in your watchlist');
  await expect.poll(saved).toEqual(['BTC-IDR', 'ETH-IDR', 'SOL-IDR']);

  await customer.opens('/pro/market');
  await customer.presses('Watchlist');
  await customer.presses('Edit');
  // Puts SOL in BTC's place, giving SOL, BTC, ETH. Removing ETH leaves the two that are expected
  // to be saved.
  await customer.drags('SOL/IDR', 'BTC/IDR');
  await customer.presses({ en: 'Remove ETH/IDR', id: 'Hapus ETH/IDR' });
  await customer.goesBack();
  await expect.poll(saved).toEqual(['SOL-IDR', 'BTC-IDR']);
  await customer.opens('/pro/market');
  await customer.presses('Watchlist');
  await customer.presses('Edit');
  await customer.sees('Your watchlist');
  const rows = customer.page.getByText(/^[A-Z]+\/IDR$/).filter({ visible: true });
  // Looks at the first two names and leaves aside whatever follows them in the editor.
  await expect.poll(async () => (await rows.allTextContents()).slice(0, 2)).toEqual(['SOL/IDR', 'BTC/IDR']);
  const writes = (await exchange.requestsTo('/v3/user/watchlist/pro')).filter(
    ({ method, email }) => method === 'PUT' && email === sari.email,
  );
  // Moving one market and removing another must go out together, as a single write.
  expect(writes, 'one for the star, one for the editor').toHaveLength(2);
});

journey('Futures come into the retail market, and a market there leads into Pro', async ({ customer, exchange }) => {
  const { page } = customer;
  const price = page
    .getByText(/^USDT [\d.,]+$/)
    .filter({ visible: true })
    .first();
  // Planned before the page opens. The two seconds leave time to see that it is loading, and the
  // failure then has to offer another try instead of claiming maintenance.
  await exchange.plans({ url: 'get-instruments', delay: 2000, status: 500 });
  await customer.opens('/market');
  await customer.presses('Futures');
  await expect(page.locator('[aria-busy=true]').filter({ visible: true }).first()).toBeAttached();
  await customer.doesNotSee('Maintenance');
  await customer.sees("We couldn't load this");
  await customer.presses('Try again');

  // Shows that prices are live: it remembers the text of the first one and waits until it reads
  // differently.
  const moves = async () => {
    const before = await price.textContent();
    await expect.poll(() => price.textContent()).not.toBe(before);
  };
  await moves();
  await customer.types('Search', 'btc');
  await customer.presses('BTCUSDT-PERP');
  await expect(page.getByTestId('lbl-market').filter({ visible: true })).toHaveText('BTCUSDT-PERP');
  await customer.goesBack();
  await customer.isOnTab('Pro');
  await customer.goesBack();
  await customer.isOnTab('Futures');
  // After two steps back the list must still be receiving prices, not just showing old ones.
  await moves();
});
