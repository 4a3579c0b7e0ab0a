import { randomUUID } from 'packages/platform/random';
import { steadyNow } from 'packages/utils/steadyNow';
import { useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View, type ViewProps } from 'react-native';
import WebView from 'react-native-webview';
import { getWebviewOpacity } from './ActiveAppWebView';
import type { PagePlace, TabWebViewProps } from './types';

/** Whether a page can be given scripts, and with them a wallet. */
export const canEquipPages: boolean = true;

/** Where the exchange may have something to say about dapps of Solana. */
export const hasSolanaNotice: boolean = Platform.OS === 'ios';

/** Keeps what it holds as it is while another tab is in view. */
export const TabPane = ({ isInView, ...props }: ViewProps & { isInView: boolean }) => (
  <View
    {...props}
    aria-hidden={!isInView}
    pointerEvents={isInView ? 'auto' : 'none'}
    style={[StyleSheet.absoluteFill, !isInView && { opacity: 0, zIndex: -1 }]}
  />
);

/**
 * iOS names the next page as soon as somebody asks for it. One that never comes would lend its address to the page in view,
 * so there each page tells that it has come, and the system adds where that is.
 */
const tellsTooEarly = Platform.OS === 'ios';

/**
 * Android doesn't say which part of a page wants to go somewhere. An advertisement does so by itself, and whoever wants to
 * connect a dapp has just pressed something; its link may take a while to be made.
 */
const PRESS_MS = 10_000;

/** An old web view there names the page for each of its frames, and so nobody knows who asks: it gets no wallet. */
const HEARS_ORIGINS = "typeof window.ReactNativeWebView.addEventListener === 'function'";
const isOrigin = (url: string) => /^\w+:\/\/[^/]*$/.test(url);

/** The page of a tab of the browser. It stays while the customer is in another app. */
export function TabWebView({
  ref,
  address,
  label,
  applicationNameForUserAgent,
  script = '',
  mayLoad,
  onPlace,
  onLeave,
  onProgress,
  onFailed,
  onMessage,
}: TabWebViewProps) {
  const view = useRef<WebView<object>>(null);
  // Whatever else became its source would take the customer back from where they have gone since.
  const [source, setSource] = useState({ uri: address });
  const [life, setLife] = useState(0);
  const current = useRef(address);
  // Sent before any script of the page or of its frames could learn it.
  const [arrival] = useState(randomUUID);
  const firstWord = `window.ReactNativeWebView.postMessage('${arrival}');\n`;
  const pressedAt = useRef(0);
  /** What was opened last, until its page is there. */
  const awaited = useRef('');

  const arrive = ({ url, title, canGoBack, canGoForward }: PagePlace) => {
    current.current = url;
    awaited.current = '';
    onPlace({ url, title, canGoBack, canGoForward });
  };
  const open = (next: string) => {
    awaited.current = next;
    view.current?.injectJavaScript(`window.location.href = ${JSON.stringify(next)};\ntrue;`);
  };
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => (awaited.current ? open(awaited.current) : view.current?.reload()),
    open,
    answer: (origin, result) =>
      view.current?.injectJavaScript(
        `if (location.origin === ${JSON.stringify(origin)}) window.handleConnectResult(${JSON.stringify(result)});\ntrue;`,
      ),
  }));
  /** The system has ended the page, mostly for want of memory. */
  const beginAnew = () => {
    setSource({ uri: current.current });
    setLife((last) => last + 1);
  };

  return (
    <WebView<object>
      key={life}
      ref={view}
      source={source}
      accessibilityLabel={label}
      applicationNameForUserAgent={applicationNameForUserAgent}
      injectedJavaScriptBeforeContentLoaded={`${firstWord}${tellsTooEarly ? script : `if (${HEARS_ORIGINS}) {\n${script}\n}`}\ntrue;`}
      originWhitelist={['*']}
      // Frames would get into the page above them by links for a new window, were there no such windows.
      onOpenWindow={({ nativeEvent }) => {
        if (mayLoad(nativeEvent.targetUrl, true)) open(nativeEvent.targetUrl);
      }}
      onTouchStart={() => {
        pressedAt.current = steadyNow();
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        mayLoad(url, isTopFrame ?? steadyNow() - pressedAt.current < PRESS_MS)
      }
      onNavigationStateChange={tellsTooEarly ? undefined : arrive}
      onLoad={({ nativeEvent }) => {
        // Some pages change their own address, and may do so while another one is on its way.
        if (tellsTooEarly && !nativeEvent.loading) arrive(nativeEvent);
      }}
      // Android reports each change of the address, also one that a page makes of its own: there the next page tells.
      onLoadStart={tellsTooEarly ? onLeave : undefined}
      onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
      onError={(event) => {
        event.preventDefault();
        onLeave();
        onFailed();
      }}
      onMessage={({ nativeEvent }) => {
        const { url: origin, data } = nativeEvent;
        if (data !== arrival) {
          if (tellsTooEarly || isOrigin(origin)) onMessage?.({ origin, data });
        } else if (tellsTooEarly) arrive(nativeEvent);
        else onLeave();
      }}
      onContentProcessDidTerminate={beginAnew}
      onRenderProcessGone={beginAnew}
      mediaCapturePermissionGrantType="deny"
      mediaPlaybackRequiresUserAction
      allowsFullscreenVideo={false}
      pullToRefreshEnabled
      startInLoadingState
      style={{ opacity: getWebviewOpacity() }}
    />
  );
}
