/*
 * Takes a customer without a verification through proving a phone number, with the connection
 * failing at two different moments. In the first journey the customer's data can't be fetched
 * after the code was accepted; in the second the answer to the code itself is lost. Either way the
 * app has to go on from what the exchange knows, and not ask for the number again.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('A new customer proves a phone number on the way to the verification', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer({ kyc: { status: null, reason: '', data: null } });
  await logIn(customer, sari);
  await customer.opens('/dashboard');
  await customer.presses('Verify identity');
  await page.getByTestId('input-phone-number').fill('0812 3456 7890');
  // The leading zero goes and the digits are grouped anew. The code is later looked up under
  // +6281234567890, the same number with its country code.
  await expect(page.getByTestId('input-phone-number')).toHaveValue('812-3456-7890');
  await customer.takePicture('grouped');
  await customer.presses('Send code');
  await customer.presses('WhatsApp');
  await customer.types('6-digit code', '000000');
  await customer.sees("That code doesn't match. Check the latest message.");
  // Has to stand before the right code is typed, because accepting it leads to this request. The
  // email ties the failure to this customer.
  await exchange.plans({ url: '/v3/user/me', email: sari.email, drop: true });
  await customer.types('6-digit code', (await exchange.lastMessageTo('+6281234567890')).code!);
  await customer.sees('Your number is confirmed');
  await customer.presses('Try again');
  await customer.doesNotSee("What's your phone number?");
  await customer.goesBack();
  await customer.sees('Continue your verification');
});

journey('A number that the exchange took without an answer is not asked for again', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer({ kyc: { status: null, reason: '', data: null } });
  await logIn(customer, sari);
  await customer.opensPage('EKYCPhoneScreen');
  await customer.page.getByTestId('input-phone-number').fill('81234567890');
  await customer.presses('Send code');
  await customer.presses('WhatsApp');
  const { code } = await exchange.lastMessageTo('+6281234567890');
  await exchange.plans({ url: '/v1/phone-number', loseAnswer: true });
  await customer.types('6-digit code', code!);
  await customer.sees("What's your citizenship?");
});
