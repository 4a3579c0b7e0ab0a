/*
 * Exports components that draw nothing, a logger start that does nothing, and empty links and
 * routes. The tools are imported as types only, so none of their code comes along.
 */
import type { Routes } from 'packages/navigation/routes';
import type * as tools from './public';

// Stands in for `public.ts` in production builds.
const Nothing = () => null;

export const DebugFloatingButton: typeof tools.DebugFloatingButton = Nothing;
export const DebugMenuRow: typeof tools.DebugMenuRow = Nothing;
export const startNetworkLogger: typeof tools.startNetworkLogger = () => {};
export const links: Partial<typeof tools.links> = {};
export const routes: Routes = {};
