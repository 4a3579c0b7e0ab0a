/** A link that came while the app was locked: the customer gets to it after the unlock, once. */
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
