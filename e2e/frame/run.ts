import { cpSync, mkdtempSync, readdirSync, rmdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

export const root = path.join(import.meta.dirname, '../..');

/** The setting APP names a running development server, EXCHANGE the exchange that it works with. */
export const { APP, EXCHANGE = 'http://127.0.0.1:4700' } = process.env;

function begin(): string {
  const folder = mkdtempSync(path.join(tmpdir(), 'dovra-journeys-'));
  if (!APP) cpSync(path.join(root, 'build/sandbox/web'), path.join(folder, 'app'), { recursive: true });
  return folder;
}

/** Each run works on a copy of the build, so that others may build and run meanwhile. Its processes share the setting. */
const runFolder = process.env.JOURNEYS ?? begin();
process.env.JOURNEYS = runFolder;
export const appFolder = path.join(runFolder, 'app');
export const traceFolder = path.join(runFolder, 'traces');

/** Only the traces of failed journeys stay. */
export default () => {
  rmSync(appFolder, { recursive: true, force: true });
  if (!readdirSync(runFolder).length) rmdirSync(runFolder);
};
