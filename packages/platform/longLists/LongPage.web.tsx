import { useCallback, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { KeyboardAwareScrollView } from '../keyboard';
import { InnerLists } from '.';
import type * as onPhones from './LongPage';

export const LongPage: typeof onPhones.LongPage = ({ children, ...props }) => {
  const scroller = useRef<ScrollViewInstance>(null);
  const getScroller = useCallback(() => scroller.current, []);
  return (
    <KeyboardAwareScrollView {...props} ref={scroller as never}>
      <InnerLists getScroller={getScroller}>{children}</InnerLists>
    </KeyboardAwareScrollView>
  );
};
