import type { Browser } from '@playwright/test';
import type { Account, AccountFields } from '../../sandbox/exchange.ts';
import { startSandbox } from '../../sandbox/server.ts';
import { browserBuild } from '../browserBuild.ts';

const SLOWED = 4;
const SETTLE_MS = 2000;

const sari = {
  email: 'sari@dovra.test',
  password: 'Kawung-2026',
  email_verified: true,
  preference_language: 'en',
  kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
} satisfies AccountFields;

declare global {
  interface Window {
    /** Only test builds have it. */
    openPage: (name: string, params: object) => Promise<void>;
  }
}

/** A scene's own exchange, and the phone of a customer who uses the app that it serves. */
export type Stage = Awaited<ReturnType<typeof openStage>>;

export async function openStage(browser: Browser, coins?: number) {
  const { exchange, url, close } = await startSandbox({ appFolder: browserBuild, coins });
  const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, locale: 'en-US', baseURL: url };
  const page = await browser.newPage(phone);
  return {
    exchange,
    page,
    url,

    /** A verified customer logs in. */
    async logIn(fields: Partial<AccountFields> = {}): Promise<Account> {
      const account = exchange.addAccount({ ...sari, ...fields });
      await page.goto('/login/email');
      await page.getByLabel('Email').fill(sari.email);
      await page.getByLabel('Password', { exact: true }).fill(sari.password);
      await page.getByRole('button', { name: 'Log in' }).click();
      for (const title of ['Choose a 6-digit PIN', 'Enter your PIN again']) {
        await page.getByText(title).filter({ visible: true }).waitFor();
        await page.keyboard.type('280945');
      }
      await page.getByText('Did a friend invite you?').waitFor();
      return account;
    },

    /** Opens a page that has no address of its own. */
    async openPage(name: string, params: object = {}) {
      await page.waitForFunction(() => 'openPage' in window);
      await page.evaluate(([name, params]) => window.openPage(name, params), [name, params] as const);
    },

    /** Prices stay as they are unless a scene moves them, and what the market does by itself doesn't count. */
    holdPrices() {
      for (const { code } of exchange.coins) exchange.market.hold(code, exchange.market.price(code));
    },

    /** What the exchange answers there is changed on its way. */
    changeAnswers: (address: string | RegExp, change: (answer: ReturnType<typeof JSON.parse>, asked: URL) => unknown) =>
      page.route(address, async (route) => {
        const response = await route.fetch();
        await route.fulfill({ response, json: change(await response.json(), new URL(route.request().url())) });
      }),

    /** From here on the phone is a slow one, once what it has opened last has come to rest. */
    async slowDown(settleMs = SETTLE_MS) {
      await page.waitForTimeout(settleMs);
      const processor = await page.context().newCDPSession(page);
      await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
      await page.waitForTimeout(settleMs);
    },

    async close() {
      if (page.isClosed()) return;
      await page.close();
      await close();
    },
  };
}
