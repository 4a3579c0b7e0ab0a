// npm run build [-- NAME]: release bundles and native projects with the settings of settings.NAME.env; without a name
// for the exchange on this machine.
import { existsSync, globSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { hasDebugTools, tracesOfDebugTools } from '../plugins/debugTools.js';
import { buildForBrowser } from './browserBuild.ts';
import { canCheckNativeCode } from './native/kits.ts';
import { sandboxSettings } from './settings.ts';
import { program, type Step, together } from './steps.ts';

const [name] = process.argv.slice(2);
const file = `settings.${name}.env`;
if (name && !existsSync(file)) {
  console.error(`There is no ${file}: the README says what belongs in it.`);
  process.exit(1);
}
const text = name ? readFileSync(file, 'utf8') : '';
// The shell that starts Gradle or Xcode reads the file as well, and would drop or break such a value.
const sound = /^\w+=('[^']*'|"[^"$`\\]*"|[\w.:/@%+,=-]*)(\s+#.*)?\s*$/;
const broken = text.split('\n').filter((line) => /^[A-Z]/.test(line) && !sound.test(line));
if (broken.length) {
  console.error(
    `Put these values of ${file} between single quotes: ${broken.map((line) => line.split('=')[0]).join(', ')}`,
  );
  process.exit(1);
}
const own = name && (parseEnv(text) as Record<string, string>);
const settings = own || sandboxSettings('http://127.0.0.1:4700');

/** Makes sure that a customer gets none of the tools for testers. */
function findDebugTools(folder: string): string | undefined {
  if (hasDebugTools(settings.EXPO_PUBLIC_APPLICATION_ID)) return;
  const traces = globSync(`${folder}/**/*.{js,hbc}`).flatMap((bundle) => {
    const code = readFileSync(bundle, 'latin1');
    return tracesOfDebugTools().flatMap((trace) => (code.includes(trace) ? `${trace} is in ${bundle}` : []));
  });
  return traces.join('\n') || undefined;
}

const bundles = (platforms: string, part: string) => {
  const folder = `build/${name ?? 'sandbox'}/${part}`;
  const make = program(`expo export ${platforms} --output-dir ${folder}`, settings);
  return async () => (await make()) ?? findDebugTools(folder);
};

const generate = program('expo prebuild --no-install', settings);
const check = program('node --liftoff-only tools/native/check.ts');

const makeNativeProjects: Step = async () => {
  const problem = await generate();
  if (problem || canCheckNativeCode()) return problem ?? check();
  const excuse = 'The native code is not checked: that takes Debian with a JDK.';
  if (process.env.CI) return excuse;
  console.log(excuse);
};

process.exitCode = await together({
  browser: own ? bundles('--platform web', 'web') : buildForBrowser,
  'Android, iOS': bundles('--platform android --platform ios', 'phones'),
  'native projects': makeNativeProjects,
});
