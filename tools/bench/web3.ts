/*
 * Drives the web3 wallet through demanding screens and holds lost frames, delays, drawings, rows
 * or loaded pages against a limit. `openWallet` logs a customer in and leaves them with a finished
 * wallet, which every scene needs before it measures. Scenes fill their screens by changing the
 * exchange's answers, passing parameters or writing to storage, and this has to be in place before
 * the screen asks for its data. Where a scene slows the phone, it does so after these
 * preparations, so that they stay quick.
 */
import { cross } from './charts.ts';
import { drawings, flingToEnd, lostFrames, mostRows, spoiltFrames, untilPainted } from './measures.ts';
import { inLetters, search } from './presses.ts';
import { atMost, type Scene } from './scene.ts';
import type { Stage } from './stage.ts';

/** A customer makes a web3 wallet, whose key they back up in their Google account. */
export async function openWallet({ page, logIn }: Stage) {
  await logIn();
  await page.goto('/web3wallet');
  await page.getByTestId('btn-set-up-wallet').click();
  // The wait for the popup starts before the click and is awaited after it; begun later, it could
  // miss a window that opens at once.
  const google = page.waitForEvent('popup');
  await page.getByTestId('btn-continue-backup').click();
  await (await google).getByRole('button').first().click();
  await page.getByTestId('lbl-wallet_balance').waitFor();
}

/** The customer's own wallet, on networks that belong to nobody. */
export const web3: Record<string, Scene> = {
  '200 tokens of a web3 wallet': async (open) => {
    const stage = await open();
    await openWallet(stage);
    await stage.changeAnswers(/web3wallet\/wallets\/[^/]+\/tokens$/, ({ data }) => {
      const [token] = data.tokens;
      // Copies of one token from the real answer keep its other fields. Ids from 10,000 to 10,199
      // tell them apart, and balances run from 0.125 to 199.125.
      const tokens = Array.from({ length: 200 }, (_, id) => ({
        ...token,
        id: 10_000 + id,
        name: `Token ${id}`,
        symbol: `T${id}`,
        is_native_token: false,
        balance: String(id + 0.125),
      }));
      return { data: { tokens } };
    });
    // The wallet was opened before its answers were changed, and the reload makes it ask again.
    await stage.page.reload();
    await stage.page.getByText('Token 0', { exact: true }).waitFor();
    await stage.slowDown();
    return [atMost(1, '% of frames lost', await spoiltFrames(stage.page, () => flingToEnd(stage.page)))];
  },

  'search among 2,000 tokens of a web3 wallet': async (open) => {
    const stage = await open();
    // It waits for no further letter.
    const payload = { W3WTokenSearchScreen: { duration: 0 } };
    // Set before the customer logs in, so that the app finds it there whenever it asks.
    stage.exchange.experiments['web3-search-debounce-duration'] = { value: 'on', payload };
    await openWallet(stage);
    await stage.changeAnswers(/web3wallet\/token-settings\?/, ({ data }) => {
      const [token] = data.tokens;
      const tokens = Array.from({ length: 2000 }, (_, id) => ({
        ...token,
        id: 10_000 + id,
        name: `Token ${inLetters(id)}`,
        symbol: `T${id}`,
      }));
      return { data: { tokens } };
    });
    await stage.openPage('W3WTokenSearchScreen');
    await stage.page.getByText('Token a', { exact: true }).waitFor();
    return [await search(stage, 'search-bar-text-input', 'bcde', 100)];
  },

  '500 NFTs of a web3 wallet': async (open) => {
    const stage = await open();
    await openWallet(stage);
    // The wallet itself has fewer: its last pages are empty.
    let known: object[] = [];
    // 50 pages of 10 make the 500. An empty page falls back on the last NFTs that came: with three
    // known, places 0 to 9 take 0, 1, 2, 0 and so on. Page 2 gets the ids 20 to 29, so no two
    // pages share one. Until a filled page has come, `known` is empty and an NFT would have
    // nothing but its id.
    await stage.changeAnswers(/web3wallet\/nfts\//, ({ data }, asked) => {
      const page = Number(asked.searchParams.get('page'));
      if (data.nfts.length) known = data.nfts;
      const nfts = Array.from({ length: 10 }, (_, place) => ({
        ...known[place % known.length],
        token_id: String(page * 10 + place),
      }));
      return { data: { nfts, pagination: { page, total_pages: 50 } } };
    });
    await stage.page.getByRole('tab', { name: 'NFTs' }).click();
    const cell = '[data-testid^=web3_nft_item]';
    await stage.page.locator(cell).first().waitFor();
    await stage.slowDown();
    let lost = 0;
    // `lost` is set inside the callback, so that one fling to the end yields both figures.
    const most = await mostRows(stage.page, cell, async () => {
      lost = await spoiltFrames(stage.page, () => flingToEnd(stage.page));
    });
    return [atMost(1, '% of frames lost', lost), atMost(40, 'NFTs in the page', most)];
  },

  'finger on 500 prices of a token': async (open) => {
    const stage = await open();
    await openWallet(stage);
    await stage.changeAnswers(/tokens\/chart/, ({ data }) => {
      const prices = Array.from({ length: 500 }, (_, index) => ({
        date: data.prices[0].date + index * 170,
        price: String(16_000 + 100 * Math.sin(index / 17)),
      }));
      return { data: { ...data, prices } };
    });
    await stage.page.goto('/web3wallet/token/ethereum_mainnet/2');
    const chart = stage.page.getByTestId('token-chart-line');
    await chart.locator('path').first().waitFor();
    await stage.slowDown();
    return [atMost(0, 'times drawn', await drawings(chart, () => cross(stage.page, 'token-chart-line', 100)))];
  },

  'a digit in the fee of a web3 send': async (open) => {
    const stage = await open();
    await openWallet(stage);
    const coin = { id: '1', symbol: 'ETH' };
    const blockchain = { id: 'ethereum_mainnet', name: 'Ethereum', chain_type: 'evm', native_token: coin };
    await stage.openPage('W3WSendSummaryScreen', {
      type: 'token',
      token: { ...coin, name: 'Ethereum', price: '60000000', is_native_token: true, native_token: coin, blockchain },
      destination: { address: '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed' },
      amount: '0.01',
    });
    await stage.page.getByTestId('btn-fee-mode').click();
    // This leaves the focus in the field, where the keys below go: 12, then 123 and on to 1234567.
    await stage.page.getByTestId('field-max_fee_per_gas').fill('1');
    await stage.slowDown();
    const keys = [...'234567'].map((key) => () => stage.page.keyboard.press(key));
    return [atMost(50, 'ms from a key to its digit', await untilPainted(stage.page, keys, 'value'))];
  },

  '2,000 transactions of a web3 wallet': async (open) => {
    const stage = await open();
    await openWallet(stage);
    await stage.changeAnswers(/transaction\/history\//, ({ data }) => {
      // A transaction with tokens is the pattern for all; if the real answer had none,
      // `received.transaction` would throw. The copies lie an hour apart, newest first, and come
      // in a single answer.
      const received = data.transactions.find(({ tokens }: { tokens?: object[] }) => tokens);
      const transactions = Array.from({ length: 2000 }, (_, id) => {
        const created_at = new Date(Date.now() - id * 3_600_000).toISOString();
        return { ...received, transaction: { ...received.transaction, id: String(id), created_at } };
      });
      return { data: { transactions, pagination: { page: 0, total_pages: 0 } } };
    });
    await stage.page.getByTestId('btn-history').click();
    const row = '[data-testid^=item-transaction]';
    await stage.page.locator(row).first().waitFor();
    await stage.slowDown();
    let lost = 0;
    const most = await mostRows(stage.page, row, async () => {
      lost = await spoiltFrames(stage.page, () => flingToEnd(stage.page, 20));
    });
    return [atMost(5, '% of frames lost', lost), atMost(80, 'rows in the page', most)];
  },

  'change of the web3 tab': async (open) => {
    const stage = await open();
    await openWallet(stage);
    const tabs = ['W3WTokensTabScreen', 'W3WHomeTabScreen'].map((name) => stage.page.getByTestId(`tab-${name}`));
    // Each tab is opened once beforehand, so that its first opening isn't measured. This ends on
    // the home tab, so the first measured press, on the tokens, is a real change, and so are the
    // five after it.
    for (const tab of tabs) {
      await tab.click();
      await stage.page.waitForTimeout(1500);
    }
    await stage.slowDown();
    const presses = [...tabs, ...tabs, ...tabs].map((tab) => () => tab.click());
    return [atMost(100, 'ms from a press to the page', await untilPainted(stage.page, presses, 'tab'))];
  },

  '40 favorites, one dragged across all': async (open) => {
    const stage = await open();
    const { page } = stage;
    const sites = Array.from({ length: 40 }, (_, place) => ({
      id: String(place),
      link: `https://dapp-${place}.example`,
      title: `Dapp ${place}`,
      image_url: `${stage.url}/pictures/coins/BTC.svg`,
    }));
    await stage.changeAnswers(/favorite-sites$/, () => ({ data: { sites } }));
    await openWallet(stage);
    await page.getByTestId('tab-W3WBrowserTabScreen').click();
    const first = page.getByText('Dapp 0', { exact: true });
    // A press held for a second, after which the button that ends the editing is waited for.
    await first.click({ delay: 1000 });
    await page.getByTestId('btn-done').waitFor();
    await stage.slowDown();
    const from = (await first.boundingBox())!;
    const x = from.x + from.width / 2;
    const lost = await lostFrames(page, async () => {
      await page.mouse.move(x, from.y - 20);
      await page.mouse.down();
      await page.waitForTimeout(400);
      // A step goes 12 pixels right and 4 down, and every 24th jumps back to the left: step 23 is
      // 276 pixels from `x`, step 24 is 0. In all the finger sinks by 480 pixels, unless it
      // reaches 740 first.
      for (let step = 1; step <= 120; step += 1) {
        // In lines from side to side, down to the last.
        await page.mouse.move(x + (step % 24) * 12, Math.min(740, from.y + step * 4));
        await page.waitForTimeout(16);
      }
      await page.mouse.up();
    });
    return [atMost(1, '% of frames lost', lost)];
  },

  'ten stored tabs of the browser': async (open) => {
    const stage = await open();
    const { exchange, page, url } = stage;
    await openWallet(stage);
    await page.evaluate((address) => {
      // JSON has no Map, so the tabs are written as its entries, pairs of a key and a tab, and
      // `dataType` below says what they were.
      const value = Array.from({ length: 10 }, (_, place) => {
        const key = String(place + 1);
        return [key, { key, uri: `${address}/tab-${key}`, canGoBack: false, canGoForward: false }];
      });
      const W3WBrowser = {
        activeTab: { key: '4' },
        favorites: {},
        lastTrackingDate: {},
        tabs: { dataType: 'Map', value },
      };
      const kept = JSON.stringify({ state: { W3WBrowser }, version: 1 });
      // The app keeps texts in quotes.
      localStorage.setItem('mmkv.default/storage-web3-wallet', JSON.stringify(kept));
    }, `${url}/strangers`);
    await page.goto('/web3wallet/browser');
    await page.locator('iframe').first().waitFor();
    // A tab that stays unloaded gives no event to wait for, so the others get five seconds in
    // which they could load.
    await page.waitForTimeout(5000);
    // The whole number is matched, which keeps tab 1 and tab 10 apart, and the set counts a page
    // once however often it was asked for.
    const loaded = new Set(exchange.log.flatMap(({ url }) => /strangers\/tab-\d+/.exec(url) ?? []));
    return [atMost(1, 'pages loaded', loaded.size)];
  },

  'a digit in the amount of a swap': async (open) => {
    const stage = await open();
    await openWallet(stage);
    const { page } = stage;
    await page.goto('/web3wallet/swap');
    await page.getByTestId('btn-ok-understand').click();
    const amount = page.getByTestId('input-spend-token-value');
    await amount.click();
    // The digits below go behind the comma: 0,0, then 0,01 and on to 0,0123456.
    await page.keyboard.type('0,');
    await stage.slowDown();
    // The price of what stood there before comes at just this moment.
    const keys = [...'0123456'].map((key) => async () => {
      await page.waitForTimeout(350);
      await page.keyboard.press(key);
    });
    return [atMost(50, 'ms from a key to its digit', await untilPainted(page, keys, 'value'))];
  },
};
