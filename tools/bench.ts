// How long a customer with a slow phone waits for the first screen: the release build in a browser whose processor is
// slowed four times, each time with a fresh profile. Compare runs of one machine only.
import { type Browser, chromium as browserKind, type Page } from '@playwright/test';
import { startSandbox } from '../sandbox/server.ts';
import { browserBuild, buildForBrowser } from './browserBuild.ts';
import { chromium } from './chromium.ts';
import { together } from './steps.ts';

const RUNS = 9;
const SLOWED = 4;
/** Something to press stands on the screen. */
const usable = '[role="button"]:visible, [tabindex="0"]:visible, button:visible';

async function openApp(browser: Browser, prepare: (page: Page) => Promise<unknown> = async () => {}) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'id-ID' });
  const page = await context.newPage();
  await prepare(page);
  const start = performance.now();
  await page.goto(url);
  await page.locator(usable).first().waitFor();
  return { page, ms: performance.now() - start, close: () => context.close() };
}

async function measureTime(browser: Browser): Promise<number> {
  const { ms, close } = await openApp(browser, async (page) => {
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  });
  await close();
  return ms;
}

/** Counts in a run of its own, because counting takes time. */
async function measureWork(browser: Browser) {
  const scripts: Promise<number>[] = [];
  const { page, close } = await openApp(browser, async (opened) => {
    opened.on('response', (answer) => {
      if (answer.url().endsWith('.js')) scripts.push(answer.body().then((body) => body.length));
    });
    await opened.addInitScript(() => {
      type Factory = (...parts: unknown[]) => unknown;
      let define = (_factory: Factory, ..._rest: unknown[]) => {};
      const counted = (factory: Factory, ...rest: unknown[]) =>
        define(
          (...parts) => {
            modulesRun += 1;
            return factory(...parts);
          },
          ...rest,
        );
      let modulesRun = 0;
      // Bundles define each module through this global.
      Object.defineProperty(window, '__d', { get: () => counted, set: (original) => (define = original) });
      Object.defineProperty(window, 'modulesRun', { get: () => modulesRun });
    });
  });
  const modules = await page.evaluate(() => (window as unknown as { modulesRun: number }).modulesRun);
  const bytes = (await Promise.all(scripts)).reduce((sum, size) => sum + size, 0);
  await close();
  return { modules, bytes };
}

const failed = await together({ build: buildForBrowser });
if (failed) process.exit(1);

const { url, close } = await startSandbox({ appFolder: browserBuild });
const browser = await browserKind.launch({ executablePath: chromium() });
await measureTime(browser);
const times: number[] = [];
for (let run = 0; run < RUNS; run += 1) times.push(await measureTime(browser));
const { modules, bytes } = await measureWork(browser);
await browser.close();
await close();

times.sort((a, b) => a - b);
console.log(`
First usable screen  ${times[Math.floor(RUNS / 2)]!.toFixed(0)} ms (${times[0]!.toFixed(0)} to ${times.at(-1)!.toFixed(0)} in ${RUNS} runs)
Script before it     ${(bytes / 1e6).toFixed(2)} MB
Modules that ran     ${modules}`);
