/*
 * Hosts the web view of one tab and ties it to the store and to the Solana bridge. Address and
 * script are fixed on mount; from then on the page reports its place to `follow`, which writes it
 * to the tab, while `mayLoad` rules on the addresses it wants to load. A failure, or a first
 * address that isn't valid, brings up the notice that the page was not reached.
 */
import { ChainType, useW3WStore } from 'modules/web3-wallet/core/public';
import { pairDapp } from 'modules/web3-wallet/walletConnect/public';
import { getAppVersion } from 'packages/auth/user';
import { activeEnvironmentConfig } from 'packages/config';
import { canEquipPages, TabWebView } from 'packages/platform/embeddedPage/TabWebView';
import type { PagePlace, TabWebViewHandle } from 'packages/platform/embeddedPage/types';
import { Box } from 'packages/tessel-ui';
import { type RefObject, useRef, useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { appendPrefixHttps, isUrlValid, pairingIn, shownAddress } from '../addresses';
import { solanaProviderScript } from '../bridge/solanaProviderScript';
import { useSolanaBridge } from '../bridge/useSolanaBridge';
import { ConnectionNotice, SolanaNotice } from './notices';
import { PageNotReached } from './PageNotReached';

type Props = {
  id: string;
  isInView: boolean;
  progress: SharedValue<number>;
  hasFailed: boolean;
  onFailed: () => void;
  onBack: () => void;
  onRefresh: () => void;
  page: RefObject<TabWebViewHandle | null>;
};

const hidden = ['about:srcdoc', 'about:blank'];

/** What makes the customer's wallet known to pages on Solana. */
const scriptFor = (address: string) => solanaProviderScript.replace('SOLANA_WALLET_ADDRESS', address);

/** What a tab shows of the web. */
export function BrowserPage({ id, isInView, progress, hasFailed, onFailed, onBack, onRefresh, page }: Props) {
  // Read without subscribing, so what `follow` writes to the tab doesn't render this page again.
  const { getTab, updateTab } = useW3WStore.getState().W3WBrowser;
  // The first address only: after that, the page itself tells where it is.
  const [address] = useState(() => appendPrefixHttps(getTab(id)?.uri ?? ''));
  const canLoad = isUrlValid(address);
  // Taken once as well: a wallet address that changes later reaches the script only when the page
  // is mounted anew.
  const [script] = useState(() => scriptFor(useW3WStore.getState().W3WID.getWalletAddress(ChainType.solana)));
  // Filled by `follow` and shared with the bridge. As a ref, a new title causes no render.
  const title = useRef<string>(undefined);
  const { hear, leave, isBrowserInView } = useSolanaBridge({ id, isInView, title, page });
  // In a browser only pages of developers take the script, as a part of their own.
  const hasWallet = canEquipPages || !activeEnvironmentConfig.IS_PRODUCTION;

  const follow = ({ url, canGoBack, canGoForward, ...place }: PagePlace) => {
    title.current = place.title;
    const tab = getTab(id);
    // It may come from a page that the customer has left for the start page.
    if (!tab?.uri) return;
    // Both go through the same prefixing, so the stored address and the page's own are compared in
    // one form.
    const isSame = appendPrefixHttps(tab.uri) === appendPrefixHttps(url);
    if (isSame && tab.canGoBack === canGoBack && tab.canGoForward === canGoForward) return;
    // The tab keeps its own spelling when only the history has changed, and keeps its address when
    // the new one isn't valid. The two history flags are written either way.
    updateTab(id, { uri: isSame || !isUrlValid(url) ? tab.uri : url, canGoBack, canGoForward });
  };
  const mayLoad = (url: string, isItself: boolean) => {
    if (hidden.includes(url) || url.startsWith('blob:')) return true;
    const pairing = pairingIn(url);
    // A pairing starts only from a tab in view, so a page in the background can't bring one up.
    // Whether the address then loads is decided by the next line alone.
    if (pairing && isItself && isInView && isBrowserInView()) void pairDapp(pairing, 'W3WBrowserScreen');
    return isUrlValid(url);
  };

  return (
    <>
      <ConnectionNotice />
      <SolanaNotice />
      <Box flex={1}>
        {canLoad && (
          <TabWebView
            ref={page}
            address={address}
            label={shownAddress(address, 40)}
            applicationNameForUserAgent={`DovraApp/${getAppVersion()}`}
            script={hasWallet ? script : undefined}
            mayLoad={mayLoad}
            onPlace={follow}
            onLeave={leave}
            onMessage={hasWallet ? (message) => void hear(message) : undefined}
            onProgress={(part) => progress.set((part * 100) % 100)}
            onFailed={() => {
              // A failed load may stop halfway and leave its progress standing. A finished one
              // needs no such reset, as a part of 1 gives 100 % 100 = 0.
              progress.set(0);
              onFailed();
            }}
          />
        )}
        {(hasFailed || !canLoad) && <PageNotReached id={id} onBack={onBack} onRefresh={onRefresh} />}
      </Box>
    </>
  );
}
