/*
 * Lays out head, bar and children in a plain ScrollView and offers the same handle as the list
 * used on phones.
 */
import { useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import type * as onPhones from './OuterList';

/** Here the lists inside learn from the browser what is in view. */
export const OuterList: typeof onPhones.OuterList = ({ head, bar, children, ref, ...scrolling }) => {
  const scroller = useRef<ScrollViewInstance>(null);
  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated }) => scroller.current?.scrollTo({ y: offset, animated }),
    getScrollableNode: () => scroller.current,
  }));
  // Index 1 is the bar: head has to stay a single child before it, or something else would stick.
  return (
    <ScrollView {...scrolling} ref={scroller} stickyHeaderIndices={[1]}>
      {head}
      {bar}
      {children}
    </ScrollView>
  );
};
