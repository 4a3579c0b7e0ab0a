/*
 * Takes a customer with five million rupiah through a plan over three coins, from picking them to
 * the confirmation. The shares that the app fills in are read, overwritten, and read again after a
 * detour to the schedule. At the end the amounts on the last page are added up against the amount
 * per purchase.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const verified = { status: 'approved' as const, reason: '', data: { full_name: 'Sari Lestari' } };

journey('Sari buys a basket by plan', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer({ kyc: verified, balances: { IDR: '5000000' } });
  await logIn(customer, sari);
  await customer.opensPage('DCASelectAssetV2Screen');
  await customer.sees('What do you want to buy?');
  await customer.cannotPress('Continue');
  for (const coin of ['Solana', 'Bitcoin', 'Ethereum']) await customer.presses(coin);
  await customer.presses('Continue with 3 assets');

  const share = (coin: string) => page.getByLabel(`${coin}, %`);
  await customer.sees('Share of each asset');
  // 100 does not divide by three, so one coin gets 34 and the other two 33.
  for (const [coin, percentage] of [
    ['Bitcoin', '34'],
    ['Ethereum', '33'],
    ['Solana', '33'],
  ] as const) {
    await expect(share(coin)).toHaveValue(percentage);
  }
  await customer.types('Amount per purchase', '200000');
  await customer.types('Name', 'Tabungan');
  await share('Bitcoin').fill('50');
  await share('Ethereum').fill('30');
  await share('Solana').fill('10');
  // 50 + 30 + 10 leaves ten percent without a coin, which keeps the plan from going on; 20 for
  // Solana closes the gap.
  await customer.sees('90% of 100%');
  await customer.cannotPress('Continue');
  await share('Solana').fill('20');

  await customer.presses('Change');
  await customer.presses('Monthly');
  await customer.presses('Save schedule');
  await customer.sees('Share of each asset');
  for (const [coin, percentage] of [
    ['Bitcoin', '50'],
    ['Ethereum', '30'],
    ['Solana', '20'],
  ] as const) {
    await expect(share(coin)).toHaveValue(percentage);
  }
  await customer.types('Name', '');
  await customer.cannotPress('Continue');
  await customer.types('Name', 'Tabungan');
  await customer.presses('Continue');
  await customer.sees('Check your plan');
  // The anchors in the pattern leave out sentences that merely mention an amount.
  const amounts = await page
    .getByText(/^Rp [\d.]+$/)
    .filter({ visible: true })
    .allTextContents();
  // The price heads the page, and the payment ends it.
  const [price, ...lines] = amounts.map((amount) => Number(amount.replace(/\D/g, '')));
  const payment = lines.pop();
  expect(lines.length).toBeGreaterThan(3);
  // `reduce` has no starting value and would throw on an empty list, which the length check before
  // it rules out.
  expect([price, payment, lines.reduce((sum, line) => sum + line)]).toEqual([200_000, 200_000, 200_000]);
  await customer.presses('Confirm plan');
  await customer.sees('See your plans');
});
