/*
 * Makes both addresses absolute for a browser page before the kit is loaded and opened with them.
 */
import type { Listeners, Options, WalletConnect } from './types';

export type { Asker, Proposal, SessionRequest, WalletConnect } from './types';

/** An address without a host is on the page's own. */
const absolute = (address: string | undefined, protocol: 'http' | 'ws') =>
  address && new URL(address, window.location.href).href.replace(/^(http|ws)/, protocol);

export const openWalletConnect = async (
  { relayUrl, verifyUrl, ...options }: Options,
  listeners: Listeners,
): Promise<WalletConnect> => {
  const addresses = { relayUrl: absolute(relayUrl, 'ws'), verifyUrl: absolute(verifyUrl, 'http') };
  return (await import('./kit')).openKit({ ...options, ...addresses }, listeners);
};
