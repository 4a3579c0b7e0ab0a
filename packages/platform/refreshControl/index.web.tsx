import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View, type ViewStyle } from 'react-native';

/** How far the content follows the finger, how far it has to come, and where it rests while it is refreshed. */
const FOLLOWS = 0.4;
const ENOUGH = 56;
const MOST = 88;
const REST = 48;

const place = ['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'alignSelf', 'width', 'height', 'maxHeight'] as const;

/** Pull to refresh for fingers on a browser's page. A scroll view puts itself into the control that it is given. */
export function RefreshControl({ refreshing, onRefresh, tintColor, children, style }: RefreshControlProps) {
  const content = useRef<HTMLElement>(null);
  const [pulled, setPulled] = useState(0);
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const scroller = content.current?.firstElementChild;
    if (!(scroller instanceof HTMLElement)) return;
    // Otherwise the browser takes the same gesture and reloads the whole app.
    scroller.style.overscrollBehaviorY = 'contain';

    let start: number | undefined;
    let way = 0;
    const listening = new AbortController();
    const on = (name: 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel', listener: (event: TouchEvent) => void) =>
      scroller.addEventListener(name, listener, { passive: true, signal: listening.signal });
    const follow = (distance: number) => {
      way = distance;
      setPulled(distance);
    };
    on('touchstart', ({ touches }) => {
      start = scroller.scrollTop <= 0 ? touches[0]?.clientY : undefined;
    });
    on('touchmove', ({ touches }) => {
      if (start === undefined) return;
      const distance = ((touches[0]?.clientY ?? start) - start) * FOLLOWS;
      follow(scroller.scrollTop > 0 ? 0 : Math.min(MOST, Math.max(0, distance)));
    });
    on('touchend', () => {
      if (way >= ENOUGH) refresh();
      follow(0);
    });
    on('touchcancel', () => follow(0));
    return () => listening.abort();
  }, []);

  // The scroll view hands on its whole style but keeps it too: spacing would count twice.
  const given: ViewStyle = StyleSheet.flatten(style) ?? {};
  const own = Object.fromEntries(place.map((name) => [name, given[name]]));
  const offset = refreshing ? REST : pulled;
  return (
    <View style={[styles.frame, own]}>
      {/* Even one that rests has the browser put all layers of the page together anew for each frame. */}
      {offset > 0 && (
        <View aria-hidden={!refreshing} style={[styles.spinner, { opacity: refreshing ? 1 : offset / ENOUGH }]}>
          <ActivityIndicator size="small" color={tintColor} animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
      <View
        ref={content as never}
        style={[styles.content, { transform: [{ translateY: offset }] }, !pulled && (styles.settling as object)]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  spinner: { position: 'absolute', top: 0, left: 0, right: 0, height: REST, justifyContent: 'center' },
  content: { flexGrow: 1, flexShrink: 1 },
  settling: { transitionProperty: 'transform', transitionDuration: '200ms' } as object,
});
