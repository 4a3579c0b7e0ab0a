/*
 * Checks that the language belongs to the device for a guest and to the account after the log-in,
 * and that logging out clears both name and PIN. The exchange's count of update requests tells the
 * two cases apart.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import type { Language } from './frame/looks.ts';

journey('A guest changes the language, logs in and leaves again', async ({ customer, exchange, language }) => {
  const change = async (to: Language) => {
    await customer.presses('Language');
    await customer.presses({ en: 'English', id: 'Bahasa Indonesia' }[to]);
    await customer.presses('Change language');
    // Must come before the next line: the confirmation already appears in the language just
    // chosen.
    customer.reads(to);
    await customer.sees('The app now speaks English.');
  };
  const changesAtExchange = async () => (await exchange.requestsTo('/v1/users/update')).length;

  await customer.opens('/settings');
  await customer.presses('Security');
  await customer.sees('This needs an account');

  const before = await changesAtExchange();
  await customer.opens('/settings');
  await change(language === 'en' ? 'id' : 'en');
  await customer.opens('/settings');
  await customer.sees('Settings');
  // Compared with the count from before, so earlier requests don't matter.
  expect(await changesAtExchange()).toBe(before);

  const sari = await exchange.hasCustomer({ kyc: { status: 'approved', reason: '', data: { full_name: 'Sari' } } });
  await logIn(customer, sari);
  await customer.opens('/settings');
  await change(language);
  // Polled, because the request may reach the exchange after the page has confirmed the change.
  await expect.poll(changesAtExchange).toBe(before + 1);

  await customer.presses('Profile and settings');
  await customer.presses('Log out');
  await customer.presses('Stay logged in');
  await customer.sees('Sari');
  await customer.presses('Log out');
  await customer.sees('Log out of Dovra?');
  await customer.presses('Log out');
  await customer.sees('Sign up');
  await customer.doesNotSee('Sari');

  // Her PIN went with her: nobody is asked for it.
  await customer.opens();
  await customer.isOnTab('Home');
});
