import { usePerpsStore, useProStore } from 'modules/pro/core/public';

/** What the streams still had on the way has arrived by then. */
const STREAMS_END_MS = 1000;

function forgetKeys(): void {
  const { auth } = useProStore.getState();
  auth.setSpotWsAuthorization(false);
  auth.setCredentials(null);
  const { auth: perpsAuth } = usePerpsStore.getState();
  perpsAuth.setPerpsWsAuthorization(false);
  perpsAuth.setPerpsAuth({ keyId: null, privateKey: null });
  perpsAuth.setPrivateId(null);
}

function forgetHoldings(): void {
  const pro = useProStore.getState();
  pro.assets.setAssets(null);
  pro.openOrders.setOrders([]);
  const perps = usePerpsStore.getState();
  perps.openOrders.setOpenOrders([]);
  perps.openPositions.setOpenPositions([]);
  perps.wallet.setPerpsWallet([]);
}

/** Forgets the Pro and futures sign-in with all that it has loaded, unless the next customer's is there by then. */
export function forgetPro(): void {
  forgetKeys();
  forgetHoldings();
  setTimeout(() => {
    const isNextThere = useProStore.getState().auth.isLoggedInPro || usePerpsStore.getState().auth.isLoggedInPerps;
    if (!isNextThere) forgetHoldings();
  }, STREAMS_END_MS);
}
