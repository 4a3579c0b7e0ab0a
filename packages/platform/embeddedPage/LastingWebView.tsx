import type { Ref } from 'react';
import WebView from 'react-native-webview';
import { getWebviewOpacity } from './ActiveAppWebView';
import type { ActiveAppWebViewProps } from './types';

/** Where the app can't follow a page, that opens in a tab of its own instead. */
export const canFollowPages: boolean = true;

/** A web page that stays as it is while the customer looks something up in another app, such as a code for a payment. */
export const LastingWebView = ({ ref, style, ...props }: ActiveAppWebViewProps) => (
  <WebView<object>
    ref={ref as Ref<WebView<object>>}
    startInLoadingState
    {...props}
    style={[{ opacity: getWebviewOpacity() }, style]}
  />
);
