import dayjs from 'dayjs';
import { activeEnvironmentConfig } from 'packages/config';
import { customerStore, defaultKVStore } from 'packages/storage';
import { create } from 'zustand';

export type WebsocketLog = {
  /** Address of the stream. */
  baseUrl: string;
  channel: string;
  data: unknown;
  source: 'PRO' | 'PERPS';
  formattedTime: string;
};

type WebsocketLogger = {
  /** Newest first. */
  websocketLogs: WebsocketLog[];
  isLoggingEnabled: boolean;
  addLog: (entry: Omit<WebsocketLog, 'formattedTime'> & { timestamp: number }) => void;
  clearLogs: () => void;
  setLoggingEnabled: (isEnabled: boolean) => void;
};

const K_STORAGE_ENABLE_WEBSOCKET_LOGGER = 'K_STORAGE_ENABLE_WEBSOCKET_LOGGER';
const MOST = 1000;

/** What the streams have told, for testers. It lives in memory only, and goes with the customer whose money is in it. */
export const useWebsocketLoggerStore = customerStore(
  create<WebsocketLogger>((set, get) => ({
    websocketLogs: [],
    isLoggingEnabled: defaultKVStore.getBoolean(K_STORAGE_ENABLE_WEBSOCKET_LOGGER) ?? false,
    addLog: ({ timestamp, ...entry }) => {
      // Production has no switch for it, but may find one set by an earlier build.
      if (activeEnvironmentConfig.IS_PRODUCTION || !get().isLoggingEnabled) return;
      const formattedTime = dayjs(timestamp || Date.now()).format('HH:mm:ss.SSS');
      set({ websocketLogs: [{ ...entry, formattedTime }, ...get().websocketLogs.slice(0, MOST - 1)] });
    },
    clearLogs: () => set({ websocketLogs: [] }),
    setLoggingEnabled: (isLoggingEnabled) => {
      defaultKVStore.set(K_STORAGE_ENABLE_WEBSOCKET_LOGGER, isLoggingEnabled);
      set({ isLoggingEnabled });
    },
  })),
  ['websocketLogs'],
);
