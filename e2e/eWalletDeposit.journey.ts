/*
 * Deposits by QRIS, DANA and Jenius Pay, and one whose answer gets lost. The payment itself
 * happens outside the app, either straight at the exchange or in a second browser tab, and the app
 * has to notice it and lead back to Home. QRIS codes are scanned from pictures, so what counts is
 * what another phone would read.
 */
import { readFileSync } from 'node:fs';
import { expect } from '@playwright/test';
import type { AccountFields } from '../sandbox/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { scan } from './frame/scan.ts';

/**
 * The 100000 rupiah here are the base of the final balances that the journeys expect.
 */
const verified: Partial<AccountFields> = {
  kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
  balances: { IDR: '100000' },
};

journey('Pays in by QRIS', async ({ customer, exchange }) => {
  const { page } = customer;
  // Her name lies over the code, which must stay readable.
  await exchange.tries({ 'qris-username-overlay': 'on', 'deposit-new-how-to': 'on' });
  const sari = await exchange.hasCustomer(verified);
  await logIn(customer, sari);
  await customer.opens('/topup');
  await customer.presses('QRIS');
  await customer.presses('Continue');
  await customer.sees("You'll receive Rp 49.500");
  await customer.presses('Deposit rupiah');
  await customer.sees("You're depositing");

  // The code for the first amount comes after she has gone back for another one.
  await exchange.plans({ url: '/qris/deposit', delay: 2000 });
  await customer.presses('Deposit now');
  // The answer for the first amount is still on its way here. It comes when she may already be
  // looking at the second one, and must not take its place.
  await customer.goesBack();
  await customer.types('Amount', '75000');
  await customer.presses('Deposit rupiah');
  await customer.sees('Rp 75.000');
  await customer.presses('Deposit now');
  await customer.sees('Total payment');
  await customer.sees('Rp 75.000');
  // The scanned text has to hold the second amount, 75000. Taking the picture is part of what is
  // repeated, as an early one may show no finished code.
  await expect(async () => expect(await scan(page, await page.screenshot())).toContain('540575000')).toPass();

  const download = page.waitForEvent('download');
  await customer.presses('Save code');
  await customer.sees('Code saved');
  const poster = readFileSync(await (await download).path());
  // The saved poster is a picture of its own, so it is scanned separately from the screen.
  expect(await scan(page, poster)).toContain('540575000');

  await customer.scrollsTo({ en: 'By e-wallet', id: 'Lewat e-wallet' });
  await customer.presses({ en: 'By e-wallet', id: 'Lewat e-wallet' });
  await customer.sees('Scan');

  // Somebody pays on another phone.
  await exchange.receives(sari, { channel: 'qris' });
  await customer.sees('Your deposit is here: Rp 75.000');
  await customer.isOnTab('Home');
});

journey('Pays in by DANA', async ({ customer, exchange, context }) => {
  const sari = await exchange.hasCustomer(verified);
  await logIn(customer, sari);
  await customer.opens('/topup');
  await customer.presses('Show all methods');
  await customer.presses('DANA');
  await customer.sees("You'll receive Rp 49.000");
  const calculations: string[] = [];
  // Listening starts after the first fee has been shown, so the list holds only the calculations
  // that the amounts typed from here on bring about.
  customer.page.on('request', (request) => request.url().includes('/calculate') && calculations.push(request.url()));
  // One rupiah above the maximum. Such an amount has to be refused in the app, without asking the
  // exchange for a fee.
  await customer.types('Amount', '10000001');
  await customer.sees('The maximum is Rp 10.000.000');
  await customer.cannotPress('Deposit rupiah');
  expect(calculations).toEqual([]);
  await customer.types('Amount', '200000');
  // Two percent of 200.000 is 4.000, which leaves 196.000.
  await customer.sees("You'll receive Rp 196.000");
  await customer.presses('Deposit rupiah');
  await customer.sees('Fee (2%)');
  await customer.sees('- Rp 4.000');
  await customer.sees('Rp 196.000');

  await customer.presses('Deposit now');
  await customer.sees("We're preparing your payment. This takes a few seconds.");
  await customer.sees("Pay on your e-wallet's page");
  // The promise is made before the press and awaited after it, so the new tab cannot open
  // unnoticed.
  const opening = context.waitForEvent('page');
  await customer.presses('Open payment page');
  await customer.looksElsewhere(async () => {
    const tab = await opening;
    // Without `exact`, longer texts that contain the word would match too.
    await tab.getByText('Pay', { exact: true }).click();
    await tab.getByText('Deposit paid').waitFor();
    await tab.close();
  });
  await customer.isOnTab('Home');
  // 100000 + 196000: the fee never reaches the balance.
  expect((await exchange.accountOf(sari.email)).balances).toEqual({ IDR: '296000' });
  // Going back must not bring up the paid deposit with its button again.
  await customer.goesBack();
  await customer.doesNotSee('Deposit now');
});

journey('Pays in by Jenius Pay, whose cashtag is remembered', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer(verified);
  await logIn(customer, sari);
  await customer.opensPage('TopupViaJeniusScreen');
  await customer.types('Jenius cashtag', 'unknown');
  await customer.presses('Deposit rupiah');
  await customer.presses('Deposit now');
  await customer.sees("We couldn't find this cashtag");
  await customer.presses('Try again');
  await customer.types('Jenius cashtag', 'sari');
  await customer.presses('Deposit rupiah');
  await customer.presses('Deposit now');
  await customer.sees('Continue in Jenius');
  await customer.looksElsewhere(() => exchange.receives(sari, { channel: 'jenius_pay' }));
  await customer.isOnTab('Home');
  // 100000 and the 49.500 that are left of the deposit after its fee.
  expect((await exchange.accountOf(sari.email)).balances).toEqual({ IDR: '149500' });

  await customer.opensPage('TopupViaJeniusScreen');
  // She typed the cashtag without its sign; it comes back with `$` in front.
  await expect(customer.page.getByTestId('cashtag-field')).toHaveValue('$sari');
});

journey('Whoever may have been asked for the money already is not led to ask again', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasCustomer(verified));
  await customer.opens('/topup');
  await customer.presses('Show all methods');
  await customer.presses('DANA');
  await customer.sees("You'll receive Rp 49.000");
  await customer.presses('Deposit rupiah');
  // The charge may have been made although the app hears nothing of it. The method limits the plan
  // to the request that asks for the money.
  await exchange.plans({ url: '/ewallets/deposit/charge', method: 'POST', loseAnswer: true });
  await customer.presses('Deposit now');
  await customer.sees("We can't confirm this yet");
  await customer.presses('Got it');
  // Back leads to Home and not to the form, where a second press could ask for the money again.
  await customer.goesBack();
  await customer.isOnTab('Home');
});
