// npm test: everything. npm test -- NAME: the tests and journeys whose file or title holds that name.
// With the setting APP the journeys run against that development server instead of a build of their own.
import { spawn } from 'node:child_process';
import { globSync, readFileSync, rmSync } from 'node:fs';
import { buildForBrowser } from './browserBuild.ts';
import { together } from './steps.ts';

type Count = { passed: number; failed: number };

const name = process.argv.slice(2).join(' ');
const pattern = name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
const holdsName = (text: string) => text.toLowerCase().includes(name.toLowerCase());
const tellsOfName = (file: string) => holdsName(file) || holdsName(readFileSync(file, 'utf8'));

const runOpenly = (program: string, options: string[]) =>
  new Promise<number>((resolve) => {
    spawn(program, options, { stdio: 'inherit' }).on('close', (code) => resolve(code ?? 1));
  });

/** Counts from the report that a program writes; one that breaks off is a failure, whatever it has written. */
async function count<Report>(program: string, options: string[], file: string, read: (report: Report) => Count) {
  rmSync(file, { force: true });
  const code = await runOpenly(program, options);
  try {
    const { passed, failed } = read(JSON.parse(readFileSync(file, 'utf8')));
    return { passed, failed: failed || Math.min(code, 1) };
  } catch {
    return { passed: 0, failed: 1 };
  }
}

async function runTests(): Promise<Count> {
  const files = globSync('{app,modules,packages,plugins,sandbox,tools}/**/*.test.{ts,tsx}').filter(tellsOfName);
  if (process.env.APP || !files.length) return { passed: 0, failed: 0 };
  const named = files.filter(holdsName);
  const choice = named.length ? named : [...files, '--testNamePattern', pattern];
  return count(
    'jest',
    ['--json', '--outputFile=build/tests.json', ...(name ? ['--runTestsByPath', ...choice] : [])],
    'build/tests.json',
    (report: { numPassedTests: number; numFailedTests: number; numRuntimeErrorTestSuites: number }) => ({
      passed: report.numPassedTests,
      failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
    }),
  );
}

const hasJourneys = globSync('e2e/**/*.journey.ts').some(tellsOfName);

async function runJourneys(): Promise<Count> {
  return count(
    'playwright',
    ['test', '--config', 'e2e', '--grep', pattern],
    'build/journeys.json',
    ({ stats }: { stats: { expected: number; unexpected: number } }) => ({
      passed: stats.expected,
      failed: stats.unexpected,
    }),
  );
}

const checks = name ? 0 : await runOpenly('node', ['tools/check.ts']);
const [tests, builds] = await Promise.all([
  runTests(),
  hasJourneys && !process.env.APP ? together({ 'build for journeys': buildForBrowser }) : 0,
]);
const journeys = hasJourneys && !builds ? await runJourneys() : { passed: 0, failed: 0 };

const passed = tests.passed + journeys.passed;
const failed = checks + builds + tests.failed + journeys.failed;
if (!passed && !failed) console.log(`No test and no journey is called "${name}".`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed || !passed ? 1 : 0;
