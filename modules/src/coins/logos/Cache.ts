import type { CacheStore } from 'packages/platform/keyValueStore/types';

type Policy = {
  /** Beyond it the entry goes that was read longest ago. */
  maxEntries: number;
  /** Seconds that an entry lives. */
  stdTTL: number;
};

type Entry = { created: string; value: string };

const RECENCY = '_lru';
const WRITE_PAUSE_MS = 1000;

/** Texts that can be fetched again. A store that is full or damaged costs entries, never more. */
export class Cache {
  private keys: Set<string> | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly namespace: string,
    private readonly store: CacheStore,
    private readonly policy: Policy,
  ) {}

  get(key: string): string | undefined {
    const value = this.peek(key);
    if (value) this.touch(key);
    return value || undefined;
  }

  /** As `get`, but without counting as a use. */
  peek(key: string): string | undefined {
    const entry = this.read<Entry>(key);
    if (!entry) return undefined;
    if (Date.now() <= new Date(entry.created ?? 0).getTime() + this.policy.stdTTL * 1000) return entry.value;
    this.remove(key);
    return undefined;
  }

  set(key: string, value: string): void {
    this.write(key, { created: new Date().toISOString(), value } satisfies Entry);
    this.touch(key);
    const recency = this.recency();
    for (const oldest of recency) {
      if (recency.size <= this.policy.maxEntries) break;
      this.remove(oldest);
    }
  }

  remove(key: string): void {
    this.store.delete(this.nameOf(key));
    if (this.recency().delete(key)) this.saveRecency();
  }

  private nameOf = (key: string) => `${this.namespace}:${key}`;

  private read<Value>(key: string): Value | undefined {
    try {
      return JSON.parse(this.store.getString(this.nameOf(key)) ?? 'null') ?? undefined;
    } catch {
      return undefined;
    }
  }

  private write(key: string, value: unknown): void {
    try {
      this.store.set(this.nameOf(key), JSON.stringify(value));
    } catch {
      this.store.delete(this.nameOf(key));
    }
  }

  /** All keys, the one that was used longest ago first. A list of thousands is too long to be read and written at each use. */
  private recency(): Set<string> {
    this.keys ??= new Set(this.read<string[]>(RECENCY));
    return this.keys;
  }

  private touch(key: string): void {
    const recency = this.recency();
    recency.delete(key);
    recency.add(key);
    this.saveRecency();
  }

  private saveRecency(): void {
    this.timer ??= setTimeout(() => {
      this.timer = undefined;
      this.write(RECENCY, [...this.recency()]);
    }, WRITE_PAUSE_MS);
  }
}
