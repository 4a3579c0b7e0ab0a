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

/**
 * The sign-in under which a call begins. The call may outlive it, and then must not touch the one that follows; a call
 * that ends the sign-in itself counts as such from the start.
 */
export function currentSignIn(isEnding = false) {
  watch();
  const own = generation;
  const { jwt: token, setJwt } = useAuthBoundStore.getState().jwt;
  const isOver = () => isEnding || generation !== own;
  return {
    token,
    isOver,
    /** Any answer may bring a new token, a refusal too. What settles a call without being an answer brings none. */
    renewToken(answer: unknown): void {
      const { headers } = (answer ?? {}) as { headers?: { authorization?: unknown } };
      const renewed = String(headers?.authorization ?? '').replace(/^Bearer( |$)/, '');
      if (renewed && !isOver()) setJwt(renewed);
    },
  };
}
