import { useW3WStore } from 'modules/web3-wallet/core/public';
import { getAppVersion } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { TabWebView } from 'packages/platform/embeddedPage/TabWebView';
import type { PagePlace, TabWebViewHandle } from 'packages/platform/embeddedPage/types';
import { Box, SnackbarService } from 'packages/tessel-ui';
import { type Ref, useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { appendPrefixHttps, isUrlValid, pairingIn, shownAddress } from '../addresses';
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
  ref: Ref<TabWebViewHandle>;
};

const hidden = ['about:srcdoc', 'about:blank'];

/** What a tab shows of the web. */
export function BrowserPage({ id, isInView, progress, hasFailed, onFailed, onBack, onRefresh, ref }: Props) {
  const { t } = useTranslation();
  const { getTab, updateTab } = useW3WStore.getState().W3WBrowser;
  // From here on the page tells where it is.
  const [address] = useState(() => appendPrefixHttps(getTab(id)?.uri ?? ''));
  const canLoad = isUrlValid(address);

  const follow = ({ url, canGoBack, canGoForward }: PagePlace) => {
    const tab = getTab(id);
    // It may come from a page that the customer has left for the start page.
    if (!tab?.uri) return;
    const isSame = appendPrefixHttps(tab.uri) === appendPrefixHttps(url);
    if (isSame && tab.canGoBack === canGoBack && tab.canGoForward === canGoForward) return;
    updateTab(id, { uri: isSame || !isUrlValid(url) ? tab.uri : url, canGoBack, canGoForward });
  };
  const mayLoad = (url: string, isTopFrame: boolean) => {
    if (hidden.includes(url) || url.startsWith('blob:')) return true;
    if (pairingIn(url) && isTopFrame && isInView) {
      SnackbarService.show({ type: 'dark', description: t('not_yet.pairing') });
    }
    return isUrlValid(url);
  };

  return (
    <>
      <ConnectionNotice />
      <SolanaNotice />
      <Box flex={1}>
        {canLoad && (
          <TabWebView
            ref={ref}
            address={address}
            label={shownAddress(address, 40)}
            applicationNameForUserAgent={`DovraApp/${getAppVersion()}`}
            mayLoad={mayLoad}
            onPlace={follow}
            onProgress={(part) => progress.set((part * 100) % 100)}
            onFailed={() => {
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
