import { FeaturesSwitcherMode, K_STORAGE_RETAIL_APP_STORE } from 'packages/config/constants';
import { defaultKVStore } from 'packages/storage';
import { deepMerge } from 'packages/utils/deepMerge';
import { create } from 'zustand';
import { createJSONStorage, persist, type StateStorage } from 'zustand/middleware';

type Mode = (typeof FeaturesSwitcherMode)[keyof typeof FeaturesSwitcherMode];

type AppModeSlice = {
  currAppMode: Mode;
  /** The area that the customer left for the web3 wallet. */
  prevAppMode: Mode;
  switchAppMode: (mode: Mode) => void;
  setPrevAppMode: (mode: Mode) => void;
};

type TooltipSlice = {
  showOnboardingMarketTooltip: boolean;
  setShowOnboardingMarketTooltip: (value: boolean) => void;
};

type RetailAppState = { appMode: AppModeSlice; tooltip: TooltipSlice };

const createAppModeSlice = (set: (part: Partial<AppModeSlice>) => void): AppModeSlice => ({
  currAppMode: FeaturesSwitcherMode.RETAIL,
  prevAppMode: FeaturesSwitcherMode.RETAIL,
  switchAppMode: (currAppMode) => set({ currAppMode }),
  setPrevAppMode: (prevAppMode) => set({ prevAppMode }),
});

const createTooltipSlice = (set: (part: Partial<TooltipSlice>) => void): TooltipSlice => ({
  showOnboardingMarketTooltip: false,
  setShowOnboardingMarketTooltip: (showOnboardingMarketTooltip) => set({ showOnboardingMarketTooltip }),
});

/** The store writes after every change; only a text that differs from the last one reaches the device. */
let lastWritten = '';
const storage: StateStorage = {
  getItem: (key) => defaultKVStore.getString(key) ?? null,
  setItem: (key, text) => {
    if (text === lastWritten) return;
    lastWritten = text;
    defaultKVStore.set(key, text);
  },
  removeItem: (key) => defaultKVStore.delete(key),
};

export const retailAppStore = create<RetailAppState>()(
  persist(
    (set) => ({
      appMode: createAppModeSlice((part) => set((state) => ({ appMode: { ...state.appMode, ...part } }))),
      tooltip: createTooltipSlice((part) => set((state) => ({ tooltip: { ...state.tooltip, ...part } }))),
    }),
    {
      name: K_STORAGE_RETAIL_APP_STORE,
      version: 1,
      storage: createJSONStorage(() => storage),
      partialize: ({ appMode: { currAppMode, prevAppMode } }) => ({ appMode: { currAppMode, prevAppMode } }),
      // A shallow merge would put the two stored modes in place of the whole slice and lose its operations.
      merge: (saved, initial) => deepMerge(initial, (saved ?? {}) as Partial<RetailAppState>) as RetailAppState,
    },
  ),
);
