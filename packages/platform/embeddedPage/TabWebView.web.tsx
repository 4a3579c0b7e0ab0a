import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ActiveAppWebView } from './ActiveAppWebView';
import type * as onPhones from './TabWebView';
import type { WebViewHandle } from './types';

/** No browser lets a page put scripts into another one. */
export const canEquipPages: typeof onPhones.canEquipPages = false;

export const hasSolanaNotice: typeof onPhones.hasSolanaNotice = false;

/** Nobody gets into it by the keyboard either. */
export const TabPane: typeof onPhones.TabPane = ({ isInView, ...props }) => (
  <View {...props} style={[StyleSheet.absoluteFill, { visibility: isInView ? 'visible' : 'hidden' } as ViewStyle]} />
);

/**
 * The browser's form: a frame for each address that the app has opened, of which the last is there. Where a page leads by
 * itself nobody learns, so the way back goes from one such address to the one before.
 */
export const TabWebView: typeof onPhones.TabWebView = ({
  ref,
  address,
  label,
  script,
  onPlace,
  onLeave,
  onProgress,
  onFailed,
  onMessage,
}) => {
  const frame = useRef<WebViewHandle>(null);
  const [{ opened, place }, go] = useState({ opened: [address], place: 0 });
  const leave = useEffectEvent(onLeave);
  const by = (step: number) =>
    go(({ opened, place }) => ({ opened, place: Math.min(opened.length - 1, Math.max(0, place + step)) }));
  useImperativeHandle(ref, () => ({
    goBack: () => by(-1),
    goForward: () => by(1),
    reload: () => {
      onLeave();
      frame.current?.reload();
    },
    answer: (origin, result) => frame.current?.post?.(JSON.stringify(result), origin),
    open: (next) => go(({ opened, place }) => ({ opened: [...opened.slice(0, place + 1), next], place: place + 1 })),
  }));

  const url = opened[place]!;
  const tell = useEffectEvent(onPlace);
  useEffect(() => {
    tell({ url, canGoBack: place > 0, canGoForward: place < opened.length - 1 });
  }, [url, place, opened]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each place has a page of its own
  useEffect(() => () => leave(), [url, place]);

  return (
    <ActiveAppWebView
      // A frame that moves on adds a step to the history of the whole app.
      key={`${place} ${url}`}
      ref={frame}
      source={{ uri: url }}
      accessibilityLabel={label}
      onLoadProgress={({ nativeEvent: { progress } }) => {
        onProgress(progress);
        // Whether the page runs it is for the page to say.
        if (progress === 1 && script) frame.current?.post?.(JSON.stringify({ script }), new URL(url).origin);
      }}
      onError={onFailed}
      onMessage={onMessage && (({ nativeEvent }) => onMessage({ origin: nativeEvent.url, data: nativeEvent.data }))}
    />
  );
};
