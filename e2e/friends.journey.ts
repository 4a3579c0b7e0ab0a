import { readFileSync } from 'node:fs';
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { scan } from './frame/scan.ts';

journey('Sari looks through the friends that she invited', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasSari();
  for (let count = 1; count <= 21; count += 1) {
    await exchange.hasCustomer({ username: { username: `@teman${count}`, version: 2 }, referrer: '@sari' });
  }
  await logIn(customer, sari);
  await customer.opens('/referralv2/friends-list');
  await customer.sees('@teman21');
  for (const [level, total] of [23, 1, 1].entries()) {
    await expect(page.getByTestId(`lbl-referral-detail-fr-cnt-level${level + 1}`)).toHaveText(String(total));
  }
  await expect(async () => {
    await page
      .getByTestId(/^referral-referee-item-/)
      .last()
      .scrollIntoViewIfNeeded();
    await expect(page.getByTestId('referral-referee-item-22')).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 60_000 });
  const names = await page.getByTestId(/^lbl-referral-detail-fr-username-/).allTextContents();
  expect(new Set(names).size).toBe(names.length);

  await customer.scrollsTo('Friends at level 1');
  await customer.presses('Friend list options');
  await page.getByTestId('switch-referral-detail-include-count').click();
  await page.keyboard.press('Escape');
  await customer.sees('No trades yet');
  await customer.scrollsTo('@budi');
  await customer.sees('Has traded');

  await customer.presses({ en: 'Commission', id: 'Komisi' });
  await customer.sees('From friends');
  await page.getByTestId('lbl-referral-detail-retail-spot-total-amount').click();
  await customer.sees('Friends: 23');
});

journey('Sari claims what her friends have earned her', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasSari();
  const rupiah = async () => Number((await exchange.accountOf(sari.email)).balances.IDR);
  await logIn(customer, sari);
  await customer.opens('/referral');
  await customer.presses({ en: 'Got it', id: 'Mengerti' });
  const balance = page.getByTestId('lbl-referral-home-balance').filter({ visible: true });
  await expect(balance).toHaveText(/^Rp [1-9]/);
  const earned = Number((await balance.textContent())!.replace(/\D/g, ''));
  const before = await rupiah();

  await customer.presses('Claim commission');
  // The money moves, and nobody hears of it.
  await exchange.plans({ url: '/v2/referral-v2/claim', loseAnswer: true });
  await customer.presses('Claim now');
  await customer.sees('Your commission is here');
  expect(await rupiah()).toBe(before + earned);

  await customer.opens('/referral');
  await expect(balance).toHaveText('Rp 0');
  await customer.cannotPress('Claim commission');

  await customer.opens('/referral/input-code');
  await customer.types('Did a friend invite you?', '@citra');
  await customer.presses('Continue');
  await customer.presses('Use this code');
  await customer.doesNotSee('Use this code');
  await customer.scrollsTo('@citra');
});

journey('Sari joins a trading competition once', async ({ customer, exchange }) => {
  const register = async (id: number) => {
    await customer.opens(`/trading-competition/${id}/spring-cup`);
    await customer.page.frameLocator('iframe').getByText('Spring cup', { exact: true }).waitFor();
    await customer.presses('Join competition');
    await customer.presses('Join now');
  };
  await logIn(customer, await exchange.hasSari());
  // She is registered, and nobody hears of it.
  await exchange.plans({ url: '/competition/register', loseAnswer: true });
  await register(42);
  await customer.sees("You've joined Spring Cup.");
  await customer.doesNotSee('No internet connection');
  await register(42);
  await customer.sees('You joined before');
  await register(41);
  await customer.sees('This competition is over');
  await register(43);
  await customer.sees("This competition hasn't started yet. Come back later.");
});

journey('Sari sees which days and which trades her commission comes from', async ({ customer, exchange }) => {
  const { page } = customer;
  const shown = (testID: string | RegExp) => page.getByTestId(testID).filter({ visible: true });
  const figure = async (testID: string) => Number((await shown(testID).textContent())!.replace(/\D/g, ''));
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/referralv2/history');
  await shown(/^btn-referral-history-item-/)
    .first()
    .click();
  await customer.sees('Pro futures');
  await shown('detail-commission-retail-spot-menu-item').click();
  const parts = await Promise.all(
    [1, 2, 3].map((level) => figure(`lbl-detail-commission-retail-spot-referee-lvl-${level}-amount`)),
  );
  const total = await figure('lbl-detail-commission-total-amount');
  expect(total).toBeGreaterThan(0);
  expect(parts.reduce((sum, part) => sum + part)).toBe(total);

  await customer.opens('/referral/commission-calculation');
  await customer.sees('Earn when your friends trade');
  await customer.presses({ en: 'Simulation', id: 'Simulasi' });
  await expect(shown('lbl-referral-simulation-result')).toHaveText('Rp 1.750');
  await page.getByTestId('btn-referral-friends-subtract').click();
  await expect(shown('lbl-referral-simulation-result')).toHaveText('Rp 1.550');
  await customer.presses('Pro spot');
  await customer.takePicture('pro');

  await customer.opensPage('ReferralCommissionStatsScreen');
  await customer.sees('No staking level yet');
  await shown('btn-detail-commission-dvq-staking-commission-info').click();
  await customer.sees('Bonus on commission');
});

journey('Sari invites friends with the picture that she chooses', async ({ customer, exchange, context }) => {
  const { page } = customer;
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/referral/invite-friends');
  await customer.sees('Another example');
  await page.getByLabel('2/3').click();
  await customer.doesNotSee('Another example');
  const download = page.waitForEvent('download');
  await page.getByTestId(/^btn-share-(Save|Simpan)$/).click();
  await customer.sees('Picture saved');
  const picture = readFileSync(await (await download).path());
  expect(await scan(page, picture)).toMatch(/^https:/);

  await customer.presses('Copy link');
  const message = await page.evaluate('navigator.clipboard.readText()');
  expect(message).toMatch(/@sari.*https:/);
  expect(message).not.toMatch(/<|&#/);
});
