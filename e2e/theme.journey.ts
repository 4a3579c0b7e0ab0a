/*
 * Follows two matters of looks through the real page: the color scheme, which obeys the phone only
 * under the Automatic setting, and a long total, which must fit its box on a narrow screen. The
 * journeys judge by what the browser computes, the CSS value and measured widths, and not by the
 * app's own state.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('The app turns dark with the phone, once it may', async ({ customer }) => {
  const phoneTurns = (colorScheme: 'light' | 'dark') => customer.page.emulateMedia({ colorScheme });
  const looks = (theme: string) => expect(customer.page.locator('html')).toHaveCSS('color-scheme', theme);

  await customer.opens('/settings');
  await customer.presses('Theme');
  await customer.presses('Light');
  // Light is a fixed choice, so the dark phone changes nothing yet. Pressing Automatic must then
  // pick up the phone's present state without another change.
  await phoneTurns('dark');
  await looks('light');
  await customer.presses('Automatic');
  await looks('dark');
  await phoneTurns('light');
  await looks('light');
  await phoneTurns('dark');
  await customer.reloads();
  await looks('dark');
});

journey(
  'A long amount is seen to its last digit, before our fonts arrive and after',
  async ({ customer, exchange }) => {
    const total = 'Rp 1.234.567.890.123';
    /** Whether each text with the total has room for it, or ends in three dots. */
    const isCut = () =>
      customer.page.getByText(total, { exact: true }).evaluateAll((texts) =>
        texts.some((text) => {
          const content = document.createRange();
          content.selectNodeContents(text);
          const missing = content.getBoundingClientRect().width - text.getBoundingClientRect().width;
          // Under an ellipsis the slightest shortage already costs a digit; elsewhere up to one
          // pixel is let through.
          return missing > (getComputedStyle(text).textOverflow === 'ellipsis' ? 0 : 1);
        }),
      );
    await customer.page.setViewportSize({ width: 320, height: 700 });
    await logIn(customer, await exchange.hasCustomer({ balances: { IDR: '1234567890123' } }));

    let arrive = () => {};
    const arrival = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    // Set before the page opens, so that no font slips through and the first check measures the
    // fallback font.
    await customer.page.route(/\.woff2/, async (route) => {
      await arrival;
      await route.continue();
    });
    // Not awaited yet, since the fonts that the page may wait for are held until arrive is called.
    const opened = customer.opens('/wallet');
    await customer.sees(total);
    await expect.poll(isCut).toBe(false);
    const font = customer.page.waitForResponse(/\.woff2/);
    arrive();
    await font;
    await opened;
    await customer.page.evaluate(() => document.fonts.ready);
    await expect.poll(isCut).toBe(false);
  },
);
