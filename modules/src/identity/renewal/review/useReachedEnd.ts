import { useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

/** Browsers stop a part of a point before the end. */
const TOLERANCE = 8;

/** Whether the end of a page has been in view, be it that all of it fits into the window. */
export function useReachedEnd() {
  const [hasReachedEnd, setReachedEnd] = useState(false);
  const measures = useRef({ window: 0, content: Number.POSITIVE_INFINITY, offset: 0 });
  const measure = (changes: Partial<typeof measures.current>) => {
    const { window, content, offset } = Object.assign(measures.current, changes);
    if (window > 0 && offset + window >= content - TOLERANCE) setReachedEnd(true);
  };
  const scrollProps = {
    scrollEventThrottle: 16,
    onLayout: ({ nativeEvent }) => measure({ window: nativeEvent.layout.height }),
    onContentSizeChange: (_width, content) => measure({ content }),
    onScroll: ({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y }),
  } satisfies ScrollViewProps;
  return { hasReachedEnd, scrollProps };
}
