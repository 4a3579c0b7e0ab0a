// npm run build [-- NAME]: release bundles and native projects with the settings of settings.NAME.env; without a name
// for the exchange on this machine.
import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { buildForBrowser } from './browserBuild.ts';
import { sandboxSettings } from './settings.ts';
import { program, together } from './steps.ts';

const [name] = process.argv.slice(2);
const file = `settings.${name}.env`;
if (name && !existsSync(file)) {
  console.error(`There is no ${file}: the README says what belongs in it.`);
  process.exit(1);
}
const own = name && (parseEnv(readFileSync(file, 'utf8')) as Record<string, string>);
const settings = own || sandboxSettings('http://127.0.0.1:4700');
const bundles = (platforms: string, folder: string) =>
  program(`expo export ${platforms} --output-dir build/${name ?? 'sandbox'}/${folder}`, settings);

process.exitCode = await together({
  browser: own ? bundles('--platform web', 'web') : buildForBrowser,
  'Android, iOS': bundles('--platform android --platform ios', 'phones'),
  'native projects': program('expo prebuild --no-install', settings),
});
