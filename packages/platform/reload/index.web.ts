const MARK = 'dovra_reloaded_at';
const PAUSE_MS = 60_000;

/** Without a connection the browser would put its own error page in the app's place. */
const isServed = () =>
  fetch(window.location.href, { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );

/** Loads the page anew, unless it has just been or cannot be: then the error is the customer's to see. */
export async function reloadOnce(error: unknown): Promise<never> {
  const last = Number(sessionStorage.getItem(MARK) ?? 0);
  if (Math.abs(Date.now() - last) < PAUSE_MS || !(await isServed())) throw error;
  sessionStorage.setItem(MARK, String(Date.now()));
  window.location.reload();
  return new Promise(() => {});
}

/** From where the app starts by itself: the page that asks for a new start is no place to come back to. */
export const restart = () => window.location.assign('/');

/** Opens the same page once more. */
export const reload = () => window.location.reload();
