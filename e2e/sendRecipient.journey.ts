/*
 * Follows the choice of a recipient up to the point where it is made, without sending anything.
 * One journey tries the web3 wallet, an unknown username, a contact and a currency that doesn't
 * exist; the other covers the explanation that comes before rupiah. Both start from a log-in and
 * enter by address or by the wallet's button.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const FIELD = 'Name, username or address';

journey('Sari chooses whom she sends to', async ({ customer, exchange }) => {
  const { page } = customer;
  // Counts visible screens only, since one that was left may stay in the document.
  const isGone = () => expect(page.getByTestId('send_recipient_screen').filter({ visible: true })).toHaveCount(0);
  await exchange.tries({ 'web3-fund-flow-from-retail': 'on' });
  const { email } = await exchange.hasSari();
  await logIn(customer, await exchange.hasCustomer({ email, web3Wallet: { hasBackup: false } }));

  await customer.opens('/wallet/sol');
  await customer.presses('Withdraw');
  await customer.sees('Sent to lately');
  await customer.presses('My web3 wallet');
  await customer.sees('Your web3 wallet has no backup');
  await customer.presses('Got it');
  await customer.sees('Choose a network');
  await page.keyboard.press('Escape');

  await customer.types(FIELD, '@nobody');
  await customer.presses('Send to @nobody');
  await customer.sees("We couldn't find this recipient");
  await customer.presses('Got it');
  await customer.types(FIELD, 'cit');
  await customer.sees('Search results');
  await customer.presses('Citra');
  // Choosing a contact moves on at once, with no further button.
  await isGone();

  await customer.opens('/send/xyz');
  await customer.sees("We don't have XYZ");
});

journey('Sari hears what rupiah are outside of Dovra', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/send/idr');
  await customer.sees('Rupiah travels as IDRT');
  await customer.presses('3/3');
  await customer.hasInView('You see the fee first');
  await customer.takePicture('last page');
  await customer.presses('Got it');
  await customer.sees('Who do you want to send to?');
  // The explanation was confirmed, so it must stay away even after a reload.
  await customer.reloads();
  await customer.sees('Who do you want to send to?');
  await customer.doesNotSee('Rupiah travels as IDRT');
});
