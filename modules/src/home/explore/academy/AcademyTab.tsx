/*
 * Shows the academy's front page in a web view and opens what it leads to on a screen of its own.
 * Such a move is noticed in two ways: onShouldStartLoadWithRequest sees a real load, and the
 * injected script posts the address when the page changes it by itself. Both end in openOwnPage.
 * `visit` counts the front page's loads, and raising it mounts a fresh web view.
 */
import { getAppVersion } from 'packages/auth/user';
import { EXCHANGE_WEB_DOMAIN, isOnDomain } from 'packages/components/links';
import { ErrorView } from 'packages/components/states/ErrorView';
import { navigationService } from 'packages/navigation';
import { APP_SCHEME, useNavigateByLink } from 'packages/navigation/links';
import { ActiveAppWebView } from 'packages/platform/embeddedPage/ActiveAppWebView';
import type { WebViewHandle } from 'packages/platform/embeddedPage/types';
import { Box } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN_LEARN_TAB } from 'packages/tracking/events';
import { useEffect, useRef, useState } from 'react';
import { useAcademyPage } from './useAcademyPage';

/** The page tells where it has gone without loading anew. */
const TELL_ADDRESS = `
  for (const name of ['pushState', 'replaceState']) {
    const change = history[name];
    history[name] = function () {
      const answer = change.apply(this, arguments);
      window.ReactNativeWebView.postMessage(location.href);
      return answer;
    };
  }
  window.addEventListener('popstate', () => window.ReactNativeWebView.postMessage(location.href));
  true;
`;

/** The academy's front page. What it leads to opens as a page of its own; a browser keeps it in the frame. */
export function AcademyTab({ isTabActive = true }: { isTabActive?: boolean }) {
  const { logEvent } = useTracking();
  const navigateByLink = useNavigateByLink();
  // Contains the theme's mode and is part of the web view's key, so switching the theme loads the
  // page anew.
  const start = useAcademyPage('');
  const view = useRef<WebViewHandle>(null);
  const [visit, setVisit] = useState(1);
  const [hasFailed, setHasFailed] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit of the front page counts
  useEffect(() => {
    // Logs when the tab becomes active, and again after a reload if it is active then.
    if (isTabActive) logEvent(K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN_LEARN_TAB);
  }, [isTabActive, visit, logEvent]);

  // Serves the error view's button and is also handed to WebViewScreen as `goBack`.
  const reload = () => {
    setHasFailed(false);
    setVisit((count) => count + 1);
  };
  const openOwnPage = (link: string) => {
    void navigationService.navigate('WebViewScreen', { link, goBack: reload });
    // A change that the script reports has already happened in the frame, so the frame has to step
    // back to show the front page again.
    view.current?.goBack();
  };
  // The start address is compared whole, with its query. Without that exception the front page's
  // own load could be taken for a link and sent to another screen.
  const isOther = (address: string) => isOnDomain(address, EXCHANGE_WEB_DOMAIN) && address !== start;

  if (hasFailed) {
    return (
      <Box flex={1} justifyContent="center" p="m">
        <ErrorView ctaAction={reload} />
      </Box>
    );
  }
  return (
    <ActiveAppWebView
      key={`${start} ${visit}`}
      ref={view}
      source={{ uri: start }}
      applicationNameForUserAgent={`DovraApp/${getAppVersion()}`}
      injectedJavaScript={TELL_ADDRESS}
      nestedScrollEnabled
      onMessage={({ nativeEvent }) => {
        if (isOther(nativeEvent.data)) openOwnPage(nativeEvent.data);
      }}
      onShouldStartLoadWithRequest={({ url }) => {
        if (url.startsWith(APP_SCHEME)) navigateByLink(url);
        else if (isOther(url)) openOwnPage(url);
        else return true;
        // Reached when the address was opened elsewhere; false keeps the frame from loading it as
        // well.
        return false;
      }}
      onError={() => setHasFailed(true)}
      style={{ minHeight: 200 }}
    />
  );
}
