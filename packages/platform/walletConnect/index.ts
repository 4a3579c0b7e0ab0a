import type { Listeners, Options, WalletConnect } from './types';

export type { Asker, Proposal, SessionRequest, WalletConnect } from './types';

/** The kit weighs two megabytes: call this when there is, or will be, something connected. A failure may be tried again. */
export async function openWalletConnect(options: Options, listeners: Listeners): Promise<WalletConnect> {
  // Gives the kit what a phone lacks, so it comes first.
  await import('@walletconnect/react-native-compat');
  return (await import('./kit')).openKit(options, listeners);
}
