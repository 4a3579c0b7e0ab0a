import { navigationService } from 'packages/navigation';
import type { RouteName } from 'packages/navigation/routes';

type Open = (name: RouteName, params?: object) => Promise<void>;

/** For journeys, which visit every page by its name: few have an address of their own. */
Object.assign(globalThis, {
  openPage: navigationService.push as Open,
  closePages: navigationService.resetToFeatureStack,
});
