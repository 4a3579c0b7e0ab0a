import { type ComponentRef, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import type { Entry } from './SectionList';

/**
 * In browsers a head that stays at the top lies in a frame of its own, and says that it begins where that does. The list
 * would take it for its very first row, and never again let go of a row that it has drawn.
 */
export function HeadCell({ item, onLayout, ...props }: ViewProps & { item: Entry }) {
  const cell = useRef<ComponentRef<typeof View>>(null);
  const tell = (event: LayoutChangeEvent) => {
    const before = (cell.current as unknown as HTMLElement | null)?.parentElement?.previousElementSibling;
    // Not from the frame itself: while that stays at the top, it is not where it belongs.
    const y = before instanceof HTMLElement ? before.offsetTop + before.offsetHeight : 0;
    const { nativeEvent } = event;
    onLayout?.({ ...event, nativeEvent: { ...nativeEvent, layout: { ...nativeEvent.layout, y } } });
  };
  return <View {...props} ref={cell} onLayout={onLayout && (item.isHead ? tell : onLayout)} />;
}
