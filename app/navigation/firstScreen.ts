import { findFocusedRoute } from '@react-navigation/native';
import { HAS_SEEN_ONBOARDING_KEY } from 'packages/config/constants';
import { APP_SCHEME, sanitizeDovraDeeplink } from 'packages/navigation/links';
import type { RouteName } from 'packages/navigation/routes';
import { getInitialAddress } from 'packages/platform/addresses';
import { defaultKVStore } from 'packages/storage';
import { gates, holder } from './guards/places';
import { getStateFromPath } from './linking';
import { linkTable } from './linkTable';
import { routeTable } from './routeTable';

/** Where the retail area begins: a newcomer reads the welcome pages first. */
export const firstRetailPage = () =>
  holder() === 'guest' && defaultKVStore.getString(HAS_SEEN_ONBOARDING_KEY) !== 'true' ? 'SplashScreen' : 'MainScreen';

/** The page that the app's address names, for whoever may see it. */
async function addressedPage(): Promise<RouteName | undefined> {
  const address = await getInitialAddress();
  const path = address?.startsWith(APP_SCHEME)
    ? sanitizeDovraDeeplink(address)
    : address?.replace(/^\w+:\/\/[^/]*/, '');
  const state = path && getStateFromPath(path, linkTable);
  return state ? (findFocusedRoute(state)?.name as RouteName) : undefined;
}

/** Fetched beside the texts, so that the first thing a customer sees is the screen and no loader. */
export async function loadFirstScreen(): Promise<void> {
  const page = gates[holder()] ?? (await addressedPage()) ?? firstRetailPage();
  const screen = routeTable[page === 'MainScreen' ? 'HomeScreen' : page]?.screen;
  // A screen that does not load now is asked for again, and fails visibly, when it opens.
  await screen?.preload?.().catch(() => {});
}
