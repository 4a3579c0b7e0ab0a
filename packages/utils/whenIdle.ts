/** By then it runs, however busy the app is. */
const AT_LAST_MS = 3000;

/** Runs something that can wait once nothing else is to be done. The answer gives it up. */
export function whenIdle(run: () => void): () => void {
  // Safari knows no idle time.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(run);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(run, { timeout: AT_LAST_MS });
  return () => cancelIdleCallback(handle);
}
