import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, type FlatListProps, type ScrollViewProps } from 'react-native';

type Known = Pick<
  FlatListProps<unknown>,
  | 'initialNumToRender'
  | 'maxToRenderPerBatch'
  | 'onEndReachedThreshold'
  | 'extraData'
  | 'stickyHeaderIndices'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'ListEmptyComponent'
  | 'ItemSeparatorComponent'
>;

/** What a list in a browser knows, too. */
export type LongListProps<Item> = Omit<ScrollViewProps, 'children' | 'horizontal'> &
  Known &
  Pick<FlatListProps<Item>, 'data' | 'renderItem' | 'keyExtractor' | 'onEndReached'> & {
    /** How many screens of rows stay drawn above and below the one in sight. */
    readyScreens?: number;
    ref?: Ref<FlatList<Item>>;
  };

/** With the usual ten, a long list is busier with itself than with its rows. */
const READY = 2;

/** Rows that are drawn as somebody comes near them. */
export function LongList<Item>({ ref, readyScreens = READY, onContentSizeChange, ...props }: LongListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const wanted = useRef<number>(undefined);
  useImperativeHandle(ref, () => list.current!, []);

  /** Each time that rows have been drawn on the way. */
  const goOn = () => {
    const index = wanted.current;
    wanted.current = undefined;
    if (index !== undefined) list.current?.scrollToIndex({ index, viewPosition: 0.5 });
  };
  return (
    <FlatList
      windowSize={2 * readyScreens + 1}
      {...props}
      ref={list}
      onContentSizeChange={(width, height) => {
        onContentSizeChange?.(width, height);
        goOn();
      }}
      // Nobody knows yet where a row lies that was never drawn. Without an answer to that the kit ends the app.
      onScrollToIndexFailed={({ index, averageItemLength }) => {
        wanted.current = index;
        list.current?.scrollToOffset({ offset: index * averageItemLength });
      }}
    />
  );
}

/** Lists that scroll with the one around them, whose view `getScroller` names. Lists on phones find that out by themselves. */
export const InnerLists = ({ children }: { getScroller: () => unknown; children: ReactNode }) => children;
