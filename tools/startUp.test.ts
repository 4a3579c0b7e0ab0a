import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.join(__dirname, '..');
const endings = ['.web.tsx', '.web.ts', '.tsx', '.ts', '/index.web.tsx', '/index.web.ts', '/index.tsx', '/index.ts'];

/** Kits without which nothing is drawn or asked for. Each more makes every start of the app slower. */
const kits = `
  expo expo-application expo-clipboard expo-constants expo-crypto expo-image expo-splash-screen expo-status-bar
  react react-dom react-native react-native-web react-native-gesture-handler react-native-reanimated
  react-native-safe-area-context react-native-screens react-native-svg react-native-tab-view react-native-webview
  react-native-worklets @fontsource/host-grotesk @fontsource/ibm-plex-mono @fontsource/inter @gorhom/portal
  @noble/ciphers @noble/hashes @react-navigation/bottom-tabs @react-navigation/native @react-navigation/native-stack
  @tanstack/react-query @tanstack/react-query-persist-client axios bignumber.js i18next react-i18next semver zustand
`.split(/\s+/);

/** Types are gone by the time the app is built, and `import()` waits until somebody needs what it names. */
const imports = /^(?:import|export) (?!type )(?:[^'"();]*? from )?'([^']+)'|\brequire\('([^']+)'\)/gm;

function resolve(target: string, importer: string): string | undefined {
  const isOwn = /^(\.|(app|modules|packages)\/)/.test(target);
  if (!isOwn) return target.split('/', target.startsWith('@') ? 2 : 1).join('/');
  const place = target.startsWith('.')
    ? path.join(path.dirname(importer), target)
    : target.replace(/^modules\//, 'modules/src/');
  return endings.map((ending) => place + ending).find((file) => existsSync(path.join(root, file)));
}

/** What a browser loads before the first screen, files and kits, each with the file that imports it. */
function loadedAtStart(): Map<string, string> {
  const loaded = new Map([['app/index.ts', '']]);
  for (const file of loaded.keys()) {
    if (!/\.tsx?$/.test(file)) continue;
    for (const [, imported, required] of readFileSync(path.join(root, file), 'utf8').matchAll(imports)) {
      const target = resolve((imported ?? required)!, file);
      if (target && !loaded.has(target)) loaded.set(target, file);
    }
  }
  return loaded;
}

/** Screens, every icon at once, and the front doors of features: behind them lies most of what a feature has. */
const large =
  /^modules\/.*Screen\.tsx$|^packages\/icons\/index|^packages\/tracking\/events\.|^modules\/src\/(?!debug)([\w-]+|pro\/core)\/public\.ts$/;
const canWait = (file: string) => (/\.tsx?$/.test(file) ? large.test(file) : !kits.includes(file));

// Load what is named here when it is first needed: `lazy(() => import('./TradeScreen'))`, `await import('d3-shape')`. Often
// it is a feature's public.ts that drags it in: what others need of that feature then belongs into a smaller file. An icon
// comes without all others from a file of its own: `packages/icons/Close`.
test('the start of the app loads no screen of a feature, none of its front doors, no kit that can wait and not every icon', () => {
  const loaded = loadedAtStart();
  const way = (file: string): string => (loaded.get(file) ? `${way(loaded.get(file)!)} > ${file}` : file);
  expect([...loaded.keys()].filter(canWait).map(way)).toEqual([]);
});
