import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

/**
 * Every route of the app with its parameters. Each feature adds its own by declaration merging in its `routes.ts`,
 * so that a wrong name or parameter is an error anywhere in the project.
 */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface RouteParams {}

export type RouteName = keyof RouteParams & string;

/** What opens a navigator at one of its screens. */
export type ScreenOf<Name extends RouteName> = {
  [Screen in Name]: { screen: Screen; params?: RouteParams[Screen] };
}[Name];

/** The root stack, and the routes that hold a navigator of their own. */
export type NavigatorName =
  | 'AppStack'
  | 'Main'
  | 'MainStack'
  | 'MainScreen'
  | 'PriceAlertStack'
  | 'ProStack'
  | 'ProMainScreen'
  | 'ProTradeStack'
  | 'PerpsTradeStack'
  | 'W3WStack'
  | 'W3WMainScreen';

/**
 * What a page shows or takes as parameters that is nobody else's business. No outside service learns of it: no picture of
 * the page and nothing that is typed there stands in an error report, and its page view carries no parameters.
 */
export type Privacy =
  /** PINs, codes, keys, passwords, identity papers: the app offers no picture of them for sharing either. */
  | 'secret'
  /** Names, accounts and addresses, of the customer or of others. */
  | 'personal';

export type RouteEntry = {
  /** The screen, behind a loader (`lazy`). */
  // biome-ignore lint/suspicious/noExplicitAny: screens take what their route gives
  screen: ComponentType<any> & { preload?: () => Promise<unknown> };
  /** The navigator that holds the route; two where it must be within reach of two areas. */
  in: NavigatorName | NavigatorName[];
  /** A guest sees the sign-up page in its place. */
  isForCustomers?: boolean;
  /** Whoever has no web3 wallet on this device sees in its place how they get one. */
  isForWallet?: boolean;
  /** Stays usable while the app is in maintenance. */
  isOpenInMaintenance?: boolean;
  /** Page-view events, logged whenever the screen gains focus. */
  trackEvent?: string | string[];
  /** Whether those events carry the route's name and parameters; they do unless this is false. */
  isWithPathAndParams?: boolean;
  privacy?: Privacy;
  options?: NativeStackNavigationOptions;
};

/** Where a page lies, and who may know of it: all that it takes to find the way there. */
export type Places = { [Name in RouteName]?: Pick<RouteEntry, 'in' | 'privacy'> };

/** The shell draws most navigators itself. */
type NavigatorEntry = Omit<RouteEntry, 'screen'> & Partial<Pick<RouteEntry, 'screen'>>;

export type Routes = { [Name in RouteName]?: Name extends NavigatorName ? NavigatorEntry : RouteEntry };
