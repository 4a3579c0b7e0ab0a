import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('The inbox tells of news and log-ins, and the dot on the home goes', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/dashboard');
  await customer.presses('Inbox, unread messages');
  await customer.sees({ en: 'Lima koin baru sudah bisa dibeli', id: 'Lima koin baru sudah bisa dibeli' });
  await customer.presses('Account');
  await customer.sees({ en: 'Login from New Device', id: 'Login dari Perangkat Baru' });
  await customer.presses('Activity');
  await page.getByTestId('lbl-BTC-successfully-bought').first().click();
  await page.waitForURL(/transaction/);
  await customer.goesBack();
  await customer.goesBack();
  await expect(page.getByTestId('btn-inbox').filter({ visible: true })).toHaveAccessibleName(/^(Inbox|Kotak masuk)$/);
});
