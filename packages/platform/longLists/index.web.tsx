import {
  type ComponentRef,
  type ComponentType,
  createContext,
  Fragment,
  isValidElement,
  memo,
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { type FlatList, type FlatListProps, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type * as onPhones from './index';
import type { LongListProps } from './index';

type ViewRef = ComponentRef<typeof View>;

/** Rows that are drawn and taken away together, and how tall they count as until they were drawn. */
const BATCH = 4;
const BATCH_HEIGHT = 260;
const FIRST_ROWS = 10;
/** So many rows get a place at first, and then at a time. Thousands at once would hold up the page that they stand on. */
const FIRST_PLACES = 40;
const PLACES = 200;
/** Around the screen rows stay drawn; so far from its end a list asks for more. In screens. */
const READY = 2;
const END = 2;

/**
 * Rows that are drawn as somebody comes near them. The browser itself says when: nothing is counted or measured while the
 * list moves, and each batch is drawn in the time that the frames leave.
 */
export function LongList<Item>(props: LongListProps<Item>) {
  const {
    data,
    renderItem,
    extraData,
    stickyHeaderIndices,
    keyExtractor = placeOf,
    ListHeaderComponent,
    ListFooterComponent,
    ListEmptyComponent,
    ItemSeparatorComponent,
    initialNumToRender = FIRST_ROWS,
    maxToRenderPerBatch = BATCH,
    onEndReached,
    onEndReachedThreshold,
    readyScreens = READY,
    ref,
    ...scrolling
  } = props;
  const scroller = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewRef>(null);
  const getOuter = useContext(Outer);
  const getView = useCallback(() => (getOuter ? getOuter() : scroller.current) as Element | null, [getOuter]);
  const near = useMemo(() => watch(getView, readyScreens), [getView, readyScreens]);
  useImperativeHandle(ref, () => withRows<Item>(scroller, content, maxToRenderPerBatch));

  const [places, setPlaces] = useState(FIRST_PLACES);
  // New figures wait for the finger: a poll that moves all prices would hold it up. What a search finds comes at once.
  const last = useDeferredValue(props);
  const drawn = data?.length === last.data?.length ? last : props;
  const rows = Array.from(drawn.data ?? []);
  const sections = inBatches(drawn, rows.slice(0, places), maxToRenderPerBatch);

  const hadRows = useRef(false);
  useEffect(() => {
    hadRows.current = rows.length > 0;
    // One that was hidden begins anew.
    return () => {
      hadRows.current = false;
    };
  }, [rows.length]);

  const showMore = () => {
    if (places < rows.length) setPlaces(places + PLACES);
    else onEndReached?.({ distanceFromEnd: 0 });
  };
  return (
    <ScrollView {...scrolling} ref={scroller}>
      {part(ListHeaderComponent)}
      <Near value={near}>
        {sections.map((batches, section) => (
          <View key={section} ref={section === 0 ? content : undefined}>
            {batches.map((batch, index) => (
              <Batch
                key={index}
                {...batch}
                keyExtractor={keyExtractor}
                extraData={drawn.extraData}
                renderItem={drawn.renderItem as Draw<unknown>}
                startsDrawn={batch.first < initialNumToRender}
                hadRows={hadRows}
                Separator={ItemSeparatorComponent}
                isLast={batch.first + batch.items.length === rows.length}
              />
            ))}
          </View>
        ))}
      </Near>
      {rows.length > 0 ? (
        <End
          getView={getView}
          rows={rows.length}
          places={places}
          screens={onEndReachedThreshold ?? END}
          onReached={showMore}
        />
      ) : (
        part(ListEmptyComponent)
      )}
      {part(ListFooterComponent)}
    </ScrollView>
  );
}

type Rows<Item> = { first: number; items: Item[]; isHead: boolean };

/** A head stays at the top for as long as the rows of its own section go by. */
function inBatches<Item>(
  { stickyHeaderIndices, ListHeaderComponent }: LongListProps<Item>,
  rows: Item[],
  size: number,
): Rows<Item>[][] {
  // The head of the whole list counts as its first child.
  const heads = new Set(stickyHeaderIndices?.map((index) => index - (ListHeaderComponent ? 1 : 0)));
  const sections: Rows<Item>[][] = [];
  rows.forEach((item, first) => {
    const isHead = heads.has(first);
    if (isHead || !first) sections.push([]);
    const section = sections.at(-1)!;
    const batch = section.at(-1);
    if (batch && !batch.isHead && batch.items.length < size) batch.items.push(item);
    else section.push({ first, items: [item], isHead });
  });
  return sections;
}

const placeOf = (_: unknown, index: number) => String(index);

type Part = FlatListProps<unknown>['ListHeaderComponent'];

function part(given: Part): ReactNode {
  const Given = given as ComponentType;
  return !given || isValidElement(given) ? given : <Given />;
}

type Draw<Item> = NonNullable<FlatListProps<Item>['renderItem']>;
type BatchProps = {
  items: unknown[];
  first: number;
  /** Stays at the top while the rows below it go by. */
  isHead: boolean;
  startsDrawn: boolean;
  /** Whether the list had rows before these. */
  hadRows: RefObject<boolean>;
  isLast: boolean;
  renderItem: Draw<unknown>;
  keyExtractor: (item: never, index: number) => string;
  extraData: unknown;
  Separator: Part;
};

const Batch = memo(function Batch({
  items,
  first,
  isHead,
  startsDrawn,
  hadRows,
  isLast,
  renderItem,
  keyExtractor,
  Separator,
}: BatchProps) {
  const near = useContext(Near);
  const frame = useRef<ViewRef>(null);
  const [height, setHeight] = useState(startsDrawn ? undefined : BATCH_HEIGHT);

  // More rows may come while the end is in sight. The browser tells of them only after it has painted the hole.
  useLayoutEffect(() => {
    if (startsDrawn || !hadRows.current) return;
    const { top, bottom } = (frame.current as unknown as HTMLElement).getBoundingClientRect();
    if (top < window.innerHeight && bottom > 0) setHeight(undefined);
  }, [startsDrawn, hadRows]);

  useEffect(() => {
    const place = frame.current as unknown as HTMLElement;
    return near(place, ({ isIntersecting, boundingClientRect: { width, height } }) => {
      // A page that is covered keeps its rows, and so does whoever types into one.
      if (isIntersecting || (width > 0 && !place.contains(document.activeElement))) {
        setHeight(isIntersecting ? undefined : height);
      }
    });
  }, [near]);

  return (
    <View ref={frame} style={[styles.batch, isHead && styles.head, height !== undefined && { height }]}>
      {height === undefined &&
        items.map((item, index) => (
          <Fragment key={keyExtractor(item as never, first + index)}>
            {renderItem({ item, index: first + index, separators })}
            {!(isLast && index === items.length - 1) && part(Separator)}
          </Fragment>
        ))}
    </View>
  );
}, looksSame);

function looksSame({ items: before, ...old }: BatchProps, { items, ...now }: BatchProps) {
  return (
    items.length === before.length &&
    items.every((item, index) => item === before[index]) &&
    Object.entries(now).every(([name, value]) => value === old[name as keyof typeof old])
  );
}

type EndProps = {
  getView: () => Element | null;
  rows: number;
  places: number;
  screens: number;
  onReached: () => void;
};

/** Tells when the last row comes near, and again when there are more rows and it still is. */
function End({ getView, rows, places, screens, onReached }: EndProps) {
  const place = useRef<ViewRef>(null);
  const tell = useEffectEvent(onReached);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each number of rows, and of places for them, has an end of its own
  useEffect(
    () =>
      watch(getView, screens)(place.current as unknown as Element, ({ isIntersecting }) => isIntersecting && tell()),
    [getView, screens, rows, places],
  );
  return <View ref={place} />;
}

type Tell = (place: IntersectionObserverEntry) => void;
type Watch = (place: Element, tell: Tell) => () => void;

/** Tells of each place when it comes near to what can be seen of a list, and when it goes. */
function watch(getView: () => Element | null, screens: number): Watch {
  const places = new Map<Element, Tell>();
  const tellAll = (entries: IntersectionObserverEntry[]) =>
    flushSync(() => {
      for (const entry of entries) places.get(entry.target)?.(entry);
    });
  let observer: IntersectionObserver | undefined;
  // As long as a finger moves the page, a browser draws its frames and lets all else wait, such news too.
  const catchUp = () => tellAll(observer!.takeRecords());
  return (place, tell) => {
    const root = getView();
    // Once the list can be pulled to refresh, it stands in another scroll view.
    if (observer?.root !== root) {
      observer = new IntersectionObserver(tellAll, { root, rootMargin: `${100 * screens}% 0px` });
    }
    const observing = observer;
    root?.addEventListener('scroll', catchUp);
    places.set(place, tell);
    observing.observe(place);
    return () => {
      observing.unobserve(place);
      places.delete(place);
      if (!places.size) root?.removeEventListener('scroll', catchUp);
    };
  };
}
const Near = createContext<Watch>(() => () => {});

const Outer = createContext<(() => unknown) | undefined>(undefined);

/** An inner list is as tall as its rows: all of them would seem to be in view. */
export const InnerLists: typeof onPhones.InnerLists = ({ getScroller, children }) => (
  <Outer value={getScroller}>{children}</Outer>
);

/** Where a list is, as its owners know it from phones. */
function withRows<Item>(
  scroller: RefObject<ScrollViewInstance | null>,
  content: RefObject<ViewRef | null>,
  batch: number,
): FlatList<Item> {
  const list = scroller.current as unknown as HTMLElement & ScrollViewInstance;
  return Object.assign(list, {
    scrollToOffset: ({ offset, animated }: { offset: number; animated?: boolean }) =>
      list.scrollTo({ y: offset, animated }),
    scrollToIndex: ({ index, viewPosition = 0, animated }: Parameters<FlatList['scrollToIndex']>[0]) => {
      const rows = (content.current as unknown as HTMLElement).children[Math.floor(index / batch)];
      if (!rows) return;
      const [place, screen] = [rows.getBoundingClientRect(), list.getBoundingClientRect()];
      const offset = place.top - screen.top - viewPosition * (screen.height - place.height);
      list.scrollTo({ y: list.scrollTop + offset, animated });
    },
  }) as unknown as FlatList<Item>;
}

const separators = { highlight() {}, unhighlight() {}, updateProps() {} };

const styles = StyleSheet.create({
  batch: { contain: 'layout style' } as object,
  head: { position: 'sticky', top: 0, zIndex: 10 } as object,
});
