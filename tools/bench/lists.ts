/*
 * Flings long lists to their end and reports lost frames, the rows held in the page, or both.
 * Scenes fill their lists through exchange switches or by replacing answers with many copies of
 * one entry. Most then hand over to fling; the interest scene does its steps itself, because it
 * must read a request count between loading and scrolling. Replaced answers and switches have to
 * be in place before the page is opened.
 */
import { flingToEnd, mostRows, spoiltFrames } from './measures.ts';
import { atMost, type Scene } from './scene.ts';
import type { Stage } from './stage.ts';

const HOUR = 3_600_000;

/** Opens a list and goes to its end: how many frames are lost on the way, and how many rows does the page hold at most? */
async function fling({ page, slowDown }: Stage, address: string, row: string, flicks?: number) {
  await page.goto(address);
  await page.locator(row).first().waitFor();
  await slowDown();
  let lost = 0;
  // One fling serves both measures: the inner one sets lost while the outer one counts rows.
  // Without flicks, flingToEnd uses its own default.
  const rows = await mostRows(page, row, async () => {
    lost = await spoiltFrames(page, () => flingToEnd(page, flicks));
  });
  return { lost, rows };
}

/** As many entries as a customer has who was there for years, all in one answer. */
const times = <Entry extends object>(count: number, entry: Entry, differ: (index: number) => object) =>
  Array.from({ length: count }, (_, index) => ({ ...entry, ...differ(index) }));

/** Long lists, flung to their end. */
export const lists: Record<string, Scene> = {
  '300 wallets while balances poll': async (open) => {
    const stage = await open(300);
    stage.exchange.switches.refreshSeconds = 1;
    await stage.logIn({ balances: { IDR: '5000000', BTC: '0.1' } });
    return [atMost(1, '% of frames lost', (await fling(stage, '/wallet', '[data-testid=lbl-idr-BTC]')).lost)];
  },

  '300 markets while prices change': async (open) => {
    const stage = await open(300);
    stage.exchange.switches.refreshSeconds = 1;
    return [atMost(1, '% of frames lost', (await fling(stage, '/market/search', '[data-testid=lbl-BTC]')).lost)];
  },

  'history with 2,000 records': async (open) => {
    const stage = await open();
    const account = await stage.logIn();
    // This one deposit is the template for the 2,000 records. With an empty list the date below
    // would be NaN, and toISOString would throw.
    stage.exchange.history.add({ account: account.id, type: 'deposit', received: { currency: 'IDR', units: 50_000n } });
    await stage.changeAnswers('**/v1/wallet/history/list*', ({ payload: [record] }, { search }) => {
      const first = Date.parse(record?.created_at);
      const differ = (index: number) => ({
        transaction_id: String(index),
        created_at: new Date(first - 3 * index * HOUR).toISOString(),
      });
      // A request with any query gets an empty list, which ends the paging. Answering it with the
      // same records would repeat their ids.
      return { payload: search ? [] : times(2000, record, differ) };
    });
    return [atMost(5, '% of frames lost', (await fling(stage, '/transactions', '[data-testid=lbl-deposit]', 20)).lost)];
  },

  home: async (open) => {
    const stage = await open();
    await stage.logIn({ balances: { IDR: '5000000', BTC: '0.1' } });
    return [atMost(5, '% of frames lost', (await fling(stage, '/dashboard', '[data-testid=lbl-asset-wallet]')).lost)];
  },

  '20 pages of news': async (open) => {
    const stage = await open();
    stage.exchange.switches.freshArticles = 140;
    return [atMost(5, '% of frames lost', (await fling(stage, '/explore/1', '[role=link], a[href]')).lost)];
  },

  'Earn history with 1,000 entries': async (open) => {
    const stage = await open();
    const account = await stage.logIn({ balances: { BTC: '0.5' } });
    stage.exchange.earn.deposit(account, 'BTC', '0.1');
    await stage.changeAnswers(/\/v2\/earn\/btc\/transactions(\?|$)/i, ({ payload }, { searchParams }) => {
      const [entry] = payload.earn_transactions;
      const differ = (index: number) => ({
        earn_transaction_id: String(index),
        date: new Date(Date.parse(entry.date) - 3 * index * HOUR).toISOString(),
      });
      // A parameter with "time" in its name, in any case, marks a request for a later page. Those
      // get nothing, so the 1,000 entries arrive once. A missing entry also gives an empty list,
      // before differ could read its date.
      const isFirst = ![...searchParams.keys()].some((name) => name.toLowerCase().includes('time'));
      return { payload: { earn_transactions: isFirst && entry ? times(1000, entry, differ) : [] } };
    });
    const { lost, rows } = await fling(stage, '/earn/history', '[data-testid=btn-earn_deposit]', 20);
    return [atMost(17, '% of frames lost', lost), atMost(99, 'rows in the page', rows)];
  },

  'a year of interest, under the page of its coin': async (open) => {
    const stage = await open();
    const account = await stage.logIn({ balances: { BTC: '0.5' } });
    stage.exchange.earn.deposit(account, 'BTC', '0.1');
    // The deposit has to come before this jump, so that a year lies behind it.
    stage.exchange.clock.moveOn(365 * 24 * HOUR);
    let asked = 0;
    // The listener is attached before the page opens, or the first requests would go uncounted.
    stage.page.on('request', (request) => {
      if (/transactions\/interest(\?|$)/.test(request.url())) asked += 1;
    });
    const row = '[data-testid=btn-earn_interest]';
    await stage.page.goto('/earn-detail/BTC');
    await stage.page.locator(row).first().waitFor();
    await stage.slowDown();
    // Scrolling may send more requests and raise asked, so the number is copied before the fling.
    const atFirst = asked;
    const rows = await mostRows(stage.page, row, () => flingToEnd(stage.page, 20));
    return [atMost(3, 'requests at first', atFirst), atMost(99, 'rows in the page', rows)];
  },

  'commissions of 2,000 days': async (open) => {
    const stage = await open();
    await stage.logIn();
    await stage.changeAnswers('**/v2/referral-v2/transactions*', (_, { searchParams }) => {
      const today = Math.floor(Date.now() / 1000);
      const entry = { type: 'commission', amount: '12500', commission: { total_transaction: 3 } };
      // Dates here are in seconds, one day apart, so index 1999 lies almost five and a half years
      // back.
      const transactions = times(2000, entry, (index) => ({ date: today - index * 86_400 }));
      // A missing endTimestamp becomes Number(null), which is 0, and so does "0"; both get the
      // full list. Any other number gets an empty one, so the entries aren't sent twice.
      return { payload: { transactions: Number(searchParams.get('endTimestamp')) ? [] : transactions } };
    });
    const { rows } = await fling(stage, '/referralv2/history', '[data-testid^=btn-referral-history-item]', 20);
    return [atMost(60, 'rows in the page', rows)];
  },
};
