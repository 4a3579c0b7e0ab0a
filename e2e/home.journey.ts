/*
 * Checks what the home shows at each stage of a customer, from guest to owner of some money. The
 * first journey moves one customer along by changing her record on the exchange, and expects the
 * next step to appear. The others start from a ready account and look at the total, at hiding it,
 * and at the products and cards. Reloads and changes of page between the checks prove that what
 * was hidden stays hidden.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('The home leads a new customer on, by itself, to their first money', async ({ customer, exchange }) => {
  await customer.opens('/dashboard');
  await customer.sees('Welcome to Dovra');

  const sari = await exchange.hasCustomer({ kyc: { status: null, reason: '', data: null } });
  await logIn(customer, sari);
  await customer.opens('/dashboard');
  await customer.sees('Verify your identity');

  await exchange.decides(sari, { status: 'pending', reason: '', data: { full_name: 'Sari Lestari' } });
  await customer.reloads();
  await customer.sees("We're checking your identity");
  await exchange.decides(sari, { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } });
  // No reload comes before this: the open page has to notice the approval by itself.
  await customer.sees('Make your first deposit');

  await exchange.pays(sari, { IDR: '150000' });
  await customer.pullsToRefresh();
  await customer.sees('Total asset value');
  // All she owns is rupiah in her wallet, so the total and the wallet show the same figure.
  for (const figure of ['lbl-total-asset', 'lbl-asset-wallet']) {
    await expect(customer.page.getByTestId(figure).first()).toHaveText('Rp 150.000');
  }
});

journey('The home tells what Sari has, and hides it on every page', async ({ customer, exchange }) => {
  const { page } = customer;
  // A fixed price makes the total exact: 0.01 BTC is worth 10,000,000, and with 1,500,000 in
  // rupiah that gives 11,500,000.
  await exchange.setsPrices({ BTC: 1_000_000_000 });
  await logIn(
    customer,
    await exchange.hasCustomer({
      kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
      balances: { IDR: '1500000', BTC: '0.01' },
    }),
  );
  await customer.opens('/dashboard');
  // The locator is looked up anew at each use, so it serves the home and the wallet page alike.
  const total = page.getByTestId('lbl-total-asset').filter({ visible: true }).first();
  await expect(total).toHaveText('Rp 11.500.000');
  await customer.takePicture('value');

  await customer.presses('Hide balances');
  await expect(total).toHaveText('••••••');
  await customer.reloads();
  await expect(total).toHaveText('••••••');
  await customer.opens('/wallet');
  await expect(total).toHaveText('••••••');

  await customer.opens('/dashboard');
  await customer.presses('Deposit');
  await customer.presses('Deposit rupiah');
  await page.waitForURL(/topup/);
  await customer.goesBack();
  // Coming back must not find the deposit choices still open over the home.
  await customer.doesNotSee('Deposit rupiah');
  await customer.sees('Watchlist');
});

const hideAcademy = { en: 'Hide: Academy', id: 'Sembunyikan: Akademi' };

journey('The home shows the products, and puts away what a customer has read', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasCustomer());
  await customer.opens('/dashboard');
  await customer.sees({ en: 'Bitcoin turns 18 in 2 days 4 hours', id: 'Bitcoin berusia 18 tahun dalam 2 hari 4 jam' });
  await customer.doesNotSee('Address book');
  // Steps up to the parent of the More button and takes all its children, so the button itself is
  // one of the 8 cells.
  const cells = customer.page.getByTestId('btn-more').filter({ visible: true }).locator('xpath=../*');
  await expect(cells).toHaveCount(8);
  await customer.presses('More');
  await customer.sees('Address book');
  await expect(cells).toHaveCount(8 + 6);
  await customer.presses('Community');
  await customer.page.waitForURL(/community/);
  await customer.goesBack();

  await customer.scrollsTo('Questions newcomers ask');
  await customer.presses(hideAcademy);
  await customer.presses('Not now');
  // Pressing it a second time works only if "Not now" has left the card where it was.
  await customer.presses(hideAcademy);
  await customer.presses('Hide');
  await customer.doesNotSee(hideAcademy);
  await customer.reloads();
  await customer.scrollsTo('Questions newcomers ask');
  await customer.doesNotSee(hideAcademy);
});
