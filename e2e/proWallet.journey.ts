/*
 * Walks through the Pro wallet in a browser, once to move USDT from spot to futures and once to
 * look at totals, sorting, the chart and hidden figures. Both journeys read numbers off the page
 * through the same small reader and compare them with each other, so most checks do not depend on
 * what the account held beforehand. Readings that serve as a starting point have to be taken
 * before the step that changes them.
 */
import { expect, type Page } from '@playwright/test';
import { barriersOf } from './frame/accessibility.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { numberIn } from './frame/tradePage.ts';

/** What stands at a place of the page that is in view. */
const readerOf = (page: Page) => {
  // The same test id can stand on a neighbouring page that is out of view, so hidden matches are
  // dropped. Where two remain in view, the caller has to pick one with first() or last(), because
  // Playwright refuses to click or read an ambiguous match.
  const at = (id: string) => page.getByTestId(id).filter({ visible: true });
  return { at, read: async (id: string) => numberIn((await at(id).textContent())!) };
};

journey('Sari brings money into futures', async ({ customer, exchange }) => {
  const { at, read } = readerOf(customer.page);
  const typesAmount = async (digits: string) => {
    for (const digit of digits) await at(`pin_${digit}`).click();
  };
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await customer.opens('/pro/wallet');
  await at('btn-history').click();
  await customer.presses('Transfers');
  await customer.sees('Nothing in this period');
  await customer.goesBack();

  const spotBefore = await read('lbl-total-USDT');
  await at('tab-futures').click();
  const futuresBefore = await read('lbl-wallet-value');
  // The page beside this one has such a button, too.
  await at('btn-transfer').last().click();
  await expect(at('lbl-from')).toContainText('Pro spot');
  await expect(at('lbl-to')).toContainText('Pro futures');
  await expect(at('btn-asset-tf')).toContainText('USDT');
  await expect.poll(() => read('lbl-balance-tf')).toBe(spotBefore);

  await typesAmount('500000');
  await customer.presses('Transfer');
  await customer.sees("You don't have that much USDT in this wallet.");
  // Three steps back turn 500000 into 500, which the wallet can cover. The refusal from the first
  // try has to be gone once the transfer is through.
  for (let digit = 0; digit < 3; digit += 1) await at('pin_←').click();
  await customer.presses('Transfer');
  await customer.sees('USDT 500 transferred');
  await customer.sees('Dovra Pro Spot');
  await customer.sees('Dovra Pro Futures');
  await customer.doesNotSee("You don't have that much USDT in this wallet.");

  await customer.presses('Done');
  await expect.poll(() => read('lbl-wallet-value')).toBe(futuresBefore + 500);
  await at('tab-spot').click();
  await expect.poll(() => read('lbl-total-USDT')).toBe(spotBefore - 500);
  await at('btn-history').first().click();
  await customer.presses('Transfers');
  await expect(customer.page.getByText('Pro -> Futures')).toHaveCount(1);
});

journey('Sari looks through her Pro wallet', async ({ customer, exchange }) => {
  const { page } = customer;
  const { at, read } = readerOf(page);
  const sari = await exchange.hasSari();
  await exchange.setsPrices({ USDT: 16_000, BTC: 1_600_000_000, SOL: 2_000_000 });
  await exchange.paysIntoPro(sari, { IDR: '1000000', USDT: '2000', BTC: '0.01', SOL: '10' });
  await logIn(customer, sari);
  await customer.opens('/pro/wallet');

  const worth = ['lbl-total-IDR', 'lbl-total-quote-USDT', 'lbl-total-quote-BTC', 'lbl-total-quote-SOL'];
  // The sum is worked out once, before the polling starts, and from then on the total alone is
  // read again until it matches.
  const sum = async () => (await Promise.all(worth.map(read))).reduce((one, other) => one + other, 0);
  await expect.poll(() => read('lbl-total-wallet-value')).toBe(await sum());

  const logos = page.getByTestId(/^img-[A-Z]+$/).filter({ visible: true });
  const isSortedAs = async (codes: string[]) => {
    for (const [place, code] of codes.entries()) {
      await expect(logos.nth(place)).toHaveAttribute('data-testid', `img-${code}`);
    }
  };
  // The amounts paid in are worth 32,000,000 in USDT, 20,000,000 in SOL and 16,000,000 in BTC.
  // Rupiah leads although its 1,000,000 is the least, and it keeps that place in both directions
  // of the sort.
  await isSortedAs(['IDR', 'USDT', 'SOL', 'BTC']);
  for (const codes of [
    ['IDR', 'USDT', 'SOL', 'BTC'],
    ['IDR', 'BTC', 'SOL', 'USDT'],
  ]) {
    await customer.presses('Available');
    await isSortedAs(codes);
  }

  await customer.presses('1M');
  const chart = page.getByTestId(/^img-chart-asset-/);
  // The line has to be drawn before the chart is measured, or the finger could land on a place
  // that moves afterwards.
  await chart.locator('path[stroke-width="2"]').waitFor();
  const { x, y } = (await chart.boundingBox())!;
  const finger = await page.context().newCDPSession(page);
  // Playwright's mouse sends no touches, so they go through the DevTools protocol, which wants an
  // empty list of points when the finger is lifted.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', to?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: to === undefined ? [] : [{ x: x + to, y: y + 100 }] });
  await touch('touchStart', 300);
  // The finger slides from 300 to 60 in steps of 10, a long sideways drag. It must move the point
  // on the chart and not swipe to the next tab, which is why the tab is checked after the finger
  // is lifted.
  for (let to = 290; to >= 60; to -= 10) await touch('touchMove', to);
  await expect(at('chart-point')).toContainText(/20\d\d \d\d:\d\dRp [\d.]+$/);
  await customer.takePicture('finger');
  await touch('touchEnd');
  await expect(at('chart-point')).toHaveCount(0);
  await customer.isOnTab('Spot');

  await at('btn-hide-unhide').click();
  const figures = [
    'lbl-total-wallet-value',
    'lbl-pnl-value',
    'lbl-highest-wallet-value',
    ...worth,
    'lbl-available-BTC',
  ];
  // A hidden figure may keep its Rp but shows nothing else besides dots, so a single digit left
  // over fails the check.
  for (const figure of figures) await expect(at(figure)).toHaveText(/^[Rp\s]*•+$/);

  // The position is opened while figures are hidden, so its profit has to appear as dots from the
  // start. The button on the futures tab then brings the digits back.
  await exchange.placesInFutures(sari, { symbol: 'BTCUSDT-PERP', side: 'BUY', type: 'MARKET', size: '0.01' });
  await at('tab-futures').click();
  await expect(at('lbl-position-pnl')).toHaveText(/^•+$/);
  await at('btn-hide').click();
  await expect(at('lbl-position-pnl')).toHaveText(/\d/);

  // Below its black head a page is as light or dark as the customer wants it.
  await at('tab-overview').click();
  await at('lbl-value-SPOT').waitFor();
  expect(await barriersOf(page)).toEqual([]);
});
