import { customerStore } from 'packages/storage';
import { createSlicedStore } from 'packages/utils/createSlicedStore';
import { aggregatePerpsWalletBalances, type PerpsMarginRow } from '../logic/aggregatePerpsWalletBalances';

type PerpsKeys = { keyId: string | null; privateKey: string | null };
type AuthSlice = PerpsKeys & {
  isLoggedInPerps: boolean;
  isWsAuthorized: boolean;
  /** Names the customer's own channels of the futures stream. */
  privateId: string | null;
  setPerpsAuth: (keys: Partial<PerpsKeys>) => void;
  setPerpsWsAuthorization: (isWsAuthorized: boolean) => void;
  setPrivateId: (privateId: string | null) => void;
};
type OpenOrdersSlice = { openOrders: object[]; setOpenOrders: (openOrders: object[]) => void };
type OpenPositionsSlice = { openPositions: object[]; setOpenPositions: (openPositions: object[]) => void };
type WalletSlice = ReturnType<typeof aggregatePerpsWalletBalances> & {
  hasAssetsLoaded: boolean;
  setPerpsWallet: (rows: PerpsMarginRow[]) => void;
};

/** The futures area. It lives in memory only. */
export const usePerpsStore = customerStore(
  createSlicedStore<{
    auth: AuthSlice;
    openOrders: OpenOrdersSlice;
    openPositions: OpenPositionsSlice;
    wallet: WalletSlice;
  }>({
    auth: (set, get) => ({
      keyId: null,
      privateKey: null,
      isLoggedInPerps: false,
      isWsAuthorized: false,
      privateId: null,
      setPerpsAuth: (keys) => {
        const { keyId, privateKey } = { ...get(), ...keys };
        set({ keyId, privateKey, isLoggedInPerps: Boolean(keyId && privateKey) });
      },
      setPerpsWsAuthorization: (isWsAuthorized) => set({ isWsAuthorized }),
      setPrivateId: (privateId) => set({ privateId }),
    }),
    openOrders: (set) => ({ openOrders: [], setOpenOrders: (openOrders) => set({ openOrders }) }),
    openPositions: (set) => ({ openPositions: [], setOpenPositions: (openPositions) => set({ openPositions }) }),
    wallet: (set) => ({
      ...aggregatePerpsWalletBalances([]),
      hasAssetsLoaded: false,
      setPerpsWallet: (rows) => set({ ...aggregatePerpsWalletBalances(rows), hasAssetsLoaded: true }),
    }),
  }),
);
