import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';

let generation = 0;
let isWatching = false;

/** Counts how often somebody has come or gone on this device, by log-in, log-out or lock. */
function watch() {
  if (isWatching) return;
  isWatching = true;
  useAuthBoundStore.subscribe((now, before) => {
    if (now.auth.isLoggedIn !== before.auth.isLoggedIn || (before.jwt.jwt && !now.jwt.jwt)) generation += 1;
  });
}

let isLeaving = false;

/** A log-out under way: no answer may ask the customer for a code any more, lock the app or show a popup. */
export async function whileLeaving(logOut: () => Promise<void>): Promise<void> {
  isLeaving = true;
  await logOut().finally(() => {
    isLeaving = false;
  });
}

/** The sign-in under which a call begins. The call may outlive it, and then must not touch the one that follows. */
export function currentSignIn() {
  watch();
  const own = generation;
  const { jwt: token, setJwt } = useAuthBoundStore.getState().jwt;
  const isOver = () => isLeaving || generation !== own;
  return {
    token,
    isOver,
    /** Ends what would go on for somebody who has left. */
    mustLast(): void {
      if (isOver()) throw new Error('The customer has left');
    },
    /** Any answer may bring a new token, a refusal too. What settles a call without being an answer brings none. */
    renewToken(answer: unknown): void {
      const { headers } = (answer ?? {}) as { headers?: { authorization?: unknown } };
      const renewed = String(headers?.authorization ?? '').replace(/^Bearer( |$)/, '');
      if (renewed && !isOver()) setJwt(renewed);
    },
  };
}
