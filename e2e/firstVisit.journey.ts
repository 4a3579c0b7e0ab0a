/*
 * Takes a guest from the welcome pages through the tabs to the settings, and checks at each turn
 * that going back, going forward and reloading keep the place.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';

journey('A newcomer reads the welcome pages and looks around without an account', async ({ customer, language }) => {
  await customer.opens();
  await customer.sees('Buy crypto with ease');
  // The wheel turns whatever lies under the pointer, so the pointer goes onto the page first; 390
  // is sideways, 0 down.
  await customer.page.mouse.move(195, 400);
  await customer.page.mouse.wheel(390, 0);
  await customer.hasInView('Trade like a professional');
  await customer.presses('Log in');
  await customer.sees('Welcome back');
  await customer.goesBack();
  await customer.hasInView('Trade like a professional');

  await customer.presses('Skip');
  await customer.isOnTab('Home');
  for (const tab of ['Explore', 'Market', 'Wallet']) {
    await customer.presses(tab);
    await customer.isOnTab(tab);
  }
  await customer.reloads();
  await customer.isOnTab('Wallet');
  await expect(customer.page).toHaveTitle('Dovra');
  await expect(customer.page.locator('html')).toHaveAttribute('lang', language);

  await customer.presses('Home');
  await customer.presses('Profile and settings');
  await customer.sees('Settings');
  await customer.reloads();
  await customer.sees('Settings');
  await customer.goesBack();
  await customer.isOnTab('Home');
  await customer.goesForward();
  await customer.sees('Settings');

  // The same address that showed the welcome pages at first must lead to the home once they are
  // skipped.
  await customer.opens();
  await customer.isOnTab('Home');
});
