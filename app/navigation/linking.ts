import {
  findFocusedRoute,
  type LinkingOptions,
  getPathFromState as libraryGetPathFromState,
  getStateFromPath as libraryGetStateFromPath,
  type ParamListBase,
} from '@react-navigation/native';
import { appAddresses, opensInApp } from 'packages/navigation/appAddresses';
import { isAppsflyerLink } from 'packages/navigation/isAppsflyerLink';
import {
  hasTradingCompetitionDeeplink,
  isWalletConnectDeeplink,
  parseTradingCompetitionDeeplink,
  parseWalletConnectDeeplink,
} from 'packages/navigation/links';
import { navigationService } from 'packages/navigation/navigationService';
import { pendingLink } from 'packages/navigation/pendingLink';
import { getInitialAddress, subscribeToAddresses } from 'packages/platform/addresses';
import { hasBrowserHistory } from 'packages/platform/browserHistory';
import { getBrazeInitialUrl } from 'packages/platform/messaging';
import { holder, isOpenTo } from './guards/places';
import { linkTable } from './linkTable';
import { takenFromLinks } from './takenFromLinks';

type State = NonNullable<ReturnType<typeof libraryGetStateFromPath>>;
type Route = State['routes'][number];

const LAUNCH_ADDRESS_WAIT_MS = 2000;

/**
 * An address carried inside a path arrives with one of its two slashes squeezed out. Two at the beginning would name
 * another server, which no browser lets into its address bar.
 */
export const repairPath = (path: string) =>
  path
    .replace(/^\/\/+/, '/')
    .replace(/http:\/+/, 'http://')
    .replace(/https:\/+/, 'https://');

const takenBy = (route: string) => (takenFromLinks as Record<string, string[] | undefined>)[route];

export const getStateFromPath: typeof libraryGetStateFromPath = (path, options) => {
  // Most starts have no page in mind, and reading the whole table of links for that takes a slow phone a while.
  if (path === '') return undefined;
  // In the running app this is a browser's way back to where the app starts by itself.
  if (path === '/')
    return hasBrowserHistory && navigationService.currentRoute() ? { routes: [{ name: 'Main' }] } : undefined;
  const repaired = repairPath(path);
  const state = libraryGetStateFromPath(repaired, options);
  if (!state) return state;
  const who = holder();
  if (!isOpenTo(who, findFocusedRoute(state)?.name ?? '')) {
    if (who === 'locked') pendingLink.set(repaired);
    return undefined;
  }
  for (
    let route: Route | undefined = state.routes.at(-1);
    route;
    route = (route.state as State | undefined)?.routes.at(-1)
  ) {
    // The library drops a query value whose name is also a part of the path, and with it the pairing request.
    if (route.name === 'W3WMainScreen') {
      const uri = new URLSearchParams(repaired.split('?')[1] ?? '').get('uri');
      if (uri) Object.assign(route, { params: { ...route.params, uri } });
    }
    const taken = takenBy(route.name);
    if (taken && route.params) {
      const params = Object.entries(route.params).filter(([key]) => taken.includes(key));
      Object.assign(route, { params: params.length > 0 ? Object.fromEntries(params) : undefined });
    }
  }
  return state;
};

const linkedRoutes = new Set<string>();
const collect = (screens: object = {}) => {
  for (const [name, entry] of Object.entries(screens)) {
    if (typeof entry === 'string' || entry.path !== undefined) linkedRoutes.add(name);
    if (typeof entry === 'object') collect(entry.screens);
  }
};
collect(linkTable.screens);
// Loaded anew in a new version, a page with this address would ask for the update again, for ever.
linkedRoutes.delete('AppForceUpdateScreen');
// The 404 page's path is a wildcard, which is no address to show.
linkedRoutes.delete('Default404Screen');

/**
 * The browser's address of what is open. Screens without a path of their own keep the address of the one beneath, and
 * only plain values travel: a PIN or a code in the parameters must never reach the address bar or the history.
 */
export const getPathFromState: typeof libraryGetPathFromState = (state, options) => {
  const open = findFocusedRoute(state as State);
  // Whoever mistyped an address finds it unchanged, to correct it.
  if (open?.name === 'Default404Screen' && open.path) return open.path;
  const trimmed = trim(state as State);
  return trimmed ? libraryGetPathFromState(trimmed, options) : '/';
};

/** Links bring the key of a pairing, and whoever finds that in a browser's history could listen in. */
const secrets: Record<string, string[] | undefined> = { W3WMainScreen: ['wc', 'uri'] };

/** What no link may tell has no place in the address either. */
const isTold = (route: string, parameter: string) =>
  !secrets[route]?.includes(parameter) && (takenBy(route)?.includes(parameter) ?? true);

const isPlain = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

/** The tabs of Pro stand behind its entry, which leads on to them; its home by itself, for whoever lives there. */
const throughProEntry: Record<string, object | undefined> = {
  ProMarketScreen: { feature: 'market' },
  ProWalletScreen: { feature: 'wallet' },
  ProTradeScreen: { feature: 'trade' },
  PerpsTradeScreen: { feature: 'futures', subFeature: 'trade' },
};
const behindProEntry = new Set(['ProMainScreen', 'ProTradeStack', 'PerpsTradeStack']);

/** Where an area begins that lies above another one. One at the bottom is where the app starts by itself. */
const entryOfArea: Record<string, string | undefined> = { ProStack: 'ProSplashScreen', W3WStack: 'W3WMainScreen' };

/** Other tabs lie beside the open one, not beneath it. */
const openTab = ({ routes, index = routes.length - 1 }: State) => ({ routes: [routes[index]!] }) as State;

function trim(state: State): State | undefined {
  const last = state.index ?? state.routes.length - 1;
  for (let index = last; index >= 0; index -= 1) {
    const { state: nested, ...route } = state.routes[index]!;
    const link = throughProEntry[route.name];
    if (link) {
      const { symbol } = (route.params ?? {}) as { symbol?: string };
      return { index: 0, routes: [{ name: 'ProSplashScreen', params: { ...link, ...(symbol && { symbol }) } }] };
    }
    if (nested && behindProEntry.has(route.name)) return trim(openTab(nested as State));
    const inner = nested && trim(nested as State);
    if (inner) return { index: 0, routes: [{ ...route, params: undefined, state: inner }] } as State;
    const entry = entryOfArea[route.name];
    if (entry && index > 0) return { index: 0, routes: [{ name: route.name, state: { routes: [{ name: entry }] } }] };
    if (linkedRoutes.has(route.name)) {
      const plain = Object.entries(route.params ?? {}).filter(
        ([key, value]) => isTold(route.name, key) && [value].flat().every(isPlain),
      );
      return {
        index: 0,
        routes: [{ ...route, params: plain.length > 0 ? Object.fromEntries(plain) : undefined }],
      } as State;
    }
  }
  return undefined;
}

/** What a link from outside stands for, or nothing when somebody else opens it. */
export function resolveAddress(address: string): string | undefined {
  if (isAppsflyerLink(address)) return undefined;
  if (isWalletConnectDeeplink(address)) return parseWalletConnectDeeplink(address);
  return hasTradingCompetitionDeeplink(address) ? parseTradingCompetitionDeeplink(address) : address;
}

const soon = <T>(promise: Promise<T>) =>
  Promise.race([
    promise.catch(() => undefined),
    new Promise<undefined>((resolve) => setTimeout(resolve, LAUNCH_ADDRESS_WAIT_MS)),
  ]);

export const linkingConfig: LinkingOptions<ParamListBase> = {
  prefixes: appAddresses,
  config: linkTable,
  getStateFromPath,
  getPathFromState,
  async getInitialURL() {
    const address = (await soon(getInitialAddress())) || (await soon(getBrazeInitialUrl()));
    return address && opensInApp(address) ? address : null;
  },
  subscribe: (listener) =>
    subscribeToAddresses((address) => {
      const resolved = resolveAddress(address);
      if (resolved) listener(resolved);
    }),
};
