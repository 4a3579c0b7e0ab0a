const MARK = 'dovra_reloaded_at';
const PAUSE_MS = 60_000;

/** Loads the page anew, unless it has just been: then the error is the customer's to see. */
export function reloadOnce(error: unknown): Promise<never> {
  const last = Number(sessionStorage.getItem(MARK) ?? 0);
  if (Date.now() - last < PAUSE_MS) throw error;
  sessionStorage.setItem(MARK, String(Date.now()));
  window.location.reload();
  return new Promise(() => {});
}

export const restart = () => window.location.reload();
