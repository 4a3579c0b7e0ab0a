/** The link that the app was locked on, or that came while it was: it opens after the unlock, once. */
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
