import { HAS_SEEN_ONBOARDING_KEY } from 'packages/config/constants';
import { defaultKVStore } from 'packages/storage';
import { gates, holder } from './guards/places';
import { routeTable } from './routeTable';

/** Where the retail area begins: a newcomer reads the welcome pages first. */
export const firstRetailPage = () =>
  holder() === 'guest' && defaultKVStore.getString(HAS_SEEN_ONBOARDING_KEY) !== 'true' ? 'SplashScreen' : 'MainScreen';

/** Fetched beside the texts, so that the first thing a customer sees is the screen and no loader. */
export async function loadFirstScreen(): Promise<void> {
  // A screen that does not load now is asked for again, and fails visibly, when it opens.
  await routeTable[gates[holder()] ?? firstRetailPage()]?.screen?.preload?.().catch(() => {});
}
