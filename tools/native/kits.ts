// What it takes to check native code without Android Studio or Xcode. All of it lies in build/native after the first time.
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

export const cache = path.resolve('build/native');

/** The Debian release whose sources have Android's signatures: Android 14. */
const RELEASE = 'trixie';

export function run(command: string, args: string[], cwd?: string) {
  const result = spawnSync(command, args, { cwd, encoding: 'utf8', maxBuffer: 2 ** 30 });
  return { ...result, text: `${result.error?.message ?? ''}${result.stdout ?? ''}${result.stderr ?? ''}` };
}

function must(command: string, args: string[], cwd?: string): string {
  const { status, text, stdout } = run(command, args, cwd);
  if (status !== 0) throw new Error(`${command} ${args[0]} failed:\n${text.slice(-2000)}`);
  return stdout;
}

const isDebian = existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));
const hasJava = () => run('javac', ['-version']).status === 0;

/** Debian has all that is needed, and its root can install it. */
export const canCheckNativeCode = () => isDebian && (process.getuid?.() === 0 || hasJava());

export function prepareJava(): void {
  if (hasJava()) return;
  process.env.DEBIAN_FRONTEND = 'noninteractive';
  must('apt-get', ['update', '-qq']);
  must('apt-get', ['install', '-qq', '-y', '--no-install-recommends', 'default-jdk-headless']);
}

/** Puts packages of npm beside the project's own, which nobody needs to load for a check. */
function getPackages(name: string, versions: string[]): string {
  const folder = path.join(cache, name);
  const done = path.join(folder, 'done');
  if (!existsSync(done)) {
    mkdirSync(folder, { recursive: true });
    writeFileSync(path.join(folder, 'package.json'), '{}');
    must('npm', ['install', '--ignore-scripts', '--no-audit', '--no-fund', ...versions], folder);
    writeFileSync(done, '');
  }
  return path.join(folder, 'node_modules');
}

/** The compiler of the version that React Native builds with. */
export function getKotlin(): string {
  const versions = readFileSync('node_modules/react-native/gradle/libs.versions.toml', 'utf8');
  const version = versions.match(/^kotlin = "(.*)"/m)?.[1];
  return path.join(getPackages(`kotlin-${version}`, [`kotlin-compiler@${version}`]), 'kotlin-compiler');
}

/** Readers of Swift and Ruby that run anywhere. */
export const getParsers = () => getPackages('parsers', ['web-tree-sitter@0.24.7', 'tree-sitter-wasms@0.1.13']);

/** Asks apt for packages of that release, whatever this machine has. Gives the folder that they lie in. */
function askDebian(...order: string[]): string {
  const folder = path.join(cache, 'apt');
  rmSync(folder, { recursive: true, force: true });
  const mirrors = must('apt-get', ['indextargets', '--no-release-info', '--format', '$(REPO_URI)']).split('\n');
  const mirror = mirrors.find((address) => /\/debian\/?$/.test(address));
  if (!mirror) throw new Error('The check of native code takes packages of Debian, and apt knows no mirror of it.');
  for (const part of ['lists/partial', 'cache/archives/partial'])
    mkdirSync(path.join(folder, part), { recursive: true });
  const place = `[signed-by=/usr/share/keyrings/debian-archive-keyring.gpg] ${mirror} ${RELEASE} main\n`;
  writeFileSync(path.join(folder, 'sources.list'), `deb ${place}deb-src ${place}`);
  const settings = [
    `Dir::Etc::sourcelist=${folder}/sources.list`,
    'Dir::Etc::sourceparts=-',
    `Dir::State::lists=${folder}/lists`,
    `Dir::Cache=${folder}/cache`,
    'APT::Sandbox::User=root',
  ].flatMap((setting) => ['-o', setting]);
  must('apt-get', ['update', ...settings]);
  must('apt-get', [...order, ...settings], folder);
  return folder;
}

/** The list of everything public in Android, out of Debian's copy of its sources. */
export function getAndroid(): string {
  const file = path.join(cache, `android-${RELEASE}.txt`);
  if (existsSync(file)) return readFileSync(file, 'utf8');
  const folder = askDebian('source', '--download-only', '--tar-only', 'android-platform-frameworks-base');
  const archive = readdirSync(folder).find((name) => name.includes('.orig.tar'))!;
  const text = must('tar', ['-xOf', archive, '--wildcards', '*/core/api/current.txt'], folder);
  writeFileSync(`${file}.part`, text);
  renameSync(`${file}.part`, file);
  rmSync(folder, { recursive: true });
  return text;
}

/** What joins Android's manifests, as a class path: older than Gradle's, by the same rules. */
export function getManifestMerger(): string {
  const home = path.join(cache, `manifest-merger-${RELEASE}`);
  if (!existsSync(home)) {
    const packages = ['gradle-android-plugin', 'android-tools-common', 'android-tools-sdklib', 'guava'];
    const folder = askDebian('download', ...packages.map((name) => `lib${name}-java`));
    const archives = readdirSync(folder).filter((name) => name.endsWith('.deb'));
    for (const archive of archives) must('dpkg-deb', ['-x', archive, 'out'], folder);
    renameSync(path.join(folder, 'out/usr/share/java'), home);
    rmSync(folder, { recursive: true });
  }
  const parts = ['build.manifest-merger', 'common', 'sdklib', 'sdk-common'].map((name) => `com.android.tools.${name}`);
  return [...parts, 'guava'].map((name) => path.join(home, `${name}.jar`)).join(':');
}
