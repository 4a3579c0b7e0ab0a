/*
 * Follows locked deposits from choosing an amount to their renewal at the end of the period.
 * Amounts are checked twice, on the screen and in the balance at the exchange, which loses the
 * principal when it is locked and gains the interest when the period ends. Time is moved on at the
 * exchange, so 90 days pass at once. The other journeys add codes that must be entered on the way,
 * and count the requests a refresh makes.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const kyc = { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } } as const;

journey('Sari locks Bitcoin for 90 days, and its principal once more', async ({ customer, exchange }) => {
  const { page } = customer;
  // Pages below the current one can stay mounted with the same test IDs; only the visible element
  // is meant.
  const shown = (id: string) => page.getByTestId(id).filter({ visible: true });
  const sari = await exchange.hasCustomer({ kyc, balances: { BTC: '0.5' } });
  const wallet = async () => (await exchange.accountOf(sari.email)).balances.BTC;
  await logIn(customer, sari);
  await customer.opens('/earn/locked');
  await customer.presses('Got it');
  await shown('btn-earn-BTC').click();
  await customer.sees('Nothing locked yet');
  await shown('btn-earn-lock').click();
  // The period of 90 days is chosen from the start, without a press.
  await expect(page.getByRole('button', { name: /^90/, pressed: true }).filter({ visible: true })).toBeVisible();
  // 1 BTC is more than the 0,5 she has. 100% below is within her balance but above the limit of
  // 0,2, so the two refusals come one after the other.
  await customer.presses('1');
  await shown('btn-continue').click();
  await customer.sees("You don't have enough BTC");
  await customer.presses('Change amount');
  await customer.presses('100%');
  await shown('btn-continue').click();
  await customer.sees("That's above your limit");
  await customer.sees('BTC 0,2');
  await customer.presses('Use remaining limit');
  await expect(page.getByLabel('BTC', { exact: true })).toHaveValue('0,2');
  await shown('btn-continue').click();

  await customer.sees("You're locking");
  await customer.cannotPress('Lock now');
  await shown('btn-knows-period').click();
  // One consent isn't enough: the button opens only after the terms are accepted too.
  await customer.cannotPress('Lock now');
  await shown('btn-accepts-terms').click({ position: { x: 12, y: 20 } });
  await page.getByRole('switch').filter({ visible: true }).click();
  await customer.presses('Renew the principal only');
  await shown('btn-lock').dblclick();
  await customer.sees('BTC 0,2 is locked');
  // 0,5 − 0,2, taken off once in spite of the double press.
  expect(await wallet()).toBe('0.3');
  await shown('btn-ok').click();
  await expect(shown('btn-locked-position')).toHaveText(/^0.*90/);
  await customer.takePicture('position');

  await shown('btn-locked-position').click();
  // A little less than 90 days remain just after locking, and only whole days are counted.
  await customer.sees('Days left: 89');
  await customer.presses('Renew principal and interest');
  await shown('btn-save-renewal').click();
  await customer.sees('Auto-renew is saved');
  await expect(shown('btn-save-renewal')).toHaveCount(0);
  await customer.goesBack();
  // The principal alone already fills the limit of 0,2, so any interest added to it goes beyond.
  // The button below changes the choice back.
  await customer.sees('Principal and interest together are above your limit.');
  await shown('btn-renew-principal').click();
  await customer.sees('Only the principal will be renewed');
  await customer.doesNotSee('Principal and interest together are above your limit.');

  // The extra minute makes sure that the end of the period has passed.
  await exchange.letsPass({ days: 90, minutes: 1 });
  // Interest for 90 days at 2,4% a year: 0,2 × 0,024 × 90 / 365 ≈ 0,00118356, so the wallet holds
  // about 0,30118356. The principal isn't in it, because it was locked again.
  expect(Number(await wallet())).toBeCloseTo(0.3 + (0.2 * 0.024 * 90) / 365, 7);
  await customer.opens('/earn-detail/BTC/locked_earn');
  await expect(shown('lbl-locked-balance')).toHaveText('BTC 0,2');
  await expect(shown('btn-locked-position')).toHaveCount(1);
  await customer.opens('/earn/history/locked');
  await customer.sees('Locked interest (BTC)');
  // The first deposit and its renewal are both listed, while only one position is open.
  await expect(shown('btn-locked_earn_deposit')).toHaveCount(2);
});

journey('Sari proves with codes that a lock and its renewal are hers', async ({ customer, exchange }) => {
  const { page } = customer;
  const shown = (id: string) => page.getByTestId(id).filter({ visible: true });
  const sari = await exchange.hasCustomer({ kyc, channel: 'email', balances: { BTC: '0.5' } });
  // The message is read only after the page asks for the code, because it isn't sent before that.
  // The code goes to whatever has the focus, so the field must have it by itself.
  const provesIt = async () => {
    await customer.sees('Enter your OTP');
    await page.keyboard.type((await exchange.lastMessageTo(sari.email)).code!);
  };
  await logIn(customer, sari);
  await customer.opensPage('EarnWalletLockedTopupConfirmationScreen', {
    amount: '0.1',
    currencyGroup: 'BTC',
    period: 30,
  });
  await shown('btn-knows-period').click();
  await shown('btn-accepts-terms').click({ position: { x: 12, y: 20 } });
  // Planned just before the press, so this very request is answered with a demand for codes. The
  // lock must go through once they are entered.
  await exchange.plans({ url: '/v3/earn/locked/BTC/deposit', method: 'POST', challenge: 'codes' });
  await shown('btn-lock').click();
  await provesIt();
  await customer.sees('BTC 0,1 is locked');
  // 0,5 − 0,1: the request that was halted for the codes and the one after them have locked the
  // amount once.
  expect((await exchange.accountOf(sari.email)).balances.BTC).toBe('0.4');

  await shown('btn-ok').click();
  await shown('btn-locked-position').click();
  await page.getByRole('switch').filter({ visible: true }).click();
  await exchange.plans({ url: '/v3/earn/locked/rollover', method: 'PATCH', challenge: 'codes' });
  await shown('btn-save-renewal').click();
  await provesIt();
  await customer.sees('Auto-renew is saved');
  await expect(shown('lbl-locked-balance')).toBeVisible();
  // After the codes she must be back at the position, with the renewal sheet closed rather than
  // waiting to be saved again.
  await expect(shown('btn-save-renewal')).toHaveCount(0);
  await customer.goesBack();
  await expect(shown('btn-locked-position')).toContainText(/principal|pokok/i);
});

journey('A pull asks for each figure once, however many deposits are locked', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer({ kyc, balances: { BTC: '0.5' } });
  const lock = '/v3/earn/locked/BTC/deposit';
  // The terms the exchange offers are sent back to it with each deposit. Fifty times 0,001 makes
  // 0,05, well within her 0,5.
  const { data: terms } = await exchange.does(sari, 'GET', `${lock}?asset_amount=0.001&period=90`);
  for (let count = 0; count < 50; count += 1) {
    await exchange.does(sari, 'POST', lock, { ...terms, rollover_options: 'none' });
  }
  await logIn(customer, sari);
  await customer.opens('/earn-detail/BTC/locked_earn');
  // Counting starts at zero, so this is the eleventh position: the list is filled before the
  // requests are counted.
  await expect(customer.page.getByTestId('btn-locked-position').nth(10)).toBeVisible();
  // Requests of the first load must be over, or they would be counted as part of the pull.
  await customer.page.waitForLoadState('networkidle');
  const asked = async () =>
    (await exchange.requestsTo())
      .filter(({ email }) => email === sari.email)
      .map(({ method, url }) => `${method} ${url}`);
  const before = (await asked()).length;
  await customer.pullsToRefresh();
  // Waits until the pull has really sent something; otherwise the list of new requests could be
  // empty and prove nothing.
  await expect.poll(async () => (await asked()).slice(before).join()).toContain('/transactions/locked');
  await customer.page.waitForLoadState('networkidle');
  const after = (await asked()).slice(before);
  // A set drops repeats, so the two lists are equal only if no request was made twice. A request
  // per position would show up here as up to fifty equal lines.
  expect(after).toEqual([...new Set(after)]);
});
