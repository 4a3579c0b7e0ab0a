/*
 * Measures how smoothly the transaction history scrolls when it holds 2000 records. An account is
 * opened through the sandbox, a page logs in to it, and from then on that page's history requests
 * are answered with one long made-up list. The wheel then turns a hundred times while frames are
 * counted inside the page.
 */
import type { Browser, Page } from '@playwright/test';
import { watchFrames } from './frames.ts';

const COUNT = 2000;
const STEPS = 100;
const email = 'long.history@dovra.test';
const password = 'Kawung-2026';

/** Somebody who has been paid each day for years. */
async function openAccount(url: string) {
  const control = (name: string, body: object) =>
    fetch(`${url}/sandbox/${name}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
  const kyc = { status: 'approved', reason: '', data: {} };
  await control('accounts', { email, password, email_verified: true, preference_language: 'en', kyc });
  await control('records', { email, deposits: COUNT });
}

async function logIn(page: Page) {
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log in' }).click();
  for (const title of ['Choose a 6-digit PIN', 'Enter your PIN again']) {
    // The digits go to whatever has the focus, so each title must be visible before typing starts.
    await page.getByText(title).filter({ visible: true }).waitFor();
    await page.keyboard.type('280945');
  }
  await page.getByText('Did a friend invite you?').waitFor();
}

/** Scrolls through a history that has all come, and tells how many frames come too late. */
export async function benchHistory(browser: Browser, url: string, slowDown: (page: Page) => Promise<unknown>) {
  await openAccount(url);
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
  await page.goto(`${url}/login/email`);
  await logIn(page);
  // All pages as one: what counts is the length, not the way there.
  await page.route('**/v1/wallet/history/list*', async (route) => {
    // A request with a query gets an empty list; the one without brings everything.
    if (new URL(route.request().url()).search) return route.fulfill({ json: { payload: [] } });
    const response = await route.fetch();
    const { payload } = await response.json();
    const [record] = payload;
    // Copies of the first record, three hours apart: index 8 lies a day before index 0, and the
    // whole list spans about 250 days.
    const all = Array.from({ length: COUNT }, (_, index) => ({
      ...record,
      transaction_id: String(index),
      created_at: new Date(Date.parse(record.created_at) - index * 3 * 3_600_000).toISOString(),
    }));
    await route.fulfill({ response, json: { payload: all } });
  });
  await page.goto(`${url}/transactions`);
  await page.getByTestId('lbl-deposit').first().waitFor();
  // Slowed only once the list is there, so that loading doesn't take longer too.
  await slowDown(page);
  await page.waitForTimeout(2000);
  const watch = await watchFrames(page);
  await page.mouse.move(200, 500);
  for (let step = 0; step < STEPS; step += 1) {
    await page.mouse.wheel(0, 60);
    // Waiting for a frame after each turn keeps the turns from piling up in one.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  // The handle points to live counters, so they are read before the page closes.
  const { frames, late } = await watch.jsonValue();
  await page.close();
  return `${late} of ${frames} frames late`;
}
