import { NavigationService } from './checkedNavigationService';
import type { Privacy } from './routes';

/** What a page says of itself in its feature's `routes.ts`. */
export const privacyOf = (route: string): Privacy | undefined => NavigationService.entryOf(route)?.privacy;

/** The same for the page in front of the customer. Before there is one, nothing private is on the screen. */
export function privacyInView(): Privacy | undefined {
  try {
    return privacyOf(NavigationService.getCurrentRoute()?.name ?? '');
  } catch {
    return undefined;
  }
}
