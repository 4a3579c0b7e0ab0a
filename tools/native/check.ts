// Looks for what would stop a build of the app's native code, without the Android SDK, Gradle or Xcode. `npm run build`
// runs it. Alone, after `expo prebuild`: node --liftoff-only tools/native/check.ts (the parsers are so large that Node
// runs out of memory when it tries to make them fast).
//
// Kotlin's compiler reads the project's own modules, the generated project and the kits that plugins/ changes, against
// the sources in node_modules; Java's reads the web view's changed file. Of Swift and Ruby only the grammar is checked.
// The manifests of the app and its linked kits are joined; those of libraries that Gradle fetches aren't there to be read.
// Nothing here knows Objective-C, types in Swift, resources, Gradle or CocoaPods, nor how a phone behaves.
//
// When a fault is "unresolved" or "cannot find symbol" and the name is right, a declaration is missing. Add it:
// - libraries.txt: what npm doesn't carry (androidx, Google's libraries, Android newer than 14)
// - generated.txt: what Gradle generates
// - kotlin.txt: classes that the kits write in Kotlin and a checked Java file uses
import { cpSync, globSync, readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { cache, getAndroid, getKotlin, getParsers, prepareJava, run } from './kits.ts';
import { checkManifests } from './manifests.ts';
import { writeJava } from './signatures.ts';

const main = (kit: string) => `node_modules/${kit}/android/src/main/java`;
const webView = 'node_modules/react-native-webview/android/src';

/** What plugins/ changes. What other kits get wrong is nobody's business here. */
const changedKits = ['react-native-webview', 'expo-in-app-updates'].map(main);
const changedJava = `${webView}/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java`;

const react = 'node_modules/react-native/ReactAndroid/src/main/java';
/** Half of React Native's code, which no checked file touches. */
const notNeeded = ['views', 'devsupport', 'animated', 'fabric'];

/** A compiler's complaints, each with the lines that belong to it. */
const readErrors = (text: string) =>
  text.split(/^(?=\S+\.(?:kt|java):\d+)/m).filter((part) => /^\S+ error: /.test(part));

/** Libraries that are missing here, as Java sources without bodies. */
function writeLibraries(): void {
  const application = readFileSync('android/app/build.gradle', 'utf8').match(/namespace ['"](.*?)['"]/)![1]!;
  const read = (name: string) =>
    readFileSync(path.join(import.meta.dirname, name), 'utf8').replace('APPLICATION', application);
  for (const name of ['java', 'kotlin']) rmSync(path.join(cache, name), { recursive: true, force: true });
  writeJava([getAndroid(), read('libraries.txt'), read('generated.txt')], path.join(cache, 'java'));
  writeJava([read('kotlin.txt')], path.join(cache, 'kotlin'));
}

function checkKotlin(): string[] {
  const home = getKotlin();
  const library = (name: string) => path.join(home, 'lib', `${name}.jar`);
  const checked = [
    ...globSync('packages/platform/*/android/src/main/java'),
    'android/app/src/main/java',
    ...changedKits,
  ];
  // Java files are found by their place below a folder, so the whole is copied without what isn't needed.
  const partOfReact = path.join(cache, 'react');
  rmSync(partOfReact, { recursive: true, force: true });
  cpSync(react, partOfReact, { recursive: true, filter: (name) => !notNeeded.includes(path.basename(name)) });
  const { text } = run('java', [
    ...['-Xmx2g', '-XX:+UseSerialGC', '-XX:TieredStopAtLevel=1'],
    ...['-cp', library('kotlin-compiler'), 'org.jetbrains.kotlin.cli.jvm.K2JVMCompiler', '-kotlin-home', home],
    ...['-no-reflect', '-nowarn', '-jvm-target', '17', '-d', path.join(cache, 'out')],
    ...['-cp', [library('kotlinx-coroutines-core-jvm'), library('kotlin-reflect')].join(':')],
    ...checked,
    path.join(import.meta.dirname, 'Probe.kt'),
    path.join(cache, 'java'),
    `${webView}/newarch`,
    ...['expo', 'expo-modules-core', 'expo-splash-screen'].map(main),
    'node_modules/expo-modules-core/android/src/withoutCompose',
    main('@react-native-firebase/messaging'),
    partOfReact,
  ]);
  const errors = readErrors(text);
  if (!errors.some((error) => error.includes('plantedFault'))) {
    throw new Error(`Kotlin didn't get as far as the app's code:\n${text.slice(0, 4000)}`);
  }
  return errors.filter((error) => checked.some((folder) => error.startsWith(folder)));
}

/** Kotlin's compiler reads Java only as far as it needs. */
function checkJava(): string[] {
  const sources = [path.join(cache, 'java'), path.join(cache, 'kotlin'), `${webView}/main/java`, `${webView}/newarch`];
  const { status, text } = run('javac', [
    ...['-J-Xmx1g', '-proc:none', '-implicit:none', '-XDshould-stop.ifError=FLOW', '-Xmaxerrs', '9999', '-nowarn'],
    ...['-d', path.join(cache, 'out'), '-sourcepath', [...sources, react].join(':'), changedJava],
  ]);
  if (status !== 0 && status !== 1) throw new Error(`javac broke off:\n${text.slice(0, 4000)}`);
  return readErrors(text).filter((error) => error.startsWith(changedJava));
}

type Node = {
  isError: boolean;
  isMissing: boolean;
  hasError: boolean;
  startPosition: { row: number };
  text: string;
  children: Node[];
};

const findFaults = (node: Node): Node[] =>
  node.isError || node.isMissing ? [node] : node.hasError ? node.children.flatMap(findFaults) : [];

async function checkGrammar(): Promise<string[]> {
  const parsers = getParsers();
  const Parser = createRequire(import.meta.url)(path.join(parsers, 'web-tree-sitter'));
  await Parser.init();
  const check = async (language: string, files: string[]) => {
    const parser = new Parser();
    parser.setLanguage(
      await Parser.Language.load(path.join(parsers, `tree-sitter-wasms/out/tree-sitter-${language}.wasm`)),
    );
    return files.flatMap((file) =>
      findFaults(parser.parse(readFileSync(file, 'utf8')).rootNode)
        .slice(0, 1)
        .map(
          ({ startPosition, text }) => `${file}:${startPosition.row + 1}: error: this ends nowhere or too early
      ${text.split('\n')[0]}\n`,
        ),
    );
  };
  return [
    ...(await check('ruby', [...globSync('packages/platform/*/ios/*.podspec'), 'ios/Podfile'])),
    ...(await check('swift', globSync(['packages/platform/*/ios/*.swift', 'ios/*/*.swift']))),
  ];
}

prepareJava();
writeLibraries();
const errors = [...(await checkGrammar()), ...checkManifests(), ...checkJava(), ...checkKotlin()];
if (errors.length) console.error(errors.join('\n'));
process.exitCode = errors.length ? 1 : 0;
