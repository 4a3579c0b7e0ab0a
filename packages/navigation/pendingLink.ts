/** The link that the app was started with, or a later one that came while it was locked: it opens after an unlock, once. */
let pending: string | undefined;

export const pendingLink = {
  set(path: string): void {
    pending = path;
  },
  take(): string | undefined {
    const path = pending;
    pending = undefined;
    return path;
  },
};
