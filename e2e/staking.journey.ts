/*
 * Takes DVQ through staking and back: amount, terms, confirmation, then the waiting time after
 * unstaking. The journeys read the balance at the exchange next to the page, so a stake that is
 * only shown, or made twice, is noticed. Days pass at the exchange through `letsPass`, without
 * real waiting. The last journey plans failures to see when the buttons stay shut.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const verified = { kyc: { status: 'approved' as const, reason: '', data: { full_name: 'Sari Lestari' } } };

journey('Sari stakes up to the next level, and takes half of it back', async ({ customer, exchange }) => {
  const { page } = customer;
  // Screens left behind may keep elements with the same id, so only the visible one counts.
  const shown = (id: string) => page.getByTestId(id).filter({ visible: true });
  const sari = await exchange.hasCustomer({ ...verified, balances: { DVQ: '1500' } });
  const balance = async () => (await exchange.accountOf(sari.email)).balances.DVQ;
  await logIn(customer, sari);
  await customer.opens('/dvq/levels');
  await customer.sees('Level 0');
  await shown('btn-staking-first').click();
  for (const key of '1000') await customer.presses(key);
  await shown('btn-continue').click();
  // Stays shut until the terms are accepted, which happens only in the second round.
  await expect(shown('btn-stake')).toBeDisabled();
  await customer.takePicture('before the stake');
  await customer.presses('Cancel');
  expect(await balance()).toBe('1500');
  // The amount survives the cancelling: she goes on without typing the 1.000 again.
  await shown('btn-continue').click();
  await shown('btn-staking-terms').click();
  await shown('btn-stake').click();
  await customer.sees("You've staked DVQ\u00a01.000");
  expect(await balance()).toBe('500');

  await shown('btn-ok').click();
  await expect(shown('lbl-staked')).toHaveText('DVQ 1.000');
  await customer.sees('Level 1');
  await customer.sees('What level 1 brings');
  await customer.presses('Interest in Earn');
  // At level 0 it is 1,2.
  await customer.sees('1,32%');
  await customer.goesBack();
  await customer.opensPage('EarnProductScreen');
  await customer.presses('Got it');
  // The higher rate must reach the Earn page as well: 1,2 and a tenth of it make 1,32.
  await expect(shown('btn-earn-BTC')).toContainText('1,32%');
  await customer.goesBack();

  await shown('btn-staking-second').click();
  await customer.presses('50%');
  await shown('btn-continue').click();
  // Half of the 1.000 staked is 500. One per cent of it, 5, is kept as a fee, and 495 come back.
  await customer.sees('DVQ 495');
  await customer.sees('DVQ 5');
  await customer.sees('14 days');
  await expect(page.getByText(/^\(\d{2} [A-Z][a-z]+ \d{4}\)$/).filter({ visible: true })).toBeVisible();
  await shown('btn-unstake').click();
  await customer.sees("We're unstaking DVQ\u00a0500");
  await shown('btn-ok').click();
  await expect(shown('lbl-staked')).toHaveText('DVQ 500');
  // With 500 left she is below the 1.000 that took her to level 1, and the level falls at once,
  // not after the 14 days.
  await customer.sees('Level 0');
  await shown('btn-unstaking').click();
  await customer.sees('13 days left');

  await exchange.letsPass({ days: 14 });
  // The 500 never staked and the 495 returned make 995. Until the days have passed, the 495 are in
  // neither the stake nor the balance.
  expect(await balance()).toBe('995');
  await customer.goesBack();
  await customer.sees('Total asset value');
  await customer.opens('/dvq/levels');
  await customer.sees('DVQ 995');
  await expect(shown('btn-unstaking')).toHaveCount(0);
});

journey('Sari reads what staking is, and earns interest on what she has staked', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer({ ...verified, balances: { DVQ: '100000' } });
  // Staked before the days pass, or there would be no interest: 36.500 × 8% / 365 = 8 a day, so 80
  // after ten days.
  await exchange.does(sari, 'POST', '/v2/staking/DVQ/stake', { amount: '36500' });
  await exchange.letsPass({ days: 10 });
  await logIn(customer, sari);
  await customer.opens('/');
  await customer.presses({ en: 'DVQ staking', id: 'Staking DVQ' });
  await customer.sees('Dovra Token');
  await customer.presses('What each level brings');
  await customer.sees('What is staking?');
  await customer.presses('Got it');
  await customer.scrollsTo('Extra benefits');
  await customer.scrollsTo('Next burn');
  await customer.scrollsTo('Market cap');
  await page.getByTestId('btn-burn-history').click();
  await customer.sees('Buy & Burn history');
  await customer.goesBack();
  await customer.presses('Stake or unstake');
  // 8 per cent a year, a day at a time.
  await customer.sees('DVQ 80');
  await customer.presses('History');
  await page.getByTestId('btn-staking-move').filter({ visible: true }).click();
  // The history names the amount she staked, without the interest.
  await customer.sees('DVQ 36.500');
});

journey('A guest reads about staking, and signs up to stake', async ({ customer }) => {
  await customer.opens('/dvq');
  await customer.sees('Dovra Token');
  await customer.opens('/dvq/levels');
  await customer.sees('What level 0 brings');
  await customer.presses('History');
  await customer.sees('No staking yet');
  // The same button leads a guest to opening an account instead of to an amount.
  await customer.page.getByTestId('btn-staking-first').filter({ visible: true }).click();
  await customer.sees('Open your account');
});

journey(
  'Nobody unstakes on figures that are missing, and a lost answer stakes once',
  async ({ customer, exchange }) => {
    const { page } = customer;
    const shown = (id: string) => page.getByTestId(id).filter({ visible: true });
    const sari = await exchange.hasCustomer({ ...verified, balances: { DVQ: '300' } });
    await logIn(customer, sari);
    await customer.opensPage('StakeInputAmountScreen');
    await customer.presses('50%');
    await shown('btn-continue').click();
    await shown('btn-staking-terms').click();
    // This refusal concerns half of the 300. Nothing is staked, so the whole 300 can still be
    // chosen right after it.
    await exchange.plans({ url: '/DVQ/stake', status: 400 });
    await shown('btn-stake').click();
    // Refused or not: another amount is another stake, however soon it follows.
    await customer.presses('100%');
    await shown('btn-continue').click();
    await shown('btn-staking-terms').click();
    // The exchange takes the stake, but the app never hears so and has to find out without staking
    // again.
    await exchange.plans({ url: '/DVQ/stake', loseAnswer: true });
    await shown('btn-stake').click();
    await customer.sees("You've staked DVQ\u00a0300");
    // All 300 are staked, and a currency with nothing left is missing from the balances instead of
    // standing at '0'.
    expect((await exchange.accountOf(sari.email)).balances.DVQ).toBeUndefined();

    await shown('btn-ok').click();
    await shown('btn-staking-second').click();
    // Planned ten times, so that a few repeated requests by the app don't get past the failure.
    await exchange.plans({ url: '/unstake/calculation', status: 500, times: 10 });
    await customer.presses('25%');
    await shown('btn-continue').click();
    await customer.sees("We couldn't load this");
    await expect(shown('btn-unstake')).toBeDisabled();
    await exchange.recovers();
    await customer.presses('Try again');
    // 25% of 300 is 75; less one per cent, 0,75, that leaves 74,25. Only with these figures does
    // the button open.
    await customer.sees('DVQ 74,25');
    await expect(shown('btn-unstake')).toBeEnabled();

    // The figures of the calculation before don't open the button either.
    await customer.goesBack();
    // Same amount as before, but its calculation fails this time, so the button must shut again.
    await exchange.plans({ url: '/unstake/calculation', status: 500, times: 10 });
    await shown('btn-continue').click();
    await customer.sees("We couldn't load this");
    await expect(shown('btn-unstake')).toBeDisabled();
  },
);
