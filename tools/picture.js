// A picture of any page: node tools/picture.js URL FILE.png [width] [height]; a height of 0 takes the whole page.
import { chromium as browserKind } from '@playwright/test';
import { chromium } from './chromium.ts';

const [url, file, width = '390', height = '844'] = process.argv.slice(2);

const browser = await browserKind.launch({ executablePath: chromium() });
const page = await browser.newPage({
  viewport: { width: Number(width), height: Number(height) || 844 },
  deviceScaleFactor: 2,
});
page.on('console', (message) => message.type() === 'error' && console.log('console:', message.text()));
page.on('pageerror', (error) => console.log('page error:', error.message));
await page.goto(url, { waitUntil: 'networkidle' });
if (height === '0') {
  // The app scrolls inside itself: a window as tall as the content shows all of it.
  const tall = await page.evaluate(() => Math.max(...[...document.querySelectorAll('*')].map((e) => e.scrollHeight)));
  await page.setViewportSize({ width: Number(width), height: Math.min(tall, 12000) });
  await page.waitForTimeout(300);
}
await page.screenshot({ path: file });
await browser.close();
