import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari lets Bitcoin earn interest, and takes half of it out again', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer({
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
    balances: { BTC: '0.5' },
  });
  await logIn(customer, sari);
  await customer.opens('/earn');
  await customer.sees('Your coins can earn interest');
  await customer.presses('See products');
  await page.getByTestId('btn-earn-BTC').click();
  await customer.sees('No interest yet');
  await page.getByTestId('btn-earn-topup').click();
  await customer.presses('25%');
  await expect(page.getByLabel('BTC', { exact: true })).toHaveValue('0,125');
  await page.getByTestId('btn-continue').click();
  await customer.sees('Terms of Earn');
  await customer.presses('Cancel');
  expect((await exchange.accountOf(sari.email)).balances.BTC).toBe('0.5');
  await page.getByTestId('btn-continue').click();
  await page.getByTestId('btn-tnc').click();
  await page.getByTestId('btn-accept').click();
  await expect(page.getByTestId('btn-ok')).toBeVisible();
  await customer.takePicture('success');
  expect((await exchange.accountOf(sari.email)).balances.BTC).toBe('0.375');
  await page.getByTestId('btn-ok').click();
  const balance = page.getByTestId('lbl-earn-balance').filter({ visible: true });
  await expect(balance).toHaveText('BTC 0,125');

  await exchange.letsPass({ hours: 13 });
  await customer.reloads();
  await customer.opensPage('EarnWalletDetailScreenV2', { currencyGroup: 'BTC' });
  await expect(balance).toHaveText(/^BTC 0,12500\d+$/);
  await customer.sees('Interest');

  await page.getByTestId('btn-earn-withdraw').filter({ visible: true }).click();
  await customer.presses('50%');
  await page.getByTestId('btn-continue').click();
  await expect(page.getByTestId('btn-ok')).toBeVisible();
  await customer.goesBack();
  await customer.sees('Total asset value');
  expect(Number((await exchange.accountOf(sari.email)).balances.BTC)).toBeCloseTo(0.4375, 4);
});
