import { isEqual } from 'packages/utils/isEqual';
import { create } from 'zustand';

/** Markets that stand out, by their symbols and in the exchange's order. */
export type TokenStats = { trending: string[]; newListings: string[] };

type TokenStatsState = {
  /** Until they are there, or nobody waits for them any more. */
  isLoading: boolean;
  pro: TokenStats;
  perps: TokenStats;
  setLoading: (isLoading: boolean) => void;
  setTokenStats: (stats: { pro: TokenStats; perps: TokenStats }) => void;
};

const none: TokenStats = { trending: [], newListings: [] };

/** Which markets are sought after, and which are new. */
export const useTokenStatsStore = create<TokenStatsState>((set, get) => ({
  isLoading: true,
  pro: none,
  perps: none,
  setLoading: (isLoading) => set({ isLoading }),
  setTokenStats: (stats) => {
    const { pro, perps } = get();
    // The stream repeats unchanged stats, and a new object would draw all lists again.
    set({ isLoading: false, ...(!isEqual(stats, { pro, perps }) && stats) });
  },
}));
