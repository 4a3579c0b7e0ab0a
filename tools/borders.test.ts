import { existsSync, globSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.join(__dirname, '..');
const marks = ['public.ts', 'routes.ts', 'text'];

/** The feature, library or room that a file belongs to; features may lie in groups, such as modules/src/pro/core. */
function homeOf(file: string): string {
  const [room, ...folders] = path.dirname(file).split(path.sep);
  if (room === 'packages') return path.join(room, folders[0] ?? '');
  if (room !== 'modules') return room!;
  const depths = folders.map((_, depth) => path.join(room, ...folders.slice(0, depth + 1)));
  return depths.find((folder) => marks.some((mark) => existsSync(path.join(root, folder, mark)))) ?? room;
}

/**
 * The features from the ground up; a new one gets its place here. Each imports only from those before it: what it needs of
 * a later one moves down, or is registered by it. The part that everybody needs of a large feature has its own floor.
 */
const floors = `
  shared coins announcements records pro/core web3-wallet/core futures identity futures/guard futures/margin staking earn webPages referral
  user/support user/bank futures/verification security pro/shared contacts pro/markets prices dca futures/market trade market transaction wallet notification pro/wallet homes
  user home pro/trade futures/trading futures/demo futures/history futures/wallet pro/portfolio pro/home web3-wallet
`.match(/\S+/g)!;

function floorOf(place: string): number {
  const [feature, part] = place.split('/');
  const own = floors.indexOf(`${feature}/${part}`);
  const floor = own < 0 ? floors.indexOf(feature!) : own;
  if (floor < 0) throw new Error(`Give ${feature}/${part} its place among the floors, in tools/borders.test.ts`);
  return floor;
}

/** The tools for testers look into everything, and others know no more of them than their door. */
const isForTesters = (place: string) => place.startsWith('debug/');

/** Tests work with the exchange, and may know how it does; what several need lies beside the settings of Jest. */
const within = (file: string) => (file.includes('.test.') ? [homeOf(file), 'sandbox', 'tools/jest'] : [homeOf(file)]);

// The linter knows who may import whom by the names in an import (see biome.json). A relative path would slip past it.
test('a relative import stays at home', () => {
  const escapes = globSync('{app,modules,packages}/**/*.{ts,tsx}', { cwd: root }).flatMap((file) =>
    [...readFileSync(path.join(root, file), 'utf8').matchAll(/\b(?:from|import|import\(|require\() ?'(\.[^']*)'/g)]
      .map(([, target]) => path.join(path.dirname(file), target!, '/'))
      .filter((target) => !within(file).some((home) => target.startsWith(`${home}/`)))
      .map((target) => `${file} imports ${target}`),
  );
  expect(escapes).toEqual([]);
});

test('a feature imports only from below', () => {
  const climbs = globSync('modules/src/**/*.{ts,tsx}', { cwd: root })
    .map((file) => file.slice('modules/src/'.length))
    .filter((file) => !isForTesters(file))
    .flatMap((file) => {
      const floor = floorOf(file);
      const code = readFileSync(path.join(root, 'modules/src', file), 'utf8');
      const others = [...code.matchAll(/'modules\/([^']+)'/g)].map(([, target]) => target!);
      // The parts of a feature have an order, too. Its routes name the screens of all of them.
      const own = file.endsWith('/routes.ts') ? [] : [...code.matchAll(/ '(\.\.\/[^']+)'/g)];
      return [...others, ...own.map(([, target]) => path.join(path.dirname(file), target!))]
        .filter((target) => !target.startsWith('..'))
        .filter((target) => !isForTesters(target) && floorOf(target) > floor)
        .map((target) => `${file} imports ${target}`);
    });
  expect(climbs).toEqual([]);
});

/** Whether a file may say what lies in the `text` of a folder. What a feature keeps further inside is for that part only. */
function mayRead(file: string, folder: string): boolean {
  if (file.startsWith(`${folder}/`) || folder.startsWith('packages/')) return true;
  if (!file.startsWith('modules/')) return file.startsWith('app/');
  if (!folder.startsWith('modules/')) return false;
  const [reader, place] = [file, folder].map((name) => name.slice('modules/src/'.length));
  if (isForTesters(reader!) || place!.split('/')[0] === 'shared') return true;
  const isOffered = floors.includes(place!) || homeOf(`${folder}/text`) === folder;
  return isOffered && !isForTesters(`${place}/`) && floorOf(place!) <= floorOf(reader!);
}

test('a text lies in the folder that says it, below it, or in what all share', () => {
  const folders = new Map(
    globSync('{app,modules,packages}/**/text/en.json', { cwd: root }).flatMap((file) =>
      Object.keys(JSON.parse(readFileSync(path.join(root, file), 'utf8'))).map((key) => [
        key,
        file.split('/text/')[0]!,
      ]),
    ),
  );
  const strays = globSync('{app,modules,packages}/**/*.{ts,tsx}', { cwd: root })
    .filter((file) => !file.includes('.test.'))
    .flatMap((file) => {
      const code = readFileSync(path.join(root, file), 'utf8').replaceAll('\\u200b', '\u200b');
      return [...new Set([...code.matchAll(/(?<=['"])[^'"\n]+(?=['"])/g)].map(([key]) => key))]
        .filter((key) => folders.has(key) && !mayRead(file, folders.get(key)!))
        .map((key) => `${file} says ${key} of ${folders.get(key)}`);
    });
  expect(strays).toEqual([]);
});

test('browsers find the side that is theirs', () => {
  // The bundler looks for every ending before the next one: `index.ts` would come before `index.web.tsx`.
  const hidden = globSync('{app,modules,packages}/**/*.web.tsx', { cwd: root }).filter((file) =>
    existsSync(path.join(root, file.replace('.web.tsx', '.ts'))),
  );
  expect(hidden).toEqual([]);
});
