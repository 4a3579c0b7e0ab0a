/*
 * Reads a price chart by touch, then shares it and inspects the saved picture. A sideways drag may
 * move only the reading, while an upward drag has to scroll the page; the position of the chart,
 * measured at the start, decides both.
 */
import { readFileSync } from 'node:fs';
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';

journey('A finger reads a chart while tabs and page stay in place, and the chart is shared', async ({ customer }) => {
  const { page } = customer;
  // Touches sent through the DevTools protocol are handled as real input, so the browser scrolls
  // by them. Playwright offers such sessions in Chromium only.
  const finger = await page.context().newCDPSession(page);
  // The protocol wants an empty list of points when a touch ends.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y }] });
  const chart = page.getByTestId('MarketChart');

  await customer.opens('/market/sol');
  await customer.sees({ en: 'Solana price', id: 'Harga Solana' });
  await chart.locator('path[stroke-width="2"]').waitFor();
  const { x, y } = (await chart.boundingBox())!;

  await touch('touchStart', x + 300, y + 200);
  for (let to = 290; to >= 60; to -= 10) await touch('touchMove', x + to, y + 200);
  await expect(chart).toContainText(/\d{4} \d\d:\d\d/);
  await customer.takePicture('finger');
  await touch('touchEnd');
  await customer.sees({ en: 'Solana price', id: 'Harga Solana' });
  expect((await chart.boundingBox())!.x).toBe(x);

  await touch('touchStart', x + 200, y + 250);
  for (let to = 240; to >= 100; to -= 10) await touch('touchMove', x + 200, y + to);
  await touch('touchEnd');
  // The finger rose by 150 pixels. The page may still be moving, so its position is polled.
  await expect.poll(async () => (await chart.boundingBox())!.y).toBeLessThan(y - 50);

  await customer.presses('Share a picture');
  // The wait starts before the press, or a quick download could be missed.
  const saving = page.waitForEvent('download');
  await customer.presses('Save');
  const saved = await saving;
  expect(saved.suggestedFilename()).toMatch(/^dovra_market_SOL_\d.+_\d+_\.png$/);
  const picture = readFileSync(await saved.path(), 'base64');
  // The coin's logo is fetched from elsewhere, which can keep it out of a picture.
  const colours = await page.evaluate(async (data) => {
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    const scale = devicePixelRatio;
    const canvas = Object.assign(document.createElement('canvas'), { width: 10, height: 10 });
    const context = canvas.getContext('2d')!;
    // Cuts out the square where the logo belongs, with its place scaled to the pixels of the
    // device. Each pixel is then read as one 32-bit number, so the set counts different colours; a
    // plain background would give one.
    context.drawImage(image, 18 * scale, 18 * scale, 10 * scale, 10 * scale, 0, 0, 10, 10);
    return new Set(new Uint32Array(context.getImageData(0, 0, 10, 10).data.buffer)).size;
  }, picture);
  expect(colours).toBeGreaterThan(5);
});
