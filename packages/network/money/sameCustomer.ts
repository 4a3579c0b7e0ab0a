import { isAppLocked, presentCustomer, useAuthBoundStore } from 'packages/auth';
import { whenCustomerLeaves } from 'packages/storage';

let departures = 0;
whenCustomerLeaves(() => {
  departures += 1;
});

/** Resolves at the first moment when `look` has an answer about who is signed in. */
const whenKnown = (look: () => boolean | undefined) =>
  new Promise<boolean>((resolve) => {
    const settle = () => {
      const answer = look();
      if (answer === undefined) return;
      stop();
      resolve(answer);
    };
    const stop = useAuthBoundStore.subscribe(settle);
    settle();
  });

/**
 * Remembers who is signed in. The outcome of what they have begun is theirs alone, and nothing opens above the lock:
 * `isBack` waits until the app is unlocked, and tells whether it is still the same customer; `isHere` tells whether they are
 * signed in at this moment.
 */
export function sameCustomer() {
  const own = presentCustomer();
  const start = departures;
  const isHere = () => presentCustomer() === own;
  const isBack = () => whenKnown(() => (presentCustomer() === undefined && isAppLocked() ? undefined : isHere()));
  return {
    isHere,
    isBack,
    /** Whether they have logged out since, also if they are back. */
    hasLeft: () => departures !== start,
    /**
     * As `isBack`, but not for somebody who has logged out and in again: what only waited for its turn doesn't move by
     * itself any more.
     */
    hasStayed: async () => (await isBack()) && departures === start,
    /** Waits through log-outs and other customers as well, perhaps for ever. */
    returns: () => whenKnown(() => isHere() || undefined),
  };
}
