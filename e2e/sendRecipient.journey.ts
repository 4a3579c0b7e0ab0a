import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari chooses whom she sends to', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/send/usdt');
  await customer.sees('Tabungan');
  await customer.types('Name, username or address', 'cit');
  await customer.sees('Citra');
  await customer.types('Name, username or address', '@nobody');
  await customer.presses('Send to @nobody');
  await customer.sees("We couldn't find this recipient");
  await customer.presses('Got it');
  await customer.types('Name, username or address', '@budi');
  await customer.presses('Send to @budi');
  await expect(page.getByTestId('send_recipient_screen').filter({ visible: true })).toHaveCount(0);
});
