/*
 * Opens a weekly buy over 260 weeks, drags the mouse across its chart and tells how many frames
 * came late meanwhile.
 */
import type { Browser, Page } from '@playwright/test';
import { watchFrames } from './frames.ts';

const DAY = 86_400;
const WEEKS = 260;

/** A finger across the chart of a recurring buy of five years, below which each purchase stands in a list. */
export async function benchSimulation(browser: Browser, url: string, slowDown: (page: Page) => Promise<unknown>) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
  // Rounded down to midnight UTC, in seconds: 1700000000 becomes 1699920000.
  const today = Math.floor(Date.now() / 1000 / DAY) * DAY;
  const simulation = {
    amount: '100000',
    currencyGroup: 'BTC',
    interval: 'week',
    startTimestamp: String(today - WEEKS * 7 * DAY),
    endTimestamp: String(today),
    year: '5',
  };
  await page.goto(`${url}/dca?${new URLSearchParams(simulation)}`);
  const chart = page.getByTestId('dca_detail_chart');
  await chart.waitFor();
  // Only after the chart has appeared, so that the page loads at full speed.
  await slowDown(page);
  await page.waitForTimeout(2000);

  const { x, y, width } = (await chart.boundingBox())!;
  const watch = await watchFrames(page);
  await page.mouse.move(x + 12, y + 80);
  await page.mouse.down();
  await page.mouse.move(x + width - 20, y + 80, { steps: 300 });
  // Read while the button is still down, so what the release sets off stays out of the counts.
  const { frames, late } = await watch.jsonValue();
  await page.mouse.up();
  await page.close();
  return `${late} of ${frames} frames late`;
}
