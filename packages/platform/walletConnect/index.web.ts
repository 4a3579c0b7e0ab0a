import type { Listeners, Options, WalletConnect } from './types';

export type { Asker, Proposal, Session, SessionRequest, WalletConnect } from './types';

export const openWalletConnect = async (options: Options, listeners: Listeners): Promise<WalletConnect> =>
  (await import('./kit')).openKit(options, listeners);
