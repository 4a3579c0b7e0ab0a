/*
 * Opens web pages in a frame inside the app, once from the settings and once by a link from
 * outside, where a foreign address has to be refused.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';

journey('A page of the exchange opens inside the app and leaves nothing behind', async ({ customer }) => {
  const page = customer.page.frameLocator('iframe');
  await customer.opens();
  await customer.presses('Skip');
  await customer.presses('Profile and settings');
  await customer.presses('Terms and conditions');
  await page.getByText('Another page').click();
  await page.getByRole('heading', { name: 'Fees' }).waitFor();
  await customer.takePicture('fees');
  await customer.presses('Close');
  await customer.sees('Settings');
  await expect(customer.page.locator('iframe')).toHaveCount(0);
  await customer.goesBack();
  await customer.presses('Profile and settings');
});

journey('A link from outside opens our own pages only', async ({ customer, exchange }) => {
  // Encoding keeps the address in one piece; its own & or ? would otherwise end the parameter.
  const link = (address: string) => `/webview?link=${encodeURIComponent(address)}&title=Promo&ignoreUrlPattern=true`;
  await customer.opens(link(`${exchange.url}/site/spring-cup`));
  await customer.page.frameLocator('iframe').getByRole('heading', { name: 'Spring cup' }).waitFor();
  // The host begins like a local address but belongs to another domain, so comparing beginnings is
  // not enough.
  await customer.opens(link('https://127.0.0.1.evil.test'));
  await customer.sees("We couldn't find this page");
});
