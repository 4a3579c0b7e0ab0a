/*
 * Times how long a customer waits for a screen they can use, and weighs the script that the first
 * one takes. A scene gets a stage from `open`, brings the phone to its starting state, slows it
 * and takes the middle of several waits. Times come from the page's own clock, which starts anew
 * with each document, so a wait that begins after the load has its start subtracted.
 */
import type { Page } from '@playwright/test';
import { middle } from './measures.ts';
import { atMost, type Figure, type Scene } from './scene.ts';
import type { Stage } from './stage.ts';
import { openWallet } from './web3.ts';

const RUNS = 9;

declare global {
  interface Window {
    modulesRun: number;
  }
}

/** Milliseconds from the start of the page until that is there to be seen, with that text in it. */
async function shownAfter(page: Page, selector: string, text = ''): Promise<number> {
  // Checked once per animation frame: `false` until a match is visible, then the page's clock, a
  // truthy number that ends the wait. Read inside the page, it leaves out the way back to the
  // test.
  const start = await page.waitForFunction(
    ([selector, text]) =>
      [...document.querySelectorAll(selector)].some(
        (part) => part.checkVisibility() && part.clientWidth > 0 && part.textContent.includes(text),
      ) && performance.now(),
    [selector, text] as const,
    { polling: 'raf' },
  );
  return (await start.jsonValue()) as number;
}
const control = 'button, [role="button"], [tabindex="0"]';

/** Bundles define each module through the global `__d`. Counting takes time, so it has a run of its own. */
const countModules = (page: Page) =>
  page.addInitScript(() => {
    type Factory = (...parts: unknown[]) => unknown;
    let define = (_factory: Factory, ..._rest: unknown[]) => {};
    const defineCounted = (factory: Factory, ...rest: unknown[]) => {
      // Counts when a module runs, not when it is defined, so one that nothing requires adds
      // nothing.
      const counted: Factory = (...parts) => {
        window.modulesRun += 1;
        return factory(...parts);
      };
      define(counted, ...rest);
    };
    window.modulesRun = 0;
    // The bundle assigns `__d` itself and would overwrite a plain property. Here its assignment
    // only sets where `defineCounted` passes modules on to, and whoever reads `__d` still gets the
    // counting one.
    Object.defineProperty(window, '__d', { get: () => defineCounted, set: (original) => (define = original) });
  });

/** How long somebody waits for the first screen whose phone has nothing of the app's files, and what it loads. */
async function firstScreen(visit: () => Promise<Stage>): Promise<Figure[]> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const { page, slowDown, close } = await visit();
    // No page of the app is open that would have to settle, hence 0. Slowed before `goto`, the
    // phone is slow while it loads, too.
    await slowDown(0);
    await page.goto('/');
    times.push(await shownAfter(page, control));
    await close();
  }

  const { page } = await visit();
  await countModules(page);
  await page.goto('/');
  await shownAfter(page, control);
  const { bytes, modules } = await page.evaluate(() => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = files.filter(({ name }) => name.endsWith('.js'));
    return { bytes: scripts.reduce((sum, file) => sum + file.decodedBodySize, 0), modules: window.modulesRun };
  });
  return [
    atMost(1900, 'ms', middle(times)),
    atMost(2.8, 'MB of script', bytes / 1e6),
    atMost(1200, 'modules', modules),
  ];
}

/** Connects dapps on other screens with a customer's web3 wallet, who then leaves. The phone keeps what it has of them. */
async function connectDapps({ page, url }: Stage, names: string[]): Promise<void> {
  for (const name of names) {
    const dapp = await page.context().browser()!.newPage();
    await dapp.goto(url.replace('127.0.0.1', `${name}.localhost`));
    await dapp.locator('[data-is-ready]').waitFor();
    await dapp.getByRole('button', { name: 'Connect by WalletConnect' }).click();
    // The field may be there before its link is, and `inputValue` wouldn't wait for one.
    await dapp.waitForFunction(() => document.querySelector('textarea')?.value);
    const link = await dapp.getByLabel('Link').inputValue();
    await page.goto(`/web3wallet/wc?uri=${encodeURIComponent(link)}`);
    await page.getByRole('button', { name: 'Connect', exact: true }).click();
    await page.getByText('PIN').first().waitFor();
    await page.keyboard.type('280945');
    await dapp.getByText(/^Connected/).waitFor();
    await dapp.close();
  }
  // No page of the app that would save what it still knows.
  await page.goto('/favicon.ico');
  // The app's own state goes, the keys of WalletConnect stay. `Object.keys` lists the names
  // beforehand, so removing some doesn't disturb the loop.
  await page.evaluate(() => {
    for (const name of Object.keys(localStorage)) {
      if (!/wc@2|WALLETCONNECT/.test(name)) localStorage.removeItem(name);
    }
  });
}

/** What a customer waits for. */
export const starts: Record<string, Scene> = {
  'first usable screen': (open) => firstScreen(open),

  'first usable screen, with two dapps connected': async (open) => {
    const stage = await open();
    await openWallet(stage);
    await connectDapps(stage, ['pasar', 'hadiah']);
    // Each visit uses the same phone, since the connections lie in its storage; only its cache is
    // emptied. `close` does nothing, because `firstScreen` calls it after each timed run and the
    // next still needs the page and the exchange.
    return firstScreen(async () => {
      await stage.page.goto('/favicon.ico');
      const browser = await stage.page.context().newCDPSession(stage.page);
      await browser.send('Network.clearBrowserCache');
      return { ...stage, close: async () => {} };
    });
  },

  "home's first card": async (open) => {
    const { page, ...stage } = await open();
    await stage.logIn({ balances: { IDR: '5000000' } });
    await stage.slowDown();
    const times: number[] = [];
    for (let run = 0; run < RUNS; run += 1) {
      await page.goto('/dashboard');
      times.push(await shownAfter(page, '[data-testid=lbl-asset-wallet]', '5.000.000'));
    }
    return [atMost(1400, 'ms', middle(times))];
  },

  'plan with 5,000 purchases': async (open) => {
    const { exchange, page, ...stage } = await open();
    const account = await stage.logIn();
    const { id } = exchange.coin('BTC');
    const schedule = { plan: 'hourly', hour: 10, interval: 1, day: 0, date: 1 };
    const sent = { title: '', amount: 100_000, assets: [{ id, allocation: 100 }], payment_method: 'IDRT', schedule };
    const [short, long] = [20, 5000].map((count) => {
      const plan = exchange.recurringBuys.create(account, exchange.recurringBuys.read(sent, 7));
      // An hour apart, newest first: 5,000 of them reach back 4,999 hours, about 208 days.
      plan.orders = Array.from({ length: count }, (_, index) => ({
        time: Date.now() - index * 3_600_000,
        amount: 100_000n,
        status: 'all_success',
        count: 1,
        failed: 0,
      }));
      return plan;
    });
    await stage.slowDown();
    const opened = async (plan: string) => {
      await page.goto('/dashboard');
      await page.getByTestId('home_screen').waitFor();
      await page.waitForTimeout(2000);
      // The clock has run since the dashboard began to load, so that part is taken off: 5,000 here
      // and 5,600 at the first row make 600 ms.
      const start = await page.evaluate(() => performance.now());
      await stage.openPage('DCAScheduleDetailV2Screen', { id: plan });
      return (await shownAfter(page, '[data-testid=row-purchase]')) - start;
    };
    // Its time is dropped, so that what only a first opening costs falls on neither plan.
    await opened(short!.id);
    const times: number[][] = [];
    for (let run = 0; run < 3; run += 1) times.push([await opened(short!.id), await opened(long!.id)]);
    const [ofShort, ofLong] = [0, 1].map((place) => middle(times.map((pair) => pair[place]!)));
    return [atMost(1.2, 'times the wait for one with 20', ofLong! / ofShort!)];
  },
};
