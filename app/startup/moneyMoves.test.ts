/*
 * Searches the sources for declared money moves and compares their names with the keys of
 * `moneyMoves`, then loads each entry to compare its own name.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { moneyMoves } from './moneyMoves';

const root = path.join(__dirname, '../..');

test('the next start of the app knows everything that is remembered by name, and by the name that it has', async () => {
  // A name is found only on a line of its own, with two spaces before it and in single quotes.
  const named = ['modules', 'packages'].flatMap((room) =>
    readdirSync(path.join(root, room), { recursive: true, encoding: 'utf8' })
      .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
      .map((file) => readFileSync(path.join(root, room, file), 'utf8'))
      .filter((code) => /: MoneyMove<|= (recorded|funds|signed)Move[<(]/.test(code))
      .flatMap((code) => [...code.matchAll(/^ {2}name: '(\w+)',$/gm)].map(([, name]) => name!)),
  );
  expect(Object.keys(moneyMoves).sort()).toEqual(named.sort());
  for (const [name, load] of Object.entries(moneyMoves)) expect((await load()).name).toBe(name);
});
