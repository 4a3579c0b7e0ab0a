import { customerMemory } from 'packages/storage';

const pending = customerMemory<string | undefined>(() => undefined);

/** The link that the app was locked on, or that came while it was: it opens after the unlock, once. */
export const pendingLink = {
  set(path: string): void {
    pending.current = path;
  },
  take(): string | undefined {
    const path = pending.current;
    pending.current = undefined;
    return path;
  },
};
