/*
 * Plays two ways to deposit rupiah: to a fixed number of the customer's own at a bank, and by a
 * transfer that is recognised by its exact amount. The test acts as the customer on the page and
 * as the bank through the sandbox, then compares the screen with the balance on the exchange. The
 * BCA journeys also cut the connection, lose answers and plan errors, because a deposit under way
 * must survive all of these.
 */
import { expect } from '@playwright/test';
import type { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const kyc = { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } } as const;

journey('Sari deposits to her own number at a bank', async ({ customer, exchange, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const sari = await exchange.hasCustomer({ kyc });
  await logIn(customer, sari);

  await customer.opens('/topup');
  await customer.sees('Choose how to pay');
  // Exactly one checked option may match, so a choice that did not move is noticed.
  const isChosen = (words: RegExp) =>
    expect(customer.page.getByRole('radio', { name: words, checked: true })).toHaveCount(1);
  await expect(customer.page.getByTestId('btn-interbank-transfer')).toHaveAttribute('aria-checked', 'true');
  await customer.presses('Dovra wallet');
  await customer.presses('Pro spot');
  await customer.sees('Incoming money now goes to Pro spot.');
  await customer.presses('Pro spot');
  await customer.presses('Dovra wallet');
  await customer.sees('Incoming money now goes to your Dovra wallet.');

  await customer.presses('Bank Mandiri');
  await isChosen(/Mandiri/);
  await customer.presses('Continue');
  await customer.sees('Rp 20.000');
  await customer.sees('SARI LESTARI');
  await customer.page.getByTestId('btn-copy').click();
  await customer.sees('Copied');
  // The number is 8870 and eight more digits, twelve in all, without spaces.
  expect(await customer.page.evaluate('navigator.clipboard.readText()')).toMatch(/^8870\d{8}$/);

  // A new account may have no rupiah entry yet, which counts as zero.
  const before = (await exchange.accountOf(sari.email)).balances.IDR ?? '0';
  await exchange.receives(sari, { channel: 'MANDIRI', amount: 250_000 });
  expect(Number((await exchange.accountOf(sari.email)).balances.IDR) - Number(before)).toBe(250_000);
  await customer.opens('/wallet/idr');
  await customer.sees('Rp 250.000');
});

/** BCA books nothing in the last hour of the day, so it is noon for the customer, whenever the journey runs. */
const isThereAtNoon = ({ page }: Customer) => page.clock.setSystemTime(new Date().setHours(12, 0, 0, 0));

journey('A deposit by BCA is recognised by its amount', async ({ customer, exchange, context, faults }) => {
  const { page } = customer;
  // The clock has to be set before the app opens, or its first look at the time would be the real
  // one.
  await isThereAtNoon(customer);
  const sari = await exchange.hasCustomer({ kyc });
  await logIn(customer, sari);
  await customer.opens('/topup');
  await customer.presses('Bank Central Asia (BCA)');
  await customer.presses('Continue');
  // 10500 lies between two multiples of 1.000 and is refused.
  await customer.types('Amount', '10500');
  await customer.sees('Choose a multiple of Rp 1.000');
  await customer.types('Amount', '100000');
  // The deposit begins, but the answer is lost.
  await exchange.plans({ url: '/fund/deposit/charge', method: 'POST', loseAnswer: true });
  await customer.presses('Deposit rupiah');

  await customer.sees('Check amount and name first');
  await customer.doesNotSee('No internet connection');
  // While its name ends in a digit in brackets the button is locked, so the advice cannot be
  // skipped at once.
  await expect(page.getByRole('button', { name: /\(\d\)$/ })).toBeDisabled();
  await customer.presses('I understand');
  // The last three digits stand in an element of their own. The search finds the part that reads
  // "Rp 100." and steps up to its parent to get the whole, such as Rp 100.123.
  const amountOf = () =>
    page
      .getByText(/^Rp 100\.$/)
      .first()
      .locator('..')
      .textContent();
  const amount = await amountOf();
  expect(amount).toMatch(/^Rp 100\.\d{3}$/);
  // Turns the countdown into seconds: 59:30 becomes 59 * 60 + 30 = 3570.
  const timeLeft = async () => {
    const [minutes, seconds] = (await page.getByTestId('lbl-time-left').textContent())!.split(':').map(Number);
    return minutes! * 60 + seconds!;
  };
  const atFirst = await timeLeft();

  // The same deposit waits wherever she comes from, and its time goes on.
  await page.waitForTimeout(2000);
  // The same amount shows that no second deposit was begun. The countdown must be at least two
  // seconds lower after the pause, so it has not started afresh.
  for (const comesBack of [() => customer.opens('/topup'), () => customer.reloads()]) {
    await comesBack();
    await customer.presses('Bank Central Asia (BCA)');
    await customer.presses('Continue');
    await customer.sees('Pay within');
    expect(await amountOf()).toBe(amount);
    expect(await timeLeft()).toBeLessThanOrEqual(atFirst - 2);
  }

  await context.setOffline(true);
  await page.waitForTimeout(7000);
  await context.setOffline(false);
  await customer.sees('Pay within');
  // What the app was still loading meanwhile.
  faults.splice(0, faults.length, ...faults.filter((fault) => !fault.includes('ERR_INTERNET_DISCONNECTED')));

  // The countdown goes on while the exchange is too busy to answer.
  await exchange.plans({ url: '/fund/deposit/charge', method: 'GET', status: 429 });
  await expect.poll(async () => (await exchange.requestsTo('/fund/deposit/charge')).length).toBeGreaterThan(10);
  // The two pauses alone take 2 + 7 = 9 seconds, so a countdown that stood still during either of
  // them would fail here.
  expect(await timeLeft()).toBeLessThan(atFirst - 9);

  // No amount is given here; the app must report the very one that it asked for.
  await exchange.receives(sari, { channel: 'BCA' });
  await customer.sees(`Your deposit is here: ${amount}`);
  await customer.sees('Total asset value');
  // Without its letters and dots, Rp 100.123 becomes 100123. The account was new, so this deposit
  // is its whole balance.
  expect((await exchange.accountOf(sari.email)).balances.IDR).toBe(amount!.replace(/\D/g, ''));
});

journey('A deposit by BCA that was called off gives way to a new one', async ({ customer, exchange }) => {
  await isThereAtNoon(customer);
  await logIn(customer, await exchange.hasCustomer({ kyc }));
  await customer.opens('/topup');
  await customer.presses('Bank Central Asia (BCA)');
  // The app cannot know whether a deposit is already waiting, so it has to offer another try
  // before it asks for an amount.
  await exchange.plans({ url: '/fund/deposit/charge', method: 'GET', status: 500 });
  await customer.presses('Continue');
  await customer.presses('Try again');
  await customer.types('Amount', '100000');
  await customer.presses('Deposit rupiah');
  await customer.sees('Check amount and name first');
  // A step back closes what lies on top, and nothing else.
  await customer.goesBack();
  await customer.doesNotSee('Check amount and name first');
  // The first press only brings up the question, with Keep deposit as the other answer; the second
  // press, under the same words, calls the deposit off.
  await customer.presses('Cancel deposit');
  await customer.sees('Keep deposit');
  // It is called off, but the answer is lost.
  await exchange.plans({ url: '/fund/deposit/cancel', loseAnswer: true });
  await customer.presses('Cancel deposit');
  await customer.sees('Choose how to pay');
  await customer.doesNotSee('No internet connection');
});
