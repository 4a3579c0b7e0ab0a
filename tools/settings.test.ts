/*
 * Collects the names read after `env.` or `getenv('` in the sources and compares them with those
 * in the example file.
 */
import { globSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.join(__dirname, '..');
const read = (file: string) => readFileSync(path.join(root, file), 'utf8');

/** What only this machine's exchange, tests and tools set. */
const notForBuilds = ['EXPO_PUBLIC_OUTSIDE_BASE_URL', 'SANDBOX_URL'];

test('the example holds every setting that a build reads, and no other', () => {
  const sources = globSync(['{app,modules,packages,plugins}/**/*.{js,ts,tsx}', 'app.config.ts'], { cwd: root });
  const used = sources
    .filter((file) => !file.includes('.test.'))
    .flatMap((file) => read(file).match(/(?<=\benv\.|\bgetenv\(')[A-Z][A-Z\d_]+/g) ?? [])
    .filter((name) => !notForBuilds.includes(name));
  // A name commented out counts too: `#SOME_NAME=` matches, `# SOME_NAME=` does not.
  const named = read('settings.example.env').match(/^#?[A-Z][A-Z\d_]+(?==)/gm) ?? [];
  // Only used names lose their duplicates, so one listed twice in the example fails.
  expect(named.map((name) => name.replace('#', '')).sort()).toEqual([...new Set(used)].sort());
});
