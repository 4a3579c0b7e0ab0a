/*
 * Follows a logged-in tester who hides the button of the test tools, looks at the network log and
 * switches the environment. The switch ends the session: settings offer to sign up again, while
 * the debug screen can still be opened.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

// Testers read English, whatever language the app speaks.
const text = 'Switching to staging environment. The app will be automatically close';
const goodbye = { en: text, id: text };

journey('a tester looks into the app, and leaves it for another environment', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasCustomer());

  await customer.presses('Test tools');
  await customer.presses('Hide the test tools');
  await expect(customer.page.getByLabel('Test tools')).toHaveCount(0);
  await customer.presses('Network Logger');
  await customer.sees('/retail/v3/user/me');
  await customer.goesBack();

  await customer.presses('Environment');
  await customer.presses('staging');
  await customer.presses('Change Environment');
  await customer.sees(goodbye);
  // The message has to go by itself, and settings are opened only after that.
  await customer.doesNotSee(goodbye);
  await customer.opens('/settings');
  await customer.sees('Sign up');
  await customer.presses('Debug Screen');
  await customer.sees('Storage Manager');
});
