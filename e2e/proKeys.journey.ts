/*
 * Opens Pro for one account in two tabs and in a separate browser context, then counts the
 * requests to Pro's login. Once each page has logged in, loading orders must succeed everywhere
 * without another login or a question for the PIN.
 */
import { expect } from '@playwright/test';
import { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey(
  'Sari has Pro open in two tabs and on a second device',
  async ({ customer, exchange, context, browser, baseURL, language }) => {
    const sari = await exchange.hasSari();
    await logIn(customer, sari);
    const tab = new Customer(await context.newPage(), language);
    // A new context has its own cookies and storage, so it has to log in itself, while the tab
    // shares the first page's.
    const other = await browser.newContext({ baseURL });
    const device = new Customer(await other.newPage(), language);
    await logIn(device, sari);
    const all = [customer, tab, device];
    for (const { page } of all) {
      // Starts listening before the page loads, or a quick answer would be missed.
      const login = page.waitForResponse(/fe-api\/login/);
      await page.goto('/pro');
      await login;
    }

    const logins = async () => (await exchange.requestsTo('fe-api/login')).length;
    const before = await logins();
    for (const someone of all) {
      const answer = someone.page.waitForResponse(
        (response) => response.url().includes('get-open-orders') && response.ok(),
      );
      await someone.opensPage('OrderScreen');
      await answer;
    }
    for (const someone of all) await someone.doesNotSee('Enter your PIN');
    // They share what they have, instead of ending each other's keys.
    expect(await logins()).toBe(before);
    await other.close();
  },
);
