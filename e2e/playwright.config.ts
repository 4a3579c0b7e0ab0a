import { defineConfig } from '@playwright/test';
import { chromium } from '../tools/chromium.ts';
import { type JourneyOptions, looks } from './frame/looks.ts';
import { APP, traceFolder } from './frame/run.ts';

// LOOKS=en-dark runs the journeys in one other look, LOOKS=all in every one.
const { LOOKS = 'id-light' } = process.env;

// Journeys and the app in their browser mean the same day by "today".
const timezoneId = 'Asia/Jakarta';
process.env.TZ = timezoneId;

export default defineConfig<JourneyOptions>({
  testMatch: '**/*.journey.ts',
  outputDir: traceFolder,
  globalTeardown: './frame/run.ts',
  fullyParallel: true,
  workers: APP ? 1 : '50%',
  // A busy machine takes its time. What hangs is still found: each step has its own limit.
  timeout: 600_000,
  // What a busy machine has broken holds the second time; a fault does not.
  retries: 1,
  expect: { timeout: 60_000 },
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    timezoneId,
    contextOptions: { reducedMotion: 'reduce' },
    actionTimeout: 60_000,
    // Its film would cost as much as the rest of the journey, and the journey takes pictures itself.
    trace: { mode: 'retain-on-failure', screenshots: false },
    launchOptions: {
      executablePath: chromium(),
      // What a journey needs is on this machine; nothing else may answer it.
      args: [
        '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost, EXCLUDE *.localhost, EXCLUDE 127.0.0.1',
        // A camera that shows a test picture, and that every page may use.
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    },
  },
  projects: looks
    .filter(({ name }) => LOOKS === 'all' || LOOKS.split(',').includes(name))
    .map(({ name, language, theme }) => ({
      name,
      use: { language, locale: language === 'id' ? 'id-ID' : 'en-US', colorScheme: theme },
    })),
});
