/*
 * Checks that a layer opened above a page outlives the change of page beneath it, and that going
 * back closes the layer and nothing else. It does so first for a guest with the support chat, then
 * for a customer whose email address is still unproven.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';

journey('What opens above a page stays until the customer closes it', async ({ customer, exchange }) => {
  await customer.opens();
  await customer.presses('Skip');
  await customer.isOnTab('Home');
  await customer.opens('/chat-support/retail');
  await customer.sees('Contact support');
  // The page that has opened the chat leaves by itself.
  await customer.page.waitForURL(/\/(dashboard)?$/);
  await customer.sees('Contact support');
  await customer.goesBack();
  await customer.doesNotSee('Contact support');
  await customer.isOnTab('Home');

  // The time in the number makes it a new one for each run, so the code read below belongs to this
  // customer.
  const sari = await exchange.hasCustomer({ phone_number: `628${Date.now()}`, email_verified: false });
  await customer.opens('/login/email');
  await customer.types('Email', sari.email);
  await customer.types('Password', sari.password);
  await customer.presses('Log in');
  await customer.sees('Enter your OTP');
  await customer.types('6-digit code', (await exchange.lastMessageTo(sari.phone_number)).code!);
  await customer.sees('Check your email');
  await customer.page.waitForURL(/\/(dashboard)?$/);
  await customer.sees('Check your email');
  // A mark on the window is lost when the document is loaded anew. Finding it after the step back
  // shows that the layer closed without a reload.
  await customer.page.evaluate('window.isStillThere = true');
  await customer.goesBack();
  await customer.doesNotSee('Check your email');
  expect(await customer.page.evaluate('window.isStillThere')).toBe(true);
  await customer.isOnTab('Home');
});
