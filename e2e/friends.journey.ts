/*
 * Journeys through invitations, friends, commission and trading competitions, told from the
 * customer's side. The exchange is prepared with customers, friends and planned failures before
 * the step that meets them; then the customer opens pages by their path and acts. Amounts on the
 * screen are read as whole rupiah and compared with each other, or with the balance that the
 * exchange itself holds, so that a page which merely looks right isn't enough. Where money has to
 * arrive, the journey lets time pass at the exchange before it looks.
 */
import { readFileSync } from 'node:fs';
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { difference, scan } from './frame/scan.ts';

/**
 * Keeps nothing but digits, so "Rp 150.000" becomes 150000. This fits whole, positive amounts: a
 * minus sign is lost, decimals would count as further digits, and a text without digits gives 0.
 */
const inRupiah = (text: string) => Number(text.replace(/\D/g, ''));

journey('Sari looks through the friends that she invited', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasSari();
  // The page is expected to count 23 friends at level 1, and 21 of them come from this loop. That
  // is enough to make the list go on below the screen.
  for (let count = 1; count <= 21; count += 1) {
    await exchange.hasCustomer({ username: { username: `@teman${count}`, version: 2 }, referrer: '@sari' });
  }
  await logIn(customer, sari);
  await customer.opens('/referralv2/friends-list');
  await customer.sees('@teman21');
  // The index starts at 0 and the test ids at 1, hence level + 1: 23 belongs to level 1, and a
  // single friend to levels 2 and 3 each.
  for (const [level, total] of [23, 1, 1].entries()) {
    await expect(page.getByTestId(`lbl-referral-detail-fr-cnt-level${level + 1}`)).toHaveText(String(total));
  }
  // One scroll may not reach the end, because the last row is only the last that has been drawn so
  // far. Each try scrolls to it again, and waits just a second for row 22 so that the next try
  // comes soon.
  await expect(async () => {
    await page
      .getByTestId(/^referral-referee-item-/)
      .last()
      .scrollIntoViewIfNeeded();
    await expect(page.getByTestId('referral-referee-item-22')).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 60_000 });
  // A row that was loaded twice would make the set smaller than the list.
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
  // Reading the text of a locator fails when it matches several elements, so hidden ones with the
  // same test id are left out.
  const shown = (testID: string | RegExp) => page.getByTestId(testID).filter({ visible: true });
  const sari = await exchange.hasSari();
  const rupiah = async () => Number((await exchange.accountOf(sari.email)).balances.IDR);
  await logIn(customer, sari);
  await customer.opens('/referralv2/history');
  // Reading all texts at once doesn't wait for any, so the first row has to be there before the
  // amounts are collected.
  await shown(/^btn-referral-history-item-/)
    .first()
    .waitFor();
  const days = await shown(/^lbl-referral-history-list-item-amount-/).allTextContents();

  await customer.opens('/referral');
  await customer.presses({ en: 'Got it', id: 'Mengerti' });
  const balance = shown('lbl-referral-home-balance');
  // This waits for an amount that starts with a digit other than 0. Without it, the next line
  // could read the balance before it has loaded.
  await expect(balance).toHaveText(/^Rp [1-9]/);
  const earned = inRupiah((await balance.textContent())!);
  // The days together must make up the balance. Without a start value, reduce throws on an empty
  // list, so a history without days fails here as well.
  expect(days.map(inRupiah).reduce((sum, day) => sum + day)).toBe(earned);
  const before = await rupiah();

  await customer.presses('Claim commission');
  // The claim is made, but the answer is lost.
  await exchange.plans({ url: '/v2/referral-v2/claim', loseAnswer: true });
  await customer.presses('Claim now');
  await customer.sees('Your claim is being processed');
  await exchange.letsPass({ seconds: 10 });
  // A rise by exactly the earned amount shows that the claim was carried out once, although its
  // answer never came.
  expect(await rupiah()).toBe(before + earned);

  await customer.opens('/referral');
  // The locator searches afresh at each use, so it finds the balance of the page that was just
  // opened.
  await expect(balance).toHaveText('Rp 0');
  await customer.cannotPress('Claim commission');

  await customer.opens('/referral/input-code');
  await customer.types('Did a friend invite you?', '@citra');
  await customer.presses('Continue');
  await customer.presses('Use this code');
  await customer.doesNotSee('Use this code');
  await customer.scrollsTo('@citra');
});

journey('Sari follows her commission from day to day, and claims a part of it', async ({ customer, exchange }) => {
  const { page } = customer;
  const shown = (testID: string | RegExp) => page.getByTestId(testID).filter({ visible: true });
  const sari = await exchange.hasCustomer({
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
  });
  // The figures below follow from these 35 days: each brings 10,000, which makes 350,000 in all.
  await exchange.hasFriendWhoTrades(sari, 35);
  await logIn(customer, sari);

  await customer.opens('/referralv2/history');
  // The callback may read the same rows more than once while the list scrolls. A set counts each
  // date once and keeps those that have left the screen.
  const days = new Set<string>();
  await customer.scrollsUntil(async () => {
    for (const day of await shown('lbl-date').allTextContents()) days.add(day);
    expect(days.size).toBe(35);
  });
  await customer.takePicture('end of the history');
  // A set keeps the order in which the dates were first seen, from the top of the list down. They
  // are compared with a sorted copy, because sort changes the array itself and would otherwise be
  // compared with its own result.
  const moments = [...days].map((day) => Date.parse(day));
  expect(moments).toEqual([...moments].sort((one, other) => other - one));

  await shown(/^btn-referral-history-item-/)
    .last()
    .click();
  await shown('detail-commission-retail-spot-menu-item').click();
  const figure = async (testID: string) => inRupiah((await shown(testID).textContent())!);
  const levels = await Promise.all(
    [1, 2, 3].map((level) => figure(`lbl-detail-commission-retail-spot-referee-lvl-${level}-amount`)),
  );
  // The last row is the oldest day. The friend was invited directly, so level 1 has the whole
  // 10,000 and the deeper levels nothing.
  expect(levels).toEqual([10_000, 0, 0]);
  expect(await figure('lbl-detail-commission-total-amount')).toBe(10_000);

  await customer.opens('/referralv2/claim/150000');
  await customer.sees('Rp 150.000');
  // A second click must not claim again: the wallet shows 150.000 afterwards, and 350,000 −
  // 150,000 = 200,000 is left to claim.
  await shown('btn-commission-claim-primary').dblclick();
  await customer.sees('Your claim is being processed');
  // The claim is accepted, but this customer started without rupiah and has no such balance until
  // time passes.
  expect((await exchange.accountOf(sari.email)).balances.IDR).toBeUndefined();
  await exchange.letsPass({ seconds: 10 });
  await customer.presses('See transaction');
  await customer.sees({ en: 'Successful', id: 'Berhasil' });
  await customer.opens('/wallet');
  await customer.sees('Rp 150.000');
  await customer.opens('/referral');
  await expect(shown('lbl-referral-home-balance')).toHaveText('Rp 200.000');

  // One rupiah more than the 200,000 that are left, so the claim is refused with a message.
  await customer.opens('/referralv2/claim/200001');
  await customer.presses('Claim now');
  await customer.sees({
    en: 'Your commission has changed. Open the page again.',
    id: 'Komisi kamu sudah berubah. Buka lagi halamannya.',
  });
  // An amount in the path that isn't a number leaves nothing to claim.
  await customer.opens('/referralv2/claim/lots');
  await customer.cannotPress('Claim now');
});

journey('Sari joins a trading competition once', async ({ customer, exchange }) => {
  // Goes the whole way from the page to the last button, so each call can end differently by its
  // competition: 42 is open, 41 is over and 43 hasn't begun. The wait for the text in the iframe
  // makes sure that the embedded page has loaded.
  const register = async (id: number) => {
    await customer.opens(`/trading-competition/${id}/spring-cup`);
    await customer.page.frameLocator('iframe').getByText('Spring cup', { exact: true }).waitFor();
    await customer.presses('Join competition');
    await customer.presses('Join now');
  };
  await logIn(customer, await exchange.hasSari());
  // She is registered, but the answer is lost.
  await exchange.plans({ url: '/competition/register', loseAnswer: true });
  await register(42);
  await customer.sees("You've joined Spring Cup.");
  await customer.doesNotSee('No internet connection');
  // The lost answer must not have hidden the registration: the same competition now says that she
  // joined before.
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
  const figure = async (testID: string) => inRupiah((await shown(testID).textContent())!);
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
  // Without this, levels and total that are all 0 would agree and prove nothing.
  expect(total).toBeGreaterThan(0);
  expect(parts.reduce((sum, part) => sum + part)).toBe(total);

  await customer.opens('/referral/commission-calculation');
  await customer.sees('Earn when your friends trade');
  await customer.presses({ en: 'Simulation', id: 'Simulasi' });
  await expect(shown('lbl-referral-simulation-result')).toHaveText('Rp 1.750');
  // One friend fewer takes 200 off the result: 1.750 becomes 1.550, with the dot between
  // thousands.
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
  // The message is read back from the clipboard at the end, which the browser allows only with
  // this permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/referral/invite-friends');
  await customer.sees('Another example');
  const row = (await page.getByTestId('referral-template-default').boundingBox())!;
  // A drag of 230 pixels to the left. The ten steps send moves in between, as a finger would,
  // instead of one jump.
  await page.mouse.move(row.x + 250, row.y + 100);
  await page.mouse.down();
  await page.mouse.move(row.x + 20, row.y + 100, { steps: 10 });
  await page.mouse.up();
  await customer.doesNotSee('Another example');
  // The wait starts before the press and is awaited after it, since a download that begins earlier
  // would be missed.
  const download = page.waitForEvent('download');
  await customer.presses({ en: 'More', id: 'Lainnya' });
  const picture = readFileSync(await (await download).path());
  expect(await scan(page, picture)).toMatch(/^https:/);
  const card = await page.getByTestId('referral-template-trading').screenshot();
  const others = await page.getByTestId('referral-template-earn').screenshot();
  // The saved picture is never quite the same as the screen, so it is judged by comparison: if it
  // differs from the other template by 40, it must differ from the chosen one by less than 10.
  expect(await difference(page, picture, card)).toBeLessThan((await difference(page, picture, others)) / 4);

  await customer.presses('Copy link');
  const message = await page.evaluate('navigator.clipboard.readText()');
  // The dot doesn't match a line break, so the name and the link have to stand in the same line.
  expect(message).toMatch(/@sari.*https:/);
  // The message is plain text, without tags or numeric character codes.
  expect(message).not.toMatch(/<|&#/);
});
