import { defaultKVStore } from 'packages/storage';

/** Says before the kit is there whether it has anything to do. It stays with the device, as the connections do. */
const HAS_SESSIONS = 'WALLETCONNECT_HAS_SESSIONS';

export const hasSessions = (): boolean => defaultKVStore.getBoolean(HAS_SESSIONS) === true;
export const markSessions = (count: number): void => defaultKVStore.set(HAS_SESSIONS, count > 0);
