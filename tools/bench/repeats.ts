/*
 * Counts work that brings nothing new: rows drawn again, requests sent twice and stores written
 * without need. The scenes keep everything still but the one thing they are about, then compare
 * what was done with what that thing called for. For rows, `tellRedraws` has to come before the
 * page loads, and `redraws` notes the rows just before its action. For requests, `requestsTooMany`
 * empties the exchange's log before it pulls the page down, so the log then holds only what came
 * after.
 */
import { redraws, tellRedraws } from './measures.ts';
import { atMost, type Scene } from './scene.ts';
import type { Stage } from './stage.ts';

const balances = { IDR: '5000000', BTC: '0.5', ETH: '2', SOL: '10' };
/**
 * With a refresh every second this leaves room for about five of them.
 */
const POLLS_MS = 5000;

/** Pulls the page down with a finger, and gives how many requests more than one each address then gets. */
async function requestsTooMany({ exchange, page }: Stage) {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 195, y }] });
  await page.waitForTimeout(POLLS_MS);
  // Regular polls would look like answers to the pull, so they are put 600 seconds apart. The
  // waits before and after let the page finish loading and then requests that were still due.
  exchange.switches.refreshSeconds = 600;
  await page.waitForTimeout(POLLS_MS);
  // Emptied in place, since the exchange goes on writing to the same array.
  exchange.log.length = 0;
  await touch('touchStart', 300);
  for (let y = 320; y <= 560; y += 20) await touch('touchMove', y);
  await touch('touchEnd');
  await page.waitForTimeout(POLLS_MS);
  // Addresses are compared whole, with their query: two requests for one address and one for
  // another make 3 - 2 = 1 too many.
  const asked = exchange.log.filter(({ method }) => method === 'GET').map(({ url }) => url);
  return { all: asked.length, tooMany: asked.length - new Set(asked).size };
}

/** What is drawn or asked for again though it is the same as before. */
export const repeats: Record<string, Scene> = {
  'price of one coin in the wallet': async (open) => {
    const { exchange, page, ...stage } = await open();
    stage.holdPrices();
    // The wallet gets new answers each second although prices are held, so a row that is drawn
    // without need has several chances to show.
    exchange.switches.refreshSeconds = 1;
    await tellRedraws(page);
    await stage.logIn({ balances });
    await page.goto('/wallet');
    await page.getByTestId('lbl-idr-BTC').waitFor();
    await stage.slowDown();
    const rows = page.getByRole('button').filter({ has: page.locator('[data-testid^=lbl-idr-]') });
    const drawn = await redraws(rows, async () => {
      // Only BTC moves, by a tenth, and only after the rows were noted. A row counts once however
      // often it is drawn, so more than 1 means that a neighbour was drawn too.
      exchange.market.hold('BTC', exchange.market.price('BTC') * 1.1);
      await page.waitForTimeout(POLLS_MS);
    });
    return [atMost(1, 'rows drawn', drawn.rows)];
  },

  'prices of all markets': async (open) => {
    const { exchange, page, ...stage } = await open();
    exchange.switches.refreshSeconds = 1;
    await tellRedraws(page);
    await page.goto('/market/search');
    await page.getByTestId('lbl-BTC').first().waitFor();
    await stage.slowDown();
    const rows = page.getByRole('button').filter({ has: page.locator('[data-testid^=lbl-price-]') });
    // Prices move freely here, so a redraw is fine if the row's text has changed. Only those that
    // leave the text as it was count.
    const { idle } = await redraws(rows, () => page.waitForTimeout(POLLS_MS));
    return [atMost(0, 'rows drawn as before', idle)];
  },

  'balances on the home': async (open) => {
    const { exchange, page, ...stage } = await open();
    stage.holdPrices();
    exchange.switches.refreshSeconds = 1;
    await tellRedraws(page);
    // Only balances move: markets answer as they did the first time.
    const markets = new Map<string, unknown>();
    await stage.changeAnswers('**/transaction/market/list*', (answer, { href }) => {
      if (!markets.has(href)) markets.set(href, answer);
      return markets.get(href);
    });
    const account = await stage.logIn({ balances });
    await page.goto('/dashboard');
    await page.getByTestId('lbl-asset-wallet').first().waitFor();
    await stage.slowDown();
    const home = page.getByTestId('home_screen');
    // Its list holds a frame for each section.
    const sections = home.locator('div:has(> div [data-testid=lbl-asset-wallet]):has(> div:nth-child(5)) > div').last();
    // The selector ends at one frame; `../div` goes up to its parent and takes all the frames
    // beside it, itself included.
    const drawn = await redraws(sections.locator('xpath=../div'), async () => {
      // The action changes the amount of BTC alone, which leaves one section with a reason to be
      // drawn.
      exchange.setBalances(account, { ...balances, BTC: '0.6' });
      await page.waitForTimeout(POLLS_MS);
    });
    return [atMost(1, 'sections drawn', drawn.rows)];
  },

  'history that is refreshed': async (open) => {
    const stage = await open();
    const { email } = await stage.logIn();
    await fetch(`${stage.url}/sandbox/records`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ email, deposits: 100 }),
    });
    await stage.page.goto('/transactions');
    await stage.page.getByTestId('lbl-deposit').first().waitFor();
    await stage.page.mouse.move(195, 500);
    // Scrolling down has the list load further pages. The way back is 50,000 pixels against at
    // most 20,000 down, so it ends at the top, where a pull can refresh.
    for (let turn = 0; turn < 20; turn += 1) {
      await stage.page.mouse.wheel(0, 1000);
      await stage.page.waitForTimeout(200);
    }
    await stage.page.mouse.wheel(0, -50_000);
    await requestsTooMany(stage);
    // The log was emptied before the pull, so the pages loaded while scrolling are not in it. A
    // refresh that asked for all of them again would show here.
    const pages = stage.exchange.log.filter(({ url }) => url.includes('/history/list')).length;
    return [atMost(1, 'pages asked for', pages)];
  },

  'asset with 50 locked positions, refreshed': async (open) => {
    const stage = await open();
    const { exchange } = stage;
    const account = await stage.logIn({ balances: { SOL: '100' } });
    // Fifty locks of 0.5 take 25 of the 100 SOL.
    for (let position = 0; position < 50; position += 1) {
      const terms = exchange.earn.preview(account, 'SOL', '0.5', 90);
      exchange.earn.lock(account, 'SOL', { ...terms, rollover_options: 'principal' });
    }
    await stage.page.goto('/earn-detail/SOL/locked_earn');
    // If each of the 50 positions asked for the same address, 49 requests would be too many.
    const { tooMany } = await requestsTooMany(stage);
    return [atMost(0, 'requests too many', tooMany)];
  },

  'renewed web3 token with ten tabs of the browser stored': async (open) => {
    const { exchange, page, ...stage } = await open();
    const store = 'mmkv.default/storage-web3-wallet';
    // The script runs anew at each load, so `writes` starts from 0 when the wallet page opens, and
    // what login and the stored tabs wrote before is not counted.
    await page.addInitScript((store) => {
      const write = Storage.prototype.setItem;
      Object.assign(window, { writes: 0 });
      Storage.prototype.setItem = function (name, value) {
        if (name === store) (window as unknown as { writes: number }).writes += 1;
        write.call(this, name, value);
      };
    }, store);
    await stage.logIn();
    await page.evaluate(
      ([store, picture]) => {
        const tab = { uri: 'https://dapp.example', canGoBack: false, canGoForward: false, imageUrl: picture };
        // Ten pairs of key and tab, each with a picture of 300,000 letters: the stored text has
        // over three million characters, and each needless write would write them all.
        const value = Array.from({ length: 10 }, (_, index) => [`${index}`, { ...tab, key: `${index}` }]);
        const W3WBrowser = {
          activeTab: { key: '0' },
          favorites: {},
          lastTrackingDate: {},
          tabs: { dataType: 'Map', value },
        };
        // The app keeps texts in quotes.
        localStorage.setItem(store, JSON.stringify(JSON.stringify({ state: { W3WBrowser }, version: 1 })));
      },
      [store, `data:image/png;base64,${'A'.repeat(300_000)}`] as const,
    );
    // The first token is there, but not the wallet that it was asked for.
    exchange.plans.push({ url: '/web3wallet/wallets', isWhole: true, status: 503, times: 1 });
    await page.goto('/web3wallet');
    const retry = page.getByRole('button', { name: 'Try again' });
    await retry.waitFor();
    // With its sessions ended, the token that the page already has no longer serves, so the retry
    // has to fetch another.
    exchange.web3.endSessions();
    // The wait is set up before the click, or a quick answer could be missed.
    const renewal = page.waitForResponse((answer) => answer.url().endsWith('/web3wallet/auth'));
    await retry.click();
    await renewal;
    // Leaves a second for writes that come after the renewal.
    await page.waitForTimeout(1000);
    const writes = await page.evaluate(() => (window as unknown as { writes: number }).writes);
    return [atMost(0, 'writes', writes)];
  },
};
