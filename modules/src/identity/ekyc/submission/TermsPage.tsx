/*
 * Shows the terms in a web view and reports through onReady whether they have loaded. Links to
 * other pages of the exchange's own site are taken out of the view and pushed as a screen of their
 * own, whether they come as ordinary loads or as history changes that the injected script reports.
 * Everything else loads in place. A failed load swaps the view for an error with a retry.
 */
import { getAppVersion } from 'packages/auth/user';
import { EXCHANGE_WEB_DOMAIN, isOnDomain } from 'packages/components/links';
import { ErrorView } from 'packages/components/states/ErrorView';
import { K_LINK_EKYC_TNC_BY_LANG } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { ActiveAppWebView } from 'packages/platform/embeddedPage/ActiveAppWebView';
import type { WebViewHandle } from 'packages/platform/embeddedPage/types';
import { Box } from 'packages/tessel-ui';
import { useRef, useState } from 'react';

/** Our site changes pages without loading them: it tells the app where it has gone. */
const TELL_MOVES = `
  const tell = () => window.ReactNativeWebView.postMessage(location.href);
  for (const move of ['pushState', 'replaceState']) {
    const own = history[move];
    history[move] = (...how) => { own.apply(history, how); tell(); };
  }
  window.addEventListener('popstate', tell);
  true;
`;

/**
 * Makes addresses comparable by dropping the query, the fragment and one closing slash, so
 * "/terms/?a=1#b" and "/terms" are the same page. A start of http with www is also brought to
 * https without it.
 */
const bare = (address: string) => address.replace(/^http:\/\/www\./, 'https://').replace(/\/?([?#].*)?$/, '');

/** The terms in the customer's language. Other pages of ours that they lead to open above them. */
export function TermsPage({ onReady }: { onReady: (isReady: boolean) => void }) {
  const { i18n } = useTranslation();
  const [hasFailed, setHasFailed] = useState(false);
  const view = useRef<WebViewHandle>(null);
  // Also the key of the web view, so a change of language mounts a fresh view with the other
  // address.
  const terms = K_LINK_EKYC_TNC_BY_LANG[i18n.language];
  // True only for an address on the exchange's domain that isn't the terms page itself. Other
  // domains give false and stay in the view.
  const isElsewhere = (address: string) => isOnDomain(address, EXCHANGE_WEB_DOMAIN) && bare(address) !== bare(terms);

  if (hasFailed) return <ErrorView ctaAction={() => setHasFailed(false)} />;
  return (
    <Box flex={1} minHeight={200}>
      <ActiveAppWebView
        key={terms}
        ref={view}
        source={{ uri: terms }}
        applicationNameForUserAgent={`DovraApp/${getAppVersion()}`}
        nestedScrollEnabled
        injectedJavaScript={TELL_MOVES}
        onLoadProgress={({ nativeEvent }) => onReady(nativeEvent.progress === 1)}
        onError={(event) => {
          event.preventDefault();
          // Locks the agreement again, since the terms are no longer on the screen. The retry then
          // mounts a new view, whose progress unlocks it.
          onReady(false);
          setHasFailed(true);
        }}
        onMessage={({ nativeEvent: { data: link } }) => {
          // By the time this message comes, the site has already changed its page inside the view.
          // That is why goBack is handed along here: it lets the pushed screen return the view to
          // the terms.
          if (!isElsewhere(link)) return;
          void navigationService.push('WebViewScreen', { link, goBack: () => view.current?.goBack() });
        }}
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
          // Embedded frames load in place. Only an explicit false counts as a frame, so where
          // isTopFrame is not given the request is treated as one of the whole page.
          if (isTopFrame === false || !isElsewhere(url)) return true;
          // Returning false stops this load, so the view still shows the terms and needs no
          // goBack.
          void navigationService.push('WebViewScreen', { link: url });
          return false;
        }}
      />
    </Box>
  );
}
