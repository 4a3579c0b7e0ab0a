/*
 * Holds the sessions in one store and hands screens only those that belong to the current wallet.
 * Each change of the store also passes the number of all sessions, not just the wallet's own, to
 * markSessions.
 */
import { useW3WStore } from 'modules/web3-wallet/core/public';
import type { Session } from 'packages/platform/walletConnect/types';
import { useMemo } from 'react';
import { create } from 'zustand';
import { markSessions } from './mark';

/** All that this device knows of, whosever they are. */
export const useSessionStore = create(() => ({ sessions: [] as Session[] }));
useSessionStore.subscribe(({ sessions }) => markSessions(sessions.length));

/**
 * One shared address is enough. An account reads like "eip155:1:0xabc", whose third part, 0xabc,
 * must match exactly, letter case included.
 */
export const isOf = (addresses: string[], { accounts }: Session): boolean =>
  accounts.some((account) => addresses.includes(account.split(':')[2]!));

export function ownAddresses(): string[] {
  const { walletID, walletIDs } = useW3WStore.getState().W3WID;
  return (walletIDs.get(walletID)?.walletAddresses ?? []).map(({ address }) => address);
}

/** The dapps that are connected with the customer's wallet. */
export function useSessions(): Session[] {
  const sessions = useSessionStore((state) => state.sessions);
  const wallet = useW3WStore(({ W3WID }) => W3WID.walletIDs.get(W3WID.walletID));
  return useMemo(() => {
    const own = wallet?.walletAddresses.map(({ address }) => address) ?? [];
    return sessions.filter((session) => isOf(own, session));
  }, [sessions, wallet]);
}
