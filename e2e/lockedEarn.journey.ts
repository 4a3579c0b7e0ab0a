import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari locks Bitcoin for 90 days, and its principal once more', async ({ customer, exchange }) => {
  const { page } = customer;
  const shown = (id: string) => page.getByTestId(id).filter({ visible: true });
  const sari = await exchange.hasCustomer({
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
    balances: { BTC: '0.5' },
  });
  const wallet = async () => (await exchange.accountOf(sari.email)).balances.BTC;
  await logIn(customer, sari);
  await customer.opens('/earn/locked');
  await customer.presses('Got it');
  await shown('btn-earn-BTC').click();
  await customer.sees('Nothing locked yet');
  await shown('btn-earn-lock').click();
  await expect(page.getByRole('button', { name: /^90/, pressed: true }).filter({ visible: true })).toBeVisible();
  await customer.presses('1');
  await shown('btn-continue').click();
  await customer.sees("You don't have enough BTC");
  await customer.presses('Change amount');
  await customer.presses('100%');
  await shown('btn-continue').click();
  await customer.sees("That's above your limit");
  await customer.presses('Use remaining limit');
  await expect(page.getByLabel('BTC', { exact: true })).toHaveValue('0,2');
  await shown('btn-continue').click();

  await customer.sees("You're locking");
  await customer.cannotPress('Lock now');
  await shown('btn-knows-period').click();
  await shown('btn-accepts-terms').click({ position: { x: 12, y: 20 } });
  await page.getByRole('switch').filter({ visible: true }).click();
  await customer.presses('Renew the principal only');
  await shown('btn-lock').dblclick();
  await customer.sees('BTC 0,2 is locked');
  expect(await wallet()).toBe('0.3');
  await shown('btn-ok').click();
  await expect(shown('btn-locked-position')).toHaveText(/^0.*90/);
  await customer.takePicture('position');

  await shown('btn-locked-position').click();
  await customer.sees('Days left: 89');
  await customer.presses('Renew principal and interest');
  await shown('btn-save-renewal').click();
  await customer.sees('Auto-renew is saved');
  await expect(shown('btn-save-renewal')).toHaveCount(0);
  await customer.goesBack();
  await customer.sees('Principal and interest together are above your limit.');
  await shown('btn-renew-principal').click();
  await customer.sees('Only the principal will be renewed');
  await customer.doesNotSee('Principal and interest together are above your limit.');

  await exchange.letsPass({ days: 90, minutes: 1 });
  expect(Number(await wallet())).toBeCloseTo(0.3 + (0.2 * 0.024 * 90) / 365, 7);
  await customer.opens('/earn-detail/BTC/locked_earn');
  await expect(shown('lbl-locked-balance')).toHaveText('BTC 0,2');
  await expect(shown('btn-locked-position')).toHaveCount(1);
  await customer.opens('/earn/history/locked');
  await customer.sees('Locked interest (BTC)');
  await expect(shown('btn-locked_earn_deposit')).toHaveCount(2);
});
