/*
 * Fetches the yearly tax report as a download and by email, and meets the limits of both. The
 * years count back from today, so the journey doesn't age. The order matters: the mails use up the
 * allowance, and requests are recorded only for the last step.
 */
import { readFileSync } from 'node:fs';
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const yearField = (year: number) => ({ en: `Tax year, ${year}`, id: `Tahun pajak, ${year}` });

journey('Sari gets her tax report', async ({ customer, exchange }) => {
  const { page } = customer;
  const year = new Date().getFullYear();
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await customer.opens('/settings');
  await customer.presses('Tax report');
  const choose = async (from: number, to: number) => {
    await customer.presses(yearField(from));
    await customer.presses(String(to));
  };
  // The newest one isn't ready.
  await customer.presses(yearField(year - 1));
  await customer.sees(`We're preparing the report of ${year}.`);
  await customer.presses(String(year - 1));

  // Waits from before the press, so that a quick download isn't missed.
  const saving = page.waitForEvent('download');
  await customer.presses('Download tax report');
  const file = await saving;
  await customer.sees('Report saved');
  if (!/^Dovra Tax Report \d{4} \(\d\d\.\d\d\.\d\d \d\d\.\d\d\.\d\d\)\.pdf$/.test(file.suggestedFilename())) {
    throw new Error(`The report is called ${file.suggestedFilename()}`);
  }
  // Latin-1 turns each byte into one character, so binary content can't disturb the comparison.
  if (!readFileSync(await file.path(), 'latin1').startsWith('%PDF')) throw new Error('The report is no PDF');

  await exchange.plans({ url: '/tax-reports/', status: 403 });
  await customer.presses('Download tax report');
  await customer.sees("We couldn't download the report. Try again.");
  await customer.doesNotSee('Report saved');

  // Three mails go through; the fourth press below is refused.
  for (let mail = 0; mail < 3; mail += 1) {
    await customer.presses('Send by email');
    await customer.sees("We've sent the report. Check your email.");
  }
  await exchange.lastMessageTo(sari.email);
  await customer.presses('Send by email');
  await customer.sees("We've sent it several times");
  await customer.presses('Got it');

  await choose(year - 1, year - 3);
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await customer.presses('Send by email');
  await customer.sees('No report for this year');
  // The app must know by itself that there is no report, without a request to `/tax-report/`.
  expect(asked.filter((address) => address.includes('/tax-report/'))).toEqual([]);
});
