// npm test: everything. npm test -- NAME: the tests and journeys whose file or title holds that name.
// With the setting APP, journeys alone, against that development server instead of a build of their own.
import { spawn } from 'node:child_process';
import { globSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buildForBrowser } from './browserBuild.ts';
import { together } from './steps.ts';

type Count = { passed: number; failed: number };

const { APP } = process.env;
const name = process.argv.slice(2).join(' ');
const pattern = name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
const holdsName = (text: string) => text.toLowerCase().includes(name.toLowerCase());
const named = (files: string[]) => files.filter((file) => holdsName(file) || holdsName(readFileSync(file, 'utf8')));

/** Runs a program in the open and gives its exit code. */
const run = (program: string, options: string[], settings = {}) =>
  new Promise<number>((resolve) => {
    const child = spawn(program, options, { stdio: 'inherit', env: { ...process.env, ...settings } });
    child.on('close', (code) => resolve(code ?? 1));
  });

const reports = mkdtempSync(path.join(tmpdir(), 'dovra-tests-'));

/** Counts from the report of a run; one that broke off is a failure, whatever it has counted. */
function count<Report>(file: string, code: number, read: (report: Report) => Count): Count {
  try {
    const { passed, failed } = read(JSON.parse(readFileSync(file, 'utf8')));
    return { passed, failed: failed || Number(code !== 0) };
  } catch {
    return { passed: 0, failed: 1 };
  }
}

async function runTests(files: string[]): Promise<Count> {
  const report = path.join(reports, 'tests.json');
  const byFile = files.filter(holdsName);
  const choice = byFile.length ? byFile : [...files, '--testNamePattern', pattern];
  const code = await run('jest', [
    '--json',
    // Each renders whole screens, and the exchange that they share wants a core as well.
    '--maxWorkers=50%',
    `--outputFile=${report}`,
    ...(name ? ['--runTestsByPath', ...choice] : []),
  ]);
  type Report = { numPassedTests: number; numFailedTests: number; numRuntimeErrorTestSuites: number };
  return count<Report>(report, code, ({ numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) => ({
    passed: numPassedTests,
    failed: numFailedTests + numRuntimeErrorTestSuites,
  }));
}

async function runJourneys(): Promise<Count> {
  const report = path.join(reports, 'journeys.json');
  const options = ['--config=e2e', '--pass-with-no-tests', '--reporter=list,json', `--grep=${pattern}`];
  const code = await run('playwright', ['test', ...options], { PLAYWRIGHT_JSON_OUTPUT_FILE: report });
  type Report = { stats: { expected: number; flaky: number; unexpected: number } };
  return count<Report>(report, code, ({ stats }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
  }));
}

const none: Count = { passed: 0, failed: 0 };
const tests = APP ? [] : named(globSync('{app,modules,packages,phones,plugins,sandbox,tools}/**/*.test.{ts,tsx}'));
const journeys = named(globSync('e2e/**/*.journey.ts'));

const checks = name || APP ? 0 : await run('node', ['tools/check.ts']);
// One after the other: a first build takes every core, and tests that wait for an answer would then wait too long.
const builds = journeys.length && !APP ? await together({ 'build for journeys': buildForBrowser }) : 0;
const tested = tests.length ? await runTests(tests) : none;
const travelled = journeys.length && !builds ? await runJourneys() : none;

const passed = tested.passed + travelled.passed;
const failed = checks + builds + tested.failed + travelled.failed;
if (!passed && !failed) console.log(`No test and no journey is called "${name}".`);
console.log(`\n${passed} passed, ${failed} failed`);
rmSync(reports, { recursive: true });
process.exitCode = failed || !passed ? 1 : 0;
