import { AuthActions } from 'packages/auth/AuthActions';
import { customerStore } from 'packages/storage';
import { createSlicedStore } from 'packages/utils/createSlicedStore';
import type { PerpsInstrument } from '../futures/api';
import type { PerpsOrder } from '../futures/openOrders';
import { aggregatePerpsWalletBalances, type PerpsMarginRow } from '../logic/aggregatePerpsWalletBalances';
import { bySymbol } from './bySymbol';

/** What a futures market does right now. */
export type PerpsTicker = {
  symbol: string;
  lastPrice: number;
  /** A day ago. */
  prevPrice: number;
  /** Within a day, as a share: 0.05 is five per cent. */
  changes: number;
  high: number;
  low: number;
  /** In the coin. */
  volume: number;
  markPrice: number;
  fundingRate: number;
  predictedFundingRate: number;
  openInterest: number;
  lastUpdatedAt?: number;
};

export type PerpsPosition = {
  symbol: string;
  /** Above zero for a long position, below it for a short one. */
  size: number;
  /** Told of all positions together, not of the open ones. */
  isOpen?: boolean;
  value: number;
  leverage: number;
  entryPrice: number;
  markPrice: number;
  liquidationPrice: number;
  initialMarginRequirement: number;
  maintenanceMargin: number;
  orderMargin: number;
  openOrderBuyCost: number;
  openOrderBuyQuantity: number;
  openOrderSellCost: number;
  openOrderSellQuantity: number;
  realizedPnL: number;
  unrealizedPnL: number;
  riskLimit: number;
  deleveragePercentile: number;
  updatedTime?: number;
};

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
type InstrumentSlice = {
  /** Null until the exchange has told them. */
  instruments: ReadonlyMap<string, PerpsInstrument> | null;
  setInstruments: (instruments: PerpsInstrument[]) => void;
};
type MarketSlice = {
  /** All that the exchange tells of; `usePerpsMarkets` leaves out those that it has no rules for. */
  tickers: ReadonlyMap<string, PerpsTicker>;
  /** Those of other markets stay. */
  setMarket: (tickers: PerpsTicker[]) => void;
};
type OpenOrdersSlice = { openOrders: PerpsOrder[]; setOpenOrders: (openOrders: PerpsOrder[]) => void };
type OpenPositionsSlice = {
  openPositions: PerpsPosition[];
  setOpenPositions: (openPositions: PerpsPosition[]) => void;
};
type PositionsSlice = { positions: PerpsPosition[]; setPositions: (positions: PerpsPosition[]) => void };
type WalletSlice = ReturnType<typeof aggregatePerpsWalletBalances> & {
  hasAssetsLoaded: boolean;
  setPerpsWallet: (rows: PerpsMarginRow[]) => void;
};

/** What the customer has chosen on the trade page. */
type TradeSlice = {
  selectedOrderType: 'LIMIT' | 'MARKET' | 'STOP_ORDER';
  /** Whether sizes name the coin, or what it is worth. */
  sizeIn: 'base' | 'quote';
  /** Pressed in the order book; the form takes it over. */
  selectedPrice?: string;
  /** Whether the fields for a take profit and a stop loss are open. */
  showTrigger: boolean;
  /** Whether lists of orders and positions hold those of other markets, too. */
  showAllMarket: boolean;
  setOrderType: (selectedOrderType: TradeSlice['selectedOrderType']) => void;
  setSizeIn: (sizeIn: TradeSlice['sizeIn']) => void;
  setSelectedPrice: (selectedPrice: string | undefined) => void;
  setShowTrigger: (showTrigger: boolean) => void;
  toggleShowAllMarket: () => void;
};
/** How far the guided trade has come. */
type DemoSlice = {
  step: number;
  exitConfirmationShown: boolean;
  setStep: (step: number) => void;
  setExitConfirmationShown: (exitConfirmationShown: boolean) => void;
  reset: () => void;
};

type PerpsStore = {
  auth: AuthSlice;
  instrument: InstrumentSlice;
  market: MarketSlice;
  openOrders: OpenOrdersSlice;
  openPositions: OpenPositionsSlice;
  positions: PositionsSlice;
  wallet: WalletSlice;
  trade: TradeSlice;
  demo: DemoSlice;
};

const demoStart = { step: 1, exitConfirmationShown: false };

/** The futures area. It lives in memory only. */
export const usePerpsStore = customerStore(
  createSlicedStore<PerpsStore>({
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
    instrument: (set) => ({
      instruments: null,
      setInstruments: (instruments) => set({ instruments: new Map(bySymbol(instruments)) }),
    }),
    market: (set, get) => ({
      tickers: new Map(),
      setMarket: (tickers) => set({ tickers: new Map([...get().tickers, ...bySymbol(tickers)]) }),
    }),
    openOrders: (set) => ({ openOrders: [], setOpenOrders: (openOrders) => set({ openOrders }) }),
    openPositions: (set) => ({ openPositions: [], setOpenPositions: (openPositions) => set({ openPositions }) }),
    positions: (set) => ({ positions: [], setPositions: (positions) => set({ positions }) }),
    wallet: (set) => ({
      ...aggregatePerpsWalletBalances([]),
      hasAssetsLoaded: false,
      setPerpsWallet: (rows) => set({ ...aggregatePerpsWalletBalances(rows), hasAssetsLoaded: true }),
    }),
    trade: (set, get) => ({
      selectedOrderType: 'LIMIT',
      sizeIn: 'base',
      showTrigger: false,
      showAllMarket: true,
      setOrderType: (selectedOrderType) => set({ selectedOrderType }),
      setSizeIn: (sizeIn) => set({ sizeIn }),
      setSelectedPrice: (selectedPrice) => set({ selectedPrice }),
      setShowTrigger: (showTrigger) => set({ showTrigger }),
      toggleShowAllMarket: () => set({ showAllMarket: !get().showAllMarket }),
    }),
    demo: (set) => ({
      ...demoStart,
      setStep: (step) => set({ step }),
      setExitConfirmationShown: (exitConfirmationShown) => set({ exitConfirmationShown }),
      reset: () => set(demoStart),
    }),
  }),
  ['auth', 'openOrders', 'openPositions', 'positions', 'wallet', 'trade', 'demo'],
);

AuthActions.registerLockFunctions([
  {
    id: 'perps-keys',
    execute: () => usePerpsStore.getState().auth.setPerpsAuth({ keyId: null, privateKey: null }),
  },
]);

const noInstrument: Partial<PerpsInstrument> = {};

/** The rules of a futures market; nothing of them is known for a market that doesn't exist. */
export const usePerpsInstrument = (symbol: string): Partial<PerpsInstrument> =>
  usePerpsStore(({ instrument }) => instrument.instruments?.get(symbol) ?? noInstrument);
