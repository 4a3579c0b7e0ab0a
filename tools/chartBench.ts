import type { Browser, Page } from '@playwright/test';
import { watchChanges, watchFrames } from './frames.ts';

const HALF_HOUR = 1800;
const COUNT = 500;

/** A price that goes up and down, oldest first. */
function candles() {
  const last = Math.floor(Date.now() / 1000 / HALF_HOUR) * HALF_HOUR;
  const priceAt = (index: number) => Math.round(1.8e9 + 6e7 * Math.sin(index / 17));
  return Array.from({ length: COUNT }, (_, index) => {
    const [open, close] = [priceAt(index), priceAt(index + 1)];
    const [high, low] = [Math.max(open, close) + 8e6, Math.min(open, close) - 8e6];
    return { block: last - (COUNT - 1 - index) * HALF_HOUR, open, high, low, close };
  });
}

/** How often the chart is drawn while a finger goes across it, and how many frames come too late. */
async function readChart(page: Page) {
  const chart = page.getByTestId('MarketChart');
  const { x, y, width } = (await chart.boundingBox())!;
  const drawings = await watchChanges(chart, ['d']);
  const watch = await watchFrames(page);
  await page.mouse.move(x + 12, y + 200);
  await page.mouse.down();
  await page.mouse.move(x + width - 20, y + 200, { steps: 300 });
  const { drawn } = await drawings.jsonValue();
  const { frames, late } = await watch.jsonValue();
  await page.mouse.up();
  return `drawn ${drawn} times, ${late} of ${frames} frames late`;
}

/** A finger across 500 prices, as a line and as candles. */
export async function benchCharts(browser: Browser, url: string, slowDown: (page: Page) => Promise<unknown>) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
  // A price at rest: what the market itself draws doesn't count.
  await fetch(`${url}/sandbox/prices`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ BTC: 1.8e9 }),
  });
  await page.route(/\/v2\/trade\/chart\//, async (route) => {
    const response = await route.fetch();
    const body = await response.json();
    await route.fulfill({ response, json: { ...body, payload: { chart: candles() } } });
  });
  await page.goto(`${url}/market/btc`);
  await page.getByTestId('btn-one-day').press('Enter');
  await page.getByTestId('MarketChart').locator('path').first().waitFor();
  await slowDown(page);
  await page.waitForTimeout(2000);
  const line = await readChart(page);
  await page.getByRole('button', { name: 'candle' }).press('Enter');
  await page.waitForTimeout(2000);
  const asCandles = await readChart(page);
  await page.close();
  return { line, candles: asCandles };
}
