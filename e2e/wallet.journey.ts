/*
 * Checks the wallet's figures against each other and against the exchange: totals and rows, hidden
 * balances, money held by orders, a delisted coin, the chart and its shared picture, and the view
 * of a guest. Prices and balances are set on the exchange first, then read back from the page.
 * Because prices may move while a journey runs, many comparisons allow a small gap or are tried
 * again until they hold.
 */
import { expect, type Page } from '@playwright/test';
import type { Account } from '../sandbox/exchange.ts';
import type { ExchangeDesk } from './frame/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { savesPicture } from './frame/savedPicture.ts';

/**
 * Takes the first visible match, since hidden elements in the page may carry the same id. The
 * locator is looked up anew at each use, so it can be kept in a constant across changes of the
 * page.
 */
const inSight = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true }).first();
/**
 * Drops all but the digits: 'Rp 1.234.567' becomes 1234567, and null or a text without digits
 * becomes 0. Decimal commas vanish as well, so it suits whole rupiah only.
 */
const digits = (text: string | null) => Number((text ?? '').replace(/\D/g, ''));

/** The total, and the rupiah of all rows, as they stand on the screen at one moment. */
const figures = (page: Page) =>
  page.evaluate(() => {
    // Defined again in here because this function runs in the browser, where the helpers of the
    // test don't exist.
    const rupiah = (text: string) => Number(text.replace(/\D/g, ''));
    // Starts from each coin's amount and takes the first text beside it that begins with 'Rp '. A
    // row without one throws, which a surrounding toPass answers with another try.
    const rows = [...document.querySelectorAll('[data-testid^="lbl-idr-"]')].map(
      (amount) =>
        [...amount.parentElement!.children].map((text) => text.textContent!).find((t) => t.startsWith('Rp '))!,
    );
    const total = document.querySelector('[data-testid="lbl-total-asset"]')!.textContent!;
    return { total: rupiah(total), sum: rows.reduce((sum, text) => sum + rupiah(text), 0), rows: rows.length };
  });

/** Keeps each amount that stands on the page for a moment only. */
const watchForAmounts = () => {
  // This function is sent to the browser as source, so it may use nothing from outside itself. The
  // list hangs on window, where the test can read it later.
  const seen: string[] = [];
  Object.assign(window, { seenAmounts: seen });
  const look = (node: Node) => {
    if (/^([+-] )?(Rp|BTC) \d/.test(node.textContent ?? '')) seen.push(node.textContent!);
  };
  // Looks at the target as well as the added nodes, because a text changed in place adds none. The
  // pattern must match from the start: '- BTC 0,1' is kept, the dots of a hidden balance are not.
  new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) for (const node of [target, ...addedNodes]) look(node);
  }).observe(document, { subtree: true, childList: true, characterData: true });
};

journey('Sari sees what she owns, and hides it', async ({ customer, exchange }) => {
  const { page } = customer;
  await exchange.switches({ refreshSeconds: 1 });
  await exchange.setsPrices({ BTC: 1_500_000_000 });
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/wallet');
  await customer.presses('Hide 0');
  await customer.doesNotSee('XRP');
  await customer.reloads();
  await customer.sees('Bitcoin');
  await customer.doesNotSee('XRP');

  // With every row rounded down, the total may exceed the sum by less than one rupiah a row: for
  // three rows a gap of 0, 1 or 2 passes. A negative gap would mean that a row counts for too
  // much.
  const sumsUp = async () => {
    const { total, sum, rows } = await figures(page);
    // Each row leaves out its own part of a rupiah.
    expect(total - sum).toBeGreaterThanOrEqual(0);
    expect(total - sum).toBeLessThan(rows);
    return total;
  };
  await expect(sumsUp).toPass({ timeout: 60_000 });
  const before = await sumsUp();
  await exchange.setsPrices({ BTC: 3_000_000_000 });
  // Waits for the doubled price to reach the page. As sumsUp runs inside, the rows must agree with
  // the total at the new price too.
  await expect(async () => expect(await sumsUp()).toBeGreaterThan(before + 1_000_000)).toPass({ timeout: 60_000 });

  // The amount, and what it is worth.
  const listed = await inSight(page, 'lbl-idr-BTC').locator('..').innerText();
  await customer.presses('Search');
  await customer.types('Search', 'bit');
  await customer.doesNotSee('Ethereum');
  await customer.presses('Bitcoin');
  await customer.sees(`Value of your Bitcoin`);
  // The row's text holds its figures on separate lines, and each must appear unchanged on the
  // coin's own page.
  for (const figure of listed.split('\n')) await customer.sees(figure);
  await customer.scrollsTo('Instant buy (BTC)');

  await customer.opens('/wallet');
  await customer.presses('Hide balances');
  await expect(inSight(page, 'lbl-total-asset')).toHaveText('••••••');
  // Runs before the scripts of each page loaded from now on, so that even an amount shown for an
  // instant while loading is caught.
  await page.addInitScript(watchForAmounts);
  for (const path of ['/wallet', '/wallet/btc', '/wallet/idr']) {
    await customer.opens(path);
    const chart = inSight(page, 'chart-total-asset-value');
    await expect(chart).toContainText('••••••');
    // Measures the chart afresh in each try, as it may still move while the page loads. The button
    // stays down until the point has been seen, because the point shows only during the gesture.
    await expect(async () => {
      const { x, y, height } = (await chart.boundingBox())!;
      await page.mouse.move(x + 200, y + height / 2);
      await page.mouse.down();
      await page.mouse.move(x + 100, y + height / 2, { steps: 5 });
      await expect(inSight(page, 'chart-point')).toContainText('••••••', { timeout: 2000 });
    }).toPass();
    await page.mouse.up();
    // Given as a string, this is evaluated in the page and returns the watcher's list.
    expect(await page.evaluate('seenAmounts')).toEqual([]);
  }
  await customer.presses('Open Order');
  await customer.sees('Held by open orders');
  await customer.sees('You pay');
  await expect(page.getByText('Rp 1.500.000')).toHaveCount(0);

  await customer.opens('/wallet');
  await customer.presses('Asset allocation');
  await customer.sees('Your assets');
  await expect(inSight(page, 'lbl-idr-IDR')).toHaveText('••••••');
  expect(await page.evaluate('seenAmounts')).toEqual([]);
});

/** Two orders to sell Bitcoin and one to buy some hold money back. */
async function hasOrders(exchange: ExchangeDesk): Promise<Account> {
  // Set before the orders: both sell prices lie above one billion and the buy price below it, so
  // none of them is met at once and all three keep holding money.
  await exchange.setsPrices({ BTC: 1_000_000_000 });
  const sari = await exchange.hasCustomer({
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
    balances: { IDR: '5000000', BTC: '0.5' },
  });
  const order = (side: string, amount: string, amount_currency: string, target_price: string) =>
    exchange.does(sari, 'POST', '/v3/limit-order/create', {
      side,
      base: 'BTC',
      quote: 'IDR',
      amount,
      amount_currency,
      target_price,
    });
  // The sales hold 0.1 + 0.05 = 0.15 BTC, which leaves 0.35 of 0.5. The purchase holds 1,500,000
  // of 5,000,000 rupiah, which leaves 3,500,000.
  await order('sell', '0.1', 'BTC', '1200000000');
  await order('sell', '0.05', 'BTC', '1300000000');
  await order('buy', '1500000', 'IDR', '900000000');
  return sari;
}

journey('A coin that has left the exchange stays in the wallet', async ({ customer, exchange }) => {
  const { page } = customer;
  const kyc = { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } } as const;
  const sari = await exchange.hasCustomer({ kyc, balances: { IDR: '5000000', XRP: '20' } });
  // Before she comes: what the app has just read of the coins counts for a while.
  await exchange.delists('XRP');
  await logIn(customer, sari);
  await customer.opens('/wallet');
  await customer.presses('Hide 0');
  await expect(inSight(page, 'lbl-idr-XRP')).toHaveText('XRP 20');
  await expect(async () => {
    // The delisted coin must still count alike in the total and in the rows; less than three
    // rupiah either way is put down to rounding.
    const { total, sum } = await figures(page);
    expect(Math.abs(total - sum)).toBeLessThan(3);
  }).toPass();
  await inSight(page, 'lbl-idr-XRP').click();
  await expect(inSight(page, 'lbl-asset-active-coin')).toHaveText('XRP 20');
  await customer.takePicture('gone');
  // By a link as well; and a coin that nobody knows is none.
  await customer.reloads();
  await expect(inSight(page, 'lbl-asset-active-coin')).toHaveText('XRP 20');
  await customer.presses('Withdraw');
  await customer.sees("XRP can't be sent for now");
  await customer.opens('/wallet/nonsense');
  await customer.doesNotSee('Withdraw');
});

journey('Sari takes money back out of her orders', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await hasOrders(exchange));
  await customer.opens('/wallet');
  await customer.sees('3 Order');
  await customer.presses('Bitcoin');
  await customer.sees('BTC 0,35');
  await expect(inSight(page, 'total-open-order-amount')).toHaveText('BTC 0,15');

  await customer.presses('Open Order');
  await customer.sees('Held by open orders');
  await customer.sees('BTC 0,05');
  // Cancels the first order in the list, the one for 0.05 BTC. What is free then grows from 0.35
  // to 0.4 and what is held shrinks from 0.15 to 0.1.
  await inSight(page, 'btn-cancel-order').click();
  await customer.sees('Your order to sell BTC is canceled');
  await customer.doesNotSee('BTC 0,05');
  await customer.goesBack();
  await customer.sees('BTC 0,4');
  await expect(inSight(page, 'total-open-order-amount')).toHaveText('BTC 0,1');

  await customer.goesBack();
  await customer.presses('Rupiah');
  await customer.sees('Rp 3.500.000');
  await customer.presses('Open Order');
  await customer.sees('You pay');
  await customer.doesNotSee('You sell');
  await inSight(page, 'btn-cancel-order').click();
  await customer.sees('No open buy orders');
  await customer.goesBack();
  await expect(inSight(page, 'lbl-asset-active-coin')).toHaveText('Rp 5.000.000');
  await customer.goesBack();
  // Of three orders, one sale and the purchase are canceled by now.
  await customer.sees('1 Order');
});

journey('Sari looks back on the value of her wallet, and shares it', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await customer.opens('/wallet');
  await customer.presses({ en: '1M', id: '1B' });
  const chart = inSight(page, 'chart-total-asset-value');
  await chart.waitFor();
  const total = inSight(page, 'lbl-total-asset');
  const read = inSight(page, 'chart-point');

  const { x, y, width, height } = (await chart.boundingBox())!;
  // Moves to a share of the chart's width at half its height. The ends used are 0.001 and 0.999,
  // which keeps the pointer inside the chart.
  const finger = (share: number) => page.mouse.move(x + width * share, y + height / 2, { steps: 10 });
  await finger(0.5);
  await page.mouse.down();
  await finger(0.999);
  // The line ends at what stands above it.
  await expect(async () => {
    const now = digits(await total.textContent());
    const last = digits((await read.locator(':scope > *').last().textContent())!);
    // Allows a tenth of a percent, since the two figures are read one after the other and the
    // price may move in between.
    expect(Math.abs(last / now - 1)).toBeLessThan(0.001);
  }).toPass({ timeout: 60_000 });
  await finger(0.001);
  // Goes back 30 days of 86,400,000 milliseconds each. The day is then taken in Jakarta's time, so
  // the clock zone of the machine doesn't matter.
  const monthAgo = new Date(Date.now() - 30 * 86_400_000);
  const day = monthAgo.toLocaleDateString('en', { day: 'numeric', timeZone: 'Asia/Jakarta' });
  await expect(read).toHaveText(new RegExp(`^${day} `));
  const { data } = await exchange.does(sari, 'GET', '/v3/wallet/account-value-chart?timeframe=ONE_MONTH');
  // The last part of the point's text is the amount. Closeness to three digits means a ratio
  // within 0.0005 of 1: for Rp 10.000.000 less than Rp 5.000.
  const first = digits((await read.locator(':scope > *').last().textContent())!);
  // A month ago was a moment later when the app asked.
  expect(first / Number(data.charts[0].balance_idr)).toBeCloseTo(1, 3);
  await expect(inSight(page, 'lbl-asset-upordown')).toHaveText('Rp 0 (0%)');
  await customer.takePicture('month ago');
  await page.mouse.up();
  await expect(read).toHaveCount(0);
  await customer.sees('Total asset value');

  await customer.presses('Share a picture');
  await customer.presses('Show my largest assets');
  await customer.sees('Largest assets');
  const picture = page.getByTestId('shared-picture');
  // It moves with the prices, like the page below.
  await expect(async () => {
    // Takes what stands in the brackets, '0%' from 'Rp 0 (0%)', and looks for it in the picture.
    // Both are read again in each try.
    const change = (await inSight(page, 'lbl-asset-upordown').textContent())!;
    expect(await picture.textContent()).toContain(/\((.+)\)/.exec(change)![1]!);
  }).toPass();
  await expect(picture).toContainText(new RegExp(`${day} \\w{3}( \\d{4})? - \\d+ \\w{3} \\d{4}`));
  // Either may come first, as a change of price can swap their ranks.
  await expect(picture).toContainText(/BTC.*IDR|IDR.*BTC/);
  await expect(picture).toContainText('@sari');
  expect(await savesPicture(page, () => customer.presses('Save'))).toMatch(/^dovra_wallet_.+\.png$/);
});

journey('A guest looks at the wallet', async ({ customer, exchange }) => {
  await customer.opens('/wallet');
  await customer.sees('Rp 0');
  await customer.sees('Bitcoin');
  await customer.sees('Follow what your assets are worth.');
  const { data } = await (await fetch(`${exchange.url}/retail/v3/transaction/market/list`)).json();
  // Scrolls to the last market that is already open, to show that the list reaches its end for a
  // guest too.
  await customer.scrollsTo(data.markets.findLast(({ is_upcoming }: { is_upcoming: boolean }) => !is_upcoming).name);
  await customer.opens('/wallet');
  await customer.presses('Bitcoin');
  await customer.presses('Deposit');
  await customer.sees('Your crypto starts here');
  // No request may have been refused or have failed, so the app must not ask for things that need
  // a login.
  expect((await exchange.requestsTo()).filter(({ status }) => status >= 400)).toEqual([]);
});
