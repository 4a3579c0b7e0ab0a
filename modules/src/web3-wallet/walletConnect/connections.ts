import { firstScreen } from 'packages/platform/firstScreen';
import { whenCustomerLeaves } from 'packages/storage';
import { useEffect } from 'react';
import { hasSessions } from './mark';
import { tellNotConnected } from './tellNotConnected';

type Source = 'W3WBrowserScreen' | 'deeplink' | 'W3WQRCodeScannerScreen';

/** Loaded with the first pairing, or after the first screen when something is connected already. */
const load = () => import('./wallet');

/** Connects a dapp by its link, and tells what has gone wrong. */
export const pairDapp = (uri: string, source: Source): Promise<void> =>
  load().then(({ pair }) => pair(uri, source), tellNotConnected);
export const disconnect = async (topic: string): Promise<void> => (await load()).disconnect(topic);
export const disconnectAll = async (): Promise<void> => (await load()).disconnectAll();

/** Listens to connected dapps from the start of the app on. */
export function useKeepConnections(): void {
  useEffect(() => {
    if (!hasSessions()) return;
    void firstScreen
      .then(load)
      .then(({ listen }) => listen())
      .catch(() => {});
  }, []);
}

// Nobody waits for it: without a line it would take for ever. What is left then ends with the next customer.
whenCustomerLeaves(() => {
  if (hasSessions()) void disconnectAll().catch(() => {});
});
