import { InnerLists } from 'packages/platform/longLists';
import {
  type ComponentRef,
  type ReactElement,
  type ReactNode,
  type Ref,
  useCallback,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type RefreshControlProps, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, PointerType } from 'react-native-gesture-handler';
import { OuterList, type OuterListHandle } from './OuterList';
import type { SceneMap } from './SceneMap';
import { TabStrip } from './TabStrip';
import type { TabBarLook, TabRoute } from './types';

export type TabsUnderHeadHandle = {
  /** Scrolls to something that stands in the open tab. */
  show: (view: ComponentRef<typeof View> | null) => void;
  scrollToTop: () => void;
};

type Props = TabBarLook & {
  /** Scrolls away with the list; the tabs stay at the top. */
  head: ReactElement;
  /** What stays at the top with the tabs, or in place of their bar. */
  renderPinned?: (tabBar: ReactElement) => ReactNode;
  /** Off for tabs whose rows are easily pushed aside by accident. */
  canSwipe?: boolean;
  routes: TabRoute[];
  currentIndex: number;
  onIndexChange: (index: number) => void;
  /** Also for a press on the tab that is open already. */
  onTabPress?: (key: string) => void;
  renderScene: ReturnType<typeof SceneMap> | ((props: { route: TabRoute }) => ReactNode);
  refreshControl?: ReactElement<RefreshControlProps>;
  /** After a finger has scrolled the page. */
  onScrollEndDrag?: () => void;
  testID?: string;
  ref?: Ref<TabsUnderHeadHandle>;
};

/** How far a finger has to go sideways for the next tab. */
const SWIPE = 56;

/**
 * Tabs under a head that scrolls away. All of it is one list, so that it scrolls from its head as well, by finger, wheel
 * and key. The lists in the tabs are plain ones: they draw what this list has in view. A tab is made when it is first
 * opened, and keeps its place.
 */
export function TabsUnderHead({
  head,
  renderPinned = asItIs,
  canSwipe = true,
  routes,
  currentIndex,
  onIndexChange,
  onTabPress,
  renderScene,
  refreshControl,
  onScrollEndDrag,
  testID,
  ref,
  ...look
}: Props) {
  const list = useRef<OuterListHandle>(null);
  const frame = useRef<ComponentRef<typeof View>>(null);
  const [height, setHeight] = useState({ view: 0, head: 0, bar: 0 });
  const measure = (part: keyof typeof height) => (event: { nativeEvent: { layout: { height: number } } }) => {
    const measured = event.nativeEvent.layout.height;
    // A page out of view has no size; it keeps the one that it comes back with.
    if (measured) setHeight((known) => (known[part] === measured ? known : { ...known, [part]: measured }));
  };

  const open = routes[currentIndex]!.key;
  const [made, setMade] = useState([open]);
  if (!made.includes(open)) setMade([...made, open]);

  const place = useRef(0);
  const places = useRef(new Map<string, number>());
  const last = useRef(open);
  useLayoutEffect(() => {
    if (last.current === open) return;
    places.current.set(last.current, place.current);
    last.current = open;
    const kept = places.current.get(open) ?? 0;
    // A tab that was left in its list returns there; any other starts below the head, as far as that can be seen.
    const offset = kept > height.head ? kept : Math.min(place.current, height.head);
    list.current?.scrollToOffset({ offset, animated: false });
  }, [open, height.head]);

  const getScroller = useCallback(() => list.current?.getScrollableNode(), []);
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  useImperativeHandle(ref, () => ({
    scrollToTop,
    show: (view) =>
      view?.measureInWindow((_x, top) =>
        frame.current?.measureInWindow((_frameX, frameTop) =>
          list.current?.scrollToOffset({ offset: place.current + top - frameTop - height.bar, animated: true }),
        ),
      ),
  }));

  const pressTab = (key: string) => {
    onTabPress?.(key);
    if (key === open) scrollToTop();
  };

  const swipe = Gesture.Pan()
    .enabled(canSwipe)
    .activeOffsetX([-20, 20])
    .failOffsetY([-12, 12])
    .runOnJS(true)
    .onEnd(({ translationX, pointerType }) => {
      const next = currentIndex - Math.sign(translationX);
      // A mouse marks text that way.
      if (pointerType !== PointerType.MOUSE && Math.abs(translationX) > SWIPE && routes[next]) onIndexChange(next);
    });

  const tabBar = (
    <TabStrip
      routes={routes}
      currentIndex={currentIndex}
      onIndexChange={onIndexChange}
      onTabPress={pressTab}
      {...look}
    />
  );
  const bar = <View onLayout={measure('bar')}>{renderPinned(tabBar)}</View>;
  const pages = (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View>
        {routes.map((route) =>
          made.includes(route.key) ? (
            <View
              key={route.key}
              aria-hidden={route.key !== open}
              pointerEvents={route.key === open ? 'auto' : 'none'}
              // A short list keeps the tabs where they are.
              style={route.key === open ? { minHeight: height.view - height.bar } : styles.kept}
            >
              <InnerLists getScroller={getScroller}>{renderScene({ route })}</InnerLists>
            </View>
          ) : null,
        )}
      </View>
    </GestureDetector>
  );

  return (
    <View ref={frame} style={styles.list}>
      <OuterList
        ref={list}
        testID={testID}
        head={<View onLayout={measure('head')}>{head}</View>}
        bar={bar}
        refreshControl={refreshControl}
        onLayout={measure('view')}
        onScroll={({ nativeEvent }) => {
          place.current = nativeEvent.contentOffset.y;
        }}
        scrollEventThrottle={16}
        onScrollEndDrag={onScrollEndDrag}
        style={styles.list}
      >
        {pages}
      </OuterList>
    </View>
  );
}

const asItIs = (tabBar: ReactElement) => tabBar;

const styles = StyleSheet.create({
  list: { flex: 1 },
  // Its rows keep their sizes, by which the list finds its place again; taken out of the page, it would lose them.
  kept: { position: 'absolute', left: 0, right: 0, height: 0, overflow: 'hidden', visibility: 'hidden' } as ViewStyle,
});
