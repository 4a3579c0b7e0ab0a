/*
 * Tries the hosts in turn and stops at the first that answers, so a working connection costs one
 * short request.
 */
import { connectivityCheckAddresses } from '../outsideAddresses';

const TIMEOUTS_MS = [1000, 1500, 2000];

async function answers(address: string, timeout: number): Promise<boolean> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  try {
    const { ok } = await globalThis.fetch(`${address}/generate_204`, {
      method: 'HEAD',
      cache: 'no-cache',
      headers: { 'Cache-Control': 'no-cache, no-store, must-revalidate' },
      signal: abort.signal,
    });
    return ok;
  } catch {
    // An abort by the timer lands here as well, so slow and unreachable hosts count alike.
    return false;
  } finally {
    clearTimeout(timer);
  }
}

/** Asks the internet itself, one host after the other, each with more patience than the one before. */
export async function pingInternetConnection(): Promise<boolean> {
  for (const [index, address] of connectivityCheckAddresses().entries()) {
    // Hosts beyond the third reuse the last timeout. Three silent hosts take 4.5 seconds in all.
    if (await answers(address, TIMEOUTS_MS[index] ?? TIMEOUTS_MS.at(-1)!)) return true;
  }
  return false;
}
