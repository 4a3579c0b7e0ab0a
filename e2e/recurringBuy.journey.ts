/*
 * Takes recurring buying from the first plan to the last deletion, with the page on one side and
 * the exchange's own list of plans on the other. Plans are made either through the page or
 * straight at the exchange, which stands for a second device, and time is moved on there to make
 * purchases happen. Several steps lose an answer or fail a request on purpose, and the page must
 * still end up showing what the exchange holds. Such a plan for a request has to be laid before
 * the press that sends it.
 */
import { expect } from '@playwright/test';
import type { Account } from '../sandbox/exchange.ts';
import type { ExchangeDesk } from './frame/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const verified = { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } } as const;
const BITCOIN = 2;

type Plan = { id: string; status: string; amount: string; title: string; assets: { id: number; allocation: number }[] };

/**
 * Asks the exchange itself, so that a check does not rest on what the page claims.
 */
const plansOf = async (exchange: ExchangeDesk, sari: Account): Promise<Plan[]> =>
  (await exchange.does(sari, 'GET', '/v3/transaction/dca/plans')).data;

/** A plan that Sari has made, or changed, on another device. It buys bitcoin each day at ten. */
const hasPlan = (exchange: ExchangeDesk, sari: Account, about: object = {}, id?: string) =>
  exchange.does(sari, id ? 'PUT' : 'POST', `/v3/transaction/dca/plans${id ? `/${id}` : ''}`, {
    amount: 100_000,
    asset: 'BTC',
    assets: [{ id: BITCOIN, allocation: 100 }],
    payment_method: 'IDRT',
    schedule: { plan: 'daily', hour: 10, interval: 0, day: 0, date: 0 },
    title: '',
    ...about,
  });

const customerWith = (exchange: ExchangeDesk) => exchange.hasCustomer({ kyc: verified, balances: { IDR: '5000000' } });

journey('Sari buys bitcoin every Wednesday', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await customerWith(exchange);
  await logIn(customer, sari);
  await customer.opens('/dca/buy');
  await customer.sees('No plans yet. Start with a small amount.');
  await customer.presses('Create plan');
  await customer.presses('Bitcoin');
  await customer.presses('Continue with Bitcoin');

  // 5,000 lies below the least amount of Rp 11.000, so the way on stays shut until the amount is
  // raised.
  await customer.types('Amount per purchase', '5000');
  await customer.sees('At least Rp 11.000');
  await customer.cannotPress('Continue');
  await customer.types('Amount per purchase', '100000');
  await customer.presses('Change');
  await customer.presses('Weekly');
  await customer.presses({ en: 'Wednesday', id: 'Rabu' });
  await page.getByRole('option', { name: '10 00' }).hover();
  await page.mouse.wheel(0, -120);
  await expect(page.getByRole('option', { name: '09 00' })).toHaveAttribute('aria-selected', 'true');
  await customer.presses('Choose a date');
  await customer.presses('Next month');
  // Days on which the plan would not buy are disabled, so the second enabled one is the second
  // Wednesday of next month. That is at least eight days away, which keeps the purchase awaited
  // further down ahead of the end date.
  await page
    .getByRole('button', { name: /^\d+ \w+ \d{4}$/, disabled: false })
    .nth(1)
    .click();
  await customer.presses('Save end date');
  await customer.presses('Save schedule');
  await customer.sees({ en: 'Every Wednesday at 9:00', id: 'Setiap Rabu pukul 9:00' });
  await customer.presses('Continue');

  await customer.sees('Check your plan');
  // The plan is made, but the answer never arrives.
  await exchange.plans({ url: '/dca/plans', isWhole: true, method: 'POST', email: sari.email, loseAnswer: true });
  // Both the second click and the lost answer could lead to the plan being sent again. The count
  // at the exchange shows that there is still one.
  await page.getByTestId('btn-confirm-dca').dblclick();
  await customer.sees('Your plan for BTC is set up');
  expect(await plansOf(exchange, sari)).toHaveLength(1);
  await customer.presses('See your plans');
  await customer.sees('Rp 100.000');

  // Any seven days hold one Wednesday at nine, so there is one purchase: 5,000,000 less 100,000
  // leaves 4,900,000.
  await exchange.letsPass({ days: 7 });
  await page.getByTestId('lbl-BTC').filter({ visible: true }).click();
  await customer.sees('1 time');
  await expect(page.getByTestId('row-purchase')).toHaveCount(1);
  await expect(page.getByTestId('btn-total')).toContainText(/Rp 100\.000BTC 0,0000\d+/);
  await customer.opens('/wallet');
  await customer.sees('Rp 4.900.000');
});

journey('A paused plan buys nothing, and stays paused while Sari changes it', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await customerWith(exchange);
  await hasPlan(exchange, sari);
  await logIn(customer, sari);
  await customer.opens('/dca/buy');
  await customer.presses('Bitcoin');
  // The exchange does it, but its answer never arrives.
  await exchange.plans({ url: '/dca/plans/', method: 'PUT', email: sari.email, loseAnswer: true });
  await customer.presses('Pause plan');
  await customer.sees('Your plan is updated');
  await customer.sees('Resume plan');
  // Two days would have cost a daily plan 200,000, so an untouched balance shows that the pause
  // took hold at the exchange.
  await exchange.letsPass({ days: 2 });
  expect((await exchange.accountOf(sari.email)).balances.IDR).toBe('5000000');

  // On another device she has changed the amount meanwhile.
  const [plan] = await plansOf(exchange, sari);
  // With an id the plan is replaced and not added. The pause is sent along, as the plan is paused
  // at this point.
  await hasPlan(exchange, sari, { amount: 120_000, is_paused: true }, plan!.id);
  // The failures last far longer than the page could retry, so the edit form cannot open until the
  // exchange recovers.
  await exchange.plans({ url: '/dca/summary', email: sari.email, status: 500, times: 100 });
  await customer.presses('Edit plan');
  await customer.sees("We couldn't load this page");
  await exchange.recovers();
  await customer.presses('Try again');
  // The form has to start from the 120,000 set on the other device and not from the 100,000 with
  // which the plan was made. Otherwise saving it would undo that change.
  await expect(page.getByTestId('input-text-amount-to-dca')).toHaveValue('Rp 120.000');
  // The amount is typed with its currency, thousands dots and decimal comma, and has to arrive as
  // 150000.00 and not as a hundred times that.
  await customer.types('Amount per purchase', 'Rp 150.000,00');
  await customer.presses('Continue');
  await customer.presses('Confirm plan');
  await customer.sees('Resume plan');
  expect(await plansOf(exchange, sari)).toMatchObject([{ status: 'paused', amount: '150000.00' }]);
  await customer.presses('Resume plan');
  await customer.sees('Pause plan');
  // One day after resuming there is one purchase at the new amount: 5,000,000 less 150,000 leaves
  // 4,850,000.
  await exchange.letsPass({ days: 1 });
  expect((await exchange.accountOf(sari.email)).balances.IDR).toBe('4850000');

  // She changes when it buys here, and meanwhile how much on another device: neither takes the other back.
  await customer.presses('Edit plan');
  await customer.presses('Change');
  await customer.presses('Weekly');
  await customer.presses('Save schedule');
  // This change has to fall between opening the form and confirming it. The form still knows the
  // old amount then, and must send the new schedule without putting 150,000 back.
  await hasPlan(exchange, sari, { amount: 50_000 }, plan!.id);
  await customer.presses('Continue');
  await customer.presses('Confirm plan');
  await customer.sees('Rp 50.000');
  expect(await plansOf(exchange, sari)).toMatchObject([{ amount: '50000.00', schedule: { plan: 'weekly' } }]);
});

journey('Sari makes room for a new plan', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await customerWith(exchange);
  // Twenty assets in all, which is as many as plans can hold.
  const rest = Array.from({ length: 19 }, (_, index) => ({ id: index + 3, allocation: index ? 5 : 10 }));
  await hasPlan(exchange, sari, { assets: rest, amount: 300_000, title: 'Semua' });
  await hasPlan(exchange, sari);
  await logIn(customer, sari);
  await customer.opens('/dca/buy');
  await customer.presses('Create plan');
  await customer.sees("Your plans can't hold more assets. Delete a plan to make room.");
  const coin = (name: string) => page.getByRole('checkbox', { name });
  await expect(coin('Bitcoin')).toBeDisabled();
  // With no room left there is no box to tick at all, not just none for assets that already have a
  // plan.
  await expect(page.getByRole('checkbox', { disabled: false })).toHaveCount(0);

  await customer.goesBack();
  await customer.presses('Bitcoin');
  await page.getByTestId('btn-delete').click();
  await customer.sees("We'll stop buying for you. What you have bought stays in your wallet.");
  await page.getByTestId('btn-delete-schedule').click();
  await customer.sees('Your plan is deleted');
  await customer.sees('Semua');
  expect(await plansOf(exchange, sari)).toHaveLength(1);
  await customer.presses('Create plan');
  await customer.presses('Bitcoin');
  await customer.sees('Continue with Bitcoin');
  // The basket still holds nineteen assets, so bitcoin takes the last free place and no other can
  // be ticked beside it.
  await expect(coin('Ethereum')).toBeDisabled();

  await exchange.plans({ url: '/dca/plans', status: 500, times: 1000 });
  await customer.opens('/dca/buy');
  await customer.sees("We couldn't load this");
  // A list that failed to load must not pass for an empty one, or she would think that her plans
  // are gone.
  await customer.doesNotSee('No plans yet. Start with a small amount.');
  await exchange.recovers();
  await customer.presses('Try again');
  await customer.sees('Semua');
});

journey('A plan can be changed and stopped after its asset has left the catalogue', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await customerWith(exchange);
  await hasPlan(exchange, sari);
  // Takes bitcoin out of the catalogue on its way to the page, while the exchange goes on knowing
  // the plan. It is set up before the login so that no earlier request brings the full list. An
  // empty body is read as an empty object, and status and headers are passed on as they came.
  await page.route('**/wallet/supportedCurrencies*', async (route) => {
    const response = await route.fetch();
    const { payload } = JSON.parse((await response.text()) || '{}');
    const json = {
      payload: payload?.filter(({ currencyGroup }: { currencyGroup: string }) => currencyGroup !== 'BTC'),
    };
    return route.fulfill({ response, json });
  });
  await logIn(customer, sari);
  await customer.opens('/dca/buy');
  await customer.presses('Bitcoin');
  await customer.sees('An asset that has left Dovra');
  await customer.presses('Edit plan');
  await customer.types('Amount per purchase', '150000');

  // Costs that nobody can read are none to agree to.
  await exchange.plans({ url: '/confirmation-detail', status: 200, body: { data: [] } });
  await customer.presses('Continue');
  await customer.sees("Our service isn't answering right now. Try again in a moment.");
  await customer.presses('Continue');
  await customer.presses('Confirm plan');
  await customer.presses('Pause plan');
  await customer.sees('Resume plan');
  expect(await plansOf(exchange, sari)).toMatchObject([{ status: 'paused', amount: '150000.00' }]);
  await page.getByTestId('btn-delete').click();
  await page.getByTestId('btn-delete-schedule').click();
  await customer.sees('Your plan is deleted');
});

journey('Sari looks after a basket from the list of all plans', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await customerWith(exchange);
  // Gives the ids 2, 3 and 4 with shares of 50, 30 and 20, which add up to 100.
  const assets = [50, 30, 20].map((allocation, index) => ({ id: BITCOIN + index, allocation }));
  await hasPlan(exchange, sari, { assets, amount: 200_000, title: 'Tabungan' });
  await logIn(customer, sari);
  await customer.opens('/transaction/dca/plan');
  await customer.presses('Tabungan');
  await customer.presses('Pause plan');
  await customer.sees('Paused');
  // Pausing from the list must leave the title and the split as they were, and the same is checked
  // after resuming.
  expect(await plansOf(exchange, sari)).toMatchObject([{ status: 'paused', title: 'Tabungan', assets }]);
  await customer.presses('Tabungan');
  await customer.presses('Resume plan');
  await expect(page.getByText(/^(Paused|Dijeda)$/)).toHaveCount(0);
  expect(await plansOf(exchange, sari)).toMatchObject([{ status: 'active', title: 'Tabungan', assets }]);

  const [plan] = await plansOf(exchange, sari);
  // The plan is given an end date that has to be in the past by the time the page goes by, as it
  // is expected to read as ended.
  const schedule = { plan: 'daily', hour: 10, interval: 0, day: 0, date: 0, end_date: '2026-03-10T10:00:00+07:00' };
  await hasPlan(exchange, sari, { assets, amount: 200_000, title: 'Tabungan', schedule, is_paused: true }, plan!.id);
  await customer.opens('/dca/schedule-detail/ETH');
  await customer.sees('Ended');
  await customer.presses('Tabungan');
  await customer.sees('Edit plan');
  // The plan is paused as well as ended. Having ended counts for more, since resuming it would buy
  // nothing.
  await customer.doesNotSee('Resume plan');
  await page.getByTestId('btn-delete-dca').click();
  await customer.sees('Delete the plan for Tabungan?');
  await customer.presses('Delete plan');
  await customer.sees('No plans yet');
  expect(await plansOf(exchange, sari)).toEqual([]);
});
