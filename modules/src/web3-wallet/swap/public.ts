import { lazy } from 'packages/navigation/lazy';

export { openQuickSwap } from './quick/openQuickSwap';

/** For the web3 home, while a swap waits for its permission. */
export const SwapApprovalNotice = lazy(() => import('./engine/SwapApprovalNotice'));
