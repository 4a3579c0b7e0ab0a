import type { ReactElement, ReactNode, Ref } from 'react';
import { type ScrollViewProps, VirtualizedList } from 'react-native';

export type OuterListHandle = {
  scrollToOffset: (place: { offset: number; animated: boolean }) => void;
  getScrollableNode: () => unknown;
};

type Props = ScrollViewProps & {
  head: ReactElement;
  /** Stays at the top once the head has gone. */
  bar: ReactElement;
  children: ReactNode;
  ref: Ref<OuterListHandle>;
};

const parts = ['bar', 'pages'] as const;

/** One list of which all others are rows: so they draw what this one has in view. */
export const OuterList = ({ head, bar, children, ref, ...scrolling }: Props) => (
  <VirtualizedList
    {...scrolling}
    ref={ref as never}
    data={parts}
    getItem={(_, index) => parts[index]!}
    getItemCount={() => parts.length}
    keyExtractor={(part) => part}
    ListHeaderComponent={head}
    renderItem={({ item }) => <>{item === 'bar' ? bar : children}</>}
    stickyHeaderIndices={[1]}
  />
);
