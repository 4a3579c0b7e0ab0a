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
  user/support user/bank futures/verification security pro/shared contacts pro/markets prices dca trade market transaction wallet notification pro/wallet homes
  user home pro/trade pro/perps futures/demo futures/history pro/portfolio pro/home web3-wallet
`.match(/\S+/g)!;

function floorOf(place: string): number {
  const [feature, part] = place.split('/');
  const own = floors.indexOf(`${feature}/${part}`);
  return own < 0 ? floors.indexOf(feature!) : own;
}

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
    // The tools for testers look into everything, and others know no more of them than their door.
    .filter((file) => !file.startsWith('debug/'))
    .flatMap((file) =>
      [...readFileSync(path.join(root, 'modules/src', file), 'utf8').matchAll(/'modules\/([^']+)'/g)]
        .map(([, target]) => target!)
        .filter((target) => floorOf(target) > floorOf(file))
        .map((target) => `${file} imports ${target}`),
    );
  expect(climbs).toEqual([]);
});

test('browsers find the side that is theirs', () => {
  // The bundler looks for every ending before the next one: `index.ts` would come before `index.web.tsx`.
  const hidden = globSync('{app,modules,packages}/**/*.web.tsx', { cwd: root }).filter((file) =>
    existsSync(path.join(root, file.replace('.web.tsx', '.ts'))),
  );
  expect(hidden).toEqual([]);
});
