import { useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View, type ViewProps } from 'react-native';
import WebView from 'react-native-webview';
import { getWebviewOpacity } from './ActiveAppWebView';
import type { TabWebViewProps } from './types';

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

  const open = (next: string) =>
    view.current?.injectJavaScript(`window.location.href = ${JSON.stringify(next)};\ntrue;`);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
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
      injectedJavaScriptBeforeContentLoaded={`${script}\ntrue;`}
      originWhitelist={['*']}
      // Frames would get into the page above them by links for a new window, were there no such windows.
      onOpenWindow={({ nativeEvent }) => {
        if (mayLoad(nativeEvent.targetUrl, true)) open(nativeEvent.targetUrl);
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => mayLoad(url, isTopFrame !== false)}
      onNavigationStateChange={({ url, title, canGoBack, canGoForward }) => {
        current.current = url;
        onPlace({ url, title, canGoBack, canGoForward });
      }}
      onLoadStart={onLeave}
      onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
      onError={(event) => {
        event.preventDefault();
        onFailed();
      }}
      onMessage={onMessage && (({ nativeEvent }) => onMessage({ origin: nativeEvent.url, data: nativeEvent.data }))}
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
