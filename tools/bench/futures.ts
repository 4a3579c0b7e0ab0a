/*
 * Loads a futures page with live market data and measures lost frames, the delay until a key or
 * press is painted, cards in the page and memory growth. Most scenes share openFutures, which
 * funds an account, places five market orders, speeds up the market and waits for the first bid
 * before anything is measured. The scene of past trades prepares its own account and opens a
 * history instead. Where the processor is slowed, that happens after the preparation, so the setup
 * doesn't count.
 */
import type { Page } from '@playwright/test';
import { addPastTrades } from '../../sandbox/perps/controls.ts';
import { flingToEnd, mostRows, spoiltFrames, untilPainted } from './measures.ts';
import { atMost, type Scene } from './scene.ts';
import type { Stage } from './stage.ts';

const COINS = 300;
const WATCHED_MS = 8000;
const HOUR_S = 3600;

/** The bitcoin market of somebody with five positions: twenty words of its book and ten trades in each second. */
async function openFutures(stage: Stage) {
  const account = await stage.logIn({ balances: { IDR: '5000000' }, futuresKyc: { status: 'approved' } });
  const { exchange, page } = stage;
  const { futures } = exchange;
  exchange.setProBalances(account, { USDT: '100000' }, 'futures');
  for (const coin of ['BTC', 'ETH', 'SOL', 'XRP', 'BNB']) {
    const order = { symbol: `${coin}USDT-PERP`, side: 'BUY', type: 'MARKET', size: '1' } as const;
    // The coin doubles as the order's client id, which keeps the five ids distinct.
    futures.place(account, { ...order, client_order_id: coin });
  }
  // A book interval of 50 ms gives 1000 / 50 = 20 updates a second. The memory scene raises
  // mostTrades for a while and then returns to this same 20, so the two must stay equal.
  Object.assign(exchange.switches, { bookMs: 50, mostTrades: 20 });
  await page.goto('/pro/futures/trade?symbol=BTCUSDT-PERP');
  await page.getByTestId('lbl-bid-price-0').waitFor();
  return account;
}

/** What the page keeps once nothing needless is left, in megabytes. */
async function memoryOf(page: Page): Promise<number> {
  const browser = await page.context().newCDPSession(page);
  // Garbage is collected first, so the figure counts what is still referenced and not what merely
  // awaits collection.
  await browser.send('HeapProfiler.collectGarbage');
  return (await browser.send('Runtime.getHeapUsage')).usedSize / 1e6;
}

/** Futures, where a position is worth something else with each word of the market. */
export const futures: Record<string, Scene> = {
  'futures page at rest': async (open) => {
    const stage = await open(COINS);
    await openFutures(stage);
    await stage.slowDown();
    const rest = () => stage.page.waitForTimeout(WATCHED_MS);
    return [atMost(1, '% of frames lost', await spoiltFrames(stage.page, rest))];
  },

  'futures page scrolled to its end and back': async (open) => {
    const stage = await open(COINS);
    await openFutures(stage);
    await stage.slowDown();
    // Wheel events go to whatever lies under the mouse, so it has to be over the page's content
    // before scrolling starts.
    await stage.page.mouse.move(195, 500);
    const scroll = async () => {
      // Sixty steps of 60 pixels make 3600 down, then the same up. With 30 ms after each step the
      // whole trip takes at least 3.6 seconds.
      for (const way of [1, -1]) {
        for (let step = 0; step < 60; step += 1) {
          await stage.page.mouse.wheel(0, way * 60);
          await stage.page.waitForTimeout(30);
        }
      }
    };
    return [atMost(1, '% of frames lost', await spoiltFrames(stage.page, scroll))];
  },

  'a digit in the size of a futures order': async (open) => {
    const stage = await open(COINS);
    await openFutures(stage);
    await stage.page.getByTestId('lbl-bid-price-2').click();
    await stage.page.getByTestId('et-trade-size').fill('1');
    await stage.slowDown();
    // Each press is wrapped in a function, so nothing is typed until untilPainted calls it.
    const keys = [...'234567'].map((key) => () => stage.page.keyboard.press(key));
    return [atMost(50, 'ms from a key to its digit', await untilPainted(stage.page, keys, 'value'))];
  },

  '200 open orders of futures': async (open) => {
    const stage = await open(COINS);
    const account = await openFutures(stage);
    const { exchange, page } = stage;
    // Buy limits from half the market price downwards stay open unless the price halves. At a
    // price of 100,000 they run from 50,000 to 49,801, one apart.
    const price = Math.round(exchange.proMarkets.price(exchange.proMarkets.contract('BTCUSDT-PERP')!) / 2);
    for (let count = 0; count < 200; count += 1) {
      exchange.futures.place(account, {
        client_order_id: `bid-${count}`,
        symbol: 'BTCUSDT-PERP',
        side: 'BUY',
        type: 'LIMIT',
        price: String(price - count),
        size: '0.001',
      });
    }
    const tab = page.getByTestId('btn-tab-openorder');
    // The tab must show 200 before the clock starts; otherwise the press could be timed while
    // orders are still arriving.
    await tab.getByText('200').first().waitFor();
    await tab.scrollIntoViewIfNeeded();
    await stage.slowDown();
    let painted = 0;
    const cards = await mostRows(page, '[data-testid=card-open-order]', async () => {
      painted = await untilPainted(page, [() => tab.click()], 'tab');
      // The count of cards goes on for two seconds after the first paint, so cards added late are
      // included.
      await page.waitForTimeout(2000);
    });
    return [atMost(100, 'ms from a press to the orders', painted), atMost(20, 'cards in the page', cards)];
  },

  'an hour of futures trades': async (open) => {
    const stage = await open();
    await openFutures(stage);
    await stage.page.waitForTimeout(5000);
    const before = await memoryOf(stage.page);
    // As many as ten a second bring within an hour, in twenty seconds.
    stage.exchange.switches.mostTrades = HOUR_S;
    // Going from 20 to 3600 is 180 times as many, so ten a second become 1800. Twenty seconds of
    // that bring 36,000 trades, the same as 10 × 3600.
    await stage.page.waitForTimeout(20_000);
    stage.exchange.switches.mostTrades = 20;
    // The second reading is taken at the usual rate after five seconds of rest, like the first, so
    // the difference shows what the trades left behind.
    await stage.page.waitForTimeout(5000);
    return [atMost(5, 'MB more than before', (await memoryOf(stage.page)) - before)];
  },

  '200 trades of futures flung to their end': async (open) => {
    const { exchange, logIn, openPage, page, slowDown } = await open();
    // Bought and sold again fifteen times on each day of the week that is shown.
    addPastTrades(exchange, await logIn({ futuresKyc: { status: 'approved' } }), 7, 15);
    await page.goto('/pro');
    await openPage('PerpsHistoryScreen', { tab: 'trade-history' });
    await page.getByText('ETHUSDT-PERP').first().waitFor();
    await slowDown();
    return [atMost(1, '% of frames lost', await spoiltFrames(page, () => flingToEnd(page)))];
  },
};
