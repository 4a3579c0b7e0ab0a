/*
 * Measures pages on which prices and books keep moving: frames lost while scrolling, work done at
 * rest, rows held or drawn again, and time from a press to the paint. `openPro` and `openTrade`
 * log a customer in, give the account its Pro balances and wait for a price, so that a scene
 * starts on a filled page. Most scenes slow the processor only after that. Since something changes
 * here all the time, a scene has to choose with care which change it waits for.
 */
import { flingToEnd, middle, mostRows, redraws, spoiltFrames, tellRedraws, untilPainted } from './measures.ts';
import { atMost, type Scene } from './scene.ts';
import type { Stage } from './stage.ts';

/** 300 spot markets, and a third as many futures, that all move every second. */
const COINS = 300;
/**
 * Both the work at rest and the redraws of a hidden page are watched for this long.
 */
const WATCHED_S = 8;
const balances = { IDR: '5000000' };

/** How many milliseconds of each second the page is busy with. */
async function workPerSecond({ page }: Stage): Promise<number> {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Performance.enable');
  // `TaskDuration` is a total in seconds that only grows, so it is read twice and the difference
  // counts. From 2.0 to 2.6 is 600 ms of work, and over 8 seconds that makes 75 ms in each.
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
  await stage.page.getByTestId('btn-guide-ok').click();
  await stage.page.goto(address);
  // The same label can be in the document more than once, so only a visible one shows that the
  // page is ready.
  await stage.page.getByTestId('lbl-market-price-BTC-IDR').filter({ visible: true }).first().waitFor();
}

async function openTrade(stage: Stage) {
  const account = await stage.logIn({ balances });
  stage.exchange.setProBalances(account, { IDR: '100000000', BTC: '0.5' });
  // Twenty words of a book and twenty of its trades in each second.
  Object.assign(stage.exchange.switches, { bookMs: 50 });
  await stage.page.goto('/pro/trade');
  await stage.page.getByTestId('lbl-bid-price-0').waitFor();
  return account;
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
    // The processor is not slowed in this scene: the goal is for its full speed.
    return [atMost(100, 'ms of work in each second', await workPerSecond(stage))];
  },

  'change of the Pro tab': async (open) => {
    const stage = await open(COINS);
    await openPro(stage, '/pro/market/spot');
    const tabs = ['Home', 'Markets'].map((name) => stage.page.getByRole('tab', { name }).last());
    // Both pages are opened once beforehand, so that the presses timed below do not include their
    // first opening.
    for (const tab of tabs) {
      await tab.click();
      await stage.page.waitForTimeout(1500);
    }
    await stage.slowDown();
    // The warm-up ends on Markets and the six presses begin with Home, so each goes to the tab
    // that is not chosen. A press on the chosen one would change no `aria-selected`, and its wait
    // would not end.
    const presses = [...tabs, ...tabs, ...tabs].map((tab) => () => tab.click());
    return [atMost(100, 'ms from a press to the page', await untilPainted(stage.page, presses, 'tab'))];
  },

  'Pro trade page scrolled to its end and back': async (open) => {
    const stage = await open(COINS);
    await openTrade(stage);
    await stage.slowDown();
    // Each way is 40 turns of 60 pixels, 2,400 in all, with 30 ms after each turn.
    const scroll = async () => {
      for (const way of [1, -1]) {
        for (let step = 0; step < 40; step += 1) {
          await stage.page.mouse.wheel(0, way * 60);
          await stage.page.waitForTimeout(30);
        }
      }
    };
    // The wheel turns what lies under the pointer, so the pointer goes onto the page first.
    await stage.page.mouse.move(195, 500);
    return [atMost(1, '% of frames lost', await spoiltFrames(stage.page, scroll))];
  },

  'Pro trade page behind another tab': async (open) => {
    const stage = await open(COINS);
    // The hook has to be in the page before React loads, hence before `openTrade`.
    await tellRedraws(stage.page);
    await openTrade(stage);
    await stage.page.getByRole('tab', { name: 'Home' }).last().click();
    await stage.page.waitForTimeout(3000);
    const price = stage.page.locator('[data-testid^=lbl-bid-price-], [data-testid^=lbl-ask-price-]');
    // By role, hidden elements are left out unless asked for, and the book is behind the Home tab
    // by now.
    const prices = stage.page.getByRole('button', { includeHidden: true }).filter({ has: price });
    const { rows } = await redraws(prices, () => stage.page.waitForTimeout(WATCHED_S * 1000));
    return [atMost(0, 'prices of its book drawn', rows)];
  },

  '2,000 orders of Pro flung to their end': async (open) => {
    const stage = await open();
    const account = await openTrade(stage);
    const { exchange, openPage, page, slowDown } = stage;
    // With the price held at 1,000,000,000, a bid at 900,000,000 stays below the market and is
    // there to be cancelled.
    exchange.market.hold('BTC', 1_000_000_000);
    const bid = { symbol: 'BTC-IDR', side: 'BUY', type: 'LIMIT', price: '900000000', size: '0.001' } as const;
    // Each order is cancelled before the next is placed. One is worth 900,000 rupiah, but 2,000
    // open at once would come to 1.8 billion, far above the balance of 100 million.
    for (let count = 0; count < 2000; count += 1) {
      exchange.spotTrading.place(account, { ...bid, client_order_id: `bid-${count}` });
      exchange.spotTrading.cancelAll(account);
    }
    await openPage('OrderScreen');
    await page.getByTestId('btn-tab-orderhistory').click();
    const row = '[data-testid^=list-orderhistory-]';
    await page.locator(row).first().waitFor();
    await slowDown();
    // Up to 200 flicks instead of the usual 80, as the history is long. The count is taken in each
    // frame, so rows that are there only for a moment during a fling count too.
    return [atMost(60, 'rows in the page', await mostRows(page, row, () => flingToEnd(page, 200)))];
  },

  'total of an order after a key in its amount': async (open) => {
    const stage = await open(COINS);
    await openTrade(stage);
    await stage.page.getByTestId('et-trade-price').fill('900000000');
    await stage.page.getByTestId('et-trade-amount').fill('0,0');
    await stage.slowDown();
    // The keys take the amount from 0,0 to 0,01 and on to 0,012345, so each changes it. At the
    // price above the last comes to 11,110,500, within the balance.
    const keys = [...'12345'].map((key) => () => stage.page.keyboard.press(key));
    return [atMost(50, 'ms from a key to the total', await untilPainted(stage.page, keys, 'value'))];
  },

  'another market from the drawer': async (open) => {
    const stage = await open(COINS);
    await openTrade(stage);
    await stage.slowDown();
    const times: number[] = [];
    // No market follows itself, so each choice changes the page. Opening the drawer and its second
    // of rest stay outside the time, and the middle of the three times counts.
    for (const market of ['ETH-IDR', 'BTC-IDR', 'ETH-IDR']) {
      await stage.page.getByTestId('btn-market-side').click();
      const row = stage.page.getByTestId(`lbl-market-price-${market}`).filter({ visible: true }).last();
      await row.waitFor();
      await stage.page.waitForTimeout(1000);
      times.push(await untilPainted(stage.page, [() => row.click()]));
    }
    return [atMost(100, 'ms from a press to the name', middle(times))];
  },
};
