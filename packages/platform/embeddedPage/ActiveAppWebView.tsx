import { useIsActive } from 'packages/platform/application/useIsActive';
import type { Ref } from 'react';
import { Platform } from 'react-native';
import WebView from 'react-native-webview';
import type { ActiveAppWebViewProps } from './types';

/** Whoever shows a page that a browser may silently keep empty offers another way to it. */
export const mayStayEmpty: boolean = false;

/** A web view that is all but opaque is drawn with the rest of the screen, and cannot crash while a screen moves. */
export const getWebviewOpacity = () => (Number.parseInt(String(Platform.Version), 10) >= 23 ? 0.99 : undefined);

/** A web page that fills its place, gone while the app is in the background and loaded anew after that. */
export function ActiveAppWebView({ ref, style, ...props }: ActiveAppWebViewProps) {
  if (!useIsActive()) return null;
  return (
    <WebView<object>
      ref={ref as Ref<WebView<object>>}
      startInLoadingState
      {...props}
      style={[{ opacity: getWebviewOpacity() }, style]}
    />
  );
}
