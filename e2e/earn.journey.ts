/*
 * Journeys through Earn, where crypto leaves the wallet to gain interest and comes back. They
 * cover deposits, a withdrawal, what guests may read, and failures on the way, and they hold the
 * pages against the balances that the exchange keeps. Starting points such as an earlier deposit,
 * passed hours or maintenance are set at the exchange before the page in question opens. Pages
 * write amounts with a decimal comma, the exchange with a point.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const kyc = { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } } as const;

journey('Sari lets Bitcoin earn interest', async ({ customer, exchange }) => {
  const { page } = customer;
  const shown = (id: string) => page.getByTestId(id).filter({ visible: true });
  const sari = await exchange.hasCustomer({ kyc, balances: { BTC: '0.5' } });
  // Asks the exchange anew at each call, so it tells what has really moved, whatever the page
  // says.
  const wallet = async () => (await exchange.accountOf(sari.email)).balances.BTC;
  await logIn(customer, sari);
  await customer.opens('/earn');
  await customer.sees('Your crypto can earn interest');
  await customer.presses('Got it');
  await customer.reloads();
  await expect(shown('btn-earn-BTC')).toBeVisible();
  // The list is awaited first; straight after the reload, the absence of the introduction would
  // prove nothing.
  await customer.doesNotSee('Your crypto can earn interest');
  await shown('btn-earn-BTC').click();
  await customer.sees('No interest yet');
  await shown('btn-earn-topup').click();
  await customer.presses('25%');
  // A quarter of 0.5.
  await expect(page.getByLabel('BTC', { exact: true })).toHaveValue('0,125');
  await shown('btn-continue').click();
  await customer.sees('Terms and conditions');
  await customer.presses('Cancel');
  // Leaving the terms without accepting them must not move anything.
  expect(await wallet()).toBe('0.5');
  await shown('btn-continue').click();
  // Playwright clicks the middle of an element unless told otherwise; this click goes close to its
  // left edge.
  await shown('btn-tnc').click({ position: { x: 12, y: 20 } });
  await shown('btn-accept').click();
  await customer.sees('BTC 0,125 is now in Flexi');
  // 0.5 − 0.125 = 0.375.
  expect(await wallet()).toBe('0.375');
  await shown('btn-ok').click();
  await expect(shown('lbl-earn-balance')).toHaveText('BTC 0,125');
  await customer.goesBack();
  await customer.sees('Total asset value');
  await customer.opensPage('WalletDetailScreen', { currencyGroup: 'BTC' });
  await expect(shown('lbl-asset-active-coin')).toHaveText('BTC 0,375');

  await customer.opens('/earn-detail/btc');
  await shown('btn-earn-topup').click();
  // 1 BTC is more than the 0.375 left in the wallet.
  await customer.presses('1');
  await shown('btn-continue').dblclick();
  await customer.sees("You don't have enough BTC");
  await customer.presses('Change amount');
  await customer.presses('25%');
  // The terms were accepted with the first deposit, so this button now sends at once. The second
  // click must not send again: a quarter of 0.375 is 0.09375, and a single deposit leaves 0.28125.
  await shown('btn-continue').dblclick();
  await customer.sees('BTC 0,09375 is now in Flexi');
  expect(await wallet()).toBe('0.28125');
  await customer.goesBack();
  await customer.sees('Total asset value');
  await customer.opens('/earn/history');
  // One row for each of the two deposits; a double click that had counted twice would show here.
  await expect(shown('btn-earn_deposit')).toHaveCount(2);
});

journey('Interest comes in, and Sari takes half of it all out again', async ({ customer, exchange }) => {
  const { page } = customer;
  const shown = (id: string) => page.getByTestId(id).filter({ visible: true });
  const sari = await exchange.hasCustomer({ kyc, balances: { BTC: '0.5' } });
  // Deposited without the pages, since only what follows matters here. The wallet keeps 0.5 −
  // 0.21875 = 0.28125.
  await exchange.does(sari, 'POST', '/v2/earn/BTC/deposit', { amount: '0.21875' });
  await exchange.letsPass({ hours: 12 });
  await logIn(customer, sari);
  await customer.opens('/earn');
  await customer.presses('Got it');
  await customer.presses('Balance');
  await customer.sees('Flexible');
  await shown('btn-earn-BTC').click();
  const interest = await shown('btn-earn_interest')
    .getByText(/^\+ BTC/)
    .innerText();
  const decimals = interest.split(',')[1]!;
  expect(Number(decimals)).toBeGreaterThan(0);
  // Counts in hundred-millionths of a BTC, so that the sums are of whole numbers. The page drops
  // zeros at the end, and `padEnd` puts them back: an interest of 0,000012 becomes 00001200, or
  // 1200 units, and makes 21876200 with the deposit.
  const inEarn = 21_875_000 + Number(decimals.padEnd(8, '0'));
  // The way back from units to the page's notation: 21876200 becomes 0,218762. It holds for
  // amounts below one BTC, since the zero before the comma is fixed.
  const write = (units: number) => `0,${String(units).padStart(8, '0').replace(/0+$/, '')}`;
  await expect(shown('lbl-earn-balance')).toHaveText(`BTC ${write(inEarn)}`);
  await expect(page.getByText(/^\d{2} [A-Z]+ \d{4}$/).filter({ visible: true })).toHaveCount(1);
  await shown('btn-earn_interest').click();
  await customer.sees('Yearly rate');
  await customer.goesBack();
  await shown('btn-flexible-rates').click();
  await customer.sees('Flexi BTC: rate and limit');
  await customer.presses('Got it');

  await shown('btn-earn-withdraw').click();
  // 0,2187 is just short of the whole: 5000 units and the interest would stay behind, too little
  // to earn anything, and the app has to say so.
  for (const key of ['0', ',', '2', '1', '8', '7']) await customer.presses(key);
  await shown('btn-continue').click();
  await customer.sees('The rest will earn nothing');
  await customer.sees(`BTC ${write(inEarn - 21_870_000)}`);
  await customer.presses('Change amount');
  await customer.presses('50%');
  await shown('btn-continue').click();
  // An odd number of units cannot be halved, so the half is rounded down: 21876201 gives 10938100.
  const half = Math.floor(inEarn / 2);
  await customer.sees(`BTC ${write(half)} is back in your wallet`);
  await customer.goesBack();
  await customer.sees('Total asset value');
  await customer.opensPage('WalletDetailScreen', { currencyGroup: 'BTC' });
  // 28125000 units are the 0.28125 BTC that never left the wallet.
  await expect(shown('lbl-asset-active-coin')).toHaveText(`BTC ${write(28_125_000 + half)}`);

  await customer.opens('/earn/history');
  await customer.sees('Withdraw from Flexi (BTC)');
  await customer.presses('Locked');
  await customer.sees('No transactions yet');
});

journey('Guests read what Earn offers, and sign up before they put anything in', async ({ customer, exchange }) => {
  const { page } = customer;
  // Both changes are made before the page opens, so its first answer already holds them.
  await exchange.changesEarn({ earn: { BTC: { is_maintenance: true }, ETH: { is_promo: true } } });
  await customer.opens('/earn');
  await customer.presses('Got it');
  await customer.sees('Maintenance');
  await page.getByTestId('btn-earn-BTC').click();
  await customer.sees('BTC Flexi is under maintenance');
  await customer.presses('Locked');
  await customer.sees('Lock crypto');

  await customer.opens('/earn/bonus-rate');
  await customer.sees('Rates and limits by level');
  await customer.sees('Above BTC 0,2: 0,3%');
  await customer.presses('Level above');
  await customer.sees('Above BTC 0,4: 0,33%');
  await customer.presses('90 days');
  await customer.sees('Polkadot');

  // Reading is open to guests, but the form for an amount leads them to open an account.
  await customer.opens('/earn/BTC/topup');
  await customer.sees('Open your account');
});

journey('Earn says what is wrong, and moves nothing twice', async ({ customer, exchange }) => {
  const { page } = customer;
  const shown = (id: string) => page.getByTestId(id).filter({ visible: true });
  const sari = await exchange.hasCustomer({ kyc, balances: { BTC: '0.5' } });
  await logIn(customer, sari);
  await customer.opens('/earn-detail/eth');
  await shown('btn-earn-topup').click();
  await customer.sees("You don't have any ETH");
  await expect(page.getByText(/ETH 0,001.*Rp\s?\d/).filter({ visible: true })).toBeVisible();
  await customer.presses('Buy ETH');
  await customer.sees('Ethereum');

  await exchange.plans({ url: '/v3/wallet/balances', status: 500, times: 100 });
  await customer.opens('/earn/btc/topup');
  // More than the 0.5 she has. As the balance cannot be loaded, the app must say that, and not
  // claim that she has too little.
  await customer.presses('1');
  await shown('btn-continue').click();
  await customer.sees("We couldn't load your balance");
  await customer.doesNotSee("You don't have enough BTC");
  await exchange.recovers();
  await customer.opens('/earn/btc/topup');
  await customer.presses('50%');
  await shown('btn-continue').click();
  await shown('btn-tnc').click({ position: { x: 12, y: 20 } });
  // The exchange books the deposit, but its answer gets lost. The app still has to find out that
  // it worked, and must not send it again: 0.25 left in the wallet and a single row in the history
  // prove both.
  await exchange.plans({ url: '/v2/earn/BTC/deposit', loseAnswer: true });
  await shown('btn-accept').click();
  await customer.sees('BTC 0,25 is now in Flexi');
  expect((await exchange.accountOf(sari.email)).balances.BTC).toBe('0.25');
  // The form was the first page that the browser knows of the app.
  await customer.goesBack();
  await customer.sees('Total asset value');
  await customer.opens('/earn-detail/btc');
  await expect(shown('lbl-earn-balance')).toHaveText('BTC 0,25');
  await customer.opens('/earn/history');
  await expect(shown('btn-earn_deposit')).toHaveCount(1);

  await exchange.changesEarn({ earn: { BTC: { is_maintenance: true } } });
  await customer.opens('/earn-detail/btc');
  await customer.sees('BTC Flexi is under maintenance');
  // `or` joins both buttons, so a count of zero means that neither is offered during maintenance.
  await expect(shown('btn-earn-topup').or(shown('btn-earn-withdraw'))).toHaveCount(0);
  await customer.presses('Locked');
  // Maintenance of Flexi leaves locking open, so this path has to go on as usual.
  await shown('btn-earn-lock').click();
  await customer.presses('25%');
  await shown('btn-continue').click();
  await customer.sees("You're locking");
});
