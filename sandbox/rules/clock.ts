type Due = { time: number; action: () => void };

/**
 * The exchange's own time. It runs with this machine's, and a test moves it on; what falls due on the way then happens in
 * order, each at its own moment. Nobody can see the exchange between two requests, so each request catches up first.
 */
export class Clock {
  private ahead = 0;
  /** How far it has been ahead before. */
  private readonly earlier = new Set([0]);
  private due: Due[] = [];
  /** While something happens, its own moment is the present. */
  private moment: number | undefined;

  now(): number {
    return this.moment ?? Date.now() + this.ahead;
  }

  text(): string {
    return new Date(this.now()).toISOString();
  }

  /** Whether a time is the present, or would be had no test moved the clock: no device can follow that at once. */
  isNear(time: number, ms: number): boolean {
    return [...this.earlier, this.ahead].some((ahead) => Math.abs(Date.now() + ahead - time) < ms);
  }

  /** Lets something happen at a time; the answer calls it off. */
  at(time: number, action: () => void): () => void {
    const due = { time, action };
    this.due.splice(this.due.findLastIndex((other) => other.time <= time) + 1, 0, due);
    return () => {
      this.due = this.due.filter((other) => other !== due);
    };
  }

  /** Does what has fallen due. */
  catchUp(): void {
    if (this.moment !== undefined) return;
    const now = this.now();
    try {
      while (this.due[0] && this.due[0].time <= now) {
        const { time, action } = this.due.shift()!;
        this.moment = time;
        action();
      }
    } finally {
      this.moment = undefined;
    }
  }

  /** A new exchange may also go back, to live through a past. */
  moveOn(ms: number): void {
    this.catchUp();
    this.earlier.add(this.ahead);
    this.ahead += ms;
    this.catchUp();
  }

  /** Back to this machine's time. */
  toPresent(): void {
    this.moveOn(-this.ahead);
  }
}
