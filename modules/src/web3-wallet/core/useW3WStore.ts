import { customerStore } from 'packages/storage';
import { createSlicedStore } from 'packages/utils/createSlicedStore';
import { type BrowserTab, keepBrowser, keepTrackingDates, keptBrowser, keptTrackingDates } from './browser/keptBrowser';
import { ChainType } from './constants';
import type { W3WWallet } from './records';

type WalletSlice = {
  /** The wallet in use; none while it is empty. */
  walletID: string;
  walletIDs: ReadonlyMap<string, { name?: string; walletAddresses: W3WWallet['addresses'] }>;
  /** Where the pairing that is under way was begun. */
  walletConnectSource: string;
  /** Seen or written since the app has started. */
  hasGDriveBackup: boolean;
  hasICloudBackup: boolean;
  setWalletID: (walletID: string) => void;
  setWalletIDs: (wallets: W3WWallet[]) => void;
  getWalletAddress: (chainType?: string) => string;
  setHasCloudBackup: (service: string, value: boolean) => void;
  setWalletConnectSource: (walletConnectSource: string) => void;
};
type TokenSlice = { W3WJwt: string; setW3WJwt: (token: string) => void };

type BrowserSlice = {
  /** In the order in which they were opened. */
  tabs: ReadonlyMap<string, BrowserTab>;
  activeTab: BrowserTab | undefined;
  tabsCount: number;
  favorites: Readonly<Record<string, { faviconUrl: string; title: string }>>;
  /** False when there are as many as may be. */
  newTab: (uri?: string | null, limit?: number) => boolean;
  closeTab: (key: string) => void;
  closeAllTabs: () => void;
  getTab: (key: string) => BrowserTab | undefined;
  switchActiveTab: (key: string) => void;
  updateTab: (key: string, changes: Partial<BrowserTab>) => void;
  setFavorites: (favorites: BrowserSlice['favorites']) => void;
};

type TrackingDates = Record<string, string>;
/** When each customer's rare events were last sent. It outlives a log-out, or they would be sent again. */
type TrackingSlice = {
  lastTrackingDate: Readonly<Record<string, TrackingDates>>;
  updateLastTrackingDate: (userId: string, dates: TrackingDates) => void;
};

/** A link that waits until the customer has a wallet to open it with. */
type LinkSlice = { deeplink: string | null; setDeeplink: (link: string | null) => void };

export type W3WSwapApproval = {
  transactionId: string;
  /** What was to be swapped. */
  swapParams?: { inTokenToken?: { id: number | string; symbol: string } } & Record<string, unknown>;
};
type SwapSlice = {
  /** The transaction that is under way for each token. */
  txSwapInProgressMap: ReadonlyMap<string, string>;
  txSwapApprovalInProgress?: W3WSwapApproval;
  getTxSwapInProgress: (tokenId: string) => string | undefined;
  setTxSwapInProgress: (entry?: { tokenId: string; transactionId?: string }) => void;
  setTxSwapApprovalInProgress: (approval?: W3WSwapApproval) => void;
};
type NFTSlice = { viewType: 'single' | 'group'; toggleViewType: () => void };

let lastKey = 0;
/** The time at which the tab was opened; a second one within the same millisecond gets the next number. */
const newKey = () => {
  lastKey = Math.max(Date.now(), lastKey + 1);
  return String(lastKey);
};
const blankTab = (uri: string | null = null): BrowserTab => ({
  key: newKey(),
  uri,
  canGoBack: false,
  canGoForward: false,
});

const firstTab = blankTab();

const store = createSlicedStore<{
  W3WID: WalletSlice;
  W3WJwt: TokenSlice;
  W3WBrowser: BrowserSlice;
  W3WTracking: TrackingSlice;
  W3WDeeplink: LinkSlice;
  Swap: SwapSlice;
  NFT: NFTSlice;
}>({
  W3WID: (set, get) => ({
    walletID: '',
    walletIDs: new Map(),
    walletConnectSource: '',
    hasGDriveBackup: false,
    hasICloudBackup: false,
    setWalletID: (walletID) => set({ walletID }),
    setWalletIDs: (wallets) =>
      set({
        walletIDs: new Map(wallets.map(({ id, name, addresses }) => [id, { name, walletAddresses: addresses }])),
      }),
    getWalletAddress(chainType = ChainType.evm) {
      const { walletID, walletIDs } = get();
      const addresses = walletIDs.get(walletID)?.walletAddresses ?? [];
      return addresses.find(({ chain_type }) => chain_type === chainType)?.address ?? '';
    },
    setHasCloudBackup: (service, value) =>
      set(service === 'iCloud' ? { hasICloudBackup: value } : { hasGDriveBackup: value }),
    setWalletConnectSource: (walletConnectSource) => set({ walletConnectSource }),
  }),

  W3WJwt: (set) => ({ W3WJwt: '', setW3WJwt: (W3WJwt) => set({ W3WJwt }) }),

  W3WBrowser(set, get) {
    const show = (tabs: BrowserSlice['tabs'], activeTab = [...tabs.values()].at(-1)) =>
      set({ tabs, activeTab, tabsCount: tabs.size });
    return {
      tabs: new Map([[firstTab.key, firstTab]]),
      activeTab: firstTab,
      tabsCount: 1,
      favorites: {},
      newTab(uri, limit) {
        const { tabs } = get();
        if (limit !== undefined && tabs.size >= limit) return false;
        const tab = blankTab(uri);
        show(new Map([...tabs, [tab.key, tab]]));
        return true;
      },
      closeTab: (key) => show(new Map([...get().tabs].filter(([other]) => other !== key))),
      closeAllTabs: () => show(new Map()),
      getTab: (key) => get().tabs.get(key),
      switchActiveTab: (key) => set({ activeTab: get().tabs.get(key) }),
      updateTab(key, changes) {
        const { tabs, activeTab } = get();
        const tab = tabs.get(key);
        if (!tab) return;
        const changed = { ...tab, ...changes };
        show(
          new Map([...tabs].map(([other, old]) => [other, other === key ? changed : old])),
          activeTab?.key === key ? changed : activeTab,
        );
      },
      setFavorites: (favorites) => set({ favorites }),
    };
  },

  W3WTracking: (set, get) => ({
    lastTrackingDate: {},
    updateLastTrackingDate(userId, dates) {
      const { lastTrackingDate } = get();
      set({ lastTrackingDate: { ...lastTrackingDate, [userId]: { ...lastTrackingDate[userId], ...dates } } });
    },
  }),

  W3WDeeplink: (set) => ({ deeplink: null, setDeeplink: (deeplink) => set({ deeplink }) }),

  Swap: (set, get) => ({
    txSwapInProgressMap: new Map(),
    getTxSwapInProgress: (tokenId) => get().txSwapInProgressMap.get(tokenId),
    setTxSwapInProgress(entry) {
      const marks = new Map(entry ? get().txSwapInProgressMap : []);
      if (entry?.transactionId) marks.set(entry.tokenId, entry.transactionId);
      else if (entry) marks.delete(entry.tokenId);
      set({ txSwapInProgressMap: marks });
    },
    setTxSwapApprovalInProgress(approval) {
      set({ txSwapApprovalInProgress: approval });
      const tokenId = approval?.swapParams?.inTokenToken?.id;
      if (tokenId) get().setTxSwapInProgress({ tokenId: String(tokenId), transactionId: approval.transactionId });
    },
  }),

  NFT: (set, get) => ({
    viewType: 'single',
    toggleViewType: () => set({ viewType: get().viewType === 'single' ? 'group' : 'single' }),
  }),
});

// No part of how the store starts: the next customer begins without the tabs of this one.
const kept = keptBrowser();
store.setState(({ W3WBrowser, W3WTracking }) => ({
  W3WBrowser: kept ? { ...W3WBrowser, ...kept, tabsCount: kept.tabs.size } : W3WBrowser,
  W3WTracking: { ...W3WTracking, lastTrackingDate: keptTrackingDates() },
}));

// Snapshots of pages are large: nothing is written before it has changed.
store.subscribe(({ W3WBrowser, W3WTracking }, before) => {
  if (W3WBrowser !== before.W3WBrowser) keepBrowser(W3WBrowser);
  if (W3WTracking !== before.W3WTracking) keepTrackingDates(W3WTracking.lastTrackingDate);
});

/** The web3 wallet: which one is open, its token, and what its browser and its swaps are doing. */
export const useW3WStore = customerStore(store, ['W3WID', 'W3WJwt', 'W3WBrowser', 'W3WDeeplink', 'Swap']);

/** Takes over what the exchange lists. The wallet in use stays that; where there is none of it, the first one is. */
export function openWallets(wallets: W3WWallet[]): void {
  const { walletID, setWalletID, setWalletIDs } = useW3WStore.getState().W3WID;
  const [first] = wallets;
  if (first && !wallets.some(({ id }) => id === walletID)) setWalletID(first.id);
  setWalletIDs(wallets);
}
