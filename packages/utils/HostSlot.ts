/** Where a service finds its one host. Who asks before there is a host gets it as soon as there is. */
export class HostSlot<Host> {
  current: Host | null = null;
  private waiting: ((host: Host) => void)[] = [];

  set(host: Host | null) {
    this.current = host;
    if (host) {
      for (const give of this.waiting.splice(0)) give(host);
    }
  }

  get(): Promise<Host> {
    return new Promise((give) => this.with(give));
  }

  /** Runs at once when the host is there. */
  with(use: (host: Host) => void) {
    if (this.current) {
      use(this.current);
    } else {
      this.waiting.push(use);
    }
  }
}
