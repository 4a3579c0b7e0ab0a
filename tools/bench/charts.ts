/*
 * Drags a mouse across charts on a slowed page and reports lost frames and redraws against limits.
 * Each scene puts its data in place, opens the page, waits until the chart or its purchases are
 * there and then slows it, so loading stays outside the measurement. The drag runs inside two
 * nested measures, so one movement yields both numbers.
 */
import type { Page } from '@playwright/test';
import { drawings, lostFrames, redraws, tellRedraws } from './measures.ts';
import { atMost, type Scene } from './scene.ts';

const HALF_HOUR = 1800;
const DAY = 86_400;
const WEEKS = 260;

/** A price that goes up and down, oldest first. */
function candles(count: number) {
  const last = Math.floor(Date.now() / 1000 / HALF_HOUR) * HALF_HOUR;
  // The wave stays between 1.74e9 and 1.86e9. Each close is the next candle's open, since both
  // come from the same index.
  const priceAt = (index: number) => Math.round(1.8e9 + 6e7 * Math.sin(index / 17));
  return Array.from({ length: count }, (_, index) => {
    const [open, close] = [priceAt(index), priceAt(index + 1)];
    const [high, low] = [Math.max(open, close) + 8e6, Math.min(open, close) - 8e6];
    // Times are in seconds, ascending: of 500 candles the first lies 499 × 1800 = 898,200 seconds
    // before the last.
    return { block: last - (count - 1 - index) * HALF_HOUR, open, high, low, close };
  });
}

/** Draws a finger across a chart. */
export async function cross(page: Page, chart: string, down: number) {
  // The chart must be visible; otherwise boundingBox gives null and this line throws.
  const { x, y, width } = (await page.getByTestId(chart).boundingBox())!;
  await page.mouse.move(x + 12, y + down);
  await page.mouse.down();
  await page.mouse.move(x + width - 20, y + down, { steps: 300 });
  await page.mouse.up();
}

/** A finger across the price of a coin. */
const prices =
  (asCandles: boolean): Scene =>
  async (open) => {
    const { page, ...stage } = await open();
    stage.holdPrices();
    await stage.changeAnswers(/\/v2\/trade\/chart\//, (answer) => ({
      ...answer,
      payload: { ...answer.payload, chart: candles(500) },
    }));
    await page.goto('/market/btc');
    await page.getByTestId('btn-one-day').press('Enter');
    if (asCandles) await page.getByRole('button', { name: 'candle' }).press('Enter');
    const chart = page.getByTestId('MarketChart');
    await chart.locator('path').first().waitFor();
    await stage.slowDown();
    let lost = 0;
    // The inner callback sets lost, so it may be read only after this await.
    const drawn = await drawings(chart, async () => {
      lost = await lostFrames(page, () => cross(page, 'MarketChart', 200));
    });
    return [atMost(0, '% of frames lost', lost), atMost(0, 'times drawn', drawn)];
  };

export const charts: Record<string, Scene> = {
  'finger on a line of 500 prices': prices(false),
  'finger on 500 candles': prices(true),

  'finger on 260 purchases': async (open) => {
    const { page, ...stage } = await open();
    // Midnight UTC in seconds. Going back 260 × 7 = 1820 days from it leaves room for 260 weekly
    // purchases.
    const today = Math.floor(Date.now() / 1000 / DAY) * DAY;
    const simulation = {
      amount: '100000',
      currencyGroup: 'BTC',
      interval: 'week',
      startTimestamp: String(today - WEEKS * 7 * DAY),
      endTimestamp: String(today),
      year: '5',
    };
    await tellRedraws(page);
    await page.goto(`/dca?${new URLSearchParams(simulation)}`);
    await page.getByTestId('dca_detail_purchase').first().waitFor();
    await stage.slowDown();
    let lost = 0;
    const purchases = await redraws(page.getByTestId('dca_detail_purchase'), async () => {
      lost = await lostFrames(page, () => cross(page, 'dca_detail_chart', 80));
    });
    return [atMost(5, '% of frames lost', lost), atMost(0, 'purchases drawn again', purchases.rows)];
  },
};
