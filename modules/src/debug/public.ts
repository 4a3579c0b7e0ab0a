import { afterFirstScreen } from 'packages/navigation/afterFirstScreen';

// All that the app knows of the tools of test builds. A production build gets `production.ts` in its place, and nothing
// else of this folder (see metro.config.js).
export const DebugFloatingButton = afterFirstScreen(() => import('./menu/DebugFloatingButton'));
export { DebugMenuRow } from './menu/DebugMenuRow';
export { startNetworkLogger } from './network/networkLogger';
export { links, routes } from './routes';
