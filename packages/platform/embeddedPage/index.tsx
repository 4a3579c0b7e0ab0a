import { useState } from 'react';
import WebView from 'react-native-webview';
import type { EmbeddedPageProps } from './types';

const FIT_AND_MEASURE = `
  const viewport = document.querySelector('meta[name=viewport]') ?? document.head.appendChild(document.createElement('meta'));
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, user-scalable=no';
  new ResizeObserver(() => window.ReactNativeWebView.postMessage(String(document.body.scrollHeight))).observe(document.body);
  true;
`;
const TALLEST = 20000;

/** A web page among the app's own content, as tall as what it holds. */
export function EmbeddedPage({ style, ...props }: EmbeddedPageProps) {
  const [height, setHeight] = useState(1);
  return (
    <WebView<object>
      startInLoadingState
      scalesPageToFit
      {...props}
      injectedJavaScript={FIT_AND_MEASURE}
      onMessage={({ nativeEvent }) => {
        // Whatever the page may send: only a sensible height counts.
        const told = Number(nativeEvent.data);
        if (told > 0 && told <= TALLEST) setHeight(told);
      }}
      style={[{ width: '100%', height }, style]}
    />
  );
}
