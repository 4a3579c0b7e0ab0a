import {
  type LinkingOptions,
  getPathFromState as libraryGetPathFromState,
  getStateFromPath as libraryGetStateFromPath,
  type ParamListBase,
} from '@react-navigation/native';
import { isAppLocked } from 'packages/auth';
import {
  K_APPSFLYER_ONELINK_BASE_URL,
  K_APPSFLYER_ONELINK_BRANDED_BASE_URL,
  K_LINK_PREFIX_HOSTS,
} from 'packages/config/constants';
import {
  APP_SCHEME,
  hasTradingCompetitionDeeplink,
  isWalletConnectDeeplink,
  parseTradingCompetitionDeeplink,
  parseWalletConnectDeeplink,
} from 'packages/navigation/links';
import { pendingLink } from 'packages/navigation/pendingLink';
import { getInitialAddress, subscribeToAddresses } from 'packages/platform/addresses';
import { getBrazeInitialUrl } from 'packages/platform/messaging';
import { isAppsflyerLink } from '../startup/attributionLinks';
import { linkTable } from './linkTable';

type State = NonNullable<ReturnType<typeof libraryGetStateFromPath>>;
type Route = State['routes'][number];

const LAUNCH_ADDRESS_WAIT_MS = 2000;

/** An address carried inside a path arrives with one of its two slashes squeezed out. */
export const repairPath = (path: string) => path.replace(/http:\/+/, 'http://').replace(/https:\/+/, 'https://');

/** What a customer who has forgotten the PIN, or the password, still has to reach. */
const openWhileLocked =
  /^\/?(login|forget-password|change-password|auth\/action|verify-email|maintenance|need-update)\b/;

/** The first path of all is the one that the app was started with. */
let isLaunch = true;

export const getStateFromPath: typeof libraryGetStateFromPath = (path, options) => {
  const isLaunchPath = isLaunch;
  isLaunch = false;
  const repaired = repairPath(path);
  const state = libraryGetStateFromPath(repaired, options);
  if (!state) return state;
  if (!openWhileLocked.test(repaired)) {
    // The log-in may turn out to have ended only when the page asks for its data: then it opens after the unlock.
    if (isAppLocked() || isLaunchPath) pendingLink.set(repaired);
    if (isAppLocked()) return undefined;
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
    // A link must not put a stranger's words on a page of ours.
    if (route.name === 'Default404Screen') delete (route as { params?: object }).params;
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

/**
 * The browser's address of what is open. Screens without a path of their own keep the address of the one beneath, and
 * only plain values travel: a PIN or a code in the parameters must never reach the address bar or the history.
 */
export const getPathFromState: typeof libraryGetPathFromState = (state, options) => {
  const trimmed = trim(state as State);
  return trimmed ? libraryGetPathFromState(trimmed, options) : '/';
};

function trim(state: State): State | undefined {
  const last = state.index ?? state.routes.length - 1;
  for (let index = last; index >= 0; index -= 1) {
    const { state: nested, ...route } = state.routes[index]!;
    const inner = nested && trim(nested as State);
    if (inner) return { index: 0, routes: [{ ...route, params: undefined, state: inner }] } as State;
    if (linkedRoutes.has(route.name)) {
      const plain = Object.entries(route.params ?? {}).filter(([, value]) =>
        ['string', 'number', 'boolean'].includes(typeof value),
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
  prefixes: [
    APP_SCHEME,
    ...K_LINK_PREFIX_HOSTS.flatMap((host: string) => [`http://${host}/`, `https://${host}/`]),
    K_APPSFLYER_ONELINK_BRANDED_BASE_URL,
    K_APPSFLYER_ONELINK_BASE_URL,
  ],
  config: linkTable,
  getStateFromPath,
  getPathFromState,
  async getInitialURL() {
    const address = (await soon(getInitialAddress())) || (await soon(getBrazeInitialUrl()));
    return address && !isAppsflyerLink(address) ? address : null;
  },
  subscribe: (listener) =>
    subscribeToAddresses((address) => {
      const resolved = resolveAddress(address);
      if (resolved) listener(resolved);
    }),
};
