import { spawn } from 'node:child_process';

/** Gives what is wrong, in words for the developer; nothing when all is well. */
export type Step = () => Promise<string | undefined>;

/** A program that says nothing unless it fails. */
export const program =
  (line: string, settings: Record<string, string> = {}): Step =>
  () =>
    new Promise((resolve) => {
      const [name, ...options] = line.split(' ');
      const child = spawn(name!, options, {
        env: { ...process.env, FORCE_COLOR: process.stdout.isTTY ? '1' : '0', ...settings },
      });
      let output = '';
      child.stdout.on('data', (text) => (output += text));
      child.stderr.on('data', (text) => (output += text));
      child.on('close', (code) => resolve(code === 0 ? undefined : `${output}\n${line} ended with ${code}`));
    });

/** Runs all steps at once, tells how each went, and gives the number of those that failed. */
export async function together(steps: Record<string, Step>): Promise<number> {
  const width = Math.max(...Object.keys(steps).map((name) => name.length));
  const outcomes = await Promise.all(
    Object.entries(steps).map(async ([name, step]) => {
      const start = Date.now();
      const problem = await step();
      const seconds = ((Date.now() - start) / 1000).toFixed(1).padStart(5);
      console.log(`${problem ? '✗' : '✓'} ${name.padEnd(width)} ${seconds} s`);
      if (problem) console.log(`\n${problem}\n`);
      return !problem;
    }),
  );
  return outcomes.filter((isFine) => !isFine).length;
}
