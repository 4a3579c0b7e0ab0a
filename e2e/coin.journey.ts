/*
 * Three journeys through the market: a guest reads a coin's page, somebody sorts a category, and
 * trading of a coin opens while its page is in view. For candles and for the sorted list, the
 * expected values are worked out from the exchange's own answers, which the test fetches itself.
 * Prices and listings change while a page is open, and the page has to follow without a reload.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';

type Candle = { block: number; open: string; high: string; low: string; close: string };

/** What a candle says of the week in which the price opened as `told`, from Sunday to Saturday in Jakarta. */
function weekOf(days: Candle[], told: string): RegExp {
  const write = (price: number) => `Rp ${price.toLocaleString('id')}`;
  // `block` counts seconds. Seven hours more turn the UTC weekday into that of Jakarta: 17:00 UTC
  // on a Saturday is already Sunday there, and gives 0.
  const dayOf = ({ block }: Candle) => new Date((block + 7 * 3600) * 1000).getUTCDay();
  const first = days.findIndex(({ open }) => told.includes(write(Number(open))));
  // The week ends before the following Sunday, which `slice` leaves out. There has to be such a
  // Sunday in `days`, so the candle must not be the latest one.
  const next = days.findIndex((day, place) => place > first && dayOf(day) === 0);
  const week = days.slice(first, next);
  const high = Math.max(...week.map((day) => Number(day.high)));
  const low = Math.min(...week.map((day) => Number(day.low)));
  expect(dayOf(week[0]!)).toBe(0);
  const said = ['Open', write(Number(week[0]!.open)), 'Close', write(Number(week.at(-1)!.close))];
  // `[^]*` matches anything, line breaks included, so the parts need only come in this order.
  return new RegExp([...said, '1W Candle', 'High', write(high), 'Low', write(low)].join('[^]*'));
}

journey('A guest reads all about a coin, and goes on to the next', async ({ customer, exchange }) => {
  const { page } = customer;
  const refused: string[] = [];
  // Listens from before the first page to the end of the journey, so that an answer of 400 or
  // above fails it even if the page shows nothing of it.
  page.on('response', (answer) => answer.status() >= 400 && refused.push(`${answer.status()} ${answer.url()}`));
  // Without animations no price would tint.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await exchange.switches({ refreshSeconds: 1 });
  await exchange.setsPrices({ BTC: 1_800_000_000 });

  await customer.opens('/market/btc');
  const price = page.getByTestId('lbl-market-price');
  const line = page.getByTestId('MarketChart').locator('path[stroke-width="2"]');
  await expect(price).toHaveText('Rp 1.800.000.000');
  await expect(line).toBeVisible();
  await customer.takePicture('price');
  // Taken before the price changes: the new price must leave this colour and then return to it,
  // while the line has to stay different.
  const [ink, drawn] = [await price.evaluate((text) => getComputedStyle(text).color), await line.getAttribute('d')];
  await exchange.setsPrices({ BTC: 1_900_000_000 });
  await expect(price).toHaveText('Rp 1.900.000.000');
  await expect(price).not.toHaveCSS('color', ink);
  await expect(line).not.toHaveAttribute('d', drawn!);
  await expect(price).toHaveCSS('color', ink);

  await customer.presses('1Y');
  await customer.presses('Show candles');
  const headline = page.getByTestId('candle-headline');
  const { x, y, width } = (await page.getByTestId('MarketChart').boundingBox())!;
  // The whole gesture is repeated until a weekly candle is told. The short timeout inside keeps
  // one vain attempt from using up all the time. The button stays down afterwards, because the
  // headline goes away on release.
  await expect(async () => {
    await page.mouse.move(x + width / 3, y + 200);
    await page.mouse.down();
    await page.mouse.move(x + width / 2, y + 200, { steps: 5 });
    await expect(headline).toContainText('1W Candle', { timeout: 2000 });
  }).toPass();
  const { payload } = await (await fetch(`${exchange.url}/retail/v2/trade/chart/btc?interval=year`)).json();
  const candle = await headline.innerText();
  expect(candle).toMatch(weekOf(payload.chart, candle));
  await customer.takePicture('candle');
  await page.mouse.up();
  await expect(headline).toHaveCount(0);
  await customer.reloads();
  await customer.sees('About Bitcoin');
  // This button is there only if the choice of candles has outlived the reload.
  await customer.presses('Show a line');

  for (const section of ['About Bitcoin', 'Learn at the academy', 'Market data', 'Discover other crypto']) {
    await customer.scrollsTo(section);
  }
  // One that is only announced has no price yet.
  const card = page.getByTestId('other-markets').getByRole('button').filter({ hasText: /Rp \d/ }).first();
  // The first line of the card is the coin's code, which the address of its page ends in.
  const next = (await card.innerText()).split('\n')[0]!;
  await card.click();
  await expect(page).toHaveURL(new RegExp(`/market/${next}$`));
  await expect(price).toBeInViewport();
  await expect(price).toHaveText(/^Rp \d/);
  await expect(page.locator('body')).not.toContainText('Bitcoin');

  // Only coins that can earn interest lead to Earn.
  for (const [code, count] of [
    ['btc', 1],
    ['doge', 0],
  ] as const) {
    await customer.opens(`/market/${code}`);
    await expect(page.getByTestId('PriceAlertCard').filter({ visible: true })).toBeVisible();
    await expect(page.getByTestId('MarketEarnCard').filter({ visible: true })).toHaveCount(count);
  }
  expect(refused).toEqual([]);
});

journey('Somebody sorts the coins of a category', async ({ customer, exchange }) => {
  const { page } = customer;
  const answer = await fetch(`${exchange.url}/retail/v3/transaction/market/crypto-categories/money`);
  const { data } = await answer.json();
  const own: string[] = data.crypto_assets.map(({ symbol }: { symbol: string }) => symbol);
  // `toSorted` returns a new array, so the exchange's own order stays as it came.
  const byVolume = data.crypto_assets
    .toSorted((one: Volume, other: Volume) => other.trading_volume_24h - one.trading_volume_24h)
    .map(({ symbol }: { symbol: string }) => symbol);
  // Types are gone at run time, so this one may be used above its declaration.
  type Volume = { trading_volume_24h: number };

  await customer.opens('/market/category/money');
  await customer.sees({ en: 'Digital money', id: 'Uang digital' });
  // The prefix alone would also match the marks for a rise or a fall, which carry no code.
  const prices = page.locator('[data-testid^="lbl-price-"]:not([data-testid$="-up"], [data-testid$="-down"])');
  // `lbl-price-` has ten characters, so `lbl-price-BTC` gives `BTC`.
  const codes = () => prices.evaluateAll((found) => found.map(({ dataset }) => dataset.testid!.slice(10)));
  await expect.poll(codes).toEqual(own);
  const rising = page.locator('[data-testid="lbl-price-up"]:has(+ [data-testid^="lbl-percent-change-"])');
  const gainers = await rising.count();
  await customer.sees({ en: `Gainers ${gainers}`, id: `Naik ${gainers}` });
  // Whatever is not rising counts here as a loser: with 6 risers among 10 coins, the page has to
  // say 4.
  await customer.sees({ en: `Losers ${own.length - gainers}`, id: `Turun ${own.length - gainers}` });

  // One button goes through three states: largest volume first, smallest first, and back to the
  // exchange's order.
  for (const order of [byVolume, byVolume.toReversed(), own]) {
    await customer.presses('Volume');
    await expect.poll(codes).toEqual(order);
    await customer.takePicture('sorted');
  }
});

journey('Trading of a coin opens before the eyes of somebody who waits for it', async ({ customer, exchange }) => {
  // The clock of this device is ahead: by it, the moment has come.
  await customer.page.clock.setSystemTime(Date.now() + 10 * 60_000);
  await exchange.lists('XRP', 5);
  await customer.opens('/market/XRP');
  await expect(customer.page.getByRole('timer')).toHaveText('00:00:00');
  // The countdown has run out by the device's clock, yet buying has to wait until the exchange
  // lists the coin as open.
  await customer.doesNotSee('Buy');
  await exchange.lists('XRP', -1);
  await customer.presses('Buy');
});
