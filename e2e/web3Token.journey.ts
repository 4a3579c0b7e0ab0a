/*
 * Checks a token's page, from balance, chart and watchlist to its overview, and then the way to it
 * for a visitor who is logged out. The first journey changes prices, balances and failures at the
 * exchange while the page is open or covered, and expects the page to catch up. The second opens
 * the same kind of address without a session and expects to land on it after the login.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { choosePin, logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

const KOPI = '/web3wallet/token/ethereum_mainnet/7';
const FALSE_USDC = '/web3wallet/token/ethereum_mainnet/9';

journey('Sari looks at a token, reads its chart, and follows another one', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasSari();
  await exchange.setsPrices({ USDC: 16_000 });
  await logIn(customer, sari);
  await setsUpWallet(customer);

  await customer.presses('USDC 500');
  await customer.sees('Your balance');
  // 500 USDC at 16.000 rupiah each make 8.000.000.
  await customer.sees('Rp 8.000.000');
  await customer.sees({ en: '+ USDC 500', id: '+ USDC 500' });
  await customer.sees('Market cap');

  const chart = page.getByTestId('token-chart-line');
  const { x, y } = (await chart.boundingBox())!;
  await page.mouse.move(x + 100, y + 80);
  await page.mouse.down();
  // Moving in five steps sends events along the way, as a finger would, instead of one jump.
  await page.mouse.move(x + 200, y + 80, { steps: 5 });
  // Matches a moment such as 07 Mar 14:05. It shows while the button is held and has to be gone
  // after the release.
  await expect(page.getByText(/^\d\d [A-Z][a-z]{2} \d\d:\d\d$/)).toBeVisible();
  await customer.takePicture('finger on the chart');
  await page.mouse.up();
  await expect(page.getByText(/^\d\d [A-Z][a-z]{2} \d\d:\d\d$/)).toHaveCount(0);

  await customer.reloads();
  await customer.sees('USDC 500');
  // What arrives while she passes her address on is there when she comes back.
  await customer.presses('Receive');
  await customer.sees('Your wallet address');
  await exchange.paysOnChain(sari, { network: 'ethereum', currency: 'USDC', amount: '25' });
  await exchange.setsPrices({ USDC: 17_000 });
  await customer.goesBack();
  await customer.sees('USDC 525');
  // Both changes count: 525 USDC at 17.000 make 8.925.000. The old price would give 8.400.000.
  await customer.sees('Rp 8.925.000');

  // Too young for a year of prices: the way back to the others stays.
  await customer.opens(KOPI);
  await customer.presses('1Y');
  await customer.sees('There are no prices for this time yet');
  await customer.presses('1H');
  await chart.waitFor();

  await customer.presses('KOPI in your watchlist');
  await customer.sees('KOPI is in your watchlist now');
  await customer.opens('/web3wallet/market-screener');
  await customer.presses('Watchlist');
  await customer.presses({ en: 'Kopi', id: 'Kopi' });
  await expect(page.getByTestId('starFilledIcon')).toBeVisible();
  // The star empties at once, before the exchange has answered, and fills again when the saving
  // fails. The delay of two seconds leaves time to see the empty star in between.
  await exchange.plans({ url: '/watchlist', method: 'PUT', status: 503, delay: 2000 });
  await customer.presses('KOPI in your watchlist');
  await expect(page.getByTestId('starIcon')).toBeVisible();
  await expect(page.getByTestId('starFilledIcon')).toBeVisible();

  // What its makers call links would act in this app, or in its page.
  await customer.opens(FALSE_USDC);
  // Waiting for the overview first gives the two absences below their meaning: on a page still
  // loading they would hold anyway.
  await customer.sees('Overview');
  await customer.doesNotSee('Telegram');
  await customer.doesNotSee('Web');

  await exchange.plans({ url: '/overview', status: 503, times: 100 });
  await customer.reloads();
  await customer.sees("We couldn't load this");
  await exchange.recovers();
  await customer.presses('Try again');
  await customer.sees('Overview');
});

journey('A shared token waits until its visitor has logged in', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await setsUpWallet(customer);
  await customer.opens('/settings');
  await customer.presses('Log out');
  await customer.sees('Log out of Dovra?');
  // The first press opens the question, and this one answers it.
  await customer.presses('Log out');
  await customer.sees('Sign up');

  await customer.opens(KOPI);
  await customer.presses({
    en: 'Login or Register with Dovra Account',
    id: 'Login or Register with Dovra Account',
  });
  await customer.presses('Log in with email');
  await customer.types('Email', sari.email);
  await customer.types('Password', sari.password);
  await customer.presses('Log in');
  await choosePin(customer);
  await customer.presses('Not now');
  // The token was not opened again after the login, so the app itself must have kept the address.
  await customer.sees({ en: 'Kopi', id: 'Kopi' });
  await customer.sees('Your balance');
});
