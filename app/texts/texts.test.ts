import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import en from './en';
import id from './id';

const root = path.join(__dirname, '../..');

const files = ['app', 'modules', 'packages'].flatMap((room) =>
  readdirSync(path.join(root, room), { recursive: true, encoding: 'utf8' }).map((file) => path.join(room, file)),
);

/** Every folder's own texts, found on disk: a folder that nobody joined to the lists would show bare keys. */
const folders = files.filter((file) => file.endsWith(`text${path.sep}en.json`)).map((file) => path.dirname(file));
const read = (folder: string, language: string): Record<string, string> =>
  JSON.parse(readFileSync(path.join(root, folder, `${language}.json`), 'utf8'));

test('the texts of every folder are joined, and no two folders claim one key', () => {
  const claims = folders.flatMap((folder) => Object.keys(read(folder, 'en')).map((key) => ({ key, folder })));
  const owners = new Map(claims.map(({ key, folder }) => [key, folder]));
  expect(claims.filter(({ key, folder }) => owners.get(key) !== folder)).toEqual([]);
  expect(claims.filter(({ key }) => !(key in en))).toEqual([]);
});

test('invisible spaces in keys are written out', () => {
  const hidden = files.filter(
    (file) => /\.(json|tsx?)$/.test(file) && readFileSync(path.join(root, file)).includes('\u200b'),
  );
  expect(hidden).toEqual([]);
});

/** What the app fills in: named values and styled parts. */
const slots = (text = '') => [...new Set(text.match(/\{\{.+?\}\}|<\/?\w+ ?\/?>/g))].sort();

test('each text exists in Indonesian and takes the same values', () => {
  const singular = (key: string) => !key.endsWith('_plural');
  const faults = Object.keys(en)
    .filter(singular)
    .filter((key) => !id[key] || slots(id[key]).join() !== slots(en[key]).join());
  expect(faults).toEqual([]);
  expect(Object.keys(id).filter((key) => !en[key])).toEqual([]);
});

const keys = Object.keys(en);
const areas = new Set(keys.map((key) => key.split('.')[0]));

/** What a file means as keys: all that it translates, and other quoted names that begin as the keys of an area do. */
function keysIn(code: string): string[] {
  const translated = [...code.matchAll(/\bt\(\s*'([^']+)'/g)].map(([, key]) => key!);
  const named = [...code.matchAll(/'([\w-]+(?:\.[\w-]+)+)'/g)].map(([, name]) => name!);
  return [...translated, ...named.filter((name) => areas.has(name.split('.')[0]))];
}

/** The beginnings of keys that are put together while the app runs. */
const beginningsIn = (code: string) => [...code.matchAll(/\bt\(\s*`([^`$]+)\$\{/g)].map(([, beginning]) => beginning!);

test('every text that the code asks for by name exists', () => {
  const missing = files
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) => {
      // Some keys hold invisible spaces, and one a line's end, which are written out there.
      const code = readFileSync(path.join(root, file), 'utf8')
        .replaceAll('\\u200b', '\u200b')
        .replaceAll('\\r\\n', '\r\n');
      const unknown = keysIn(code).filter((key) => !en[key]);
      const dead = beginningsIn(code).filter((beginning) => !keys.some((key) => key.startsWith(beginning)));
      return [...unknown, ...dead].map((key) => `${key} in ${file}`);
    });
  expect(missing).toEqual([]);
});
