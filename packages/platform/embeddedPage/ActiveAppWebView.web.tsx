import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type {
  WebViewErrorEvent,
  WebViewMessageEvent,
  WebViewProgressEvent,
} from 'react-native-webview/lib/WebViewTypes';
import type * as onPhones from './ActiveAppWebView';
import type { ActiveAppWebViewProps } from './types';
import { useNobodyAnswers } from './useNobodyAnswers';

/** A page may refuse to be shown inside another one, and a browser tells nobody. */
export const mayStayEmpty: typeof onPhones.mayStayEmpty = true;

export const getWebviewOpacity: typeof onPhones.getWebviewOpacity = () => undefined;

/** What phones report, too, for a load that has just begun. */
const BEGUN = 0.1;

/**
 * The browser's form: a frame. It knows nothing of the pages that follow the first, and runs no script in them. A tab in
 * the background keeps it, so that a customer who looks something up elsewhere finds the page as it was.
 */
export function ActiveAppWebView({
  ref,
  accessibilityLabel,
  source,
  onError,
  onLoadProgress,
  onMessage,
  renderLoading,
  style,
}: ActiveAppWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [visit, setVisit] = useState(0);
  const [loaded, setLoaded] = useState<number>();
  // Pages reckon with white paper, whatever the app's theme; those of our own say if they don't.
  const { backgroundColor = 'white' } = StyleSheet.flatten(style) ?? {};
  const address = source && 'uri' in source ? source.uri : '';

  useImperativeHandle(ref, () => ({
    goBack: () => window.history.back(),
    reload: () => setVisit((last) => last + 1),
    post: (text, origin) => frame.current?.contentWindow?.postMessage(text, origin),
  }));

  const report = useEffectEvent((progress: number) =>
    onLoadProgress?.({ nativeEvent: { url: address, progress } } as WebViewProgressEvent),
  );
  const hear = useEffectEvent(({ source: sender, origin, data }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow) return;
    onMessage?.({ nativeEvent: { url: origin, data: String(data) } } as WebViewMessageEvent);
  });

  useEffect(() => {
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  const isLoaded = loaded === visit;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit begins anew
  useEffect(() => report(isLoaded ? 1 : BEGUN), [isLoaded, visit]);
  useNobodyAnswers(
    address,
    () => onError?.({ nativeEvent: { url: address }, preventDefault() {} } as WebViewErrorEvent),
    visit,
  );

  return (
    <View style={{ flex: 1 }}>
      <iframe
        key={visit}
        ref={frame}
        title={accessibilityLabel || address}
        src={address}
        onLoad={() => setLoaded(visit)}
        // It works like in a tab of its own, but may not lead the whole app elsewhere.
        sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox"
        style={{ border: 0, flex: 1, background: backgroundColor as string, colorScheme: 'light' }}
      />
      {isLoaded ? null : renderLoading?.()}
    </View>
  );
}
