import { globSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { sandboxSettings } from './settings.ts';
import { program, type Step } from './steps.ts';

/** The release build for browsers that works with the exchange which serves it. */
export const browserBuild = 'build/sandbox/web';

const mark = `${browserBuild}/metadata.json`;
const changed = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Builds it, unless nothing has changed since the last time. */
export const buildForBrowser: Step = async () => {
  const sources = globSync(
    ['{app,modules,packages}/**', '*.{js,json,ts}', 'plugins/{debugTools,fewerFiles}.js', 'tools/settings.ts'],
    {
      exclude: ['**/*.test.*'],
    },
  );
  const builtAt = changed(mark);
  if (sources.every((file) => changed(file) < builtAt)) return;
  const start = new Date();
  const fresh = `${browserBuild}-${process.pid}`;
  const problem = await program(`expo export --platform web --output-dir ${fresh}`, sandboxSettings(''))();
  if (!problem) {
    rmSync(browserBuild, { recursive: true, force: true });
    renameSync(fresh, browserBuild);
    // What changed during the build may not be in it.
    utimesSync(mark, start, start);
  }
  return problem;
};
