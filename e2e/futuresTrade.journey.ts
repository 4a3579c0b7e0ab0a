/*
 * Covers the futures trade page itself: its market data, its chart, its settings and what happens
 * when a market can't be shown. The journeys stand alone, each with its own log-in or none.
 * Several of them change something, reload and look again, to prove that a choice is remembered
 * and not just displayed.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { numberIn, TradePage } from './frame/tradePage.ts';

journey('Sari looks into a futures market', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasSari();
  // Held, so that the book doesn't move under her finger.
  await exchange.setsPrices({ BTC: 1_600_000_000, ETH: 64_000_000, USDT: 16_000 });
  await logIn(customer, sari);
  await customer.opens('/pro/futures/trade');
  const trade = new TradePage(page);
  // The pattern takes numbered rows only, such as lbl-trade-price-0, and no other id that merely
  // starts alike.
  const rows = (id: string) => page.getByTestId(new RegExp(`^${id}-\\d+$`)).filter({ visible: true });

  const bid = trade.at('lbl-bid-price-2');
  await bid.click();
  const price = async () => numberIn(await trade.field('price').inputValue());
  // Both sides are compared as numbers, so a difference in formatting between the book and the
  // field doesn't matter.
  await expect.poll(price).toBe(numberIn((await bid.textContent())!));

  await trade.at('btn-market-depth').click();
  await expect(trade.at('lbl-depth-mark')).toContainText('100.000');
  await trade.at('btn-market-trades').click();
  await rows('lbl-trade-price').first().waitFor();
  const few = await rows('lbl-trade-price').count();
  await customer.presses('Show more');
  await expect.poll(() => rows('lbl-trade-price').count()).toBeGreaterThan(few);
  await trade.at('btn-market-funding').click();
  await expect(rows('lbl-funding-rate').first()).toHaveText(/^-?0,\d{4}%$/);

  // Another market has its own prices and an empty form, and shows the same of itself.
  await exchange.plans({ url: 'get-book', delay: 3000 });
  await trade.changesTo('ETHUSDT-PERP');
  await expect(trade.field('price')).toHaveValue('');
  const shown = await page
    .getByTestId(/^lbl-(ask|bid)-price-/)
    .filter({ visible: true })
    .allTextContents();
  // ETH stands near 4,000, so a price above 50,000 can only be left over from BTC. An empty book
  // passes as well.
  expect(shown.filter((text) => numberIn(text) > 50_000)).toEqual([]);
  await expect(trade.at('btn-market-funding')).toHaveAttribute('aria-selected', 'true');
  await trade.changesTo('BTCUSDT-PERP');
  await expect.poll(async () => numberIn((await trade.at('lbl-bid-price-0').textContent())!)).toBeGreaterThan(50_000);
  await expect(trade.field('price')).toHaveValue('');
});

journey('Sari turns her phone for the chart of a futures market', async ({ customer }) => {
  await customer.opens('/pro/futures/trade');
  // The chart is the last frame of the page, and its address tells the interval in minutes: 4h
  // becomes 240. The & on both sides keeps 30 from matching a longer number.
  const chartShows = (interval: string) =>
    expect.poll(() => customer.page.frames().at(-1)!.url()).toContain(`&interval=${interval}&`);
  await chartShows('15');
  await customer.presses('More');
  await customer.presses('30m');
  await chartShows('30');
  await customer.presses('Show the chart on the whole screen');
  await customer.sees('24h vol. BTC');
  await customer.presses('4h');
  await customer.presses('Close');
  await chartShows('240');
  // The interval was chosen on the whole screen, yet it must hold for the small chart and after a
  // reload too.
  await customer.reloads();
  await chartShows('240');
});

journey('Sari wants to hear fewer questions before she trades futures', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/pro/futures/trade');
  await customer.presses('More about this market');
  await customer.presses('Fees and contract');
  await customer.sees('Largest position');
  await customer.page.keyboard.press('Escape');
  const openPreferences = async () => {
    await customer.presses('More about this market');
    await customer.presses('Trading settings');
  };
  await openPreferences();
  const confirmation = customer.page.getByTestId('switch-confirmation');
  await expect(confirmation).toBeChecked();
  await confirmation.click();
  await customer.sees('Orders now go out without a question.');
  await customer.reloads();
  await openPreferences();
  await expect(confirmation).not.toBeChecked();
  // Turning one question off leaves the other switch as it was.
  await expect(customer.page.getByTestId('switch-margin-usage')).toBeChecked();
});

journey('Only a futures market that is closed leads back to the home of Pro', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasSari());
  const { page } = customer;
  const markets = '**/get-instruments';
  // A list of markets that fails to load must offer another try on the spot. The route is removed
  // before that try, or it would fail again.
  await page.route(markets, (request) => request.fulfill({ status: 500 }));
  await customer.opens('/pro/futures/trade');
  await customer.sees("We couldn't load this");
  await page.unroute(markets);
  await customer.presses('Try again');
  await expect(page.getByTestId('lbl-market')).toHaveText('BTCUSDT-PERP');
  await customer.opens('/pro/futures/trade?symbol=ATOMUSDT-PERP');
  await customer.isOnTab('Home');
});
