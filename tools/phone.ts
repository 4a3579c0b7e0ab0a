// npm run android, npm run ios: puts the development build on a connected phone or emulator, for npm start to serve.
import { spawnSync } from 'node:child_process';
import { sandboxSettings } from './settings.ts';

const [platform, ...options] = process.argv.slice(2);

function run(program: string, ...parts: string[]) {
  const env = { ...process.env, ...sandboxSettings('http://127.0.0.1:4700') };
  const { status, error } = spawnSync(program, parts, { env, stdio: 'inherit' });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}

run('expo', 'prebuild', '--no-install', '--platform', platform!);
run('expo', `run:${platform}`, '--no-bundler', ...options);
// The exchange listens on this machine only; over the cable the phone finds it under its own address.
const { ANDROID_HOME } = process.env;
const adb = ANDROID_HOME ? `${ANDROID_HOME}/platform-tools/adb` : 'adb';
if (platform === 'android') run(adb, 'reverse', 'tcp:4700', 'tcp:4700');
