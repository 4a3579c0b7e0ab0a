import { K_STORAGE_WEB3_WALLET_STORE } from 'packages/config/constants';
import { type Formed, flag, mapOf, maybe, number, orNull, type Reader, readerOf, text } from 'packages/network/form';
import { defaultKVStore } from 'packages/storage';

const tab = {
  key: text,
  uri: maybe(orNull(text)),
  canGoBack: flag,
  canGoForward: flag,
  /** How the page looked when the customer left it. */
  imageUrl: maybe(text),
};
export type BrowserTab = Omit<Formed<typeof tab>, 'uri'> & {
  /** Null for a tab without a page. */
  uri: string | null;
};

type Kept = {
  tabs: ReadonlyMap<string, BrowserTab>;
  activeTab: BrowserTab | undefined;
  favorites: Readonly<Record<string, { faviconUrl: string; title: string }>>;
};
type TrackingDates = Readonly<Record<string, Record<string, string>>>;

const VERSION = 1;
const readTab = readerOf(tab);
/** Maps are written as lists of pairs. */
const entry: Reader<[string, BrowserTab]> = (pair) => {
  const read = Array.isArray(pair) ? readTab(pair[1]) : undefined;
  return read && [read.key, { ...read, uri: read.uri ?? null }];
};
const readKept = readerOf({
  version: number,
  state: {
    W3WBrowser: {
      tabs: { value: maybe([entry]) },
      activeTab: maybe({ key: text }),
      favorites: maybe(mapOf({ faviconUrl: text, title: text })),
      /** Where earlier versions kept them. */
      lastTrackingDate: maybe(mapOf(mapOf(text))),
    },
  },
});

const parse = (saved = ''): unknown => {
  try {
    return JSON.parse(saved);
  } catch {
    return undefined;
  }
};

function read() {
  const kept = readKept(parse(defaultKVStore.getString(K_STORAGE_WEB3_WALLET_STORE)));
  return kept?.version === VERSION ? kept.state.W3WBrowser : undefined;
}

/** What the browser had open when the app was last here. */
export function keptBrowser(): Kept | undefined {
  const kept = read();
  if (!kept) return undefined;
  const restored = new Map(kept.tabs.value);
  return { tabs: restored, activeTab: restored.get(kept.activeTab?.key ?? ''), favorites: kept.favorites };
}

/** When each daily event was last reported. Kept for the device, unlike the tabs, which go with the customer. */
const TRACKING_DATES = 'WEB3_TRACKING_DATES';
const readDates = readerOf(mapOf(mapOf(text)));

export const keptTrackingDates = (): TrackingDates =>
  readDates(parse(defaultKVStore.getString(TRACKING_DATES))) ?? read()?.lastTrackingDate ?? {};
export const keepTrackingDates = (dates: TrackingDates) => defaultKVStore.set(TRACKING_DATES, JSON.stringify(dates));

let written = '';

export function keepBrowser({ tabs, activeTab, favorites }: Kept): void {
  const W3WBrowser = {
    // Null and not undefined: JSON would leave that out, and the next start would open the first tab.
    activeTab: activeTab ?? null,
    favorites,
    tabs: { dataType: 'Map', value: [...tabs] },
    tabsCount: tabs.size,
  };
  const next = JSON.stringify({ state: { W3WBrowser }, version: VERSION });
  if (next === written) return;
  written = next;
  defaultKVStore.set(K_STORAGE_WEB3_WALLET_STORE, next);
}
