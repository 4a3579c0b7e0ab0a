import { AuthActions } from 'packages/auth/AuthActions';
import { customerStore, defaultKVStore } from 'packages/storage';
import { bn, type Decimal } from 'packages/utils/bn';
import { createSlicedStore } from 'packages/utils/createSlicedStore';
import { K_MARKET_PAIR_IDRT, K_PRO_DEFAULT_TIMEFRAME, K_STORAGE_CHART_TIMEFRAME_KEY } from '../constants';
import { bySymbol } from './bySymbol';

export type ProApiCredentials = { apiKey: string; secret: string };

/** The rules by which a pair trades. */
export type ProSymbolReference = {
  /** "BTC-IDR" */
  symbol: string;
  baseAsset: string;
  quoteAsset: string;
  minPrice: Decimal;
  maxPrice: Decimal;
  minSize: Decimal;
  maxSize: Decimal;
  minValue: Decimal;
  maxValue: Decimal;
  priceTickSize: Decimal;
  quantityTickSize: Decimal;
  priceDecimals: number;
  sizeDecimals: number;
  lastUpdatedAt: Date;
};

/** What a pair does right now. Prices are drawn and compared, and never counted as money, so plain numbers do. */
export type ProMarketTicker = {
  symbol: string;
  price: number;
  /** Within a day, as a share: 0.05 is five per cent. */
  changes: number;
  open: number;
  high: number;
  low: number;
  volume: number;
  /** The volume in what the pair is paid in. */
  volumeQuote: number;
  from: number;
  to: number;
};

/** How a token or a network is shown. */
export type ProAssetProperties = {
  name?: string;
  /** Address of an SVG that takes `color`. */
  logo?: string;
  color?: string;
};

/** What the customer has of an asset, and how it is shown. */
export type ProAssetBalance = ProAssetProperties & {
  balance: Decimal;
  available: Decimal;
  /** Held back by open orders. */
  order: Decimal;
  /** In rupiah. */
  balanceFiatValue: Decimal;
  availableFiatValue: Decimal;
};
type ProAssets = ReadonlyMap<string, ProAssetBalance>;

type AuthSlice = {
  credentials: ProApiCredentials | null;
  isLoggedInPro: boolean;
  /** Whether the spot stream tells of this customer's own money and orders. */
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
type ReferenceSlice = {
  /** By symbol, with the rupiah, which has no pair of its own. Null until the exchange has told them. */
  symbols: ReadonlyMap<string, ProSymbolReference> | null;
  /** All pairs, in the exchange's order. */
  availableSymbols: string[];
  setSymbols: (symbols: ProSymbolReference[]) => void;
};
type MarketSlice = {
  market: ReadonlyMap<string, ProMarketTicker>;
  /** Those of other markets stay. */
  setMarket: (tickers: ProMarketTicker[]) => void;
};
type AssetsSlice = {
  /** Null until they are known. */
  assets: ProAssets | null;
  setAssets: (assets: ProAssets | null) => void;
};
type WalletValueSlice = {
  /** In rupiah, and 0 until `hasWalletValueLoaded`. */
  totalWalletValue: Decimal;
  availableWalletValue: Decimal;
  hasWalletValueLoaded: boolean;
  setWalletValue: (value: { totalWalletValue: Decimal; availableWalletValue: Decimal }) => void;
};
/** What the trade page shows, as reports name it and charts remember it. */
type TradesSlice = {
  activeTabPage: 'chart' | 'depth' | 'trades' | 'info';
  /** As the customer has chosen it; spot and futures offer different ones. */
  chartTimeFrame: string;
  setActiveTabPage: (activeTabPage: TradesSlice['activeTabPage']) => void;
  setChartTimeFrame: (chartTimeFrame: string) => void;
};
type AssetPropertiesSlice = {
  /** By asset, and by the name of the network. Null until they are known. */
  tokens: Record<string, ProAssetProperties | undefined> | null;
  networks: Record<string, ProAssetProperties | undefined> | null;
  setAssetProperties: (properties: Pick<AssetPropertiesSlice, 'tokens' | 'networks'>) => void;
};

const zero = bn(0);
const rupiah: ProSymbolReference = {
  symbol: K_MARKET_PAIR_IDRT,
  baseAsset: K_MARKET_PAIR_IDRT,
  quoteAsset: K_MARKET_PAIR_IDRT,
  minPrice: zero,
  maxPrice: zero,
  minSize: zero,
  maxSize: zero,
  minValue: zero,
  maxValue: zero,
  priceTickSize: zero,
  quantityTickSize: zero,
  priceDecimals: 0,
  sizeDecimals: 0,
  lastUpdatedAt: new Date(0),
};

/** The Pro spot area. It lives in memory only: its keys are fetched anew with each start of the app. */
export const useProStore = customerStore(
  createSlicedStore<{
    auth: AuthSlice;
    timestamp: TimestampSlice;
    reference: ReferenceSlice;
    market: MarketSlice;
    assets: AssetsSlice;
    walletValue: WalletValueSlice;
    trades: TradesSlice;
    assetProperties: AssetPropertiesSlice;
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
    reference: (set) => ({
      symbols: null,
      availableSymbols: [],
      setSymbols: (symbols) =>
        set({
          symbols: new Map([...bySymbol(symbols), [rupiah.symbol, rupiah]]),
          availableSymbols: symbols.map(({ symbol }) => symbol),
        }),
    }),
    market: (set, get) => ({
      market: new Map(),
      setMarket: (tickers) => set({ market: new Map([...get().market, ...bySymbol(tickers)]) }),
    }),
    assets: (set) => ({ assets: null, setAssets: (assets) => set({ assets }) }),
    walletValue: (set) => ({
      totalWalletValue: zero,
      availableWalletValue: zero,
      hasWalletValueLoaded: false,
      setWalletValue: (value) => set({ ...value, hasWalletValueLoaded: true }),
    }),
    trades: (set) => ({
      activeTabPage: 'chart',
      chartTimeFrame: defaultKVStore.getString(K_STORAGE_CHART_TIMEFRAME_KEY) ?? K_PRO_DEFAULT_TIMEFRAME,
      setActiveTabPage: (activeTabPage) => set({ activeTabPage }),
      setChartTimeFrame: (chartTimeFrame) => {
        defaultKVStore.set(K_STORAGE_CHART_TIMEFRAME_KEY, chartTimeFrame);
        set({ chartTimeFrame });
      },
    }),
    assetProperties: (set) => ({ tokens: null, networks: null, setAssetProperties: set }),
  }),
  ['auth', 'assets', 'walletValue'],
);

AuthActions.registerLockFunctions([
  { id: 'auth-bound-store-pro-reset', execute: () => useProStore.getState().auth.setCredentials() },
]);
