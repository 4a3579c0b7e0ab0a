/*
 * Gives the path of a Chromium or Chrome program, or ends the process with code 1 when none turns
 * up.
 */
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const onMac = ['Google Chrome', 'Chromium'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`);

/**
 * Folders count before names: any of the four names in the first PATH folder beats `chromium` in
 * the second.
 */
const find = () =>
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap((folder: string) => names.map((name) => path.join(folder, name)))
    .concat(onMac)
    .find(existsSync);

/** The browser for journeys, pictures and benchmarks: the setting, then what the machine has, then a fresh one. */
export function chromium(): string {
  const known = process.env.CHROMIUM ?? find();
  if (known) return known;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium...');
    // A failing command makes execFileSync throw, so a broken install ends here and never reaches
    // the message below.
    execFileSync('sh', ['-c', 'apt-get update -qq && apt-get install -qq -y --no-install-recommends chromium'], {
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  }
  const fresh = find();
  if (fresh) return fresh;
  console.error('Journeys need Chromium: install it, or name its program in the setting CHROMIUM.');
  process.exit(1);
}
