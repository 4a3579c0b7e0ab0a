// npm run bench: what a customer with a slow phone gets, scene by scene: the release build in a browser whose processor is
// slowed four times. npm run bench -- NAME: only the scenes with that in their name. Compare runs of one machine only.
import { setTimeout as sleep } from 'node:timers/promises';
import { chromium as browserKind } from '@playwright/test';
import { buildForBrowser } from '../browserBuild.ts';
import { chromium } from '../chromium.ts';
import { together } from '../steps.ts';
import { charts } from './charts.ts';
import { futures } from './futures.ts';
import { lists } from './lists.ts';
import { presses } from './presses.ts';
import { pro } from './pro.ts';
import { repeats } from './repeats.ts';
import { openStage, type Stage } from './stage.ts';
import { starts } from './starts.ts';
import { web3 } from './web3.ts';

const LONGEST_MS = 180_000;
const scenes = { ...starts, ...presses, ...lists, ...charts, ...repeats, ...pro, ...futures, ...web3 };
const wanted = process.argv.slice(2).join(' ').toLowerCase();
const chosen = Object.entries(scenes).filter(([name]) => name.toLowerCase().includes(wanted));
const width = Math.max(...chosen.map(([name]) => name.length));

if (await together({ build: buildForBrowser })) process.exit(1);
const browser = await browserKind.launch({ executablePath: chromium() });
for (const [name, play] of chosen) {
  const stages: Stage[] = [];
  const open = async (coins?: number) => {
    const stage = await openStage(browser, coins);
    stages.push(stage);
    return stage;
  };
  try {
    const late = sleep(LONGEST_MS).then(() => Promise.reject(new Error('It has come to no end')));
    late.catch(() => {});
    for (const { value, unit, goal, isMet } of await Promise.race([play(open), late])) {
      const figure = Number(value.toFixed(value < 10 ? 1 : 0));
      console.log(`${isMet ? '✓' : '✗'} ${name.padEnd(width)}  ${figure} ${unit} (goal ${goal})`);
    }
  } catch (error) {
    console.log(`✗ ${name.padEnd(width)}  ${error}`);
    process.exitCode = 1;
  }
  await Promise.all(stages.map(({ close }) => close()));
}
await browser.close();
process.exit();
