/*
 * Puts the whole page into one keyboard-aware scroll view and tells the lists inside, through
 * `InnerLists`, which view they scroll with.
 */
import { useCallback, useImperativeHandle, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { KeyboardAwareScrollView } from '../keyboard';
import { InnerLists } from '.';
import type * as onPhones from './LongPage';

export const LongPage: typeof onPhones.LongPage = ({ children, ref, ...props }) => {
  const scroller = useRef<ScrollViewInstance>(null);
  // Reads the ref only when called, because it is still empty during the first render;
  // `useCallback` keeps the function the same between renders.
  const getScroller = useCallback(() => scroller.current, []);
  useImperativeHandle(ref, () => ({ scrollToTop: () => scroller.current?.scrollTo({ y: 0, animated: false }) }));
  return (
    <KeyboardAwareScrollView {...props} ref={scroller as never}>
      <InnerLists getScroller={getScroller}>{children}</InnerLists>
    </KeyboardAwareScrollView>
  );
};
