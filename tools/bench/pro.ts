import { flingToEnd, spoiltFrames, untilPainted } from './measures.ts';
import { atMost, type Scene } from './scene.ts';
import type { Stage } from './stage.ts';

/** 300 spot markets, and a third as many futures, that all move every second. */
const COINS = 300;
const WATCHED_S = 8;
const balances = { IDR: '5000000' };

/** How many milliseconds of each second the page is busy with. */
async function workPerSecond({ page }: Stage): Promise<number> {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Performance.enable');
  const busy = async () =>
    (await browser.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
  const before = await busy();
  await page.waitForTimeout(WATCHED_S * 1000);
  return ((await busy()) - before) / WATCHED_S;
}

async function openPro(stage: Stage, address: string) {
  const account = await stage.logIn({ balances });
  stage.exchange.setProBalances(account, { IDR: '100000000', BTC: '0.5' });
  await stage.page.goto('/pro');
  // A guide that stands there on the first visit.
  await stage.page.getByText('OK', { exact: true }).click();
  await stage.page.goto(address);
  await stage.page.getByTestId('lbl-market-price-BTC-IDR').filter({ visible: true }).first().waitFor();
}

/** The professional area, where everything moves all the time. */
export const pro: Record<string, Scene> = {
  'Pro markets flung to their end': async (open) => {
    const stage = await open(COINS);
    await openPro(stage, '/pro/market/spot');
    await stage.slowDown();
    return [atMost(1, '% of frames lost', await spoiltFrames(stage.page, () => flingToEnd(stage.page)))];
  },

  'Pro home at rest': async (open) => {
    const stage = await open(COINS);
    await openPro(stage, '/pro');
    await stage.page.waitForTimeout(3000);
    return [atMost(100, 'ms of work in each second', await workPerSecond(stage))];
  },

  'change of the Pro tab': async (open) => {
    const stage = await open(COINS);
    await openPro(stage, '/pro/market/spot');
    const tabs = ['Home', 'Markets'].map((name) => stage.page.getByRole('tab', { name }).last());
    for (const tab of tabs) {
      await tab.click();
      await stage.page.waitForTimeout(1500);
    }
    await stage.slowDown();
    const presses = [...tabs, ...tabs, ...tabs].map((tab) => () => tab.click());
    return [atMost(100, 'ms from a press to the page', await untilPainted(stage.page, presses))];
  },
};
