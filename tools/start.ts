// The exchange and the app's development server, side by side until Ctrl-C.
import { type ChildProcess, spawn } from 'node:child_process';
import { setTimeout as sleep } from 'node:timers/promises';
import { freePort } from '../sandbox/freePort.ts';
import { sandboxSettings } from './settings.ts';

const exchangePort = await freePort(4700);
const appPort = await freePort(8081);
const app = `http://localhost:${appPort}`;

// Says by itself when it is ready, and starts anew when its code changes.
const exchange = spawn('node', ['--watch-preserve-output', '--watch', 'sandbox/main.ts'], {
  env: { ...process.env, PORT: String(exchangePort) },
  stdio: 'inherit',
});

const bundler = spawn('expo', ['start', '--offline', '--port', String(appPort)], {
  env: { ...process.env, ...sandboxSettings(`http://127.0.0.1:${exchangePort}`) },
  stdio: ['ignore', 'pipe', 'inherit'],
});
let greeting = '';
let isReady = false;
bundler.stdout.on('data', (text: Buffer) => {
  if (isReady) process.stdout.write(text);
  else greeting += text;
});

const both: ChildProcess[] = [exchange, bundler];
const end = (code: number) => {
  for (const child of both) child.kill();
  process.exit(code);
};
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));
// Whoever ends npm itself leaves its children behind.
const parent = process.ppid;
setInterval(() => process.ppid === parent || end(0), 1000).unref();
for (const child of both) {
  child.on('exit', () => {
    if (!isReady) console.error(greeting);
    end(1);
  });
}

/** The first build takes longest, so it is done before anybody waits for it in a browser. */
async function buildOnce() {
  while (!(await fetch(`${app}/status`).catch(() => undefined))?.ok) await sleep(100);
  const script = /<script src="([^"]+)"/.exec(await (await fetch(app)).text())![1]!;
  await (await fetch(app + script.replaceAll('&amp;', '&'))).arrayBuffer();
}

await buildOnce();
isReady = true;
console.log(`  App       ${app}\n\nCtrl-C ends both.`);
