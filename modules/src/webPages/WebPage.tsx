/*
 * Shows a web page with its header, load progress and failure cover, and decides which links and
 * messages reach the app. The web view reports each address it moves to, and that state feeds the
 * header, the back key and the line for opening the page elsewhere. hasFailed lays the cover over
 * the web view without unmounting it, so going back and reloading still work through its handle.
 * Messages are heard only from our own pages, first by the trading competition and then by the
 * caller.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { getAppVersion } from 'packages/auth/user';
import { ProgressBar } from 'packages/components';
import { EXCHANGE_WEB_DOMAIN } from 'packages/components/links';
import { LoadingCircle } from 'packages/components/loaders';
import { APP_SCHEME, useNavigateByLink } from 'packages/navigation/links';
import type { RouteParams } from 'packages/navigation/routes';
import { useIsActive } from 'packages/platform/application/useIsActive';
import { useBackKey } from 'packages/platform/backKey';
import { ActiveAppWebView, mayStayEmpty } from 'packages/platform/embeddedPage/ActiveAppWebView';
import type { WebViewHandle } from 'packages/platform/embeddedPage/types';
import { Box } from 'packages/tessel-ui';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { addressToLoad, isOurPage } from './addressToLoad';
import { NewTabLine } from './NewTabLine';
import { PageFailed } from './PageFailed';
import { useTradingCompetition } from './tradingCompetition/useTradingCompetition';
import { useLoadProgress } from './useLoadProgress';
import { usePageHeader } from './usePageHeader';

/**
 * The app's scheme has to be on this list too: the web view hands addresses outside it to the
 * system without asking onShouldStartLoadWithRequest.
 */
const openedHere = ['http://*', 'https://*', `${APP_SCHEME}*`];

/** Scripts go into whatever page has loaded; only ours may run this one. */
const onOurPages = (script: string) =>
  `if (('.' + location.hostname).endsWith(${JSON.stringify(`.${EXCHANGE_WEB_DOMAIN}`)})) {${script}}`;

type Props = NonNullable<RouteParams['WebViewScreen']> & {
  /** Runs in our own pages, and gets to `onMessage` what it tells the app. */
  script?: string;
  onMessage?: (message: string) => void;
  /** Loads the page anew each time the customer comes back to it from another screen. */
  loadsOnReturn?: boolean;
};

/** One page of the web and those that it leads to, inside the app. */
export function WebPage({
  link = '',
  title = '',
  ignoreUrlPattern,
  goBack,
  script = '',
  onMessage,
  loadsOnReturn,
}: Props) {
  const navigation = useNavigation();
  const goBackOrHome = useGoBackOrHome();
  const navigateByLink = useNavigateByLink();
  const { pageScript, webviewMessageListener } = useTradingCompetition();
  const view = useRef<WebViewHandle>(null);
  const address = addressToLoad(link, ignoreUrlPattern);
  // Until the web view first reports, the header gets the link as it was given, and going back
  // closes the screen.
  const [current, setCurrent] = useState({ url: link, canGoBack: false });
  const [hasFailed, setHasFailed] = useState(false);
  const { progress, isLoading, setProgress } = useLoadProgress();

  const close = () => {
    if (typeof goBack === 'function' && navigation.canGoBack()) goBack();
    goBackOrHome();
  };
  // Goes back within the page as long as it has a history, and closes the screen otherwise. The
  // failure is cleared first, or its cover would hide the earlier page.
  const back = () => {
    if (!current.canGoBack) return close();
    setHasFailed(false);
    view.current?.goBack();
  };
  const retry = () => {
    setHasFailed(false);
    view.current?.reload();
  };
  useBackKey(back);

  // Phones load the page anew when the app comes back, and must not hide it behind the last failure.
  const isActive = useIsActive();
  // An effect event sees the latest hasFailed without making it a dependency. Otherwise a failure
  // while the app is inactive would start a retry at once, and each further failure another.
  const leave = useEffectEvent(() => {
    if (hasFailed) retry();
  });
  useEffect(() => {
    if (!isActive) leave();
  }, [isActive]);

  const isFocused = useIsFocused();
  // Tells the first focus from a return: on opening it is still false, so the page isn't loaded
  // twice. It is a ref, as nothing on the screen depends on it.
  const hasLeft = useRef(false);
  const comeBack = useEffectEvent(() => {
    if (loadsOnReturn && hasLeft.current) retry();
  });
  useEffect(() => {
    if (isFocused) comeBack();
    else hasLeft.current = true;
  }, [isFocused]);

  usePageHeader({ title, address: current.url, onBack: back, onClose: close });

  // This must stay below the hooks, which have to run in the same order on each render. Without an
  // address, a link that came with ignoreUrlPattern shows the failure page without a retry button,
  // and any other shows nothing.
  if (!address) return ignoreUrlPattern ? <PageFailed /> : null;
  return (
    <Box flex={1}>
      <Box flex={1}>
        <ActiveAppWebView
          ref={view}
          source={{ uri: address }}
          accessibilityLabel={title}
          applicationNameForUserAgent={`DovraApp/${getAppVersion()}`}
          injectedJavaScript={onOurPages(pageScript + script)}
          originWhitelist={openedHere}
          onShouldStartLoadWithRequest={({ url }) => {
            const isForApp = url.startsWith(APP_SCHEME);
            if (isForApp) navigateByLink(url);
            return !isForApp;
          }}
          onNavigationStateChange={({ url, canGoBack }) => {
            // An address of the app's scheme is no page, so it must not take the place of the
            // current one in the header.
            if (!url.startsWith(APP_SCHEME)) setCurrent({ url, canGoBack });
          }}
          onMessage={(event) => {
            // The web view may have moved on to a foreign page, so the sender's address is checked
            // for each message, before either listener sees it.
            if (!isOurPage(event.nativeEvent.url)) return;
            webviewMessageListener(event);
            onMessage?.(event.nativeEvent.data);
          }}
          onLoadProgress={({ nativeEvent }) => setProgress(nativeEvent.progress)}
          onError={(event) => {
            // Ours stands in the place of the kit's own page of error codes.
            event.preventDefault();
            setHasFailed(true);
          }}
          onHttpError={({ nativeEvent }) => setHasFailed(nativeEvent.statusCode >= 500)}
          renderLoading={() => (
            <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center" bg="canvasPrimary">
              <LoadingCircle />
            </Box>
          )}
          style={{ minHeight: 200 }}
        />
        {hasFailed && <PageFailed onRetry={retry} />}
        {isLoading && !hasFailed && (
          <Box position="absolute" top={0} left={0} right={0}>
            <ProgressBar progress={progress} />
          </Box>
        )}
      </Box>
      {mayStayEmpty && <NewTabLine address={current.url} />}
    </Box>
  );
}
