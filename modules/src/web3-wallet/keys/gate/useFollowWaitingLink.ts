import { useW3WStore } from 'modules/web3-wallet/core/public';
import { useNavigateByLink } from 'packages/navigation/links';
import { useEffect } from 'react';

/** A link into the web3 area waits while its customer makes a wallet, or gets it back, and is followed once. */
export function useFollowWaitingLink(isWayOpen: boolean): void {
  const follow = useNavigateByLink();
  const { deeplink, setDeeplink } = useW3WStore(({ W3WDeeplink }) => W3WDeeplink);
  useEffect(() => {
    if (!isWayOpen || !deeplink) return;
    setDeeplink(null);
    follow(deeplink);
  }, [isWayOpen, deeplink, setDeeplink, follow]);
}
