/*
 * Describes the two screens for choosing a username, both in the main stack and each with a
 * dynamic import of its own. Merging them into RouteParams makes their names known to the types,
 * without parameters.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    CreateDovraUsernameScreen: undefined;
    CreateDovraUsernameSuccessScreen: undefined;
  }
}

/** The way to a name of one's own. */
export class DovraUsernameRoutes {
  getRoutes() {
    return {
      CreateDovraUsernameScreen: {
        in: 'MainStack',
        screen: lazy(() => import('./create/CreateDovraUsernameScreen')),
      },
      CreateDovraUsernameSuccessScreen: {
        in: 'MainStack',
        screen: lazy(() => import('./create/CreateDovraUsernameSuccessScreen')),
        options: { headerShown: false },
      },
    } satisfies Routes;
  }
}
