/** Lets one task run at a time; the others wait in the order in which they came. */
export class Mutex {
  private last: Promise<unknown> = Promise.resolve();

  runExclusive<Result>(task: () => Promise<Result>): Promise<Result> {
    const run = this.last.then(task);
    this.last = run.catch(() => {});
    return run;
  }

  /** Also waits for what lined up meanwhile. */
  async waitForUnlock(): Promise<void> {
    for (let seen: unknown; seen !== this.last; ) {
      seen = this.last;
      await seen;
    }
  }
}
