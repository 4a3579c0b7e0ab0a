import { type Ref, useState } from 'react';
import WebView from 'react-native-webview';
import { getWebviewOpacity } from './ActiveAppWebView';
import type { ActiveAppWebViewProps } from './types';

/** Where the app can't follow a page, that opens in a tab of its own instead. */
export const canFollowPages: boolean = true;

/**
 * A web page that stays as it is while the customer looks something up in another app, such as a code for a payment. Where
 * the system has ended it meanwhile for want of memory, it begins anew: loading the last page again could send a form twice.
 */
export function LastingWebView({ ref, style, ...props }: ActiveAppWebViewProps) {
  const [life, setLife] = useState(0);
  const beginAnew = () => setLife((last) => last + 1);
  return (
    <WebView<object>
      key={life}
      ref={ref as Ref<WebView<object>>}
      startInLoadingState
      onContentProcessDidTerminate={beginAnew}
      onRenderProcessGone={beginAnew}
      {...props}
      style={[{ opacity: getWebviewOpacity() }, style]}
    />
  );
}
