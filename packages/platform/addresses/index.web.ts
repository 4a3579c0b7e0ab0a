const listeners = new Set<(address: string) => void>();

/** Kept from the start: the address bar follows the customer from screen to screen. */
const launchAddress = window.location.href;

export const getInitialAddress = async (): Promise<string | null> => launchAddress;

export function subscribeToAddresses(listener: (address: string) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * A browser cannot open the app's own scheme, so such an address goes straight to the app's listener. That of another app
 * is refused, so that its caller can open a page in its place.
 */
export async function openAddress(address: string): Promise<void> {
  if (/^(dovra|wc):/.test(address)) for (const listener of listeners) listener(address);
  else if (/^(https?|mailto|tel):/i.test(address)) window.open(address, '_blank', 'noopener');
  else throw new Error('A browser opens no apps');
}

/** A site that serves the app beside its other pages may name those by their path alone. */
export const wholeAddress = (address: string): string =>
  address.startsWith('/') ? new URL(address, window.location.origin).href : address;
