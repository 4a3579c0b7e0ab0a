/*
 * Shows a payment page in a web view and calls `goHome` once it reaches the exchange's domain. Web
 * addresses load in the view; any other link is held back and, if a touch came shortly before,
 * handed to `leave`, which tries an app and then a web page. The view's navigation events also
 * tell whether back has a page to return to.
 */
import { useNavigation } from '@react-navigation/native';
import { useLoadProgress, usePageHeader } from 'modules/webPages/public';
import { getAppVersion } from 'packages/auth/user';
import { ProgressBar, ScreenContainer } from 'packages/components';
import { EXCHANGE_WEB_DOMAIN, isOnDomain } from 'packages/components/links';
import { useBackKey } from 'packages/platform/backKey';
import { LastingWebView } from 'packages/platform/embeddedPage/LastingWebView';
import type { WebViewHandle } from 'packages/platform/embeddedPage/types';
import { openOtherApp } from 'packages/platform/otherApps';
import { Box } from 'packages/tessel-ui';
import { steadyNow } from 'packages/utils/steadyNow';
import { useRef, useState } from 'react';
import { wayOut } from './wayOut';

export type CheckoutProps = { link: string; title?: string; goHome: () => void };

/** A link into an e-wallet's app may take a while to be made after the press on its button. */
const PRESS_MS = 10_000;

/** The payment page inside the app; it ends on the exchange's own site. */
export function CheckoutPage({ link, title = '', goHome }: CheckoutProps) {
  const navigation = useNavigation();
  const view = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  // A ref, as it must hold at once for the next event, without waiting for a render.
  const isDone = useRef(false);
  const pressedAt = useRef(0);
  const { progress, isLoading, setProgress } = useLoadProgress();

  // Back goes through the pages first and leaves the screen when there are none; closing, below,
  // leaves at once.
  const goBack = () => (canGoBack ? view.current?.goBack() : navigation.goBack());
  useBackKey(goBack);
  usePageHeader({ title, onBack: goBack, onClose: navigation.goBack });

  const leave = async (address: string) => {
    const { app, page } = wayOut(address);
    // The page is the second choice: it loads if there is no app link or the app didn't open.
    // Without a page, nothing happens.
    if ((app && (await openOtherApp(app))) || !page) return;
    // `JSON.stringify` turns the address into a quoted script string, so quotes inside it don't
    // end it. The closing `true;` gives the script a plain result, which the web view expects.
    view.current?.injectJavaScript?.(`location.href = ${JSON.stringify(page)};\ntrue;`);
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <LastingWebView
        key={link}
        ref={view}
        source={{ uri: link }}
        applicationNameForUserAgent={`DovraApp/${getAppVersion()}`}
        originWhitelist={['*']}
        // Neither system tells a press from a script: the touch does, also for a page that asks its server first.
        onTouchStart={() => {
          pressedAt.current = steadyNow();
        }}
        onShouldStartLoadWithRequest={({ url }) => {
          if (/^(https?|about):/i.test(url)) return true;
          // A link 4 seconds after the last touch is followed, one after 12 seconds is dropped.
          // Either way the view itself doesn't load it.
          if (steadyNow() - pressedAt.current < PRESS_MS) void leave(url);
          return false;
        }}
        onLoadProgress={({ nativeEvent }) => setProgress(nativeEvent.progress)}
        onNavigationStateChange={(page) => {
          setCanGoBack(page.canGoBack);
          if (isDone.current || !isOnDomain(page.url, EXCHANGE_WEB_DOMAIN)) return;
          // Set before going home, so that further pages on the same domain don't call `goHome`
          // again.
          isDone.current = true;
          goHome();
        }}
      />
      {isLoading && (
        <Box position="absolute" top={0} left={0} right={0}>
          <ProgressBar progress={progress} />
        </Box>
      )}
    </ScreenContainer>
  );
}
