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

let wanted: string | undefined;

/**
 * Where a guest wants to be once they have logged in. It belongs to nobody yet: the log-in, which forgets all of the last
 * customer, leaves it, and so does the choice of a PIN.
 */
export const linkAfterLogIn = {
  set(link: string | undefined): void {
    wanted = link;
  },
  take(): string | undefined {
    const link = wanted;
    wanted = undefined;
    return link;
  },
};
