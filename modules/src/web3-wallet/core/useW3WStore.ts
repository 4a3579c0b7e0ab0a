import { customerStore } from 'packages/storage';
import { createSlicedStore } from 'packages/utils/createSlicedStore';

export const CloudService = { iCloud: 'iCloud', gDrive: 'gDrive' } as const;
type CloudService = (typeof CloudService)[keyof typeof CloudService];

export type W3WWallet = { id: string; name: string; addresses: { chain_type: string; address: string }[] };
type BrowserTab = { key: string; uri: string | null };

type WalletSlice = {
  walletID: string;
  walletIDs: ReadonlyMap<string, { name: string; walletAddresses: W3WWallet['addresses'] }>;
  hasGDriveBackup: boolean;
  hasICloudBackup: boolean;
  setWalletID: (walletID: string) => void;
  setWalletIDs: (wallets: W3WWallet[]) => void;
  setHasCloudBackup: (service: CloudService, value: boolean) => void;
};
type TokenSlice = { W3WJwt: string; setW3WJwt: (token: string) => void };
type BrowserSlice = {
  tabs: ReadonlyMap<string, BrowserTab>;
  activeTab?: BrowserTab;
  tabsCount: number;
  favorites: Readonly<Record<string, { faviconUrl: string; title: string }>>;
  setFavorites: (favorites: BrowserSlice['favorites']) => void;
  closeAllTabs: () => void;
};
type SwapSlice = {
  /** The transaction that is under way for each token. */
  txSwapInProgressMap: ReadonlyMap<string, string>;
  txSwapApprovalInProgress?: { transactionId: string };
  setTxSwapInProgress: (entry?: { tokenId: string; transactionId?: string }) => void;
  setTxSwapApprovalInProgress: (approval?: { transactionId: string }) => void;
};

/** The web3 wallet: which one is open, its token, and what its browser and its swaps are doing. */
export const useW3WStore = customerStore(
  createSlicedStore<{
    W3WID: WalletSlice;
    W3WJwt: TokenSlice;
    W3WBrowser: BrowserSlice;
    Swap: SwapSlice;
  }>({
    W3WID: (set) => ({
      walletID: '',
      walletIDs: new Map(),
      hasGDriveBackup: false,
      hasICloudBackup: false,
      setWalletID: (walletID) => set({ walletID }),
      setWalletIDs: (wallets) =>
        set({
          walletIDs: new Map(wallets.map(({ id, name, addresses }) => [id, { name, walletAddresses: addresses }])),
        }),
      setHasCloudBackup: (service, value) =>
        set(service === CloudService.iCloud ? { hasICloudBackup: value } : { hasGDriveBackup: value }),
    }),
    W3WJwt: (set) => ({ W3WJwt: '', setW3WJwt: (W3WJwt) => set({ W3WJwt }) }),
    W3WBrowser: (set) => ({
      tabs: new Map(),
      tabsCount: 0,
      favorites: {},
      setFavorites: (favorites) => set({ favorites }),
      closeAllTabs: () => set({ tabs: new Map(), activeTab: undefined, tabsCount: 0 }),
    }),
    Swap: (set, get) => ({
      txSwapInProgressMap: new Map(),
      setTxSwapInProgress: (entry) => {
        const marks = new Map(entry ? get().txSwapInProgressMap : []);
        if (entry?.transactionId) marks.set(entry.tokenId, entry.transactionId);
        else if (entry) marks.delete(entry.tokenId);
        set({ txSwapInProgressMap: marks });
      },
      setTxSwapApprovalInProgress: (txSwapApprovalInProgress) => set({ txSwapApprovalInProgress }),
    }),
  }),
);
