import { AuthActions } from 'packages/auth/AuthActions';
import { customerStore } from 'packages/storage';
import { createSlicedStore } from 'packages/utils/createSlicedStore';

export type ProApiCredentials = { apiKey: string; secret: string };
/** As the exchange names its fields. */
export type SpotOrder = { order_id: string; created_at: number };
export type ProAssets = ReadonlyMap<string, object>;

type AuthSlice = {
  credentials: ProApiCredentials | null;
  isLoggedInPro: boolean;
  isWsAuthorized: boolean;
  setCredentials: (credentials?: ProApiCredentials | null) => void;
  setSpotWsAuthorization: (isWsAuthorized: boolean) => void;
};
type TimestampSlice = {
  /** How far the exchange's clock runs ahead of this device's, in milliseconds. */
  offset: number;
  setServerTimestamp: (time: number) => void;
  getAdjustedTimestamp: () => number;
};
type AssetsSlice = { assets: ProAssets | null; setAssets: (assets: ProAssets | null) => void };
type OpenOrdersSlice = { orders: SpotOrder[]; setOrders: (orders: SpotOrder[]) => void };

/** The Pro spot area. It lives in memory only: its keys are fetched anew with each start of the app. */
export const useProStore = customerStore(
  createSlicedStore<{
    auth: AuthSlice;
    timestamp: TimestampSlice;
    assets: AssetsSlice;
    openOrders: OpenOrdersSlice;
  }>({
    auth: (set) => ({
      credentials: null,
      isLoggedInPro: false,
      isWsAuthorized: false,
      setCredentials: (credentials = null) =>
        set({ credentials, isLoggedInPro: Boolean(credentials?.apiKey && credentials.secret) }),
      setSpotWsAuthorization: (isWsAuthorized) => set({ isWsAuthorized }),
    }),
    timestamp: (set, get) => ({
      offset: 0,
      setServerTimestamp: (time) => set({ offset: time - Date.now() }),
      getAdjustedTimestamp: () => Date.now() + get().offset,
    }),
    assets: (set) => ({ assets: null, setAssets: (assets) => set({ assets }) }),
    openOrders: (set) => ({
      orders: [],
      setOrders: (orders) => set({ orders: [...orders].sort((one, other) => other.created_at - one.created_at) }),
    }),
  }),
  ['auth', 'assets', 'openOrders'],
);

AuthActions.registerLockFunctions([
  { id: 'auth-bound-store-pro-reset', execute: () => useProStore.getState().auth.setCredentials() },
]);
