import { useIsFocused, useRoute } from '@react-navigation/native';
import { useW3WStore } from 'modules/web3-wallet/core/public';
import { navigationService } from 'packages/navigation';
import { APP_SCHEME, useNavigateByLink } from 'packages/navigation/links';
import { useEffect } from 'react';
import type { Finding } from './useWeb3Gate';

/**
 * Leads on from a page that can't be used yet. The link that has opened it waits while its customer makes a wallet, or gets
 * it back, and is followed once. Whoever has gone on to another page by then is led on when they come back.
 */
export function useWaitingLink(finding: Finding | undefined): void {
  const follow = useNavigateByLink();
  const { path } = useRoute();
  const isInView = useIsFocused();
  const isWaiting = useW3WStore(({ W3WDeeplink }) => W3WDeeplink.deeplink !== null);

  useEffect(() => {
    if (!isInView || (finding !== 'create' && finding !== 'restore')) return;
    if (path) useW3WStore.getState().W3WDeeplink.setDeeplink(APP_SCHEME + path.replace(/^\/+/, ''));
    void navigationService.reset('W3WOnboardingScreen', { state: finding });
  }, [isInView, finding, path]);

  useEffect(() => {
    if (!isInView || finding !== 'open' || !isWaiting) return;
    // Another tab may have taken it a moment ago.
    const { deeplink, setDeeplink } = useW3WStore.getState().W3WDeeplink;
    if (!deeplink) return;
    setDeeplink(null);
    follow(deeplink);
  }, [isInView, finding, isWaiting, follow]);
}
