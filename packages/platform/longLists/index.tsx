import type { ReactNode, Ref } from 'react';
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
  Pick<FlatListProps<Item>, 'data' | 'renderItem' | 'keyExtractor' | 'onEndReached'> & { ref?: Ref<FlatList<Item>> };

/**
 * Rows that are drawn as somebody comes near them. Screens kept ready, two above and two below the one in sight: with the
 * usual ten, a long list is busier with itself than with its rows.
 */
export function LongList<Item>(props: LongListProps<Item>) {
  return <FlatList windowSize={5} {...props} />;
}

/** Lists that scroll with the one around them, whose view `getScroller` names. Lists on phones find that out by themselves. */
export const InnerLists = ({ children }: { getScroller: () => unknown; children: ReactNode }) => children;
