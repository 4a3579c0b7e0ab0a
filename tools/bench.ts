// How long a customer with a slow phone waits for the first screen, and for a digit of an amount: the release build in a
// browser whose processor is slowed four times, each time with a fresh profile. Compare runs of one machine only.
import { type Browser, chromium as browserKind, type Page } from '@playwright/test';
import { startSandbox } from '../sandbox/server.ts';
import { browserBuild, buildForBrowser } from './browserBuild.ts';
import { benchCharts } from './chartBench.ts';
import { chromium } from './chromium.ts';
import { benchHistory } from './historyBench.ts';
import { benchSimulation } from './simulationBench.ts';
import { together } from './steps.ts';

const RUNS = 9;
const SLOWED = 4;
const FRAME_MS = 16;

type Start = { ms: number; bytes: number; modules: number };

/** Opens the app as somebody new does, and tells from inside the page how it stands when there is something to press. */
async function openApp(browser: Browser, prepare: (page: Page) => Promise<unknown>): Promise<Start> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'id-ID' });
  const page = await context.newPage();
  await prepare(page);
  await page.goto(url);
  const start = await page.waitForFunction(
    () => {
      const controls = [...document.querySelectorAll('button, [role="button"], [tabindex="0"]')];
      if (!controls.some((control) => control.checkVisibility() && control.clientWidth > 0)) return;
      const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      return {
        ms: performance.now(),
        bytes: files.reduce((sum, file) => sum + (file.name.endsWith('.js') ? file.decodedBodySize : 0), 0),
        modules: window.modulesRun,
      };
    },
    undefined,
    { polling: 'raf' },
  );
  const result = (await start.jsonValue()) as Start;
  await context.close();
  return result;
}

const slowDown = async (page: Page) =>
  (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: SLOWED });

/** Types an amount to buy, and tells how long each key took until its digit was painted. */
async function typeAmount(browser: Browser): Promise<number[]> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(`${url}/buy/BTC`);
  const keys = [...'123456789', ...'←'.repeat(9)].map((key) => page.getByTestId(`pin_${key}`));
  await keys[0]!.waitFor();
  await slowDown(page);
  await page.evaluate((fastest) => {
    window.presses = [];
    const observer = new PerformanceObserver((list) => {
      window.presses.push(...list.getEntriesByName('click').map(({ duration }) => duration));
    });
    observer.observe({ type: 'event', durationThreshold: fastest } as PerformanceObserverInit);
  }, FRAME_MS);
  for (const key of keys) await key.click();
  const slow = await page.evaluate(() => window.presses);
  await context.close();
  // The browser keeps quiet about those that took a frame at most.
  return [...slow, ...Array<number>(keys.length - slow.length).fill(FRAME_MS)];
}

declare global {
  interface Window {
    presses: number[];
    modulesRun: number;
  }
}

/** Bundles define each module through the global `__d`. Counting takes time, so it has a run of its own. */
const countModules = (page: Page) =>
  page.addInitScript(() => {
    type Factory = (...parts: unknown[]) => unknown;
    let define = (_factory: Factory, ..._rest: unknown[]) => {};
    const defineCounted = (factory: Factory, ...rest: unknown[]) => {
      const counted: Factory = (...parts) => {
        window.modulesRun += 1;
        return factory(...parts);
      };
      define(counted, ...rest);
    };
    window.modulesRun = 0;
    Object.defineProperty(window, '__d', { get: () => defineCounted, set: (original) => (define = original) });
  });

const failed = await together({ build: buildForBrowser });
if (failed) process.exit(1);

const { url, close } = await startSandbox({ appFolder: browserBuild });
const browser = await browserKind.launch({ executablePath: chromium() });
const { modules, bytes } = await openApp(browser, countModules);
const times: number[] = [];
for (let run = 0; run < RUNS; run += 1) times.push((await openApp(browser, slowDown)).ms);
const presses = await typeAmount(browser);
const charts = await benchCharts(browser, url, slowDown);
const simulation = await benchSimulation(browser, url, slowDown);
const history = await benchHistory(browser, url, slowDown);
await browser.close();
await close();

/** "780 ms (760 to 910)", the middle one first. */
function spread(values: number[]) {
  const sorted = values.map(Math.round).sort((a, b) => a - b);
  return `${sorted[Math.floor(sorted.length / 2)]} ms (${sorted[0]} to ${sorted.at(-1)})`;
}
console.log(`
First usable screen  ${spread(times)}
Digit of an amount   ${spread(presses)}
Script before it     ${(bytes / 1e6).toFixed(2)} MB
Modules that ran     ${modules}
Finger on a line     ${charts.line}
Finger on candles    ${charts.candles}
Finger on purchases  ${simulation}
Scroll of a history  ${history}`);
