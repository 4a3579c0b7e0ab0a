import { isAppLocked, useAuthBoundStore } from 'packages/auth';

/**
 * Remembers who is signed in. The outcome of what they have begun is theirs alone, and nothing opens above the lock:
 * `isBack` waits until the app is unlocked, and tells whether it is still the same customer; `isHere` tells whether they are
 * signed in at this moment.
 */
export function sameCustomer() {
  const customer = () => useAuthBoundStore.getState().auth.user?.email;
  const own = customer();
  return {
    isHere: () => customer() === own,
    isBack: () =>
      new Promise<boolean>((resolve) => {
        const settle = () => {
          if (customer() === undefined && isAppLocked()) return;
          stop();
          resolve(customer() === own);
        };
        const stop = useAuthBoundStore.subscribe(settle);
        settle();
      }),
  };
}
