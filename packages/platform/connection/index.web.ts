import type { ConnectionState } from './index';

const listeners = new Set<() => void>();

/** A browser knows whether there is a network, not whether the internet lies behind it. */
export function subscribeToConnection(listener: (state: ConnectionState) => void): () => void {
  const tell = () => listener({ isConnected: navigator.onLine, isInternetReachable: navigator.onLine ? null : false });
  tell();
  listeners.add(tell);
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    listeners.delete(tell);
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}

export const refreshConnection = async (): Promise<void> => {
  for (const tell of listeners) tell();
};
