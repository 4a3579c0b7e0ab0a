import type { ComponentType } from 'react';
import type { RouteName } from './routes';

// biome-ignore lint/suspicious/noExplicitAny: a screen takes whatever its navigator hands over
export type WrappedRoutes = Record<RouteName, ComponentType<any>>;

let wrapAll: (() => WrappedRoutes) | undefined;
let wrapped: WrappedRoutes | undefined;

/** The shell knows every route and its guards: it says here how the routes are wrapped. */
export function provideWrappedRoutes(wrap: () => WrappedRoutes): void {
  wrapAll = wrap;
  wrapped = undefined;
}

/**
 * Each screen of the app inside its guards, for features that have a navigator of their own. Made once, at the first
 * use: a new component on a later call would mount the open screen anew.
 */
export function getWrappedRoutes(): WrappedRoutes {
  if (!wrapAll) throw new Error('The shell has not told its routes yet: ask while drawing, not while loading a file.');
  wrapped ??= wrapAll();
  return wrapped;
}
