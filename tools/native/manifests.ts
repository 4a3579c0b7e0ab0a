// Joins the Android manifests of the app and of all linked kits, as Gradle does at the start of each build.
import { existsSync, globSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { cache, getManifestMerger, run } from './kits.ts';

const folder = path.join(cache, 'manifests');

type Linked = {
  modules: { projects: { sourceDir: string }[] }[];
  dependencies: Record<string, { platforms: { android: { sourceDir: string } } }>;
};

function askForLinked<Answer>(command: string): Answer {
  const { status, text, stdout } = run('expo-modules-autolinking', [command, '--platform', 'android', '--json']);
  if (status !== 0) throw new Error(`Nobody says which kits are linked:\n${text.slice(-2000)}`);
  return JSON.parse(stdout);
}

function linkedKits(): string[] {
  const { modules } = askForLinked<Pick<Linked, 'modules'>>('resolve');
  const { dependencies } = askForLinked<Pick<Linked, 'dependencies'>>('react-native-config');
  const folders = [
    ...modules.flatMap(({ projects }) => projects.map(({ sourceDir }) => sourceDir)),
    ...Object.values(dependencies).map(({ platforms }) => platforms.android.sourceDir),
  ];
  return [...new Set(folders)].filter((kit) => existsSync(path.join(kit, 'src/main/AndroidManifest.xml')));
}

/** Gradle names each manifest by its build file, and fills in values. Of the instructions only the older ones are known. */
function copy(file: string, build: string, name: string): string {
  const text = readFileSync(file, 'utf8');
  const script = globSync(`${build}/build.gradle*`).map((script) => readFileSync(script, 'utf8'))[0] ?? '';
  const owner = script.match(/\bnamespace\b[\s=(]*["'](.*?)["']/) ?? text.match(/\spackage="(.*?)"/);
  const copied = path.join(folder, `${name}.xml`);
  writeFileSync(
    copied,
    text
      .replace(/\spackage="[^"]*"/, '')
      .replace(/\stools:(?!(node|replace|remove|strict|selector|overrideLibrary)=)\w+="[^"]*"/g, '')
      .replace('<manifest', `<manifest package="${owner?.[1] ?? 'not.named'}"`)
      .replace(/\$\{\w+\}/g, 'value'),
  );
  return copied;
}

const planted = `<manifest xmlns:android="http://schemas.android.com/apk/res/android" package="planted">
  <application android:name="planted.Fault"/>
</manifest>`;

/** What would stop a build: one complaint for each kind of build that has one. */
export function checkManifests(): string[] {
  const merger = getManifestMerger();
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  const kits = linkedKits().map((kit) =>
    copy(`${kit}/src/main/AndroidManifest.xml`, kit, path.relative('.', kit).replace(/\W+/g, '-')),
  );
  const fault = path.join(folder, 'planted.xml');
  writeFileSync(fault, planted);

  const own = globSync('android/app/src/*/AndroidManifest.xml');
  const copies = own.map((file) => copy(file, 'android/app', path.basename(path.dirname(file))));
  const main = path.join(folder, 'main.xml');
  const merge = (...overlay: string[]) =>
    run('java', [
      ...['-cp', merger, 'com.android.manifmerger.Merger', '--log', 'ERROR', '--main', main],
      ...['--libs', [...kits, fault].join(':'), ...overlay],
    ]).text;
  const results = [merge(), ...copies.filter((file) => file !== main).map((file) => merge('--overlays', file))];
  // It stops at the first conflict, and the last one is planted.
  return results.filter((text) => !text.includes('planted.xml'));
}
