/*
 * Checks that the inbox counts unread messages, clears them once seen, and reports log-ins. One
 * journey reads through the tabs and returns to the home; the other logs the same customer in
 * twice and looks for both notices.
 */
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect } from '@playwright/test';
import { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('The inbox tells of news and log-ins, and the dot on the home goes', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/dashboard');
  // Whoever sees the messages has read them soon after.
  await exchange.plans({ url: '/viewed', delay: 3000, times: 3 });
  await customer.presses('Inbox, unread messages');
  const tab = page.getByTestId('information-tab').filter({ visible: true });
  // The count of 3 can be seen at all only because marking as read is slowed down above.
  await expect(tab).toContainText('3');
  await customer.sees({ en: 'You can buy five new coins', id: 'Lima koin baru sudah bisa dibeli' });
  await expect(tab).not.toContainText('3');
  await customer.presses('Account');
  await customer.sees({ en: 'Login from New Device', id: 'Login dari Perangkat Baru' });
  await customer.presses('Activity');
  await page.getByTestId('lbl-BTC-successfully-bought').first().click();
  await page.waitForURL(/transaction/);
  await customer.goesBack();
  // The first step back leaves the transaction, the second the inbox.
  await customer.goesBack();
  await expect(page.getByTestId('btn-inbox').filter({ visible: true })).toHaveAccessibleName(/^(Inbox|Kotak masuk)$/);
});

journey('A log-in on another device is told in the inbox', async ({ browser, customer, exchange, language }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer();
  await logIn(customer, sari);
  // A new context shares no storage with the first, so it passes for another device. It needs the
  // base address given by hand.
  const other = await (await browser.newContext({ baseURL: new URL(page.url()).origin })).newPage();
  await logIn(new Customer(other, language, path.join(tmpdir(), crypto.randomUUID())), sari);
  await other.context().close();

  await customer.opens('/inbox');
  await customer.presses('Account');
  const notices = page.getByTestId('lbl-login-dari-perangkat-baru');
  await expect(notices).toHaveCount(2);
  // Matches a time such as "5 AUG, 14:30", at the end or before a dot.
  await expect(notices.first()).toContainText(/\d{1,2} [A-Z]{3}, \d\d:\d\d( •|$)/);
});
