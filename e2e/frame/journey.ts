import path from 'node:path';
import { test as base, expect, type Page } from '@playwright/test';
import { startSandbox } from '../../sandbox/server.ts';
import { services } from '../../sandbox/services.ts';
import { Customer } from './customer.ts';
import { ExchangeDesk } from './exchange.ts';
import type { JourneyOptions } from './looks.ts';
import { APP, appFolder, EXCHANGE, root } from './run.ts';

/** Everything that a browser complains about while the app runs. */
export function collectFaults(page: Page): string[] {
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(error.stack ?? error.message));
  page.on('console', (message) => {
    // The browser also reports each refusal of the exchange; what the app makes of one is for the journey to see.
    const { pathname } = new URL(message.location().url || 'about:blank');
    const isRefusal = Object.keys(services).some((service) => pathname.startsWith(`${service}/`));
    if (message.type() === 'error' && !isRefusal) faults.push(`${message.text()} (${message.location().url})`);
  });
  return faults;
}

/** A test that reads like a person's story: `journey('Sari logs in', async ({ customer, exchange }) => ...)`. */
export const journey = base.extend<
  JourneyOptions & {
    /** How many the exchange lists, for journeys through long lists: `journey.use({ coins: 120 })`. */
    coins: number | undefined;
    customer: Customer;
    exchange: ExchangeDesk;
    faults: ReturnType<typeof collectFaults>;
  }
>({
  language: ['id', { option: true }],
  coins: [undefined, { option: true }],

  exchange: async ({ language, coins }, use) => {
    if (APP) return use(new ExchangeDesk(EXCHANGE, language));
    const { url, close } = await startSandbox({ appFolder, coins });
    await use(new ExchangeDesk(url, language));
    await close();
  },

  baseURL: async ({ exchange }, use) => use(APP ?? exchange.url),

  faults: async ({ page }, use) => use(collectFaults(page)),

  customer: async ({ page, language, colorScheme, faults }, use, { title, project, repeatEachIndex }) => {
    // A fresh app is light until the customer lets it follow the phone.
    if (colorScheme === 'dark')
      await page.addInitScript(() => {
        // Foreign pages inside the app have no store, nor has the empty page before it.
        if (window === window.top && origin !== 'null') localStorage.setItem('mmkv.default/theme_mode', '"auto"');
      });
    const folder = path.join(root, 'build/pictures', project.name, title.toLowerCase().replace(/\W+/g, '-'));
    // Repetitions run beside the first, and show the same.
    const customer = new Customer(page, language, repeatEachIndex ? undefined : folder);
    await use(customer);
    await customer.takePicture('end');
    expect(faults, 'errors in the page').toEqual([]);
  },
});
